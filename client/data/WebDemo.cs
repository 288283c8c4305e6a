using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>Whether this is the smaller edition that runs in a web browser.</summary>
public static class WebDemo
{
    /// <summary>Shows the web edition on every machine.</summary>
    public static bool Force { get; set; }

    public static bool Active => Force || StreamingFiles.OnWeb;
}
