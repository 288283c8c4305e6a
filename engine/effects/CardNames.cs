using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Says whether a card bears a name.</summary>
public static class CardNames
{
    public static bool Is(CardDefinition? card, string name) => card?.Name == name;

    public static bool Is(CardDefinition? card, IReadOnlyList<string> names) => names.Any(name => Is(card, name));

    public static bool ShareName(CardDefinition? a, CardDefinition? b) => a?.Name is { } name && Is(b, name);
}
