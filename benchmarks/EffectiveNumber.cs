using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Bench;

/// <summary>One number of a member that abilities change.</summary>
[Figure("engine.number", "µs")]
sealed class EffectiveNumber : BoardBenchmark
{
    protected override void Ask() => EffectiveStats.GetArtsDamageBonus(Board.State.Player1.Stage.Center!, Board.State, Board.Registry);
}
