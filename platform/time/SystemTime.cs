using System.Diagnostics;

namespace VeskaTcg.Platform;

/// <summary>The system's own time. Only the program with a window runs on it.</summary>
public sealed class SystemTime : ITimeSource
{
    readonly long start = Stopwatch.GetTimestamp();

    public double Elapsed => Stopwatch.GetElapsedTime(start).TotalSeconds;

    public DateTime UtcNow => DateTime.UtcNow;

    /// <summary>Waits for another program, which no stepped clock can hurry.</summary>
    internal static void Pause(int milliseconds) => Thread.Sleep(milliseconds);
}
