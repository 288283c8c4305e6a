using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Frames pass as they are stepped, and now and then the computer sleeps in between.</summary>
sealed class NappingTime : ITimeSource
{
    readonly FrameTime frames = new();
    double slept;

    public double Elapsed => frames.Elapsed + slept;
    public DateTime UtcNow => frames.UtcNow.AddSeconds(slept);

    public void OnFrame(double seconds) => frames.OnFrame(seconds);

    public void Sleep(double seconds) => slept += seconds;
}
