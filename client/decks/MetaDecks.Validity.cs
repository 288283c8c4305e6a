/*
 * Decides whether downloaded or cached data may be used, and which of two versions is newer. Valid
 * checks schema, counts and revision first, then collects the tournaments' ids with their formats,
 * and last has IsWhole hold each recipe against its group and its tournament. One bad recipe
 * refuses the entire data.
 */
using System.Globalization;
using VeskaTcg.Platform;

namespace VeskaTCG.Decks;

// What comes from outside is taken whole or not at all.
public static partial class MetaDecks
{
    const int Schema = 2;
    const int Tournaments = 3;

    static readonly TimeSpan ClocksMayDiffer = TimeSpan.FromMinutes(5);

    /// <summary>Which data is newer.</summary>
    public static DateTime Revision(Data data) =>
        DateTime.TryParse(string.IsNullOrEmpty(data.checkedAt) ? data.fetched : data.checkedAt, CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date) ? date : DateTime.MinValue;

    public static bool Valid(Data? data)
    {
        if (data is not { schema: Schema, events.Count: Tournaments, oshis.Count: > 0 }) return false;
        var revision = Revision(data);
        // MinValue means that no date could be read. A date too far ahead is refused, since it
        // would outrank later data in Take.
        if (revision == DateTime.MinValue || revision > Clock.UtcNow + ClocksMayDiffer) return false;

        var formats = new Dictionary<string, string>();
        foreach (var tournament in data.events)
            if (tournament is not { id.Length: > 0, format: "JP" or "EN" } || !formats.TryAdd(tournament.id, tournament.format)) return false;
        return data.oshis.All(group => group is { recipes.Count: > 0 } && group.decks == group.recipes.Count
            && group.recipes.All(recipe => recipe is not null && IsWhole(recipe, group, formats)));
    }

    static bool IsWhole(Recipe recipe, OshiGroup group, Dictionary<string, string> formats) =>
        recipe.eventId is { Length: > 0 } id && formats.TryGetValue(id, out var format) && recipe.format == format && group.format == format
        && AddsUp(recipe.oshi, 1) && recipe.oshi![0]!.number == group.oshi
        && AddsUp(recipe.main, SavedDeck.MainDeckSize) && AddsUp(recipe.cheers, SavedDeck.CheerDeckSize);

    /// <summary>
    /// The sum is a long, so many large counts can't overflow it. For a total of 50, rows of 30 and
    /// 20 pass, 30 and 30 don't. For 1 just a single row passes, which lets IsWhole read row 0.
    /// </summary>
    static bool AddsUp(List<DeckSiteCard?>? rows, int total) =>
        rows is { Count: > 0 } && rows.All(row => row is { number.Length: > 0 } && row.count >= 1 && row.count <= total) && rows.Sum(row => (long)row!.count) == total;
}
