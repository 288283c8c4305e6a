namespace VeskaTCG.Qa;

/// <summary>Whether the person at this device tests the game.</summary>
public static class TesterAccess
{
    public static bool Allowed => false;
}
