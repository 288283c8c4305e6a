using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>A file in which the program keeps something for the player from run to run.</summary>
/// <param name="path">Asked every time, because a test moves the folder.</param>
/// <param name="owner">Whose file it is, for the developer log.</param>
/// <param name="nameKey">Names the text that says what it holds.</param>
sealed class SavedFile<T>(Func<string> path, string owner, string nameKey) where T : class
{
    /// <summary>In seconds, before a disk that refuses is asked again.</summary>
    const double Patience = 1;

    static readonly JsonSerializerOptions Layout = new()
    {
        WriteIndented = true,
        // Nobody but the program reads the file: names may stand in it as they are.
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    KeptFile? kept;

    /// <summary>What the disk has refused. It gets another chance when the program ends.</summary>
    T? refused;
    double refusedAt;

    /// <summary>It could not be read at the start, so this run writes nothing over it.</summary>
    public bool IsUnreadable => File.Condition == FileCondition.Unreadable;

    KeptFile File
    {
        get
        {
            if (kept?.Path != path()) (kept, refused) = (new(path()), null);
            return kept;
        }
    }

    /// <summary>None when there is no file yet, or nothing of it can be read. The player hears of any trouble.</summary>
    public T? Read()
    {
        // It is newer than what lies there, unless nobody knows what lies there.
        if (!IsUnreadable && StillRefuses()) return refused;
        refused = null;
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
            refused = null;
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"[{owner}] No se pudo escribir {File.Path}: {failure.Message}");
            (refused, refusedAt) = (content, Clock.RealTime);
            App.Quitting -= WriteRefused;
            App.Quitting += WriteRefused;
            return false;
        }
    }

    /// <summary>Whether the disk has refused something and does so again. It may be asked in every frame.</summary>
    public bool StillRefuses() => refused is not null && (Clock.RealTime < refusedAt + Patience || !Write(refused));

    /// <summary>For what is saved in passing: a failure is told in the menus.</summary>
    public void WriteOrTell(T content)
    {
        if (!Write(content)) FileNews.NotWritten(nameKey);
    }

    void WriteRefused()
    {
        if (refused is not null) Write(refused);
    }
}
