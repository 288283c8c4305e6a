namespace VeskaTcg.Engine.Core;

/// <summary>Tells whoever draws the match, on the thread that moves the cards, what just moved.</summary>
public static class ZoneObservation
{
    [ThreadStatic] public static Action<object, object?, bool>? Placed;
    [ThreadStatic] public static Action<object, object?>? TopTaken;
    [ThreadStatic] public static Action<List<CardInstance>>? Shuffled;
    [ThreadStatic] public static Action<CardInstance, string>? AbilityStarting;

    public static void Placement(object zone, object? card, bool bottom)
    {
        if (Placed is { } hook) Quietly(() => hook(zone, card, bottom));
    }

    public static void TakeTop(object zone, object? card)
    {
        if (TopTaken is { } hook) Quietly(() => hook(zone, card));
    }

    public static void Shuffle(List<CardInstance> cards)
    {
        if (Shuffled is { } hook) Quietly(() => hook(cards));
    }

    public static void Activation(CardInstance source, string ability)
    {
        if (AbilityStarting is { } hook) Quietly(() => hook(source, ability));
    }

    // A picture that fails must never stop a rule of the match.
    static void Quietly(Action hook)
    {
        try { hook(); }
        catch (Exception) { }
    }
}
