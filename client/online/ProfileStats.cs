using VeskaTCG.Decks;
using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>How a player plays: what was won, and with which decks.</summary>
public static partial class ProfileStats
{
    /// <summary>A deck with fewer matches can't be the best one.</summary>
    public const int MinForBest = 3;

    public static bool IsWin(string? result) => result == MatchHistory.Win;

    public static bool IsLoss(string? result) => result is MatchHistory.Lose or MatchHistory.Left;

    /// <summary>The matches of this device, the latest first.</summary>
    public static List<Record> Local() => [.. MatchHistory.All.Select(entry => From(entry, online: false)!)];

    /// <summary>When a match began, by this device's clock. The service dates in UTC what it has seen itself.</summary>
    public static string LocalDate(Record record) => string.IsNullOrEmpty(record.localId) && MatchHistory.ReadDate(record.date) is { } utc
        ? MatchHistory.WriteDate(DateTime.SpecifyKind(utc, DateTimeKind.Utc).ToLocalTime())
        : record.date ?? "";

    /// <summary>Sums up matches that are listed with the latest first.</summary>
    public static Summary Compute(IEnumerable<Record?>? records)
    {
        var lines = new List<DeckLine>();
        foreach (var record in records ?? [])
        {
            if (record is null || !IsWin(record.result) && !IsLoss(record.result)) continue;
            var line = lines.Find(line => ((line.Deck ?? "") + "|" + line.Oshi) == ((record.deck ?? "") + "|" + record.oshi));
            if (line is null) lines.Add(line = new() { Deck = record.deck, Oshi = record.oshi, LastResult = record.result });
            line.Played++;
            if (IsWin(record.result)) line.Wins++;
        }
        return new()
        {
            Played = lines.Sum(line => line.Played),
            Wins = lines.Sum(line => line.Wins),
            Favorite = lines.MaxBy(line => line.Played),
            Best = lines.Where(line => line.Played >= MinForBest).MaxBy(line => (line.Rate, line.Played)),
            Last = lines.FirstOrDefault(),
        };
    }

    public static Record? From(MatchHistory.Entry? entry, bool online) => entry is null ? null : new()
    {
        localId = entry.Id,
        result = entry.Result,
        online = online || entry.Online,
        deck = entry.PlayerDeck?.Name,
        oshi = entry.PlayerDeck?.OshiCardNumber,
        opponent = entry.OpponentName,
        opponentOshi = entry.OpponentDeck?.OshiCardNumber,
        opponentDeck = entry.OpponentDeck?.Name,
        turns = entry.Turns,
        date = entry.Date,
    };

    /// <summary>What was played with one deck.</summary>
    public sealed class DeckLine
    {
        public string? Deck { get; init; }
        public string? Oshi { get; init; }
        public int Played { get; set; }
        public int Wins { get; set; }
        public string? LastResult { get; init; }
        public float Rate => Played == 0 ? 0 : (float)Wins / Played;
        public int Percent => ToPercent(Rate);
    }

    /// <summary>A player at a glance.</summary>
    public sealed class Summary
    {
        public int Played { get; init; }
        public int Wins { get; init; }
        public int Losses => Played - Wins;
        public DeckLine? Favorite { get; init; }
        public DeckLine? Best { get; init; }
        public DeckLine? Last { get; init; }
        public float Rate => Played == 0 ? 0 : (float)Wins / Played;

        /// <summary>The totals in a sentence of the interface: played, won, lost, percent.</summary>
        public string Tell(string key) => Loc.T(key, Played, Wins, Losses, ToPercent(Rate));
    }

    /// <summary>In whole percent; a half goes to the even neighbour.</summary>
    static int ToPercent(float rate) => (int)MathF.Round(rate * 100, MidpointRounding.ToEven);
}
