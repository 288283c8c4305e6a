namespace VeskaTcg.Engine.Core;

/// <summary>A card that a question shows, and whether it may be chosen.</summary>
public sealed class VisibleDecisionOption
{
    public VisibleCard Card { get; set; } = new();
    public bool Eligible { get; set; }
}
