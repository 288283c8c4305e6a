/*
 * Each sign loses to the next, wrapping round, as RockPaperScissors computes.
 */
namespace VeskaTCG.Game;

public enum HandSign
{
    Rock = 0,
    Paper = 1,
    Scissors = 2,
}
