namespace VeskaTcg.Bench;

/// <summary>A question that the game asks many times a second, on a full board.</summary>
abstract class BoardBenchmark : Benchmark
{
    protected FullBoard Board { get; } = new();

    // Work this short is over before the compiler has seen that it is worth its best.
    public override int WarmUp => 1000;

    public override double Measure() => Microseconds(100, Ask);

    protected abstract void Ask();
}
