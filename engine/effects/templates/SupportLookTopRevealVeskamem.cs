using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Look at the top 4 cards, take any members that fit, and put the rest under the deck.</summary>
public class SupportLookTopRevealVeskamem(
    CardInstance source, bool handLimit, string? tag = null, bool debutOnly = false, IReadOnlyList<string>? names = null) : SupportAbility(source)
{
    public override string? Condition => handLimit ? SmallHandOnly : null;

    public override bool CanPay(GameState state) => !handLimit || HandIsSmall;

    public override void Resolve(GameState state)
    {
        var looked = EffectOperations.LookTop(Controller.Deck, 4);
        IReadOnlyList<CardInstance> chosen;
        using (ChoiceMetadata.Scope("looked", "hand"))
            chosen = CardChoice.PickManyLooked(looked, 0, looked.Count, card => Fits(card.Definition), "Puedes revelar veskamem para tu mano");
        foreach (var card in chosen)
        {
            looked.Remove(card);
            card.FaceUp = true;
            Controller.Hand.PlaceOnTop(card);
        }
        EffectOperations.Bottom(Controller.Deck, CardChoice.OrderForDeck(looked));
    }

    bool Fits(CardDefinition card) =>
        card.CardType == CardType.Veskamem
        && (tag is null || Effects.HasTag(card, tag))
        && (!debutOnly || card.BloomLevel == BloomLevel.Debut)
        && (names is not { Count: > 0 } || CardNames.Is(card, names));
}
