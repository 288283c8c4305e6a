namespace VeskaTCG.Online;

/// <summary>What the online service says about a tester's code.</summary>
/// <param name="Reason">Why it is refused.</param>
/// <param name="Tester">The code makes its owner a tester.</param>
public sealed record GateResult(GateOutcome Outcome, string Reason, bool Tester)
{
    /// <summary>There is a newer version of the game.</summary>
    public bool UpdateAvailable { get; init; }

    /// <summary>What the game can install by itself.</summary>
    public string PackageUrl { get; init; } = "";

    /// <summary>The digest that this package must have.</summary>
    public string PackageSha256 { get; init; } = "";

    /// <summary>The page where players get it.</summary>
    public string DownloadUrl { get; init; } = "";

    public static GateResult Allowed(bool tester = false) => new(GateOutcome.Allowed, "", tester);

    public static GateResult Blocked(string? reason) => new(GateOutcome.Blocked, reason ?? "", false);

    public static GateResult Unreachable() => new(GateOutcome.Unreachable, "", false);
}
