using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Trades a Debut from the hand for a 1st of the same name.</summary>
public sealed class qBP02_076 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CustomPc(card);

    sealed class CustomPc(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Hand.Cards.Exists(IsOtherDebut);

        public override void Resolve(GameState state)
        {
            if (Quiet.TakeForDeckBottom(Controller, IsOtherDebut) is not { } debut) return;
            Controller.Deck.PlaceOnBottom(debut);
            Quiet.SearchDeck(
                state, Controller, card => IsMemberOf(BloomLevel.First, card) && CardNames.ShareName(card.Definition, debut.Definition), Prompts.DeckCard);
        }

        bool IsOtherDebut(CardInstance card) => card != Source && IsMemberOf(BloomLevel.Debut, card);

        static bool IsMemberOf(BloomLevel level, CardInstance card) => Effects.IsMember(card) && card.Definition.BloomLevel == level;
    }
}
