namespace VeskaTcg.Platform;

/// <summary>A text file with a player's things. Beside it lies what it held before the last change, for the day it is damaged.</summary>
public sealed class KeptFile(string path)
{
    /// <summary>The last text that is known to be sound. Only that ever becomes the backup.</summary>
    string? sound;

    public string Path { get; } = path;

    /// <summary>"decks.backup.json" for "decks.json".</summary>
    public string BackupPath { get; } = System.IO.Path.ChangeExtension(path, ".backup" + System.IO.Path.GetExtension(path));

    /// <summary>What the last reading found.</summary>
    public FileCondition Condition { get; private set; }

    /// <summary>What the file holds, or else its backup. None when there is no file, or nothing that can be read.</summary>
    /// <param name="parse">Throws when the text is damaged.</param>
    /// <param name="failed">Hears why the file itself is of no use.</param>
    public T? Read<T>(Func<string, T> parse, Action<Exception>? failed = null) where T : class
    {
        (sound, Condition) = (null, FileCondition.Sound);
        if (!File.Exists(Path)) return ReadBackupAlone(parse);
        if (TryRead(Path, parse, out var failure) is { } content) return content;

        failed?.Invoke(failure!);
        var older = File.Exists(BackupPath) ? TryRead(BackupPath, parse, out _) : null;
        if (SafeFile.IsRefusal(failure!))
        {
            Log.Error($"{Path} can't be read now and stays as it is", failure);
            Condition = FileCondition.Unreadable;
        }
        else if (!SafeFile.SetAside(Path, failure!)) Condition = FileCondition.Unreadable;
        else if (older is null) Condition = FileCondition.Lost;
        else
        {
            Condition = FileCondition.Restored;
            TryWrite(Path, sound!);
        }
        return older;
    }

    /// <summary>Throws what <see cref="SafeFile.IsRefusal"/> knows when the text is not on the disk.</summary>
    public void Write(string text)
    {
        if (Condition == FileCondition.Unreadable) throw new IOException("What lies there could not be read");
        if (sound is not null) TryWrite(BackupPath, sound);
        SafeFile.Write(Path, text);
        sound = text;
    }

    /// <summary>Somebody, or something, has taken the file itself away.</summary>
    T? ReadBackupAlone<T>(Func<string, T> parse) where T : class
    {
        if (!File.Exists(BackupPath) || TryRead(BackupPath, parse, out _) is not { } older) return null;
        Condition = FileCondition.Restored;
        TryWrite(Path, sound!);
        return older;
    }

    T? TryRead<T>(string file, Func<string, T> parse, out Exception? failure) where T : class
    {
        try
        {
            var text = SafeFile.ReadText(file);
            var content = parse(text);
            (sound, failure) = (text, null);
            return content;
        }
        catch (Exception thrown)
        {
            failure = thrown;
            return null;
        }
    }

    static void TryWrite(string file, string text)
    {
        try
        {
            SafeFile.Write(file, text);
        }
        catch (Exception failure) when (SafeFile.IsRefusal(failure))
        {
            Log.Error($"{file} could not be written", failure);
        }
    }
}
