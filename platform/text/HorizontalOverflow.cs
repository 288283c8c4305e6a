namespace VeskaTcg.Platform;

/// <summary>What a line does at the side of its rectangle.</summary>
public enum HorizontalOverflow
{
    Wrap,
    Overflow,
}
