using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Finds the printed name of the skill or art that an ability carries out.</summary>
public static class AbilityNames
{
    public static string Printed(CardInstance source, string kind) =>
        source.Definition.Skills.FirstOrDefault(skill => string.Equals(skill.Kind, kind, StringComparison.OrdinalIgnoreCase))?.Name ?? kind;

    /// <summary>Empty for an ability that only remembers something.</summary>
    public static string Of(IAbility ability)
    {
        switch (ability)
        {
            case INamedAbility named: return named.SkillName;
            case IArtsEffect art: return art.ArtName;
            case IArtsBonusFor bonus: return bonus.ArtName;
            case IRemembers: return "";
        }
        var key = Compact(ability.GetType().Name);
        var card = ability.Source.Definition;
        foreach (var skill in card.Skills)
            if (Compact(skill.Name) == key) return skill.Name!;
        foreach (var art in card.Arts)
            if (Compact(art.Name) == key) return art.Name!;
        var onlyNamed = card.Skills.Where(skill => !string.IsNullOrWhiteSpace(skill.Name)).Take(2).ToList();
        if (onlyNamed.Count == 1) return onlyNamed[0].Name!;
        return card.CardType == CardType.Support ? "Support" : "Effect";
    }

    /// <summary>Letters and digits in lower case: how class names and printed names meet.</summary>
    public static string Compact(string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";
        Span<char> buffer = text.Length <= 256 ? stackalloc char[text.Length] : new char[text.Length];
        var length = 0;
        foreach (var c in text)
            if (char.IsLetterOrDigit(c)) buffer[length++] = char.ToLowerInvariant(c);
        return new string(buffer[..length]);
    }
}
