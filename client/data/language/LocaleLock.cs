using VeskaTCG.Settings;

namespace VeskaTCG.Localization;

/// <summary>Fixes the language of an edition that is made for one only.</summary>
public static class LocaleLock
{
    public static Lang? Only { get; set; }

    public static bool Locked => Only is not null && !WebDemo.Active;

    /// <summary>A start hook, before the first scene.</summary>
    public static void Apply()
    {
        if (Only is { } lang && Locked)
            Loc.Use(lang, remember: false);
    }
}
