/*
 * Drops null cards and those without a number, keeps the first card of each number, and returns
 * them in ordinal order of number.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Decks;

/// <summary>A list of cards with each number once.</summary>
public static class CardPools
{
    public static List<CardDefinition> Distinct(IEnumerable<CardDefinition?> source) =>
        source.OfType<CardDefinition>().Where(card => card.CardNumber is not null)
            .DistinctBy(card => card.CardNumber, StringComparer.Ordinal)
            .OrderBy(card => card.CardNumber, StringComparer.Ordinal).ToList();
}
