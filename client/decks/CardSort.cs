/*
 * Sorts a list of cards in place by a chosen key. Apply builds the comparison from Compare, which
 * turns sets, rarities and releases into ranks, and gives it to the merge sort in Sorted. Card
 * numbers settle ties, so the result does not hang on the order the cards came in, unless they
 * share a number.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Decks;

/// <summary>Puts cards in the order that the player asked for.</summary>
public static class CardSort
{
    /// <summary>
    /// The position is the release rank, so a new set belongs where it came out; left off, it sorts
    /// behind all 34 listed here.
    /// </summary>
    public static readonly IReadOnlyList<string> ChronologicalSets =
    [
        "qSD01", "qBP01", "qSD02", "qSD03", "qSD04", "qBP02", "qSD05", "qSD06", "qSD07", "qBP03", "qSD08", "qSD09", "qBP04", "qSD10", "qSD11", "qEB01",
        "qSD12", "qSD13", "qBP05", "qSD14", "qSD15", "qSD16", "qSD17", "qSD18", "qSD19", "qBP06", "qBP07", "qBP08", "qBP09", "qSD20", "qSD21", "qBP10", "qBP11", "qEB02",
    ];

    /// <summary>
    /// Lowest rank first; names must be in capitals, because RarityRank compares them after raising
    /// the input.
    /// </summary>
    public static readonly IReadOnlyList<string> RarityOrder = ["C", "U", "R", "RR", "SR", "UR", "SY", "S", "P", "HR", "SEC", "OC", "OSR", "OUR"];

    /// <summary>
    /// Cards without a release date make the comparison by date run in a circle, which a library sort may refuse;
    /// merging sorted halves always ends, and leaves equal cards as they stood.
    /// </summary>
    public static void Apply(List<CardDefinition>? cards, CardSortKey key, bool descending)
    {
        if (cards is null) return;
        var sorted = Sorted(cards, (a, b) =>
        {
            var order = Compare(a, b, key);
            if (descending) order = -order;
            // This tie-break comes after the turn, so cards of equal rarity stay in rising number
            // order even when descending. By release date, Compare has already settled ties by
            // number, and that order is turned as well.
            return order != 0 ? order : string.CompareOrdinal(a.CardNumber, b.CardNumber);
        });
        // The caller's own list is refilled, so other holders of it see the new order; sorted is a
        // separate list and survives the clearing.
        cards.Clear();
        cards.AddRange(sorted);
    }

    public static int ReleaseRank(CardDefinition? card)
    {
        if (card is null) return 0;
        var set = CardFilter.SetOf(card);
        for (var rank = 0; rank < ChronologicalSets.Count; rank++)
            if (ChronologicalSets[rank] == set) return rank;
        // Unlisted sets come after the listed ranks 0 to 33: a "qBD" set gets 34 + 1 = 35, a "qY"
        // or "qYS" set 36, a "qPR" set 37 and the rest, with cards that have no set, 38.
        return ChronologicalSets.Count + set switch
        {
            _ when set.StartsWith("qBD", StringComparison.Ordinal) => 1,
            _ when set.StartsWith("qY", StringComparison.Ordinal) => 2,
            _ when set.StartsWith("qPR", StringComparison.Ordinal) => 3,
            _ => 4,
        };
    }

    public static int RarityRank(string? rarity)
    {
        // Blanks and case are forgiven: " rr " becomes "RR", rank 3. Null or an unknown name gets
        // 14, behind all the others.
        var name = (rarity ?? "").Trim().ToUpperInvariant();
        for (var rank = 0; rank < RarityOrder.Count; rank++)
            if (RarityOrder[rank] == name) return rank;
        return RarityOrder.Count;
    }

    static int Compare(CardDefinition a, CardDefinition b, CardSortKey key) => key switch
    {
        CardSortKey.ReleaseDate => CompareReleases(a, b),
        CardSortKey.Color => (a.Color ?? CardColor.Colorless).CompareTo(b.Color ?? CardColor.Colorless),
        CardSortKey.Set => CardFilter.CompareSets(CardFilter.SetOf(a), CardFilter.SetOf(b)),
        CardSortKey.Name => string.Compare(a.Name, b.Name, StringComparison.OrdinalIgnoreCase),
        CardSortKey.Rarity => RarityRank(a.Rarity).CompareTo(RarityRank(b.Rarity)),
        _ => string.CompareOrdinal(a.CardNumber, b.CardNumber),
    };

    static int CompareReleases(CardDefinition a, CardDefinition b)
    {
        var order = ReleaseRank(a).CompareTo(ReleaseRank(b));
        // Dates count only within one rank and when both are there. Take numbers 1, 2 and 3, where
        // 1 is dated late, 2 has no date and 3 is dated early: 1 goes before 2 and 2 before 3 by
        // number, yet 3 before 1 by date.
        if (order == 0 && !string.IsNullOrEmpty(a.ReleaseDate) && !string.IsNullOrEmpty(b.ReleaseDate))
            order = string.CompareOrdinal(a.ReleaseDate, b.ReleaseDate);
        return order != 0 ? order : string.CompareOrdinal(a.CardNumber, b.CardNumber);
    }

    static List<CardDefinition> Sorted(List<CardDefinition> cards, Comparison<CardDefinition> compare)
    {
        // Ends the recursion; a copy, so the result is never the list passed in.
        if (cards.Count < 2) return cards.ToList();
        // For an odd count the right half takes the extra card: 5 splits into 2 and 3, so both
        // halves always shrink.
        var half = cards.Count / 2;
        var left = Sorted(cards.GetRange(0, half), compare);
        var right = Sorted(cards.GetRange(half, cards.Count - half), compare);
        var merged = new List<CardDefinition>(cards.Count);
        // Each step moves one card, so the loop ends whatever the comparison says. On a tie the
        // left card goes first, which keeps equal cards in their former order; "<" would swap
        // them.
        int l = 0, r = 0;
        while (l < left.Count && r < right.Count) merged.Add(compare(left[l], right[r]) <= 0 ? left[l++] : right[r++]);
        // One half is used up by now, so only one of these two calls adds anything.
        merged.AddRange(left.Skip(l));
        merged.AddRange(right.Skip(r));
        return merged;
    }
}
