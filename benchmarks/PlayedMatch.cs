using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Data;

namespace VeskaTcg.Bench;

/// <summary>Whole matches a second, a scripted player against the computer on the real board.</summary>
[Figure("match.rate", "1/s")]
sealed class PlayedMatch : Benchmark
{
    int seed;

    public PlayedMatch() => StreamingFiles.Capture();

    /// <summary>Only then has the compiler seen all that a match may do, and made it fast.</summary>
    public override int WarmUp => 60;

    public override int Samples => 40;

    public override double Measure()
    {
        VeskaTcg.Platform.App.Begin();
        var match = new WholeMatch(++seed, "qSD01", "qSD01");
        return 1000 / Milliseconds(() => match.Play());
    }
}
