namespace VeskaTcg.Platform;

/// <summary>How a file with a player's things was found.</summary>
public enum FileCondition
{
    /// <summary>It was read, or there is none yet.</summary>
    Sound,

    /// <summary>It was damaged, and its backup has taken its place.</summary>
    Restored,

    /// <summary>It was damaged and had no backup to go by.</summary>
    Lost,

    /// <summary>It could be neither read nor set aside, so nothing is written over it.</summary>
    Unreadable,
}
