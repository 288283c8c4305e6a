/*
 * Loads the stored reports into memory and takes over older files once. Load reads each report in
 * the archive folder, keeps the unfinished ones in data and tracks the highest sequence. Then it
 * calls Migrate, which turns old entries into reports and passes them to Import. That order
 * matters, since Import compares with what is loaded and numbers new reports after it. Reload
 * forgets both fields, so that Load can begin again.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

// What is on the disk: one file a report, and once the files of older versions.
public static partial class QaOutbox
{
    /// <summary>
    /// The number of hex digits in a Guid of format "N"; half of it is the number of bytes.
    /// </summary>
    const int IdLength = 32;

    /// <summary>The queue of older versions, all in one file.</summary>
    public static string Path => System.IO.Path.Combine(App.Folders.Data, "qa_outbox.json");

    /// <summary>
    /// Lies among the reports but isn't taken for one, as its name is no id.
    /// </summary>
    static string MigrationPath => System.IO.Path.Combine(ArchivePath, "migration.json");

    /// <summary>Every report ever made on this device that can still be read.</summary>
    public static IReadOnlyList<QaReport> History => Directory.Exists(ArchivePath) ? [.. Reports()] : [];

    internal static void Reload() => (data, sequence) = (null, 0);

    static void Load()
    {
        // Set before anything can fail: Import needs the list, and after an error whatever was
        // read so far remains.
        data = [];
        try
        {
            Directory.CreateDirectory(ArchivePath);
            foreach (var report in Reports())
            {
                if (string.IsNullOrEmpty(report.State)) report.State = QaReport.Pending;
                // Finished reports count too, though they don't enter data, so that new numbers
                // come after theirs.
                sequence = Math.Max(sequence, report.Sequence);
                if (!report.IsDone) data.Add(report);
            }
            Migrate();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Fail(failure);
        }
        data.Sort(static (one, other) => one.Sequence.CompareTo(other.Sequence));
    }

    /// <summary>A report of which only the backup is left counts as well.</summary>
    static IEnumerable<QaReport> Reports()
    {
        // Strips the four characters of .tmp or .bak, so a report and its leftovers yield one
        // name, even when the main file is gone.
        var names = Directory.GetFiles(ArchivePath).Select(static path => System.IO.Path.GetFileName(path))
            .Select(static name => name.EndsWith(".json.tmp", StringComparison.Ordinal) || name.EndsWith(".json.bak", StringComparison.Ordinal) ? name[..^4] : name)
            .Where(static name => name.EndsWith(".json", StringComparison.Ordinal) && IsId(name[..^5])).Distinct();
        foreach (var name in names)
        {
            // Declared outside because C# allows no yield return inside a try block with a catch.
            QaReport? report = null;
            try
            {
                // The id inside must match the file's name, so a renamed or swapped file is
                // rejected.
                report = QaReportFiles.Read<QaReport>(System.IO.Path.Combine(ArchivePath, name), "id", read => IsId(read.Id) && read.Id + ".json" == name);
            }
            catch (InvalidDataException damage)
            {
                // One damaged report is noted and skipped; the others are still read.
                Fail(damage);
            }
            if (report is not null) yield return report;
        }
    }

    /// <summary>Takes over the files of older versions. It can be repeated: the same report gets the same id.</summary>
    static void Migrate()
    {
        if (QaReportFiles.Read<Migration>(MigrationPath) is { complete: true }) return;
        var older = QaReportFiles.Read<Wrapper>(Path, nameof(Wrapper.Items), static read => read.Items is not null)?.Items ?? [];
        for (var i = 0; i < older.Count; i++)
        {
            // Load catches this. The marker isn't written then, so the migration runs again at the
            // next Load.
            var report = older[i] ?? throw new InvalidDataException("Null legacy report");
            // The position goes into the id, so two equal reports in the old file stay two, and a
            // repeated run gives each the same id again.
            report.Id = LegacyId(string.Create(CultureInfo.InvariantCulture, $"outbox:{i}:"), report);
            Import(report);
        }
        foreach (var entry in QaReportFiles.Read<QaFeedback.Wrapper>(QaFeedback.Path, nameof(QaFeedback.Wrapper.Entries), static read => read.Entries is not null)?.Entries ?? [])
            if (entry is not null) Import(ToReport(entry));
        // Written last: after an interruption everything is gone through again, and Import skips
        // what it has already stored.
        QaReportFiles.Write(MigrationPath, new Migration { complete = true });
    }

    /// <summary>An old verdict is history: nobody waits for it.</summary>
    static QaReport ToReport(QaFeedback.Entry entry) => new()
    {
        Id = LegacyId("feedback:", entry),
        State = QaReport.Archived,
        Kind = QaReport.Effect,
        Key = entry.Key,
        Card = $"{entry.CardName} ({entry.CardNumber})",
        EffectTitle = $"{entry.Kind} {entry.EffectName}",
        Verdict = entry.Verdict,
        Note = entry.Problem,
        Board = entry.Board,
        Version = entry.Version,
        Reporter = entry.ReportedBy,
        When = entry.When,
    };

    static void Import(QaReport report)
    {
        // Both places are checked, because finished reports are on the disk but not in data.
        if (data!.Exists(known => known.Id == report.Id) || File.Exists(FileOf(report))) return;
        // Has to come before the write, so that the file holds the sequence and the defaults.
        Prepare(report);
        QaReportFiles.Write(FileOf(report), report);
        if (!report.IsDone) data.Add(report);
    }

    /// <summary>Gives a new report its place behind all others.</summary>
    static void Prepare(QaReport report)
    {
        if (string.IsNullOrEmpty(report.Kind)) report.Kind = QaReport.Effect;
        if (string.IsNullOrEmpty(report.State)) report.State = QaReport.Pending;
        // An old time without an offset is read as local and turned into UTC; one that can't be
        // read gives way to Stamp.
        if (string.IsNullOrEmpty(report.CreatedAt))
            report.CreatedAt = DateTime.TryParse(report.When, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal | DateTimeStyles.AdjustToUniversal, out var made)
                ? made.ToString("o", CultureInfo.InvariantCulture)
                : Stamp;
        // Milliseconds times 1000 leave room for many reports in one millisecond. If sequence is
        // 5000000 and the clock gives only 4000000, the report gets 5000001, so the order holds
        // even when the clock goes back.
        if (report.Sequence < 1) report.Sequence = Math.Max(sequence + 1, new DateTimeOffset(Clock.UtcNow).ToUnixTimeMilliseconds() * 1000);
        sequence = Math.Max(sequence, report.Sequence);
    }

    /// <summary>
    /// The first 16 bytes of the digest become 32 hex digits. The id hangs on the JSON form of the
    /// value: changing the serialized properties of a report or entry changes the ids, and a
    /// repeated migration would import them twice.
    /// </summary>
    internal static string LegacyId(string source, object value) =>
        new Guid(SHA256.HashData(Encoding.UTF8.GetBytes(source + JsonSerializer.Serialize(value))).AsSpan(0, IdLength / 2)).ToString("N");

    static string FileOf(QaReport report) => System.IO.Path.Combine(ArchivePath, report.Id + ".json");

    /// <summary>
    /// Null gives false, because its length is null and not 32.
    /// </summary>
    static bool IsId(string? text) => text?.Length == IdLength && Guid.TryParseExact(text, "N", out _);

    sealed class Migration
    {
        public bool complete { get; set; }
    }

    sealed class Wrapper
    {
        public List<QaReport?>? Items { get; set; }
    }
}
