using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Qa;

/// <summary>Keeps every report on the disk until the online service has it, and after.</summary>
public static partial class QaOutbox
{
    const int RestAfterFailure = 30;

    static List<QaReport>? data;
    static long sequence;

    /// <summary>Raised when there is a new report.</summary>
    public static event Action? Changed;

    public static event Action? StorageFailed;

    public static string ArchivePath => System.IO.Path.Combine(App.Folders.Data, "qa_reports");

    /// <summary>Why the last report could not be kept; empty when it could.</summary>
    public static string LastError { get; private set; } = "";

    public static int Count => Queue.Count;

    static List<QaReport> Queue
    {
        get
        {
            if (data is null) Load();
            return data!;
        }
    }

    static long Now => new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();
    static string Stamp => Clock.UtcNow.ToString("o", CultureInfo.InvariantCulture);

    public static void Initialize() => _ = Queue;

    /// <summary>Reports a verdict; "later" is none. False when it could not be kept.</summary>
    public static bool Add(QaEffect? effect, QaVerdict verdict, string? note) => effect is null || verdict == QaVerdict.Pending || Add(new()
    {
        Kind = QaReport.Effect,
        Key = effect.Key,
        Card = $"{effect.CardName} ({effect.CardNumber})",
        EffectTitle = string.IsNullOrEmpty(effect.Name) ? effect.Kind : $"{effect.Kind} {effect.Name}",
        Verdict = verdict.ToString(),
        Note = note ?? "",
    });

    /// <summary>Reports a fault in the player's own words. False when there are none, or they could not be kept.</summary>
    public static bool AddBug(string? note) => !string.IsNullOrWhiteSpace(note) && Add(new() { Kind = QaReport.Bug, Note = note });

    /// <summary>The oldest report that may be sent now.</summary>
    public static QaReport? Peek(Predicate<QaReport>? eligible) =>
        Queue.Find(report => report.State is QaReport.Pending or QaReport.WaitingAuth && report.NextAttempt <= Now && eligible?.Invoke(report) != false);

    public static QaReport? Newest() => Queue.LastOrDefault();

    public static void Received(QaReport report, string receivedAt) => Update(report, copy =>
        (copy.State, copy.ReceivedAt, copy.LastError, copy.NextAttempt) = (QaReport.Received, receivedAt, "", 0));

    /// <summary>It did not arrive. Tells why, and how many seconds to wait.</summary>
    public static void Retry(QaReport report, string reason, int delay, string state) => Update(report, copy =>
        (copy.LastError, copy.Attempts, copy.State, copy.NextAttempt) = (reason, copy.Attempts + 1, state, Now + delay));

    /// <summary>Somebody else is signed in, or with another code: what waited for that may go.</summary>
    public static void CredentialsChanged() => UpdateAll(static report => report.State == QaReport.WaitingAuth, static copy =>
        (copy.State, copy.NextAttempt) = (QaReport.Pending, 0));

    /// <summary>The network is back.</summary>
    public static void WakeNetwork() => UpdateAll(static report => report is { State: QaReport.Pending, LastError: "network", NextAttempt: > 0 }, static copy => copy.NextAttempt = 0);

    /// <summary>Keeps the report, but never sends it.</summary>
    public static void Drop(QaReport? report)
    {
        if (report is not null) Update(report, static copy => copy.State = QaReport.Archived);
    }

    static bool Add(QaReport report)
    {
        _ = Queue;
        (report.Board, report.Version, report.Reporter, report.When) = (QaFeedback.LastBoard() ?? "", GateConfig.Version, QaExport.Reporter, Stamp);
        (report.Id, report.OwnerAccountId) = (Guid.NewGuid().ToString("N"), AccountStore.Current?.Id ?? 0);
        Prepare(report);
        try
        {
            QaReportFiles.Write(FileOf(report), report);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Fail(failure);
            return false;
        }
        Queue.Add(report);
        LastError = "";
        Changed?.Invoke();
        return true;
    }

    static void UpdateAll(Predicate<QaReport> which, Action<QaReport> change)
    {
        foreach (var report in Queue.FindAll(which)) Update(report, change);
    }

    /// <summary>The file changes first: what is only remembered would be lost.</summary>
    static void Update(QaReport report, Action<QaReport> change)
    {
        var copy = report.Copy();
        change(copy);
        var place = Queue.FindIndex(other => other.Id == report.Id);
        try
        {
            QaReportFiles.Write(FileOf(copy), copy);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            if (place >= 0) Queue[place].NextAttempt = Now + RestAfterFailure;
            Fail(failure);
            return;
        }
        if (place < 0) return;
        if (copy.IsDone) Queue.RemoveAt(place);
        else Queue[place] = copy;
    }

    static void Fail(Exception failure)
    {
        LastError = failure.Message;
        Log.Error("[QA] Local feedback was not safely stored: " + failure.Message);
        StorageFailed?.Invoke();
    }
}
