namespace VeskaTcg.Platform;

/// <summary>The developer log. Any thread may write to it.</summary>
public static class Log
{
    const int Kept = 1000;
    static readonly Queue<LogLine> Recent = [];

    /// <summary>Told about every line, on the thread that writes it.</summary>
    public static event Action<LogLine>? Written;

    /// <summary>The last lines, oldest first.</summary>
    public static LogLine[] Lines
    {
        get
        {
            lock (Recent)
                return [.. Recent];
        }
    }

    public static void Info(string text) => Write(new(LogLevel.Info, text));

    public static void Warning(string text, Exception? failure = null) => Write(new(LogLevel.Warning, text, failure));

    public static void Error(string text, Exception? failure = null) => Write(new(LogLevel.Error, text, failure));

    internal static void Clear()
    {
        lock (Recent)
            Recent.Clear();
    }

    static void Write(LogLine line)
    {
        lock (Recent)
        {
            Recent.Enqueue(line);
            if (Recent.Count > Kept)
                Recent.Dequeue();
        }
        Written?.Invoke(line);
    }
}
