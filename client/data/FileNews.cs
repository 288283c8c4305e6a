using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Data;

/// <summary>What has gone wrong with the player's files waits here until a menu can say it. Each thing is said once a run.</summary>
static class FileNews
{
    static readonly HashSet<(string Key, string NameKey)> known = [];
    static readonly Queue<(string Key, string NameKey)> untold = [];

    public static void Found(string nameKey, FileCondition condition)
    {
        if (condition == FileCondition.Restored) Add("files.restored", nameKey);
        else if (condition == FileCondition.Lost) Add("files.lost", nameKey);
        else if (condition == FileCondition.Unreadable) Add("files.unreadable", nameKey);
    }

    public static void NotWritten(string nameKey) => Add("files.not_written", nameKey);

    /// <summary>The oldest news in the player's language; none when there is none.</summary>
    public static string? Take() => untold.TryDequeue(out var news) ? Loc.T(news.Key, Loc.T(news.NameKey)) : null;

    static void Add(string key, string nameKey)
    {
        if (known.Add((key, nameKey))) untold.Enqueue((key, nameKey));
    }
}
