namespace VeskaTCG.Game;

/// <summary>What the local player has made of a turn's time.</summary>
sealed class TurnTime
{
    public const int IdleTurnsToLose = 2;

    bool acted;
    int idleTurns;

    public bool Expired { get; private set; }

    public void BeginTurn() => Expired = acted = false;

    public void Expire() => Expired = true;

    public void NoteAction() => acted = true;

    /// <summary>Counts a turn that has ended. True for the second in a row in which the clock ran out and nothing was done.</summary>
    public bool CountIdleTurn()
    {
        idleTurns = Expired && !acted ? idleTurns + 1 : 0;
        return idleTurns >= IdleTurnsToLose;
    }
}
