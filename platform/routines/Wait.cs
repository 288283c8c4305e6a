namespace VeskaTcg.Platform;

/// <summary>
/// What a routine can hand out to be resumed later. It can also hand out nothing (the next frame), another
/// iterator (runs it to its end first, beginning at once), a routine that already runs, or a task.
/// </summary>
public abstract class Wait
{
    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(double seconds) => new UntilTime(seconds, static () => Clock.Time);

    /// <summary>Seconds that no pause and no time scale touches.</summary>
    public static Wait RealSeconds(double seconds) => new UntilTime(seconds, static () => Clock.UnscaledTime);

    /// <summary>Until the condition holds; asked once in every frame, from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new Condition(condition, true);

    /// <summary>As long as the condition holds.</summary>
    public static Wait While(Func<bool> condition) => new Condition(condition, false);

    internal abstract bool IsOver { get; }

    sealed class UntilTime(double seconds, Func<double> clock) : Wait
    {
        readonly double end = clock() + seconds;

        // Sums of frame times are rounded; a wait of one second is over after sixty frames, not sixty-one.
        internal override bool IsOver => clock() >= end - 1e-6;
    }

    sealed class Condition(Func<bool> condition, bool wanted) : Wait
    {
        internal override bool IsOver => condition() == wanted;
    }
}
