/*
 * MulliganFlow starts at NotStarted, the default; Kept and Lost end it.
 */
namespace VeskaTCG.Game;

public enum MulliganState
{
    NotStarted = 0,
    AwaitingChoice = 1,
    Kept = 2,
    Lost = 3,
}
