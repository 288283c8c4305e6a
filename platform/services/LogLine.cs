namespace VeskaTcg.Platform;

/// <summary>One entry of the developer log.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, Exception? Failure = null)
{
    public override string ToString() =>
        (Level == LogLevel.Info ? Text : $"{Level.ToString().ToUpperInvariant()} {Text}") + (Failure is null ? "" : "\n" + Failure);
}
