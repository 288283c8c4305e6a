using System.Globalization;
using System.Text;
using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>How a printed oshi skill and the ability that carries it out find each other: one name contains the other.</summary>
static class Pairing
{
    public static bool Meet(string skill, IAbility ability)
    {
        var name = (ability as INamedAbility)?.SkillName ?? ability.GetType().Name;
        if (name == skill) return true;
        var (printed, written) = (Key(skill), Key(name));
        return printed.Contains(written, StringComparison.Ordinal) || written.Contains(printed, StringComparison.Ordinal);
    }

    static string Key(string name) =>
        string.Concat(name.Normalize(NormalizationForm.FormD).Where(c => CharUnicodeInfo.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark && char.IsLetterOrDigit(c)))
            .ToLowerInvariant();
}
