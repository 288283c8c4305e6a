using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Says whether a card bears a name.</summary>
public static class CardNames
{
    public static bool Is(CardDefinition? card, string name) => card?.Name == name;
}
