using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Plain card moves for effects that run step by step.</summary>
public static class EffectOperations
{
    public static void Move(CardInstance card, Zone<CardInstance> from, Zone<CardInstance> to, bool? faceUp = null)
    {
        if (!from.Remove(card)) throw new InvalidOperationException("Card has already left the source zone");
        if (faceUp is { } value) card.FaceUp = value;
        to.PlaceOnTop(card);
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
