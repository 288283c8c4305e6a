namespace VeskaTcg.Engine.Core;

/// <summary>A question as one viewer sees it; whoever doesn't answer it learns only that it exists.</summary>
public sealed class VisibleDecision
{
    public string Id { get; set; } = "";
    public int Controller { get; set; }
    public bool CanAnswer { get; set; }
    public string Reason { get; set; } = "";
    public string Origin { get; set; } = "";
    public string Destination { get; set; } = "";
    public int Min { get; set; }
    public int Max { get; set; }
    public bool Ordered { get; set; }
    public IReadOnlyList<VisibleDecisionOption> Options { get; set; } = [];
}
