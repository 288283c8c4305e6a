namespace VeskaTCG.Game;

/// <summary>What effects add to a member's printed numbers.</summary>
public sealed class Buffs
{
    public int Hp { get; set; }
    public int Arts { get; set; }
    public int CostReduction { get; set; }

    public bool Any => Hp != 0 || Arts != 0 || CostReduction != 0;
}
