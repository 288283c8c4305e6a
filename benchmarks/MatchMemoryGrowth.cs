namespace VeskaTcg.Bench;

/// <summary>How much a match leaves behind, once everything that is kept has been read.</summary>
[Figure("board.memory.growth", "MB")]
sealed class MatchMemoryGrowth : MatchesInMemory
{
    public override double Measure()
    {
        var settled = Enumerable.Range(1, Matches).Select(Play).Last();
        return (Enumerable.Range(Matches + 1, Matches).Select(Play).Last() - settled) / Matches;
    }
}
