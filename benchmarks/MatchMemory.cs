namespace VeskaTcg.Bench;

/// <summary>What the program takes after ten matches.</summary>
[Figure("board.memory", "MB")]
sealed class MatchMemory : MatchesInMemory
{
    public override double Measure() => Enumerable.Range(1, Matches).Select(Play).Last();
}
