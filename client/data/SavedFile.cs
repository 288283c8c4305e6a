using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>A file in which the program keeps something for the player from run to run.</summary>
/// <param name="path">Asked every time, because a test moves the folder.</param>
/// <param name="owner">Whose file it is, for the developer log.</param>
/// <param name="nameKey">Names the text that says what it holds.</param>
sealed class SavedFile<T>(Func<string> path, string owner, string nameKey) where T : class
{
    static readonly JsonSerializerOptions Layout = new()
    {
        WriteIndented = true,
        // Nobody but the program reads the file: names may stand in it as they are.
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    KeptFile? kept;

    KeptFile File => kept?.Path == path() ? kept : kept = new(path());

    /// <summary>None when there is no file yet, or nothing of it can be read. The player hears of any trouble.</summary>
    public T? Read()
    {
        var content = File.Read(
            static text => JsonSerializer.Deserialize<T>(text) ?? throw new JsonException("The file says nothing"),
            failure => Log.Warning($"[{owner}] No se pudo leer {File.Path}: {failure.Message}"));
        FileNews.Found(nameKey, File.Condition);
        return content;
    }

    /// <summary>False when the content is not on the disk; that is the caller's to tell.</summary>
    public bool Write(T content)
    {
        try
        {
            File.Write(JsonSerializer.Serialize(content, Layout));
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"[{owner}] No se pudo escribir {File.Path}: {failure.Message}");
            return false;
        }
    }

    /// <summary>For what is saved in passing: a failure is told in the menus.</summary>
    public void WriteOrTell(T content)
    {
        if (!Write(content)) FileNews.NotWritten(nameKey);
    }
}
