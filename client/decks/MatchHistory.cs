using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>The matches played on this device.</summary>
public static class MatchHistory
{
    public const string Win = "win";
    public const string Lose = "lose";
    public const string Draw = "draw";
    public const string Left = "left";
    public const int Max = 50;

    const string DateFormat = "yyyy-MM-ddTHH:mm";

    static readonly SavedFile<Wrapper> File = new(() => Path, nameof(MatchHistory), "files.history");
    static List<Entry>? all;
    static Entry? current;

    /// <summary>Told about every match that is recorded, when it begins.</summary>
    public static event Action<Entry>? Begun;

    /// <summary>Told about every match that has ended.</summary>
    public static event Action<Entry>? Finished;

    public static string Path => System.IO.Path.Combine(App.Folders.Data, "match_history.json");

    /// <summary>The latest first.</summary>
    public static IReadOnlyList<Entry> All => all ?? Load();

    /// <summary>How many turns the present match has had.</summary>
    public static int TurnsSoFar { get; set; }

    /// <summary>Whether a match that is recorded has no result yet.</summary>
    public static bool IsPlaying => Volatile.Read(ref current) is not null;

    public static void Reload() => Load();

    public static string WriteDate(DateTime moment) => moment.ToString(DateFormat, CultureInfo.InvariantCulture);

    public static DateTime? ReadDate(string? date) =>
        DateTime.TryParseExact(date, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment) ? moment : null;

    /// <summary>A match begins. Without both decks it is not recorded.</summary>
    public static void Begin(SavedDeck? player, SavedDeck? opponent, string? opponentName, bool online)
    {
        TurnsSoFar = 0;
        Volatile.Write(ref current, player is null || opponent is null ? null : new()
        {
            Id = SavedDeck.NewId(),
            Date = WriteDate(Clock.Now),
            Online = online,
            OpponentName = string.IsNullOrEmpty(opponentName) ? opponent.Name : opponentName,
            PlayerDeck = player.Clone(),
            OpponentDeck = opponent.Clone(),
        });
        if (current is { } begun) Begun?.Invoke(begun);
    }

    /// <summary>Adds a line of the game log. Any thread may call it.</summary>
    public static void RecordLog(string? message)
    {
        if (string.IsNullOrEmpty(message) || Volatile.Read(ref current) is not { } entry) return;
        lock (entry.Log)
            // The match may have ended meanwhile, and its entry is being written.
            if (entry == Volatile.Read(ref current) && (entry.Log.Count == 0 || entry.Log[^1] != message))
                entry.Log.Add(message);
    }

    /// <summary>The match has ended. None when it wasn't recorded, or has been finished before.</summary>
    public static Entry? Finish(string result)
    {
        if (Volatile.Read(ref current) is not { } entry) return null;
        lock (entry.Log) Volatile.Write(ref current, null);
        entry.Result = result;
        entry.Turns = TurnsSoFar;
        entry.ReplayFile = MatchReplayRecorder.Current?.Save(entry.Id) ?? "";
        var matches = all ?? Load();
        matches.Insert(0, entry);
        if (matches.Count > Max) matches.RemoveRange(Max, matches.Count - Max);
        File.WriteOrTell(new() { Matches = matches });
        Finished?.Invoke(entry);
        return entry;
    }

    /// <summary>Puts a copy of a deck from the history among the player's own. None when there is no room for it.</summary>
    /// <param name="deck">The deck to copy.</param>
    /// <param name="written">False when the disk has refused the copy.</param>
    public static SavedDeck? CopyToBuilder(SavedDeck? deck, out bool written)
    {
        written = false;
        if (deck is null) return null;
        var copy = deck.Clone();
        copy.Id = SavedDeck.NewId();
        if (!DeckStorage.CanAdd(copy)) return null;
        copy.Name = (string.IsNullOrEmpty(deck.Name) ? "Deck" : deck.Name) + " (copy)";
        written = DeckStorage.Save(copy);
        return copy;
    }

    static List<Entry> Load() => all = File.Read()?.Matches?.FindAll(static entry => entry is not null) ?? [];

    /// <summary>One match.</summary>
    public sealed class Entry
    {
        public string Id { get; set; } = "";
        public string ReplayFile { get; set; } = "";
        public string Date { get; set; } = "";
        public string Result { get; set; } = "";
        public int Turns { get; set; }
        public bool Online { get; set; }
        public List<string> Log { get; set; } = [];
        public string? OpponentName { get; set; }
        public SavedDeck? PlayerDeck { get; set; }
        public SavedDeck? OpponentDeck { get; set; }
    }

    sealed class Wrapper
    {
        public List<Entry>? Matches { get; set; }
    }
}
