using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Shuffle the hand into the deck and draw 5 cards.</summary>
public sealed class qSD01_017 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CardChange(card);

    sealed class CardChange(CardInstance card) : SupportAbility(card)
    {
        public override string? Condition => "1 or more cards in hand excluding this card";

        public override bool CanPay(GameState state) => Controller.Hand.Count >= 2;

        public override void Resolve(GameState state)
        {
            foreach (var card in Controller.Hand.Cards.ToList()) Quiet.Move(card, Controller.Hand, Controller.Deck);
            Quiet.Shuffle(Controller.Deck, state);
            Effects.Draw(Controller, 5);
        }
    }
}
