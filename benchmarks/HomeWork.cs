namespace VeskaTcg.Bench;

/// <summary>What a frame of the home costs all cores together.</summary>
[Figure("home.cpu", "ms")]
sealed class HomeWork : HomeFrames
{
    public override double Measure() => ProcessorMilliseconds(ManyFrames) / Many;
}
