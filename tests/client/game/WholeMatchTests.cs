using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Game;

public sealed class WholeMatchTests(Xunit.Abstractions.ITestOutputHelper output)
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_match_comes_to_a_result(int seed)
    {
        var match = new WholeMatch(seed, "qSD01", "qSD01");
        var clock = System.Diagnostics.Stopwatch.StartNew();
        match.Play();
        output.WriteLine($"{match.State.Result} in turn {match.State.TurnNumber}, {clock.ElapsedMilliseconds} ms");
        foreach (var line in VeskaTCG.View.GameLogView.Lines) output.WriteLine(line);
        Assert.NotEqual(GameResult.Ongoing, match.State.Result);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }
}
