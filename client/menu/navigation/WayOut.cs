namespace VeskaTCG.Menu;

/// <summary>What can take the player away from where she is.</summary>
public enum WayOut
{
    /// <summary>The button or the key that leads back.</summary>
    Back,

    /// <summary>The end of the program, however she asks for it.</summary>
    Quit,

    /// <summary>A newer version, which ends the program too.</summary>
    Update,

    /// <summary>A friend's room.</summary>
    Invitation,

    /// <summary>A match that is ready to begin.</summary>
    Match,
}
