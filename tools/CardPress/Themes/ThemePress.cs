/*
 * Presses each theme that Theme.All gives into a ZIP file of its own, and returns the key, name,
 * digest and size of them all. The ledger is asked which packs still match their ingredients; the
 * others are drawn in parallel by Pack. A pack is noted once its file stands, and the ledger is
 * saved even when the work breaks off.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>Draws every talent's theme into a pack of its own, and leaves alone those that have not changed.</summary>
public static class ThemePress
{
    /// <summary>The same pictures make the same file, so that nobody downloads them twice.</summary>
    static readonly DateTimeOffset Timeless = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Takes half the processors: whoever calls has other work too.</summary>
    /// <param name="content">Where the talents are described.</param>
    public static IReadOnlyList<PrintedTheme> Print(string content, string folder, CancellationToken stop)
    {
        var themes = Theme.All(Cast.Load(content));
        using var ledger = new Ledger(folder);
        ledger.Forget(themes.Select(FileOf));
        try
        {
            // ToList puts the questions to the ledger before the first worker notes anything. Half
            // of one processor is 0, which the options refuse, hence the floor of 1.
            Parallel.ForEach(
                themes.Where(theme => !ledger.Has(FileOf(theme), theme.Ingredients)).ToList(),
                new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2), CancellationToken = stop },
                theme =>
                {
                    Pack(theme, Path.Combine(folder, FileOf(theme)));
                    ledger.Note(FileOf(theme), theme.Ingredients);
                });
        }
        finally
        {
            ledger.Save();
        }

        // Skipped packs are read as well, so their files must be in the folder: OpenRead throws on
        // a missing one.
        return [.. themes.Select(theme =>
        {
            using var pack = File.OpenRead(Path.Combine(folder, FileOf(theme)));
            return new PrintedTheme(theme.Key, FileOf(theme), Convert.ToHexStringLower(SHA256.HashData(pack)), pack.Length);
        })];
    }

    static string FileOf(Theme theme) => theme.Key + ".bundle";

    static void Pack(Theme theme, string path)
    {
        // Written beside the pack and moved once closed, since disposing the archive writes the
        // ZIP's directory. A run that breaks off leaves the former pack whole.
        var unfinished = path + ".new";
        using (var letterer = new Letterer())
        using (var archive = new ZipArchive(File.Create(unfinished), ZipArchiveMode.Create))
        {
            foreach (var sheet in theme.Pictures())
            {
                using var picture = Press.Render(sheet, letterer);
                Add(sheet.Path, picture.AsSpan());
            }

            foreach (var (name, text) in theme.Lists())
                Add(name, Encoding.UTF8.GetBytes(text));

            void Add(string name, ReadOnlySpan<byte> bytes)
            {
                var entry = archive.CreateEntry(name, CompressionLevel.NoCompression);
                // Has to come before Open: an entry under creation refuses a new time afterwards.
                entry.LastWriteTime = Timeless;
                using var inside = entry.Open();
                inside.Write(bytes);
            }
        }

        File.Move(unfinished, path, overwrite: true);
    }
}
