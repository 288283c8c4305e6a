namespace VeskaTCG.View;

/// <summary>Everything the board still has to show, in order.</summary>
public sealed class PresentationSequence
{
    public int PendingCount => 0;

    public void CancelAll() { }
}
