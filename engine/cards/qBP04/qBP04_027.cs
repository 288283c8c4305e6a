using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends a cheer to Surdessa Azuldren, or else to Frosivel Zantovel.</summary>
public sealed class qBP04_027 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Bentari(card)];

    sealed class Bentari(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SendTopCheer(Controller, () => Choose("Surdessa Azuldren") ?? Choose("Frosivel Zantovel"));

        VeskamemStack? Choose(string name) => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, name), Prompts.OwnMember);
    }
}
