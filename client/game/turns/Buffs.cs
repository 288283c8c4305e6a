using System.Globalization;
using VeskaTCG.Localization;

namespace VeskaTCG.Game;

/// <summary>What effects add to a member's printed numbers.</summary>
public readonly record struct Buffs(int Hp, int Arts, int CostReduction)
{
    /// <summary>What her second art gains, where that differs from her first.</summary>
    public int? SecondArt { get; init; }

    public bool Any => Hp != 0 || Arts != 0 || SecondArt is not null || CostReduction != 0;

    /// <summary>The bonus of her arts, or of each of them: "+50", "0 / +50".</summary>
    public string ArtsText => SecondArt is { } second ? $"{Signed(Arts)} / {Signed(second)}" : Signed(Arts);

    /// <summary>"+20", "0", "-10".</summary>
    public static string Signed(int value) => value.ToString("+0;-0;0", CultureInfo.InvariantCulture);

    public string Summary()
    {
        var parts = new List<string>();
        if (Hp != 0) parts.Add("HP " + Signed(Hp));
        if (Arts != 0 || SecondArt is not null) parts.Add($"{Loc.T("card.arts_mark")} {ArtsText}");
        if (CostReduction != 0) parts.Add(string.Create(CultureInfo.InvariantCulture, $"{Loc.T("card.cost")} -{CostReduction}"));
        return string.Join("  ", parts);
    }
}
