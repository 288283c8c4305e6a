namespace VeskaTcg.Platform;

/// <summary>What a text does at the bottom of its rectangle.</summary>
public enum VerticalOverflow
{
    Truncate,
    Overflow,
}
