using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Burns a green or blue cheer to hit a back member.</summary>
public sealed class qBP01_091 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MoonNightDiva(card)];

    sealed class MoonNightDiva(CardInstance card) : ArtsEffect(card, "Moon Night Diva")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage.Back;
            if (PaysCheer(self, IsGreenOrBlueCheer, "archive 1 [green cheer or blue cheer] from this veskamem", helps: opposing.Count > 0))
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(opposing, null, Prompts.OpposingMember), 30, Source);
        }

        static bool IsGreenOrBlueCheer(CardInstance card) => card.Definition is { CardType: CardType.Cheer, Color: CardColor.Green or CardColor.Blue };
    }
}
