namespace VeskaTcg.Engine.Core;

/// <summary>A member on the stage as one viewer sees her.</summary>
public sealed class VisibleStack
{
    public VisibleCard Top { get; set; } = new();
    public int Damage { get; set; }
    public bool Resting { get; set; }
    public IReadOnlyList<VisibleCard> Cards { get; set; } = [];
    public IReadOnlyList<VisibleCard> Attached { get; set; } = [];
}
