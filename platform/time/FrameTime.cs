namespace VeskaTcg.Platform;

/// <summary>Time that passes only in frames, as fast as they are stepped.</summary>
public sealed class FrameTime : ITimeSource
{
    readonly DateTime start;

    public FrameTime(DateTime? start = null) =>
        this.start = start ?? new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    public double Elapsed { get; private set; }

    public DateTime UtcNow => start.AddSeconds(Elapsed);

    public void OnFrame(double seconds) => Elapsed += seconds;
}
