/*
 * PlacementFlow works this out on each read instead of storing it.
 */
namespace VeskaTCG.Game;

public enum PlacementStep
{
    Center = 0,
    Back = 1,
    Done = 2,
}
