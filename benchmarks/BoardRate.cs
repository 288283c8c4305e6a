namespace VeskaTcg.Bench;

/// <summary>How many frames a second the player sees.</summary>
[Figure("board.fps", "fps")]
class BoardRate : BoardFrames
{
    // Drawing goes on behind the program's back; only many frames together tell how long one takes.
    const int Frames = 60;

    public override int WarmUp => 1;
    public override int Samples => 5;

    public override double Measure() => 1000 * Frames / Milliseconds(() =>
    {
        for (var i = 0; i < Frames; i++)
        {
            Act(i / (float)Frames);
            Frame();
        }
    });

    /// <summary>What the player does meanwhile.</summary>
    protected virtual void Act(float progress) { }
}
