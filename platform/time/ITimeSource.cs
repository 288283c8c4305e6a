namespace VeskaTcg.Platform;

/// <summary>Where the clock gets real time from: the system, or a test's own hand.</summary>
public interface ITimeSource
{
    /// <summary>Seconds since some fixed moment; never runs backwards.</summary>
    double Elapsed { get; }

    DateTime UtcNow { get; }

    /// <summary>A frame of so many seconds begins.</summary>
    void OnFrame(double seconds) { }
}
