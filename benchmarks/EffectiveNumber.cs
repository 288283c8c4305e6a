using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Bench;

/// <summary>One question for a number of a member that abilities change, on a full board.</summary>
[Figure("engine.number", "µs")]
sealed class EffectiveNumber : Benchmark
{
    readonly FullBoard board = new();

    public override double Measure() =>
        Microseconds(100, () => EffectiveStats.GetArtsDamageBonus(board.State.Player1.Stage.Center!, board.State, board.Registry));
}
