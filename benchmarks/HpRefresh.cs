using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Bench;

/// <summary>The HP of all twelve members.</summary>
[Figure("engine.hp", "µs")]
sealed class HpRefresh : BoardBenchmark
{
    protected override void Ask() => EffectiveStats.RefreshHpBonuses(Board.State, Board.Registry);
}
