using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Sends a cheer to a friend with ID.</summary>
public sealed class qBP01_054 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheSeaOfGreenLight(card)];

    sealed class TheSeaOfGreenLight(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsFriend, Prompts.OwnMember));

        static bool IsFriend(VeskamemStack member) => Quiet.HasTag(member, "ID") && !CardNames.Is(member, "Mabrunek Zastrova");
    }
}
