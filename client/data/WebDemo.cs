using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>Whether this is the smaller edition that runs in a web browser.</summary>
public static class WebDemo
{
    /// <summary>How many decks of the player's own it keeps.</summary>
    public const int MaxSavedDecks = 2;

    /// <summary>Shows the web edition on every machine.</summary>
    public static bool Force { get; set; }

    public static bool Active => Force || StreamingFiles.OnWeb;
}
