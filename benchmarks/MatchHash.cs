using VeskaTcg.Engine.Core;

namespace VeskaTcg.Bench;

/// <summary>What two devices compare after every step: the text of a full board and its hash.</summary>
[Figure("engine.hash", "µs")]
sealed class MatchHash : Benchmark
{
    readonly FullBoard board = new();

    public override double Measure() => Microseconds(100, () => StateHash.Compute(board.State));
}
