namespace VeskaTcg.Platform;

/// <summary>When a start hook runs.</summary>
public enum StartPhase
{
    /// <summary>Before anything else.</summary>
    First,

    /// <summary>When the services stand, before the first scene.</summary>
    BeforeScene,

    /// <summary>When the first scene is there.</summary>
    AfterScene,
}
