using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Reaches the back, and sends a cheer once 4 supports are archived.</summary>
public sealed class qSD12_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new UnsettlingWarning(card, host), new JustAHumbleKindWitch(card)];

    sealed class UnsettlingWarning(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "Unsettling Warning";

        public bool? AllowsTarget(GameState state, VeskamemStack attacker, VeskamemStack target) =>
            state.Opponent(Controller).Stage.Back.Contains(target) ? true : null;
    }

    sealed class JustAHumbleKindWitch(CardInstance card) : ArtsEffect(card, "Just a Humble, Kind Witch")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Archive.Cards.Count(Effects.IsSupport) >= 4)
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), Advent.Has, Prompts.OwnMember));
        }
    }
}
