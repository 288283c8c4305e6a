/*
 * Reads a file by its full path from one of three sources: an asset built into the web edition, an
 * entry of the phone's package, or a plain file on disk. InRoot picks the source by testing
 * whether the path starts with the captured content root, and turns the rest into the name that
 * WebIndex or Entry looks up. Capture sets the root and drops the archive and both lookup tables,
 * which are filled again when next needed. Kind runs Capture itself when no root is known yet.
 */
using System.IO.Compression;
using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>
/// Reads the files that come with the game by their full path, wherever they are: in a folder, in the package of a
/// phone, or compiled into the web edition. Any thread may read.
/// </summary>
public static class StreamingFiles
{
    const string WebFolder = "WebDemo";

    /// <summary>
    /// Guards the shared archive and its table. ReadAllBytes holds it while it calls Entry, which
    /// takes it again; that works because Lock lets the same thread enter twice.
    /// </summary>
    static readonly Lock Gate = new();
    static PlatformKind platform;
    static string? streamingRoot;
    static string? apkPath;
    static ZipArchive? apk;
    static Dictionary<string, ZipArchiveEntry>? entries;
    static Dictionary<string, string>? webIndex;

    public static bool OnAndroid => Kind == PlatformKind.Phone;

    public static bool OnWeb => Kind == PlatformKind.Web;

    /// <summary>Remembers where the files are; a start hook, before anything reads.</summary>
    public static void Capture()
    {
        lock (Gate)
        {
            platform = App.Device.Kind;
            streamingRoot = App.Folders.Content;
            // The entries in the table belong to the old archive, so both go together, and under
            // the lock, so that no package read is cut off halfway.
            apk?.Dispose();
            (apk, entries, webIndex) = (null, null, null);
            apkPath = PackageOf(streamingRoot);
        }
    }

    public static bool Exists(string? path) =>
        InWeb(path, out var relative) ? WebIndex.ContainsKey(relative)
        : !OnWeb && (InApk(path, out var entry) ? Entry(entry) is not null : File.Exists(path));

    public static byte[] ReadAllBytes(string path)
    {
        if (InWeb(path, out var relative))
            return WebBytes(relative);
        if (!InApk(path, out var name))
            return File.ReadAllBytes(path);
        // Entry streams read from the one shared archive, so the lock is held until the entry is
        // copied out. The returned array no longer depends on the archive.
        lock (Gate)
        {
            var entry = Entry(name) ?? throw new FileNotFoundException("No esta en el APK", path);
            using var packed = entry.Open();
            using var whole = new MemoryStream((int)entry.Length);
            packed.CopyTo(whole);
            return whole.ToArray();
        }
    }

    public static string ReadAllText(string path)
    {
        if (!IsPacked(path))
            return File.ReadAllText(path);
        ReadOnlySpan<byte> bytes = ReadAllBytes(path);
        // GetString would keep a UTF-8 byte order mark as a character, while File.ReadAllText
        // drops it; cutting its three bytes makes both ways give the same text.
        return Encoding.UTF8.GetString(bytes.StartsWith(Encoding.UTF8.Preamble) ? bytes[3..] : bytes);
    }

    public static string[] ReadAllLines(string path) =>
        IsPacked(path) ? ReadAllText(path).Replace("\r\n", "\n").Split('\n') : File.ReadAllLines(path);

    public static Stream OpenRead(string path) =>
        IsPacked(path) ? new MemoryStream(ReadAllBytes(path), writable: false) : File.OpenRead(path);

    /// <summary>The address under which sound and music can be streamed.</summary>
    public static string? Url(string? path) =>
        string.IsNullOrEmpty(path) || path.StartsWith("jar:", StringComparison.Ordinal) || path.Contains("://")
            ? path
            : "file:///" + Relative(path);

    static PlatformKind Kind
    {
        get
        {
            if (streamingRoot is null)
                Capture();
            return platform;
        }
    }

    static Dictionary<string, string> WebIndex
    {
        get
        {
            if (webIndex is not null)
                return webIndex;
            var read = new Dictionary<string, string>();
            // An index line is a relative path, a tab and an asset name. Trim takes off a carriage
            // return, a line without exactly two fields is passed over, and a missing index leaves
            // the table empty, so that lookups fail.
            foreach (var line in (BuiltInAssets.Text($"{WebFolder}/_index") ?? "").Split('\n'))
                if (line.Trim().Split('\t') is [var relative, var asset])
                    read[relative] = asset;
            return webIndex = read;
        }
    }

    static bool IsPacked(string path) => InWeb(path, out _) || InApk(path, out _);

    static bool InWeb(string? path, out string relative) => InRoot(path, OnWeb, "", out relative);

    // A phone that a test pretends to be has its files in a plain folder.
    static bool InApk(string? path, out string entry) => InRoot(path, OnAndroid && apkPath is not null, "assets/", out entry);

    /// <summary>
    /// With a root that ends in game.apk!/assets, a path that goes on with /CardImages/a.jpg gives
    /// the entry name assets/CardImages/a.jpg. Working out packed has already gone through Kind, so
    /// the root is set by the time it is used here.
    /// </summary>
    static bool InRoot(string? path, bool packed, string prefix, out string name)
    {
        name = "";
        if (!packed || string.IsNullOrEmpty(path) || !path.StartsWith(streamingRoot!, StringComparison.Ordinal))
            return false;
        name = prefix + Relative(path[streamingRoot!.Length..]);
        return true;
    }

    static string Relative(string path) => path.Replace('\\', '/').TrimStart('/');

    static byte[] WebBytes(string relative) =>
        WebIndex.TryGetValue(relative, out var asset) && BuiltInAssets.Bytes($"{WebFolder}/{asset}") is { } bytes
            ? bytes
            : throw new FileNotFoundException("No va en la version web", relative);

    static ZipArchiveEntry? Entry(string name)
    {
        lock (Gate)
        {
            if (entries is null)
            {
                // Set before the archive is opened: if opening fails, the empty table stays, the
                // error is logged once, and names count as missing until the next Capture.
                entries = [];
                try
                {
                    apk = ZipFile.OpenRead(apkPath!);
                    foreach (var entry in apk.Entries)
                        entries[entry.FullName] = entry;
                }
                catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException)
                {
                    Log.Error($"[StreamingFiles] No se pudo abrir el APK {apkPath}: {failure.Message}");
                }
            }
            return entries.GetValueOrDefault(name);
        }
    }

    /// <summary>The package file in an address such as jar:file:///data/app/game.apk!/assets.</summary>
    static string? PackageOf(string root) =>
        root.StartsWith("jar:file://", StringComparison.Ordinal) && root.IndexOf("!/", StringComparison.Ordinal) is > 0 and var end
            ? root["jar:file://".Length..end]
            : null;
}
