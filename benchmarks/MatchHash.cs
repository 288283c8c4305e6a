using VeskaTcg.Engine.Core;

namespace VeskaTcg.Bench;

/// <summary>What two devices compare after every step: the text of the match and its hash.</summary>
[Figure("engine.hash", "µs")]
sealed class MatchHash : BoardBenchmark
{
    protected override void Ask() => StateHash.Compute(Board.State);
}
