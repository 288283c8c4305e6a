namespace VeskaTcg.Platform;

/// <summary>The two directions in which layout measures.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}
