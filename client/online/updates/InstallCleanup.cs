using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Removes what an older version has left in the folder of the game, and touches nothing that the game never put there.</summary>
public static class InstallCleanup
{
    const string ListFile = "qrx-files.txt";
    const string DoneKey = "qrx.cleanup_version";

    /// <summary>Only these may go from the folder itself; the rest there is not the game's.</summary>
    static readonly string[] RootExtensions = [".dll", ".exe", ".ico", ".pdb"];

    /// <summary>A folder that only leads elsewhere is none of the game's.</summary>
    static readonly EnumerationOptions Everywhere = new() { AttributesToSkip = FileAttributes.ReparsePoint, RecurseSubdirectories = true };

    /// <summary>A start hook: once for each version that comes with a list of its files.</summary>
    public static void CleanOnce()
    {
        var list = Path.Combine(UpdatePlan.InstallRoot, ListFile);
        if (App.Preferences.GetText(DoneKey) == GateConfig.Version || !File.Exists(list)) return;
        App.Preferences.Set(DoneKey, GateConfig.Version);
        App.Preferences.Save();
        Task.Run(() =>
        {
            try
            {
                var (count, bytes) = Clean(UpdatePlan.InstallRoot, File.ReadAllLines(list));
                if (count > 0) Log.Info($"[InstallCleanup] {count} old files removed, {bytes} bytes");
            }
            catch (Exception failure) when (IsInUse(failure))
            {
                Log.Warning($"[InstallCleanup] {failure.Message}");
            }
        });
    }

    /// <param name="shipped">Every file of the present version, by its path below the folder.</param>
    public static (int Count, long Bytes) Clean(string root, IEnumerable<string?> shipped)
    {
        var keep = shipped.Select(static path => (path ?? "").Trim().Replace('\\', '/')).Where(IsBelowRoot).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var (count, bytes) = (0, 0L);
        if (keep.Count == 0) return (count, bytes);
        foreach (var file in Directory.GetFiles(root))
            if (RootExtensions.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase)) Remove(file);
        foreach (var folder in keep.Where(static path => path.Contains('/')).Select(static path => path[..path.IndexOf('/')]).Distinct(StringComparer.OrdinalIgnoreCase).Select(name => Path.Combine(root, name)).Where(Directory.Exists))
        {
            foreach (var file in Directory.GetFiles(folder, "*", Everywhere)) Remove(file);
            RemoveEmpty(folder);
        }
        return (count, bytes);

        void Remove(string file)
        {
            if (keep.Contains(Path.GetRelativePath(root, file).Replace('\\', '/'))) return;
            try
            {
                var length = new FileInfo(file).Length;
                File.Delete(file);
                (count, bytes) = (count + 1, bytes + length);
            }
            catch (Exception failure) when (IsInUse(failure))
            {
                Log.Info($"[InstallCleanup] {failure.Message}");
            }
        }
    }

    /// <summary>A path that leads out of the folder, or means all of it, would take strangers' files along.</summary>
    static bool IsBelowRoot(string path) =>
        !path.Contains("..", StringComparison.Ordinal) && !path.Contains(':') && path.Split('/').All(static part => part is not ("" or "."));

    static void RemoveEmpty(string folder)
    {
        try
        {
            foreach (var inner in Directory.GetDirectories(folder)) RemoveEmpty(inner);
            if (!Directory.EnumerateFileSystemEntries(folder).Any()) Directory.Delete(folder);
        }
        catch (Exception failure) when (IsInUse(failure))
        {
            Log.Info($"[InstallCleanup] {failure.Message}");
        }
    }

    static bool IsInUse(Exception failure) => failure is IOException or UnauthorizedAccessException;
}
