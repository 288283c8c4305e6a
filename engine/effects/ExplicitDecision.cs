namespace VeskaTcg.Engine.Cards;

/// <summary>A question of a step-by-step effect, in plain data: who decides, what, and between which cards.</summary>
public sealed class ExplicitDecision
{
    public string Id { get; set; } = "";
    public int Seat { get; set; }
    public DecisionKind Kind { get; set; }
    public string Reason { get; set; } = "";
    public string Origin { get; set; } = "";
    public string Destination { get; set; } = "";
    public int Min { get; set; }
    public int Max { get; set; }
    public List<int> Candidates { get; set; } = [];
    public List<int> Shown { get; set; } = [];
    public bool Ordered { get; set; }
    public bool Reveal { get; set; }
}
