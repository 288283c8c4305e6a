using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Bench;

/// <summary>The HP of all twelve members of a full board.</summary>
[Figure("engine.hp", "µs")]
sealed class HpRefresh : Benchmark
{
    readonly FullBoard board = new();

    public override double Measure() => Microseconds(100, () => EffectiveStats.RefreshHpBonuses(board.State, board.Registry));
}
