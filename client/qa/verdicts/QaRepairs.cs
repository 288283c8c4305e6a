/*
 * Mirrors the Problem entries of QaFeedback as text files in one folder, with an index beside
 * them. Sync maps each name from FileNameFor to its entry, writes the texts from Describe and the
 * list from Index, and only then deletes leftovers. Describe ends each text with the Marker line,
 * by which a later Sync knows its own files, so changing Marker would leave the older texts lying
 * there.
 */
using System.Globalization;
using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

/// <summary>Keeps a folder with one text for each effect that is broken, for whoever mends it.</summary>
public static class QaRepairs
{
    public const string FolderName = "Repairs";
    /// <summary>
    /// No effect's file can take this name, because Sanitize trims underscores from both ends.
    /// </summary>
    public const string IndexName = "_PENDIENTES.txt";

    /// <summary>By this line the folder's own texts are told from anybody's notes.</summary>
    const string Marker = "Clave en qa_feedback.json: ";
    const int LongestName = 90;

    public static string Folder => Path.Combine(App.Folders.Data, FolderName);

    /// <summary>Writes what is broken now, and clears away what no longer is.</summary>
    public static void Sync()
    {
        try
        {
            Directory.CreateDirectory(Folder);
            // Keeps the order of the entries in QaFeedback, which the index then follows.
            var broken = new OrderedDictionary<string, QaFeedback.Entry>();
            foreach (var entry in QaFeedback.All)
                if (entry.Result == QaVerdict.Problem)
                    broken[FileNameFor(entry)] = entry;
            foreach (var (file, entry) in broken) Write(file, Describe(entry));
            Write(IndexName, Index(broken));
            // A text is deleted only if it is not the index, no broken effect owns its name and it
            // holds the Marker; a note without that line stays.
            foreach (var path in Directory.GetFiles(Folder, "*.txt"))
                if (Path.GetFileName(path) is var name && name != IndexName && !broken.ContainsKey(name) && File.ReadAllText(path).Contains(Marker, StringComparison.Ordinal))
                    File.Delete(path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A failure ends the pass midway and is only logged; the next Sync goes through
            // everything again.
            Log.Error($"[QA] No se pudo escribir {Folder}: {failure.Message}");
        }
    }

    internal static string FileNameFor(QaFeedback.Entry entry) =>
        Sanitize($"{entry.CardNumber}_{entry.Kind}{(string.IsNullOrEmpty(entry.EffectName) ? "" : "_" + entry.EffectName)}") + ".txt";

    /// <summary>
    /// Turns spaces into hyphens, drops whatever is not a letter, digit, hyphen or underscore, then
    /// trims: "A-1_Arts_Big Hit!" becomes "A-1_Arts_Big-Hit". Dots and path separators vanish too,
    /// so the text cannot name another folder. The cut to LongestName comes last, before the
    /// extension is added.
    /// </summary>
    internal static string Sanitize(string text)
    {
        var kept = string.Concat(text.Select(static c => c == ' ' ? '-' : c).Where(static c => char.IsLetterOrDigit(c) || c is '-' or '_')).Trim('-', '_');
        return kept.Length == 0 ? "sin-nombre" : kept[..Math.Min(kept.Length, LongestName)];
    }

    /// <summary>
    /// The board's line endings are unified before the split, so that each of its lines gets the
    /// same indent.
    /// </summary>
    static IEnumerable<string> Describe(QaFeedback.Entry entry) =>
    [
        $"{entry.CardName}  ({entry.CardNumber})",
        string.IsNullOrEmpty(entry.EffectName) ? entry.Kind ?? "" : $"{entry.Kind}  {entry.EffectName}",
        "Reportado el " + entry.When,
        "",
        "LO QUE DICE LA CARTA",
        "  " + (string.IsNullOrEmpty(entry.EffectText) ? "(sin texto)" : entry.EffectText),
        "",
        "LO QUE FALLA",
        "  " + (string.IsNullOrEmpty(entry.Problem) ? "(sin descripcion)" : entry.Problem),
        "",
        "EL CAMPO EN ESE MOMENTO",
        .. (string.IsNullOrEmpty(entry.Board) ? "(no se guardo)" : entry.Board).ReplaceLineEndings("\n").Split('\n').Select(static line => "  " + line),
        "",
        Marker + entry.Key,
    ];

    static IEnumerable<string> Index(OrderedDictionary<string, QaFeedback.Entry> broken)
    {
        yield return "PENDIENTES DE ARREGLAR";
        yield return "Generado por el sistema de pruebas el " + Clock.Now.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        yield return "";
        if (broken.Count == 0)
        {
            yield return "Nada pendiente: ningun efecto esta marcado como roto.";
            yield break;
        }
        yield return $"{broken.Count} efecto(s) marcados como rotos. Uno por archivo:";
        yield return "";
        foreach (var (file, entry) in broken)
        {
            yield return $"  {entry.CardNumber}  {entry.CardName}  -  {entry.Kind}{(string.IsNullOrEmpty(entry.EffectName) ? "" : " " + entry.EffectName)}";
            yield return "      " + file;
        }
        yield return "";
        yield return "Cada archivo se va solo cuando ese efecto deja de estar marcado como";
        yield return "roto, es decir cuando se arregla y se vuelve a probar en una partida.";
    }

    // Some editors need the mark to read accents.
    static void Write(string file, IEnumerable<string> lines) => File.WriteAllLines(Path.Combine(Folder, file), lines, Encoding.UTF8);
}
