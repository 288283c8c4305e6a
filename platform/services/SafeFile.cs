namespace VeskaTcg.Platform;

/// <summary>Writes files that hold a player's things: whatever happens meanwhile, the old file or the new one is there whole.</summary>
public static class SafeFile
{
    const int ReadAttempts = 10;
    const int RetryMilliseconds = 60;

    /// <summary>The disk or another program says no; that tells nothing of what a file holds.</summary>
    public static bool IsRefusal(Exception failure) => failure is IOException or UnauthorizedAccessException;

    /// <summary>Waits a little for a file that another program, such as a virus scanner, is holding.</summary>
    public static string ReadText(string path)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return File.ReadAllText(path);
            }
            catch (IOException) when (attempt < ReadAttempts && File.Exists(path))
            {
                SystemTime.Pause(RetryMilliseconds);
            }
        }
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    /// <param name="ownerOnly">Nobody but this user may read it.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool ownerOnly = false)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (ownerOnly && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        var folder = Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // Two threads never share one. What a crash has left of another file goes first: it may be open to everybody.
        var draft = Path.Combine(folder.FullName, $"{Environment.CurrentManagedThreadId}.tmp");
        File.Delete(draft);
        try
        {
            using (var file = new FileStream(draft, options))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
        }
        catch
        {
            File.Delete(draft);
            throw;
        }
    }

    /// <summary>Moves a damaged file out of the way, beside those damaged before, where somebody can still look into it. False when it stays.</summary>
    public static bool SetAside(string path, Exception reason)
    {
        var aside = path + ".damaged";
        for (var number = 2; File.Exists(aside); number++) aside = $"{path}.damaged-{number}";
        try
        {
            File.Move(path, aside);
            Log.Error($"{path} is damaged and was set aside as {aside}", reason);
            return true;
        }
        catch (Exception failure) when (IsRefusal(failure))
        {
            Log.Error($"{path} is damaged and could not be set aside", failure);
            return false;
        }
    }
}
