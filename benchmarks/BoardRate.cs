namespace VeskaTcg.Bench;

/// <summary>How many frames a second the player sees.</summary>
[Figure("board.fps", "fps")]
class BoardRate(bool dragging) : BoardFrames(dragging)
{
    public BoardRate() : this(dragging: false) { }

    public override int WarmUp => 1;
    public override int Samples => 5;

    public override double Measure() => 1000 * Many / Milliseconds(ManyFrames);
}
