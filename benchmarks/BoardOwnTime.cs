namespace VeskaTcg.Bench;

/// <summary>The program's own time for one frame of the board.</summary>
[Figure("board.frame", "ms")]
sealed class BoardOwnTime : BoardFrames
{
    public override double Measure()
    {
        var own = Milliseconds(Own);
        Show();
        return own;
    }
}
