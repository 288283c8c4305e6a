/*
 * Compares cached themes with the catalogue, opens them, and downloads or removes them. LoadCached
 * and DownloadRoutine go on step by step, leave hashing, opening and saving to tasks, and put the
 * finished pack into Bundles with Take. Loading marks a theme that is being checked or read and
 * Downloading the single one on its way, which keeps the two routines off the same file. Install
 * touches the cached file only after the new one has passed its checks.
 */
using System.Collections;
using System.Security.Cryptography;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Online;

// Downloading a theme, checking it, and putting it in the place of an older one.
public static partial class ThemePacks
{
    const double DownloadSeconds = 180;
    const double DownloadCatalogSeconds = 30;
    /// <summary>
    /// The shortest limit, because LoadCached opens a cached theme only after this request has
    /// ended.
    /// </summary>
    const double CheckSeconds = 10;
    const double SweepSeconds = 20;

    /// <summary>
    /// Keys for Loc.T. Install returns one of them from its task, and DownloadRoutine turns it into
    /// text at the end.
    /// </summary>
    const string Unavailable = "theme.unavailable";
    const string DownloadFailed = "theme.download_failed";
    const string StorageError = "theme.storage_error";

    static string PathOf(string key) => Path.Combine(CacheRoot, key + Ending);

    static IEnumerator LoadCached(string key)
    {
        Loading.Add(key);
        var path = PathOf(key);
        // Add is true only the first time, so the catalogue is asked once a session for each
        // theme. A missing file isn't marked as checked.
        if (File.Exists(path) && CheckedThisSession.Add(key))
        {
            var asked = FetchCatalog(CheckSeconds);
            yield return asked;
            // Without a catalogue Retired is false and Find gives null, so the cached theme is
            // opened as it is.
            if (Retired(asked.Result, key))
            {
                Remove(path);
                Loading.Remove(key);
                Invalidate();
                yield break;
            }
            if (Find(asked.Result, key) is { } offer)
            {
                var installed = Task.Run(() => InstalledDigest(path));
                yield return installed;
                if (!SameDigest(offer.sha256, installed.Result))
                {
                    // DownloadRoutine waits while Loading holds the key; left in, each routine
                    // would wait for the other forever.
                    Loading.Remove(key);
                    var updated = false;
                    yield return DownloadRoutine(key, null, (ok, _) => updated = ok);
                    // By now the pack is in Bundles and the change announced. After a failure the
                    // older file is opened below instead.
                    if (updated) yield break;
                    Loading.Add(key);
                }
            }
        }
        if (File.Exists(path))
        {
            var opened = Task.Run(() => ThemePack.Open(path));
            yield return opened;
            if (opened.Result is { } pack) Take(key, pack);
        }
        Loading.Remove(key);
        if (Bundles.ContainsKey(key)) Invalidate();
    }

    static IEnumerator DownloadRoutine(string key, Action<float>? progress, Action<bool, string>? completed)
    {
        if (key == BuiltinKey)
        {
            progress?.Invoke(1);
            completed?.Invoke(true, "");
            yield break;
        }
        // Whoever signs in meanwhile has not asked for it.
        var preference = Preference(key);
        if (Downloading is not null)
        {
            completed?.Invoke(false, Loc.T("theme.busy"));
            yield break;
        }
        Downloading = key;
        string? problem = null;
        // Cancelled in the finally block, so the task is also told to stop when the routine is
        // disposed halfway.
        using var stop = new CancellationTokenSource();
        try
        {
            while (Loading.Contains(key)) yield return null;
            // The wait above may have ended with the cached pack loaded; then only the setting is
            // left to switch on.
            if (!Bundles.ContainsKey(key))
            {
                var asked = FetchCatalog(DownloadCatalogSeconds);
                yield return asked;
                if (Find(asked.Result, key) is { } offer)
                {
                    float share = 0;
                    var (folder, from) = (CacheRoot, BaseUrl);
                    // The task writes the share and the loop below reads it once a step, so
                    // progress is called from the routine and not from the task.
                    var installing = Task.Run(() => Install(offer, from, folder, done => Volatile.Write(ref share, done), stop.Token));
                    while (!installing.IsCompleted)
                    {
                        progress?.Invoke(Volatile.Read(ref share));
                        yield return null;
                    }
                    (var pack, problem) = installing.Result;
                    if (pack is not null) Take(key, pack);
                }
                else problem = Unavailable;
            }
            // Comes after Take, because SetPreference raises Changed and listeners should find the
            // pack in Bundles.
            if (problem is null) SetPreference(key, preference, true);
        }
        finally
        {
            stop.Cancel();
            // Cleared before completed is called, so that the callback can start another download
            // without being told that one is running.
            Downloading = null;
        }
        if (problem is null) progress?.Invoke(1);
        completed?.Invoke(problem is null, problem is null ? "" : Loc.T(problem));
    }

    /// <summary>Everything that the disk and the network do, away from the main thread. What was there before stays unless all of it works.</summary>
    static async Task<(ThemePack? Pack, string? Problem)> Install(Pack offer, string from, string folder, Action<float> progress, CancellationToken stop)
    {
        var path = Path.Combine(folder, offer.key + Ending);
        // For X.bundle these are X.bundle.part and X.bundle.previous, which SweepRetired's pattern
        // passes over.
        var (part, previous) = (path + ".part", path + ".previous");
        var replaced = false;
        ThemePack? installed = null;
        try
        {
            Directory.CreateDirectory(folder);
            if (!await WebFile.Save(from + offer.file, part, offer.bytes, DownloadSeconds, (done, size) => progress((float)done / size!.Value), stop).ConfigureAwait(false)) return (null, DownloadFailed);
            if (!SameDigest(offer.sha256, Digest(part))) return (null, DownloadFailed);
            // The trial is closed at once, since an open archive would keep its file from being
            // moved on Windows.
            using (var trial = ThemePack.Open(part))
                if (trial is null) return (null, DownloadFailed);
            if (File.Exists(path))
            {
                File.Replace(part, path, previous);
                replaced = true;
            }
            else File.Move(part, path);
            installed = ThemePack.Open(path);
            if (installed is null) return (null, DownloadFailed);
            WriteDigest(path, offer.sha256!.ToLowerInvariant());
            return (installed, null);
        }
        catch (Exception failure) when (IsStorage(failure))
        {
            Log.Warning($"[ThemePacks] {offer.key}: {failure.Message}");
            return (null, StorageError);
        }
        finally
        {
            Quietly(() => File.Delete(part));
            // Reached on every way out. If the new file took the old one's place but didn't open,
            // the old one returns, and the digest noted beside it still fits because WriteDigest
            // runs only after opening.
            if (replaced && installed is null) Restore(previous, path);
            else Quietly(() => File.Delete(previous));
        }
    }

    static void Restore(string previous, string path)
    {
        try
        {
            File.Move(previous, path, overwrite: true);
        }
        catch (Exception failure) when (IsStorage(failure))
        {
            Log.Warning("[ThemePacks] Could not restore previous theme: " + failure.Message);
        }
    }

    static IEnumerator SweepRetired()
    {
        var asked = FetchCatalog(SweepSeconds);
        yield return asked;
        foreach (var path in Directory.GetFiles(CacheRoot, "*" + Ending))
        {
            var key = Path.GetFileNameWithoutExtension(path);
            // Themes in Bundles or Loading are spared, as their files may be open.
            if (Retired(asked.Result, key) && !Bundles.ContainsKey(key) && !Loading.Contains(key)) Remove(path);
        }
    }

    static void Take(string key, ThemePack pack)
    {
        // The older archive is closed here, as Bundles owns its packs. Telling listeners is left
        // to the caller.
        if (Bundles.Remove(key, out var older)) older.Dispose();
        Bundles[key] = pack;
    }

    static string Digest(string path)
    {
        using var file = File.OpenRead(path);
        // SHA-256 has 32 bytes, which make 64 hex digits, the DigestLength that Valid asks of an
        // offer.
        return Convert.ToHexStringLower(SHA256.HashData(file));
    }

    /// <summary>The digest noted beside a theme, or else its own.</summary>
    internal static string InstalledDigest(string path)
    {
        try
        {
            var note = path + ".sha256";
            // The note spares hashing the whole archive each session; a theme without one is
            // hashed once and gets it.
            if (File.Exists(note)) return File.ReadAllText(note).Trim();
            var digest = Digest(path);
            WriteDigest(path, digest);
            return digest;
        }
        catch (Exception failure) when (IsStorage(failure))
        {
            return "";
        }
    }

    static void WriteDigest(string path, string digest) => Quietly(() => File.WriteAllText(path + ".sha256", digest));

    static void Remove(string path) => Quietly(() =>
    {
        // The theme goes first: if it can't be deleted, the exception skips the next line and its
        // note stays with it.
        File.Delete(path);
        File.Delete(path + ".sha256");
    });

    static bool SameDigest(string? one, string? other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);

    /// <summary>For what can wait: a file that is left over disturbs nobody.</summary>
    static void Quietly(Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (IsStorage(failure))
        {
            Log.Info($"[ThemePacks] {failure.Message}");
        }
    }

    static bool IsStorage(Exception failure) => failure is IOException or UnauthorizedAccessException;
}
