namespace VeskaTcg.Engine.Cards;

/// <summary>A question of an effect that runs step by step, in plain numbers and texts.</summary>
public sealed record ExplicitDecision
{
    /// <summary>The resolution's id and the number of the question in it, such as "pilot-3:1".</summary>
    public string Id { get; set; } = "";

    /// <summary>0 for the first player, 1 for the second.</summary>
    public int Seat { get; set; }
    public DecisionKind Kind { get; set; }
    public string Reason { get; set; } = "";
    public string Origin { get; set; } = "";
    public string Destination { get; set; } = "";
    public int Min { get; set; }
    public int Max { get; set; }
    public List<int> Candidates { get; set; } = [];
    public List<int> Shown { get; set; } = [];

    /// <summary>The answer is an order of all candidates.</summary>
    public bool Ordered { get; set; }

    /// <summary>Both players see the chosen cards.</summary>
    public bool Reveal { get; set; }

    public ExplicitDecision Copy() => this with { Candidates = [.. Candidates], Shown = [.. Shown] };
}
