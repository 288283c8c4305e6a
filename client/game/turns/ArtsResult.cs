namespace VeskaTCG.Game;

/// <summary>What an art without a text of its own did.</summary>
public sealed class ArtsResult
{
    public int BaseDamage { get; init; }
    public int CriticalDamage { get; init; }
    public bool CriticalApplied { get; init; }
    public bool TargetDowned { get; init; }

    public int TotalDamage => BaseDamage + CriticalDamage;
}
