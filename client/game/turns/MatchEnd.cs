namespace VeskaTCG.Game;

/// <summary>How far a match is on its way out. Whatever waits for a player looks here, so that it doesn't wait in vain.</summary>
sealed class MatchEnd
{
    /// <summary>The result is being shown; nothing is played any more.</summary>
    public bool Finishing { get; private set; }

    /// <summary>It was broken off: given up, left by the other player, or failed.</summary>
    public bool Aborted { get; private set; }

    public bool Begun => Finishing || Aborted;

    /// <summary>What stopped the match, if the rules didn't.</summary>
    public string? Reason { get; set; }

    public void Finish() => Finishing = true;

    public void Abort() => Aborted = true;
}
