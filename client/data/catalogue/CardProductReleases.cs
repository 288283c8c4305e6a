/*
 * Sorts card sets into old, new and upcoming by a fixed release calendar. StatusOf takes the day
 * in Japan, has Classify build a table from set to status, and keeps that table until the day
 * changes. Classify itself uses no shared state and works for any calendar and day.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Tells new cards and upcoming ones, by the day in Japan.</summary>
public static class CardProductReleases
{
    const int NewestReleases = 3;

    static DateTime cachedDay;
    static IReadOnlyDictionary<string, CardReleaseStatus>? cached;

    public static readonly IReadOnlyList<CardProductRelease> Products =
    [
        new("torvane-lisk", new(2026, 6, 19), "qBP08"),
        new("pellor-anquist", new(2026, 8, 21), "qEB01"),
        new("marwick-eloon", new(2026, 9, 19), "qBP09"),
        new("sd-benvora", new(2026, 10, 30), "qSD20"),
        new("sd-yelgravis", new(2026, 10, 30), "qSD21"),
        new("fennidra-olt", new(2026, 12, 18), "qBP10"),
    ];

    /// <summary>
    /// Japan is nine hours ahead of UTC all year, so the day turns at 15:00 UTC.
    /// </summary>
    public static DateTime TodayInJapan => Clock.UtcNow.AddHours(9).Date;

    public static CardReleaseStatus StatusOf(CardDefinition? card)
    {
        if (string.IsNullOrEmpty(card?.CardNumber)) return CardReleaseStatus.Old;
        var day = TodayInJapan;
        if (cached is null || cachedDay != day)
        {
            cachedDay = day;
            cached = Classify(Products, day);
        }
        // A set that the calendar doesn't name gets the enum's zero value, which is Old.
        return cached.GetValueOrDefault(CardCatalog.SetOf(card.CardNumber));
    }

    public static IReadOnlyDictionary<string, CardReleaseStatus> Classify(IEnumerable<CardProductRelease> products, DateTime day)
    {
        day = day.Date;
        var calendar = products.DistinctBy(product => product.ProductId, StringComparer.Ordinal).ToList();
        // A product without a date fails the comparison with the day and so is not among the
        // latest.
        var latest = calendar.Where(product => product.ReleaseDate <= day).OrderByDescending(product => product.ReleaseDate).Take(NewestReleases).ToList();
        // The date of the third latest release, or of the earliest when there are fewer. With
        // releases on days 1, 3, 3, 5 and 8, day 8 gives 3: both products of day 3 are New, four
        // in all, and day 1 is Old.
        var newSince = latest.LastOrDefault()?.ReleaseDate;
        var result = new Dictionary<string, CardReleaseStatus>(StringComparer.Ordinal);
        foreach (var product in calendar)
        {
            var status = product.ReleaseDate is not { } date || date > day ? CardReleaseStatus.Next
                : date >= newSince ? CardReleaseStatus.New
                : CardReleaseStatus.Old;
            // For a set in several products New beats Old and Old beats Next, whatever their
            // order, so a reprint to come does not make a released set upcoming.
            foreach (var set in product.Sets)
                if (!result.TryGetValue(set, out var known) || known == CardReleaseStatus.Next || status == CardReleaseStatus.New) result[set] = status;
        }
        return result;
    }
}
