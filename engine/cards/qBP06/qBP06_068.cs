using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds her Fingers once per turn, and exchanges a hand card when somebody is equipped.</summary>
public sealed class qBP06_068 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeaveItToMe(card), new ThanksForTheCongrats(card)];

    sealed class LeaveItToMe(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => state.GetPlayerUsageCount(Controller, KeyFor(state)) == 0;

        public override void Resolve(GameState state)
        {
            if (!Applies(state)) return;
            state.IncrementPlayerUsage(Controller, KeyFor(state));
            ShownSearch.MayTake(Controller, card => CardNames.Is(card, "Fingers"), Prompts.DeckCard);
            Quiet.Shuffle(Controller.Deck, state);
        }

        // Counted for the player: every copy of the card shares the one use.
        static string KeyFor(GameState state) => PerTurnKey("bloom_effect:Leave It to Me", state);
    }

    sealed class ThanksForTheCongrats(CardInstance card) : ArtsEffect(card, "Thanks for the Congrats!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Attached(Controller, Effects.IsSupport) == 0) return;
            Effects.Draw(Controller, 1);
            Quiet.Discard(Controller, 1, Prompts.HandCardToArchive);
        }
    }
}
