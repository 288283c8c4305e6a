/*
 * Plays a whole match while counting its handovers, then times empty effects on the same match to
 * learn what one handover costs. The product of both, as a share of the match's time, is the
 * figure.
 */
using System.Diagnostics;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTcg.Bench;

/// <summary>How much of a whole match goes by in handing effects to their thread and back, without what they compute.</summary>
[Figure("match.handover", "%")]
sealed class EffectHandover : Benchmark
{
    const int RoundTrips = 50;

    int seed;

    public EffectHandover() => StreamingFiles.Capture();

    public override int WarmUp => 5;

    public override int Samples => 20;

    public override double Measure()
    {
        App.Begin();
        var match = new WholeMatch(++seed, "qSD01", "qSD01");
        var before = EffectWorker.HandOvers;
        var whole = Milliseconds(() => match.Play());
        var handOvers = EffectWorker.HandOvers - before;
        var effects = match.Turns.Effects;
        var start = Stopwatch.GetTimestamp();
        // The body is empty, so only the way there and back is timed; each trip must be over
        // before the next begins.
        for (var i = 0; i < RoundTrips; i++)
        {
            effects.RunBody(match.State, static () => { });
            while (!EffectWorker.WaitForNews()) { }
        }
        // With 2,000 handovers, 1 ms for the 50 trips and a match of 400 ms: 100 * 2000 * 1 / 50 /
        // 400 = 10 %.
        return 100 * handOvers * Stopwatch.GetElapsedTime(start).TotalMilliseconds / RoundTrips / whole;
    }
}
