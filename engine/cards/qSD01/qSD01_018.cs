using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Look at the top 5 cards for a LIMITED support.</summary>
public sealed class qSD01_018 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SubPc(card);

    sealed class SubPc(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 5);
            if (CardChoice.PickLooked(looked, card => card.Definition is { CardType: CardType.Support, IsLimited: true }) is { } taken)
            {
                looked.Remove(taken);
                Controller.Hand.PlaceOnTop(taken);
            }
            EffectOperations.Bottom(Controller.Deck, CardChoice.OrderForDeck(looked));
        }
    }
}
