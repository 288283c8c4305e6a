namespace VeskaTcg.Engine.Core;

/// <summary>A member of a recorded view: "center", "collab", or "back" with her place there.</summary>
public sealed class ReplayStack
{
    public string Zone { get; set; } = "";
    public int Slot { get; set; }
    public int Damage { get; set; }
    public bool Resting { get; set; }
    public List<ReplayCard> Cards { get; set; } = [];
    public List<ReplayCard> Attached { get; set; } = [];
}
