/*
 * Holds the tournament data in the shape of its JSON text: tournaments on one side, oshi groups
 * with their recipes on the other, joined where a recipe's eventId equals a tournament's id. Read
 * fills these classes with the default System.Text.Json options, which match keys by exact case,
 * so renaming a stored property would leave it at its default. Lists and rows are nullable because
 * the text may hold null in their place; Valid refuses that in downloaded and cached data, while
 * shipped data is used without the check.
 */
namespace VeskaTCG.Decks;

public static partial class MetaDecks
{
    /// <summary>Everything that is known about the tournaments.</summary>
    public sealed class Data
    {
        public string? source { get; set; }
        public string? fetched { get; set; }
        public string? reviewed { get; set; }
        public string? checkedAt { get; set; }
        public int schema { get; set; }
        /// <summary>
        /// The empty list stands only when the key is absent; an explicit null in the text still
        /// sets null.
        /// </summary>
        public List<Tournament?>? events { get; set; } = [];
        public List<OshiGroup?>? oshis { get; set; } = [];
    }

    /// <summary>One tournament.</summary>
    public sealed class Tournament
    {
        public string? id { get; set; }
        public string? name { get; set; }
        public string? date { get; set; }
        public string? format { get; set; }
        public string? region { get; set; }
        public string? official { get; set; }
        public string? listsSource { get; set; }
        public string? coverage { get; set; }
        public int participants { get; set; }
        public int publishedLists { get; set; }
    }

    /// <summary>An oshi, what was won with her, and the decks she was played in.</summary>
    public sealed class OshiGroup
    {
        public string? oshi { get; set; }
        public string? format { get; set; }
        public int decks { get; set; }
        public int coveredDecks { get; set; }
        public int matchWins { get; set; }
        public int matchLosses { get; set; }
        public int matchDraws { get; set; }
        public bool matchResultsAvailable { get; set; }
        public List<Recipe?>? recipes { get; set; } = [];

        /// <summary>
        /// Draws count as matches: 3 wins, 1 loss and 1 draw make 5, so WinPercent is 60. An exact
        /// half goes to the even number: 1 win in 8 is 12.5 and gives 12.
        /// </summary>
        [System.Text.Json.Serialization.JsonIgnore]
        public int Matches => matchWins + matchLosses + matchDraws;

        /// <summary>-1 while nobody knows.</summary>
        [System.Text.Json.Serialization.JsonIgnore]
        public int WinPercent => matchResultsAvailable && Matches > 0 ? (int)MathF.Round(matchWins * 100f / Matches, MidpointRounding.ToEven) : -1;
    }

    /// <summary>One deck that was played.</summary>
    public sealed class Recipe
    {
        public string? code { get; set; }
        public string? date { get; set; }
        public string? kind { get; set; }
        /// <summary>
        /// The @ only escapes the C# keyword; the JSON key is "event".
        /// </summary>
        public string? @event { get; set; }
        public string? place { get; set; }
        public string? player { get; set; }
        public string? eventId { get; set; }
        public string? format { get; set; }
        public string? source { get; set; }
        public bool matchResultsAvailable { get; set; }
        public int matchWins { get; set; }
        public int matchLosses { get; set; }
        public int matchDraws { get; set; }
        public List<DeckSiteCard?>? oshi { get; set; } = [];
        public List<DeckSiteCard?>? main { get; set; } = [];
        public List<DeckSiteCard?>? cheers { get; set; } = [];

        /// <summary>
        /// Passes on its own lists, not copies of them.
        /// </summary>
        public DeckSiteDeck AsDeckSite(string? title) => new() { code = code, title = title, oshi = oshi, main = main, cheers = cheers };
    }
}
