namespace VeskaTcg.Bench;

/// <summary>How much a match leaves behind, once everything that is kept has been read.</summary>
[Figure("board.memory.growth", "MB")]
sealed class MatchMemoryGrowth : MatchesInMemory
{
    public override double Measure()
    {
        // The store of pictures fills up in the first twenty.
        var settled = After(1, 2 * Matches);
        return (After(2 * Matches + 1, Matches) - settled) / Matches;
    }

    double After(int first, int count)
    {
        foreach (var seed in Enumerable.Range(first, count)) Play(seed);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return Environment.WorkingSet / 1e6;
    }
}
