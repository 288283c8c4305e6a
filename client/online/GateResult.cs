namespace VeskaTCG.Online;

/// <summary>What the online service says about a tester's code.</summary>
/// <param name="Reason">Why it is refused.</param>
/// <param name="Tester">The code makes its owner a tester.</param>
public sealed record GateResult(GateOutcome Outcome, string Reason, bool Tester)
{
    public static GateResult Allowed(bool tester = false) => new(GateOutcome.Allowed, "", tester);

    public static GateResult Blocked(string? reason) => new(GateOutcome.Blocked, reason ?? "", false);

    public static GateResult Unreachable() => new(GateOutcome.Unreachable, "", false);
}
