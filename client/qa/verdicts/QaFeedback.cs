using System.Globalization;
using System.Text.Json.Serialization;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Qa;

/// <summary>What the tester at this device has said about the cards' effects, and the plays that led there.</summary>
public static partial class QaFeedback
{
    public const string FileName = "qa_feedback.json";
    public const int MaxPlays = 200;

    const string Minute = "yyyy-MM-dd HH:mm";

    static Wrapper? data;
    static bool playsToSave;

    /// <summary>A file that nobody could read may still be mended by hand, so nothing is written over it.</summary>
    static bool preserveUnreadableFile;

    /// <summary>Raised whenever a verdict has changed.</summary>
    public static event Action? Changed;

    public static string Path => System.IO.Path.Combine(App.Folders.Data, FileName);

    public static Wrapper Data
    {
        get
        {
            if (data is null) Load();
            return data!;
        }
    }

    public static IReadOnlyList<Entry> All => Data.Entries!;
    public static IReadOnlyList<Play> Plays => Data.Plays!;

    static string Now => Clock.Now.ToString(Minute, CultureInfo.InvariantCulture);

    public static void Load()
    {
        (data, preserveUnreadableFile) = (new(), false);
        try
        {
            if (QaReportFiles.Read<Wrapper>(Path, nameof(Wrapper.Entries), static read => read.Entries is not null) is not { } read) return;
            data = read;
            data.Entries!.RemoveAll(static entry => entry is null);
            data.Plays ??= [];
            data.RetiredDecks ??= [];
            ReopenOldFailures();
        }
        catch (Exception failure) when (failure is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"[QA] No se pudo leer {Path}: {failure.Message}");
            (data, preserveUnreadableFile) = (new(), true);
        }
    }

    public static Entry? Find(string? key) => string.IsNullOrEmpty(key) ? null : Data.Entries!.Find(entry => entry.Key == key);

    /// <summary>Keeps a verdict. "Later" is no answer to a fault that is known.</summary>
    public static void Record(QaEffect? effect, QaVerdict verdict, string? problem, string? reportedBy)
    {
        if (effect is null) return;
        if (Find(effect.Key) is not { } entry) Data.Entries!.Add(entry = new() { Key = effect.Key });
        else if (verdict == QaVerdict.Pending && entry.Result is QaVerdict.Problem or QaVerdict.Doubtful) return;
        (entry.CardNumber, entry.CardName, entry.Kind, entry.EffectName, entry.EffectText) = (effect.CardNumber, effect.CardName, effect.Kind, effect.Name, effect.Text);
        (entry.Verdict, entry.Problem) = (verdict.ToString(), verdict == QaVerdict.Problem ? problem ?? "" : "");
        (entry.Board, entry.When, entry.Version) = (LastBoard(), Now, GateConfig.Version);
        if (!string.IsNullOrEmpty(reportedBy)) entry.ReportedBy = reportedBy;
        Save();
    }

    /// <summary>Notes what was played, and how the board looked then. It is written with the next verdict, or when there is time.</summary>
    public static void RecordPlay(string what, string? board)
    {
        AddPlay(new() { When = Clock.Now.ToString("HH:mm:ss", CultureInfo.InvariantCulture), What = what, Board = board });
        playsToSave = true;
    }

    /// <summary>Writes the plays that were noted since the last time.</summary>
    public static void SavePlays()
    {
        if (playsToSave) Write();
    }

    public static string? LastBoard() => Data.Plays!.FindLast(static play => !string.IsNullOrEmpty(play.Board))?.Board;

    /// <summary>What is known of an effect, here or from before. A fault found here outweighs the shipped list.</summary>
    public static QaVerdict? StatusOf(string? key) => Find(key)?.Result switch
    {
        null or QaVerdict.Pending when QaVerified.Contains(key) => QaVerdict.Ok,
        null => QaVerified.Known(key),
        var known => known,
    };

    public static bool Settled(string? key) => StatusOf(key) == QaVerdict.Ok;

    public static int SettledCount(IEnumerable<string> keys) => keys.Distinct().Count(Settled);

    public static int UnsettledCount(IEnumerable<string> keys) => keys.Distinct().Count(key => !Settled(key));

    /// <summary>Whether every effect of a test deck has been seen to work.</summary>
    public static bool IsRetired(string? deckId) => !string.IsNullOrEmpty(deckId) && Data.RetiredDecks!.Contains(deckId);

    public static void Retire(string? deckId)
    {
        if (string.IsNullOrEmpty(deckId) || IsRetired(deckId)) return;
        Data.RetiredDecks!.Add(deckId);
        Save();
    }

    /// <summary>A fault of an older version may be mended: it is asked about again.</summary>
    static void ReopenOldFailures()
    {
        var old = Data.Entries!.FindAll(static entry => entry.Result == QaVerdict.Problem && entry.Version != GateConfig.Version);
        if (old.Count == 0) return;
        foreach (var entry in old) entry.Verdict = nameof(QaVerdict.Pending);
        Log.Info($"[QA] {old.Count} fallo(s) de una version anterior vuelven a preguntarse.");
        Save();
    }

    static void AddPlay(Play play)
    {
        var plays = Data.Plays!;
        plays.Add(play);
        if (plays.Count > MaxPlays) plays.RemoveRange(0, plays.Count - MaxPlays);
    }

    static void Save()
    {
        Changed?.Invoke();
        Write();
    }

    static void Write()
    {
        playsToSave = false;
        if (preserveUnreadableFile) return;
        try
        {
            QaReportFiles.Write(Path, Data);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[QA] No se pudo escribir {Path}: {failure.Message}");
            playsToSave = true;
        }
    }

    /// <summary>The file as a whole. Testers hand it to each other.</summary>
    public sealed class Wrapper
    {
        public List<Entry>? Entries { get; set; } = [];
        public List<string>? RetiredDecks { get; set; } = [];
        public List<Play>? Plays { get; set; } = [];
        public string? Reporter { get; set; } = "";
        public string? GameVersion { get; set; } = "";
        public string? ExportedAt { get; set; } = "";
    }

    /// <summary>The latest word on one effect.</summary>
    public sealed class Entry
    {
        public string? Key { get; set; } = "";
        public string? CardNumber { get; set; } = "";
        public string? CardName { get; set; } = "";
        public string? Kind { get; set; } = "";
        public string? EffectName { get; set; } = "";
        public string? EffectText { get; set; } = "";
        public string? Verdict { get; set; } = "";

        /// <summary>What is wrong, in the tester's words.</summary>
        public string? Problem { get; set; } = "";
        public string? When { get; set; } = "";
        public string? Board { get; set; } = "";

        /// <summary>Who said so, unless it was the tester at this device.</summary>
        public string? ReportedBy { get; set; } = "";
        public string? Version { get; set; } = "";

        [JsonIgnore]
        public QaVerdict Result => Verdict switch
        {
            nameof(QaVerdict.Ok) => QaVerdict.Ok,
            nameof(QaVerdict.Problem) => QaVerdict.Problem,
            nameof(QaVerdict.Doubtful) => QaVerdict.Doubtful,
            _ => QaVerdict.Pending,
        };
    }

    /// <summary>One card that was played, and the board after it.</summary>
    public sealed class Play
    {
        public string? When { get; set; } = "";
        public string? What { get; set; } = "";
        public string? Board { get; set; } = "";
    }
}
