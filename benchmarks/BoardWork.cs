namespace VeskaTcg.Bench;

/// <summary>What a frame costs all cores together, which stays nearly the same however busy the machine is.</summary>
[Figure("board.cpu", "ms")]
class BoardWork(bool dragging) : BoardFrames(dragging)
{
    public BoardWork() : this(dragging: false) { }

    public override int WarmUp => 1;
    public override int Samples => 5;

    public override double Measure() => ProcessorMilliseconds(ManyFrames) / Many;
}
