namespace VeskaTCG.View;

/// <summary>Keeps a match so that it can be watched again.</summary>
public sealed class MatchReplayRecorder
{
    static MatchReplayRecorder? current;

    public MatchReplayRecorder() => current = this;

    /// <summary>Adds a line to the recording that runs, if any. Any thread may call it.</summary>
    public static void Action(string text) => Volatile.Read(ref current)?.Append(text);

    public void Stop() => Interlocked.CompareExchange(ref current, null, this);

    void Append(string text) { }
}
