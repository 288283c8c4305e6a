namespace VeskaTCG.Online;

/// <summary>What can be done about a newer version of the game.</summary>
public enum UpdateAction
{
    None = 0,
    Install = 1,
    OpenBrowser = 2,
}
