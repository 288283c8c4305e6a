namespace VeskaTcg.Engine.Core;

/// <summary>One side of the match as one viewer sees it.</summary>
public sealed class VisiblePlayer
{
    public int Seat { get; set; }
    public string? Name { get; set; } = "";
    public IReadOnlyList<VisibleZone> Zones { get; set; } = [];
    public IReadOnlyList<VisibleStack> Stacks { get; set; } = [];
}
