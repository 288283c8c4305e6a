namespace VeskaTcg.Engine.Core;

/// <summary>A pile as one viewer sees it.</summary>
public sealed class VisibleZone
{
    public string Zone { get; set; } = "";
    public int Count { get; set; }
    public IReadOnlyList<VisibleCard> Cards { get; set; } = [];
}
