namespace VeskaTcg.Platform;

/// <summary>Time that passes only in frames, as fast as they are stepped.</summary>
public sealed class FrameTime : ITimeSource
{
    /// <summary>Who works longer than this on one thought is taken for stuck.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    readonly DateTime start;

    public FrameTime(DateTime? start = null) =>
        this.start = start ?? new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    public double Elapsed { get; private set; }

    public DateTime UtcNow => start.AddSeconds(Elapsed);

    public void OnFrame(double seconds)
    {
        if (Clock.AreOthersAtWork && !SpinWait.SpinUntil(static () => !Clock.AreOthersAtWork, Patience))
            throw new TimeoutException("Another thread works for the game and does not come to an end");
        Elapsed += seconds;
    }
}
