namespace VeskaTcg.Bench;

/// <summary>How many frames a second the concert on the home runs at.</summary>
[Figure("home.fps", "fps")]
sealed class HomeRate : HomeFrames
{
    public override double Measure() => 1000 * Many / Milliseconds(ManyFrames);
}
