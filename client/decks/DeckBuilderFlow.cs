using VeskaTCG.Localization;
using VeskaTcg.Platform;

namespace VeskaTCG.Decks;

/// <summary>Builds decks.</summary>
public sealed partial class DeckBuilderFlow : Component
{
    /// <summary>What a deck is called in every list; one that can't be played says so.</summary>
    public static string ShelfName(SavedDeck deck)
    {
        var name = string.IsNullOrEmpty(deck.Name) ? "(sin nombre)" : deck.Name;
        return deck.PlayProblem() is null ? name : $"{name}  {Loc.T("deck.incomplete_tag")}";
    }
}
