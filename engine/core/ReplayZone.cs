namespace VeskaTcg.Engine.Core;

/// <summary>A pile of a recorded view.</summary>
public sealed class ReplayZone
{
    public string Zone { get; set; } = "";
    public int Count { get; set; }
    public List<ReplayCard> Cards { get; set; } = [];
}
