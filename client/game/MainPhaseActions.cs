namespace VeskaTCG.Game;

/// <summary>What a player may do in the main phase, and why not.</summary>
public static class MainPhaseActions
{
}
