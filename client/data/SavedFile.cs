using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>A file in which the program keeps something for the player from run to run.</summary>
/// <param name="path">Asked every time, because a test moves the folder.</param>
/// <param name="owner">Whose file it is, for the developer log.</param>
sealed class SavedFile<T>(Func<string> path, string owner) where T : class
{
    static readonly JsonSerializerOptions Layout = new()
    {
        WriteIndented = true,
        // Nobody but the program reads the file: names may stand in it as they are.
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    string? unread;

    /// <summary>What lies there could neither be read nor be set aside.</summary>
    public bool IsUnread => unread == path();

    /// <summary>None when there is no file yet. A damaged one is set aside, so that the next write doesn't destroy it.</summary>
    public T? Read()
    {
        var file = path();
        unread = null;
        if (!File.Exists(file)) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(file)) ?? throw new JsonException("The file says nothing");
        }
        catch (Exception failure)
        {
            Log.Warning($"[{owner}] No se pudo leer {file}: {failure.Message}");
            SafeFile.SetAside(file, failure);
            unread = File.Exists(file) ? file : null;
            return null;
        }
    }

    /// <summary>False when the content is not on the disk. Nothing is written over a file that nobody has read.</summary>
    public bool Write(T content)
    {
        var file = path();
        try
        {
            if (IsUnread) throw new IOException("What lies there could not be read");
            SafeFile.Write(file, JsonSerializer.Serialize(content, Layout));
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"[{owner}] No se pudo escribir {file}: {failure.Message}");
            return false;
        }
    }
}
