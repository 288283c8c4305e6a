using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Removes what an older version has left in the folder of the game. Whatever else lies there is none of the game's business.</summary>
public static class InstallCleanup
{
    /// <summary>Lies in the folder, and names every file that the present version has brought.</summary>
    internal const string ListFile = "qrx-files.txt";

    /// <summary>Lies among the player's own files: the folder, and below it what the version that last began there had brought.</summary>
    const string KnownFile = "installed-files.txt";

    /// <summary>Only these may go from the folder itself; the rest there may have been written in.</summary>
    static readonly string[] RootExtensions = [".dll", ".exe", ".ico", ".pdb"];

    /// <summary>A start hook, before the first scene shows any of the old pictures.</summary>
    public static void CleanOnce()
    {
        var (root, known) = (UpdatePlan.InstallRoot, Path.Combine(App.Folders.Data, KnownFile));
        if (File.Exists(Path.Combine(root, ListFile))) Begin(root, known);
    }

    /// <summary>A version begins in its folder: it clears up behind the last one, and remembers what it has brought itself.</summary>
    internal static void Begin(string root, string known)
    {
        try
        {
            var shipped = File.ReadAllLines(Path.Combine(root, ListFile));
            var before = File.Exists(known) ? File.ReadAllLines(known) : [];
            string[] now = [root, .. shipped];
            // The list names itself last. One that was cut off would have the game delete half of itself.
            if (shipped is not [.., ListFile] || before.SequenceEqual(now)) return;
            var (count, bytes) = Clean(root, shipped, before.FirstOrDefault() == root ? before.Skip(1) : FirstPictures(shipped));
            if (count > 0) Log.Info($"[InstallCleanup] {count} old files removed, {bytes} bytes");
            File.WriteAllLines(known, now);
        }
        catch (Exception failure) when (IsInUse(failure))
        {
            Log.Warning($"[InstallCleanup] {failure.Message}");
        }
    }

    /// <summary>The first version remembered nothing. It had as PNG files what are JPEGs now, and those would go on being shown.</summary>
    static IEnumerable<string> FirstPictures(string[] shipped) =>
        shipped.Where(static path => path.EndsWith(".jpg", StringComparison.OrdinalIgnoreCase)).Select(static path => Path.ChangeExtension(path, ".png"));

    /// <param name="shipped">Every file of the present version, by its path below the folder.</param>
    /// <param name="before">Every file of the version before it.</param>
    public static (int Count, long Bytes) Clean(string root, IEnumerable<string?> shipped, IEnumerable<string?> before)
    {
        var keep = Paths(shipped);
        var (count, bytes) = (0, 0L);
        if (keep.Count == 0) return (count, bytes);
        foreach (var path in Paths(before).Except(keep, keep.Comparer))
        {
            var file = Path.Combine(root, path);
            if (!path.Contains('/') && !RootExtensions.Contains(Path.GetExtension(path), StringComparer.OrdinalIgnoreCase) || !File.Exists(file)) continue;
            try
            {
                var length = new FileInfo(file).Length;
                File.Delete(file);
                (count, bytes) = (count + 1, bytes + length);
                for (var folder = Path.GetDirectoryName(path); !string.IsNullOrEmpty(folder) && !Directory.EnumerateFileSystemEntries(Path.Combine(root, folder)).Any(); folder = Path.GetDirectoryName(folder))
                    Directory.Delete(Path.Combine(root, folder));
            }
            catch (Exception failure) when (IsInUse(failure))
            {
                Log.Info($"[InstallCleanup] {failure.Message}");
            }
        }
        return (count, bytes);
    }

    static HashSet<string> Paths(IEnumerable<string?> list) =>
        list.Select(static path => (path ?? "").Trim().Replace('\\', '/')).Where(IsBelowRoot).ToHashSet(StringComparer.OrdinalIgnoreCase);

    /// <summary>A path that leads out of the folder, or means all of it, would take strangers' files along.</summary>
    static bool IsBelowRoot(string path) =>
        !path.Contains("..", StringComparison.Ordinal) && !path.Contains(':') && path.Split('/').All(static part => part is not ("" or "."));

    static bool IsInUse(Exception failure) => failure is IOException or UnauthorizedAccessException;
}
