using System.Runtime.InteropServices;

namespace VeskaTcg.Tools.CardPress;

/// <summary>
/// This machine's drawn pictures, by what is on them. Every folder that shows one has a hard link to it, so each is drawn and kept once,
/// however many checkouts and programs there are, and deleting here takes nothing from them.
/// </summary>
sealed class PictureStore(string folder)
{
    /// <summary>So many whole printings stay, for branches with other cards or another press.</summary>
    const int Printings = 4;

    public static PictureStore OfThisUser()
    {
        var caches = Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named ? named
            : OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache");
        return new(Path.Combine(caches, "veskatcg-pictures"));
    }

    /// <summary>Puts a picture that was drawn before where it is wanted; false when there is none.</summary>
    public bool Fetch(Sheet sheet, string path)
    {
        var kept = PathOf(sheet);
        if (!File.Exists(kept))
            return false;
        File.Delete(path);
        if (!Link(kept, path))
            return false;
        IfAllowed(() => File.SetLastAccessTimeUtc(path, DateTime.UtcNow));
        return true;
    }

    /// <summary>Keeps a finished picture.</summary>
    public void Keep(Sheet sheet, string path) => IfAllowed(() =>
    {
        Directory.CreateDirectory(folder);
        Link(path, PathOf(sheet));
    });

    /// <summary>Lets go of the pictures that nobody has looked at for the longest time.</summary>
    public void Tidy(int printing) => IfAllowed(() =>
    {
        if (!Directory.Exists(folder))
            return;
        var kept = new DirectoryInfo(folder).GetFiles();
        if (kept.Length <= printing * Printings)
            return;
        foreach (var picture in kept.OrderByDescending(picture => picture.LastAccessTimeUtc).Skip(printing * Printings))
            picture.Delete();
    });

    /// <summary>Where the folder can't be used, because it's another user's or on another disk, pictures just aren't shared.</summary>
    static void IfAllowed(Action use)
    {
        try
        {
            use();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    string PathOf(Sheet sheet) => Path.Combine(folder, $"{sheet.Key}-{sheet.Path.Replace('/', '-')}");

    static bool Link(string from, string to) => OperatingSystem.IsWindows() ? CreateHardLink(to, from, 0) : LinkOnUnix(from, to) == 0;

    [DllImport("libc", EntryPoint = "link")]
    static extern int LinkOnUnix([MarshalAs(UnmanagedType.LPUTF8Str)] string from, [MarshalAs(UnmanagedType.LPUTF8Str)] string to);

    [DllImport("kernel32", EntryPoint = "CreateHardLinkW", CharSet = CharSet.Unicode)]
    [return: MarshalAs(UnmanagedType.Bool)]
    static extern bool CreateHardLink(string to, string from, nint security);
}
