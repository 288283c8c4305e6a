/*
 * Who won in RockPaperScissors.Resolve, where left is its first argument.
 */
namespace VeskaTCG.Game;

public enum RpsOutcome
{
    Tie = 0,
    LeftWins = 1,
    RightWins = 2,
}
