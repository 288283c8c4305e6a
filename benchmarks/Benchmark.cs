using System.Diagnostics;

namespace VeskaTcg.Bench;

/// <summary>
/// One line of ./bench. A derived class with a <see cref="FigureAttribute"/> is found by itself; its constructor
/// prepares everything, in a process of its own: no window, no nodes, the clock at zero.
/// </summary>
abstract class Benchmark : IDisposable
{
    /// <summary>Nobody reads the figures: the run only shows that there still are some.</summary>
    public static bool Briefly { get; set; }

    /// <summary>How often it runs before its figures count.</summary>
    public virtual int WarmUp => 60;

    public virtual int Samples => 200;

    /// <summary>Does the work once and returns its figure, usually with the help of <see cref="Milliseconds"/>.</summary>
    public abstract double Measure();

    public virtual void Dispose() { }

    protected static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>What the work costs all cores together, which stays nearly the same however busy the machine is.</summary>
    protected static double ProcessorMilliseconds(Action work)
    {
        var before = Environment.CpuUsage.TotalTime;
        work();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }

    /// <summary>For work too short to be timed once: the time of one among many.</summary>
    protected static double Microseconds(int times, Action work) =>
        1000 / (double)times * Milliseconds(() =>
        {
            for (var i = 0; i < times; i++) work();
        });
}
