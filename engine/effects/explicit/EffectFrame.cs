namespace VeskaTcg.Engine.Cards;

/// <summary>How far an effect that runs step by step has come.</summary>
public sealed record EffectFrame
{
    public int Version { get; set; } = 1;

    /// <summary>The number of the card whose effect it is.</summary>
    public string Program { get; set; } = "";
    public string Resolution { get; set; } = "";
    public int Source { get; set; }
    public int Seat { get; set; }
    public int Step { get; set; }
    public int DecisionNumber { get; set; }

    /// <summary>What the effect keeps between steps, such as a die.</summary>
    public int Value { get; set; }

    /// <summary>Cards taken aside to be looked at; they lie in no zone.</summary>
    public List<int> Looked { get; set; } = [];
    public List<int> Selected { get; set; } = [];
    public bool Complete { get; set; }
    public ExplicitDecision? Waiting { get; set; }

    public EffectFrame Copy() => this with { Looked = [.. Looked], Selected = [.. Selected], Waiting = Waiting?.Copy() };
}
