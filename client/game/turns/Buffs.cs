using System.Globalization;
using VeskaTCG.Localization;

namespace VeskaTCG.Game;

/// <summary>What effects add to a member's printed numbers.</summary>
public readonly record struct Buffs(int Hp, int Arts, int CostReduction)
{
    public bool Any => Hp != 0 || Arts != 0 || CostReduction != 0;

    public string Summary()
    {
        var parts = new List<string>();
        if (Hp != 0) parts.Add("HP " + Signed(Hp));
        if (Arts != 0) parts.Add("Arts " + Signed(Arts));
        if (CostReduction != 0) parts.Add(string.Create(CultureInfo.InvariantCulture, $"{Loc.T("card.cost")} -{CostReduction}"));
        return string.Join("  ", parts);
    }

    static string Signed(int value) => value.ToString("+0;-0", CultureInfo.InvariantCulture);
}
