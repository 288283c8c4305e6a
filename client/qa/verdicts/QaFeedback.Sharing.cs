/*
 * Brings another tester's report into this device's Data, and puts back, drops or exports
 * verdicts. Merge weighs each incoming entry against the one that Find returns, while plays and
 * retired decks are added to their lists. Changes to the verdicts end in Save, which raises
 * Changed and then writes the file; WriteCopy goes to a path of the caller's choosing and raises
 * nothing.
 */
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Qa;

// Testers put their findings together.
public static partial class QaFeedback
{
    /// <summary>Takes over another tester's file, and says in a line what it brought. The worse news wins.</summary>
    public static string Merge(string json)
    {
        Wrapper? theirs;
        try
        {
            theirs = JsonSerializer.Deserialize<Wrapper>(json);
        }
        catch (JsonException damage)
        {
            return "No se pudo leer el archivo: " + damage.Message;
        }
        if (theirs is null) return "El archivo no tiene forma de informe.";

        var sender = string.IsNullOrWhiteSpace(theirs.Reporter) ? "(sin nombre)" : theirs.Reporter.Trim();
        var (added, replaced, kept) = (0, 0, 0);
        foreach (var entry in theirs.Entries ?? [])
        {
            if (string.IsNullOrEmpty(entry?.Key)) continue;
            if (string.IsNullOrEmpty(entry.ReportedBy)) entry.ReportedBy = sender;
            // Find also sees what this loop has added, so a key that the file holds twice is
            // weighed against its first entry. Problem (3) replaces Ok (2); on equal weight the
            // entry already here stays.
            if (Find(entry.Key) is not { } mine) added++;
            else if (Weight(entry.Result) > Weight(mine.Result))
            {
                Data.Entries!.Remove(mine);
                replaced++;
            }
            else
            {
                kept++;
                continue;
            }
            Data.Entries!.Add(entry);
        }
        Data.RetiredDecks!.AddRange((theirs.RetiredDecks ?? []).Distinct().Where(static deck => !string.IsNullOrEmpty(deck) && !IsRetired(deck)).ToList());
        // AddPlay drops the oldest beyond MaxPlays: 190 plays here and 30 incoming leave the last
        // 200.
        foreach (var play in theirs.Plays ?? [])
            if (play is not null)
                AddPlay(new() { When = play.When, What = $"[{sender}] {play.What}", Board = play.Board });
        Save();
        return $"{sender} (version {Or(theirs.GameVersion, "?")}, {Or(theirs.ExportedAt, "sin fecha")}): {added} efectos nuevos, {replaced} que empeoran lo que tenias, {kept} que no anaden nada.";
    }

    /// <summary>Puts an entry back as it was, in place of what was said since.</summary>
    public static void Restore(Entry? entry)
    {
        if (entry is null) return;
        Data.Entries!.RemoveAll(other => other.Key == entry.Key);
        Data.Entries.Add(entry);
        Save();
    }

    public static void Forget(string? key)
    {
        // An unknown key changes nothing, so neither Changed nor a write follows.
        if (Data.Entries!.RemoveAll(entry => entry.Key == key) > 0) Save();
    }

    /// <summary>Writes everything into a file for somebody else.</summary>
    public static void WriteCopy(string path, string reporter)
    {
        (Data.Reporter, Data.GameVersion, Data.ExportedAt) = (reporter, GateConfig.Version, Now);
        // The stamps were set on the live Data, so later saves carry them too.
        SafeFile.Write(path, QaReportFiles.ToText(Data));
    }

    /// <summary>How much a verdict counts when two testers disagree.</summary>
    public static int Weight(QaVerdict verdict) => verdict switch
    {
        QaVerdict.Problem => 3,
        QaVerdict.Ok => 2,
        QaVerdict.Doubtful => 1,
        _ => 0,
    };

    static string Or(string? text, string otherwise) => string.IsNullOrEmpty(text) ? otherwise : text;
}
