namespace VeskaTcg.Tests.Client.Online;

public sealed class OnlineMatchTests
{
    [Fact]
    public void Stress()
    {
        var match = new OnlineMatch();
        var fails = new List<string>();
        var watch = System.Diagnostics.Stopwatch.StartNew();
        foreach (var sets in new[] { "qSD01|qSD02", "qSD03|qSD04", "qSD05|qSD06", "qSD07|qSD08", "qSD09|qSD10", "qSD11|qSD13", "qBP01|qBP02", "qBP03|qBP04", "qBP05|qBP06", "qSD14|qSD15", "qSD16|qSD17", "qBP07|qBP08" })
        for (var seed = 1; seed <= 3; seed++)
        {
            try { match.PlayHere(seed, sets); File.AppendAllText("/tmp/netp/stress", $"{sets} {seed} ok {watch.Elapsed}\n"); }
            catch (Exception e) { fails.Add(e.Message); File.AppendAllText("/tmp/netp/stress", $"{sets} {seed} FAIL {watch.Elapsed} {e.Message}\n"); }
        }
        Assert.Empty(fails);
    }
}
