namespace VeskaTcg.Engine.Cards;

/// <summary>The answer of a seat to one <see cref="ExplicitDecision"/>.</summary>
public sealed record DecisionReply
{
    public string Id { get; set; } = "";
    public int Seat { get; set; }
    public DecisionKind Kind { get; set; }
    public List<int> Cards { get; set; } = [];

    /// <summary>The chosen number; for a yes-or-no question 1 or 0.</summary>
    public int Number { get; set; }
}
