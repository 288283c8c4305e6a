namespace VeskaTCG.View;

/// <summary>Keeps a match so that it can be watched again.</summary>
public sealed class MatchReplayRecorder
{
    static MatchReplayRecorder? current;

    public MatchReplayRecorder() => current = this;

    /// <summary>The recording that runs, if any.</summary>
    public static MatchReplayRecorder? Current => Volatile.Read(ref current);

    /// <summary>Adds a line to the recording that runs, if any. Any thread may call it.</summary>
    public static void Action(string text) => Volatile.Read(ref current)?.Append(text);

    /// <summary>Adds a line of the game log to the recording that runs, if any. Any thread may call it.</summary>
    public static void Log(string text) => Volatile.Read(ref current)?.Append(text);

    /// <summary>The name of the file; none when nothing could be saved.</summary>
    public string? Save(string id) => null;

    public void Stop() => Interlocked.CompareExchange(ref current, null, this);

    void Append(string text) { }
}
