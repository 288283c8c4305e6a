namespace VeskaTcg.Engine.Core;

/// <summary>An ordered pile of cards; its end is the top.</summary>
public sealed class Zone<T>(bool isPublic, bool orderControlled)
{
    public bool IsPublic { get; } = isPublic;
    public bool OrderControlled { get; } = orderControlled;

    /// <summary>The cards from bottom to top. Editing the list directly moves cards without announcing it.</summary>
    public List<T> Cards { get; } = [];

    public int Count => Cards.Count;

    public void PlaceOnTop(T card)
    {
        Cards.Add(card);
        ZoneObservation.Placement(this, card, bottom: false);
    }

    public void PlaceOnBottom(T card)
    {
        Cards.Insert(0, card);
        ZoneObservation.Placement(this, card, bottom: true);
    }

    public void AddToBottom(T card) => PlaceOnBottom(card);

    public T? TakeFromTop()
    {
        if (Cards.Count == 0) return default;
        var card = Cards[^1];
        Cards.RemoveAt(Cards.Count - 1);
        ZoneObservation.TakeTop(this, card);
        return card;
    }

    public T? TakeFromBottom()
    {
        if (Cards.Count == 0) return default;
        var card = Cards[0];
        Cards.RemoveAt(0);
        return card;
    }

    public bool Remove(T card) => Cards.Remove(card);
}
