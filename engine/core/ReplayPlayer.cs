namespace VeskaTcg.Engine.Core;

/// <summary>One side of a recorded view.</summary>
public sealed class ReplayPlayer
{
    public int Seat { get; set; }
    public string Name { get; set; } = "";
    public List<ReplayZone> Zones { get; set; } = [];
    public List<ReplayStack> Stacks { get; set; } = [];
}
