using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Brings 62J back, and changes a hand that has no strength left.</summary>
public sealed class qBP03_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Are62JMakingAComeback(card), new TheStrengthToNotGiveUp(card)];

    // A roll that was declined is not counted as a use.
    sealed class Are62JMakingAComeback(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "oshi_skill:Are 62J Making a Comeback?!";

        public override bool CanPay(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (!CardChoice.Confirm(Source, Prompts.RollDie)) return;
            UseThisTurn(state, Used);
            var die = Quiet.Die(state);
            if (ReturnsFan() && die is 3 or 5) ReturnsFan();
        }

        bool ReturnsFan() =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Is62J, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool Is62J(CardInstance card) => CardNames.Is(card, "62J");
    }

    sealed class TheStrengthToNotGiveUp(CardInstance card) : OshiSkillEffect(card, "The Strength to not Give Up", perGame: true)
    {
        const int FullHand = 5;

        public override string Condition => "Usable if your center veskamem is red.";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Controller.Stage.Center is { } center && center.HasColor(CardColor.Red, state.TurnNumber);

        protected override void Apply(GameState state)
        {
            var hand = Controller.Hand;
            var order = CardChoice.OrderForDeck(CardChoice.PickMany(hand.Cards, 0, hand.Count, null, "Elige cartas para el fondo"));
            // The first card of the player's order ends lowest.
            foreach (var card in order.Reverse())
            {
                if (!hand.Remove(card)) continue;
                card.FaceUp = false;
                Controller.Deck.PlaceOnBottom(card);
            }
            Effects.Draw(Controller, FullHand - hand.Count);
        }
    }
}
