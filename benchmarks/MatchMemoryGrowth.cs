namespace VeskaTcg.Bench;

/// <summary>How much a match leaves behind, once everything that is kept has been read.</summary>
[Figure("board.memory.growth", "MB")]
sealed class MatchMemoryGrowth : MatchesInMemory
{
    public override double Measure()
    {
        // The store of pictures fills up in the first twenty.
        var settled = Enumerable.Range(1, 2 * Matches).Select(Play).Last();
        return (Enumerable.Range(2 * Matches + 1, Matches).Select(Play).Last() - settled) / Matches;
    }
}
