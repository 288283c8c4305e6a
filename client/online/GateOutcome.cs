namespace VeskaTCG.Online;

/// <summary>What became of a tester's code.</summary>
public enum GateOutcome
{
    Allowed,
    Blocked,
    Unreachable,
}
