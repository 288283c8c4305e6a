namespace VeskaTcg.Platform;

/// <summary>What the game runs on.</summary>
public enum PlatformKind
{
    Desktop,
    Phone,
    Web,
}
