/*
 * Turns played tournaments into the JSON text of the tournament decks screen. Write makes an event
 * of each tournament and a recipe of each deck's standing, then gathers the recipes of all
 * tournaments by oshi. Events and recipes are tied together by the tournament's id and by the
 * codes that Code makes. Two patterns then shorten the indented JSON.
 */
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using VeskaTCG.Decks;
using static System.FormattableString;

namespace VeskaTcg.Tools.Tournaments;

/// <summary>Writes tournaments down as the game's "Tournament decks" screen reads them.</summary>
static partial class Chronicle
{
    const string Source = "Computer tournaments: the game's own computer opponent played every match, with the built-in decks.";
    const string Format = "EN";

    /// <summary>
    /// The line ending is fixed because LineBreak looks for "\n" alone. Nulls are left out, such as
    /// the rarity of a card without chosen art.
    /// </summary>
    static readonly JsonSerializerOptions Form = new()
    {
        WriteIndented = true,
        NewLine = "\n",
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>
    /// The tournaments must have been played, since wins, losses and places are read from their
    /// standings as they are now.
    /// </summary>
    public static string Write(Tournament[] tournaments, DateTime now)
    {
        // The "u" format adds a Z without converting anything, so the time passed in must already
        // be UTC.
        var (day, moment) = (Invariant($"{now:yyyy-MM-dd}"), now.ToString("u", CultureInfo.InvariantCulture));
        // Standings come best first, so index 0 becomes place 1.
        var recipes = tournaments.SelectMany(tournament => tournament.Standings.Select((entry, above) => Recipe(tournament, entry, above + 1, day)));
        var data = new MetaDecks.Data
        {
            schema = 2,
            source = Source,
            fetched = moment,
            reviewed = day,
            checkedAt = moment,
            events = [.. tournaments.Select(tournament => Event(tournament, day))],
            oshis = [.. recipes.GroupBy(recipe => recipe.oshi![0]!.number).Select(Group).OrderByDescending(group => group.WinPercent)],
        };
        // A list of cards takes one line, and not hundreds.
        return CardList().Replace(JsonSerializer.Serialize(data, Form), list => LineBreak().Replace(list.Value, "")) + "\n";
    }

    static MetaDecks.Tournament Event(Tournament tournament, string day) => new()
    {
        id = tournament.Id,
        name = tournament.Name,
        date = day,
        format = Format,
        coverage = "complete",
        participants = tournament.Standings.Count,
        publishedLists = tournament.Standings.Count,
        official = Invariant($"The computer against itself, with {tournament.Field}; every pair played {tournament.MatchesAPair} matches."),
        listsSource = $"Deck-site codes, by place: {Code(tournament, 1)} to {Code(tournament, tournament.Standings.Count)}",
    };

    static MetaDecks.Recipe Recipe(Tournament tournament, Tournament.Entry entry, int place, string day) => new()
    {
        code = Code(tournament, place),
        date = day,
        kind = "computer",
        @event = tournament.Name,
        place = Invariant($"#{place}"),
        eventId = tournament.Id,
        format = Format,
        source = "Computer tournament",
        matchResultsAvailable = true,
        matchWins = entry.Wins,
        matchLosses = entry.Losses,
        matchDraws = entry.Draws,
        oshi = Rows(entry.Deck, [entry.Deck.OshiCardNumber!]),
        main = Rows(entry.Deck, entry.Deck.Cards),
        cheers = Rows(entry.Deck, entry.Deck.CheerCards),
    };

    /// <summary>
    /// A deck that entered two tournaments has two recipes here, so it counts as two decks and both
    /// its records go into the sums.
    /// </summary>
    static MetaDecks.OshiGroup Group(IGrouping<string?, MetaDecks.Recipe> recipes) => new()
    {
        oshi = recipes.Key,
        format = Format,
        decks = recipes.Count(),
        coveredDecks = recipes.Count(),
        matchResultsAvailable = true,
        matchWins = recipes.Sum(recipe => recipe.matchWins),
        matchLosses = recipes.Sum(recipe => recipe.matchLosses),
        matchDraws = recipes.Sum(recipe => recipe.matchDraws),
        recipes = [.. recipes],
    };

    /// <summary>
    /// One row for each different card: the numbers A, A, B give A with count 2 and B with count 1.
    /// </summary>
    static List<DeckSiteCard?> Rows(SavedDeck deck, List<string> cards) =>
        [.. cards.CountBy(number => number).Select(copies => new DeckSiteCard { number = copies.Key, count = copies.Value, rare = deck.ArtOf(copies.Key)?.Rarity })];

    /// <summary>
    /// Place 1 of LEAGUE gives LEAGUE01, and place 12 of CUP gives CUP12.
    /// </summary>
    static string Code(Tournament tournament, int place) => Invariant($"{tournament.Id}{place:00}");

    /// <summary>
    /// Matches an array whose first object starts with "number", up to the first closing bracket.
    /// Cards must therefore be written with their number first and hold no array of their own.
    /// </summary>
    [GeneratedRegex("""\[\s*\{\s*"number"[^\]]*\]""")]
    private static partial Regex CardList();

    /// <summary>
    /// Takes the indent along with the line break, but leaves the space after a colon.
    /// </summary>
    [GeneratedRegex(@"\n *")]
    private static partial Regex LineBreak();
}
