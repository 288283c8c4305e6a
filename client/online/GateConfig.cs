namespace VeskaTCG.Online;

/// <summary>Where the online service is, and who asks it.</summary>
public static class GateConfig
{
    /// <summary>The service's address: scheme and host, nothing after it. Empty when this edition has none.</summary>
    public static string BaseUrl { get; set; } = "";

    public static bool HasService => BaseUrl.Length > 0;
}
