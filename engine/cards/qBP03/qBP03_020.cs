using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Supplies a back member of her name.</summary>
public sealed class qBP03_020 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Sssr(card)];

    sealed class Sssr(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, member => CardNames.Is(member, "Nabrunek Yobrevan"), Prompts.OwnBackMember));
    }
}
