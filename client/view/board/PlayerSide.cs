namespace VeskaTCG.Board;

/// <summary>Whose half of the board: the lower one is the local player's.</summary>
public enum PlayerSide
{
    Player = 0,
    Opponent = 1,
}
