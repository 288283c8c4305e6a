/*
 * Builds one text per card for the search to look in, and keeps it until ForgetSearchText empties
 * the store, which is needed whenever ShownText would answer differently.
 */
using System.Text;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Decks;

public sealed partial class CardFilter
{
    static readonly Dictionary<CardDefinition, string> searchable = [];

    /// <summary>More text to search a card by: its words in the player's language.</summary>
    public static Func<CardDefinition, string?>? ShownText { get; set; }

    public static string SearchableText(CardDefinition? card)
    {
        if (card is null) return "";
        lock (searchable)
            if (searchable.TryGetValue(card, out var known)) return known;
        // Built outside the lock, so ShownText never runs while it is held. Two threads may build
        // the same card's text; the later one simply replaces the earlier.
        var text = BuildSearchableText(card);
        lock (searchable) return searchable[card] = text;
    }

    /// <summary>The player changed the language.</summary>
    public static void ForgetSearchText()
    {
        lock (searchable) searchable.Clear();
    }

    static string BuildSearchableText(CardDefinition card)
    {
        var text = new StringBuilder();
        // The line break keeps a search from matching across two fields: "ab" and "cd" must not be
        // found by "bc".
        void Line(string? line) => text.Append(line).Append('\n');
        Line(card.Name);
        Line(card.CardNumber);
        foreach (var tag in card.Tags) Line(tag);
        foreach (var skill in card.Skills)
        {
            Line(skill.Name);
            Line(skill.Text);
        }
        foreach (var art in card.Arts)
        {
            Line(art.Name);
            Line(art.Text);
        }
        Line(card.AbilityText);
        return text.Append(ShownText?.Invoke(card)).ToString();
    }
}
