namespace VeskaTCG.Menu;

/// <summary>A place that holds something of the player's. <see cref="Leaving"/> knows it for as long as it exists.</summary>
public interface IPlace
{
    /// <summary>What stands between her and this way out; nothing when she can simply go.</summary>
    Hold? HoldFor(WayOut way);

    /// <summary>The program ends while she is here: the last chance to bring things in order.</summary>
    void EndHere() { }
}
