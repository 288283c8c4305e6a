using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Plain card moves for effects that run step by step.</summary>
public static class EffectOperations
{
    public static void Move(CardInstance card, Zone<CardInstance> from, Zone<CardInstance> to, bool? faceUp = null)
    {
        if (!from.Remove(card)) throw new InvalidOperationException("Card has already left the source zone");
        if (faceUp is { } value) card.FaceUp = value;
        Place(card, from, to);
    }

    /// <summary>Puts down a card that was taken off a pile. What goes from a deck to the archive is counted: some cards ask for it.</summary>
    public static void Place(CardInstance card, Zone<CardInstance> from, Zone<CardInstance> to)
    {
        to.PlaceOnTop(card);
        if (from == card.Owner?.Deck && to == card.Owner.Archive) card.Owner.DeckCardsArchivedThisTurn++;
    }

    /// <summary>Takes cards off the top; the former top card comes first.</summary>
    public static List<CardInstance> LookTop(Zone<CardInstance> zone, int count)
    {
        var taken = new List<CardInstance>();
        while (taken.Count < count && zone.TakeFromTop() is { } card) taken.Add(card);
        return taken;
    }

    /// <summary>Puts the cards under a deck one after another, so that the last one ends lowest.</summary>
    public static void Bottom(Zone<CardInstance> deck, IEnumerable<CardInstance> ordered)
    {
        foreach (var card in ordered) deck.PlaceOnBottom(card);
    }
}
