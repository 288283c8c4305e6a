using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Leads one step-by-step effect from question to question, and takes only answers that were offered.</summary>
public sealed class ExplicitEffectSession(PilotEffectProgram program)
{
    public ExplicitDecision? Pending { get; private set; } = program.Frame.Waiting;

    /// <summary>Why the effect broke off; after that it accepts nothing more.</summary>
    public string? Failure { get; private set; }
    public bool Complete => program.Frame.Complete;
    public CardInstance Source => program.Source;
    public IReadOnlyDictionary<int, CardInstance> Cards => program.Cards;

    public EffectFrame Checkpoint() => program.Frame.Copy();

    public void Advance()
    {
        if (!Complete && Failure is null && Pending is null) Run(null);
    }

    public bool Submit(DecisionReply? reply)
    {
        if (reply is null || Failure is not null || Pending is not { } asked || !Answers(asked, reply)) return false;
        Pending = program.Frame.Waiting = null;
        Run(reply);
        return true;
    }

    /// <summary>The answer taken when a seat gives none.</summary>
    public DecisionReply DefaultReply()
    {
        var asked = Pending ?? throw new InvalidOperationException("No pending decision");
        return new()
        {
            Id = asked.Id,
            Seat = asked.Seat,
            Kind = asked.Kind,
            Cards = asked.Ordered ? [.. asked.Candidates] : asked.Candidates.Take(asked.Max).ToList(),
            Number = asked.Max,
        };
    }

    static bool Answers(ExplicitDecision asked, DecisionReply reply)
    {
        if (reply.Id != asked.Id || reply.Seat != asked.Seat || reply.Kind != asked.Kind) return false;
        if (asked.Kind is DecisionKind.YesNo or DecisionKind.Number) return reply.Number >= asked.Min && reply.Number <= asked.Max;
        return reply.Cards is { } cards && cards.Count >= asked.Min && cards.Count <= asked.Max
            && cards.Distinct().Count() == cards.Count && cards.TrueForAll(asked.Candidates.Contains);
    }

    void Run(DecisionReply? reply)
    {
        try
        {
            Pending = program.Frame.Waiting = program.Advance(reply);
        }
        catch (Exception error)
        {
            Failure = error.Message;
            throw;
        }
    }
}
