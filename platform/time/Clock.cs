namespace VeskaTcg.Platform;

/// <summary>The one clock. Whatever moves asks it, so that a test can be its master.</summary>
public static class Clock
{
    static ITimeSource source = new FrameTime();
    static double started;

    /// <summary>Seconds of game time since the start, at the beginning of this frame.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds of game time that this frame adds.</summary>
    public static float Delta { get; private set; }

    /// <summary>Like Time, but no pause and no time scale touches it. It counts frames, and so nothing while the computer sleeps.</summary>
    public static double UnscaledTime { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>How fast game time runs: 1 as usual, 0 stands still.</summary>
    public static float Scale { get; set => field = Math.Max(0, value); } = 1;

    /// <summary>The number of the present frame.</summary>
    public static long Frame { get; private set; }

    /// <summary>Real seconds since the start, at this very moment.</summary>
    public static double RealTime => source.Elapsed - started;

    public static DateTime UtcNow => source.UtcNow;

    public static DateTime Now => UtcNow.ToLocalTime();

    internal static void Start(ITimeSource time)
    {
        source = time;
        started = time.Elapsed;
        Time = UnscaledTime = 0;
        Delta = UnscaledDelta = 0;
        Scale = 1;
        Frame = 0;
    }

    internal static void Advance(double seconds)
    {
        source.OnFrame(seconds);
        Frame++;
        UnscaledDelta = (float)seconds;
        UnscaledTime += seconds;
        Delta = (float)(seconds * Scale);
        Time += seconds * Scale;
    }
}
