using System.Diagnostics;

namespace VeskaTcg.Platform;

/// <summary>The system's own time. Only the program with a window uses it.</summary>
public sealed class SystemTime : ITimeSource
{
    readonly long start = Stopwatch.GetTimestamp();

    public double Elapsed => Stopwatch.GetElapsedTime(start).TotalSeconds;

    public DateTime UtcNow => DateTime.UtcNow;
}
