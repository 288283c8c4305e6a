/*
 * Finds a card's set and orders sets by family, then by ordinal name, for both the list of sets
 * and CardSort.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

public sealed partial class CardFilter
{
    /// <summary>
    /// The position is the rank and the first matching prefix wins, so "qYS" must stand before
    /// "qY", which would otherwise claim its sets too.
    /// </summary>
    static readonly string[] Families = ["qBP", "qEB", "qSD", "qBD", "qYS", "qY", "qPR"];

    public static string SetOf(CardDefinition? card) => string.IsNullOrEmpty(card?.CardNumber) ? "" : CardCatalog.SetOf(card.CardNumber);

    /// <summary>The sets of these cards: boosters first, then by name.</summary>
    public static List<string> SetsIn(IEnumerable<CardDefinition> cards) =>
        cards.Select(SetOf).Where(set => set != "").Distinct().OrderBy(FamilyRank).ThenBy(set => set, StringComparer.Ordinal).ToList();

    static int FamilyRank(string set)
    {
        var rank = Array.FindIndex(Families, family => set.StartsWith(family, StringComparison.Ordinal));
        // An unknown family ranks after all the listed ones.
        return rank < 0 ? Families.Length : rank;
    }

    internal static int CompareSets(string a, string b)
    {
        var family = FamilyRank(a).CompareTo(FamilyRank(b));
        return family != 0 ? family : string.CompareOrdinal(a, b);
    }
}
