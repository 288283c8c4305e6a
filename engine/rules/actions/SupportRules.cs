using System.Collections.Concurrent;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>When a support may be played, and to whom it may be attached.</summary>
public static class SupportRules
{
    // Cards whose English text names the members in other words than the cards do.
    static readonly Dictionary<string, IReadOnlyList<string>> Fixed = new(StringComparer.Ordinal)
    {
        ["qBP07-108"] = ["Moldani Linthorva", "Persuvel"],
        ["qBP07-109"] = ["Byskelan Nurdessa", "Hudrenka"],
        ["qBP07-110"] = ["Sendoril Gildrova", "Gambrova"],
        ["qBP08-106"] = ["ELuV"],
        ["qBP08-107"] = ["Elbrisca Castrolen", "Elbrisca Casprolen", "Apsorin"],
        ["qBP08-108"] = ["Relquara Ralbrino", "Dekkorin Ralbrino", "Karvolde", "Falvinox", "AMRISEL"],
        ["qBP08-109"] = ["Purdessa Ulgravis", "Gendrisa"],
        ["qBP08-110"] = ["Krosivel Tesk'avel", "Gelvanto"],
        ["qBP09-111"] = ["Lalvinox Hesvarin", "Sabrunek"],
    };

    static readonly ConcurrentDictionary<string, IReadOnlyList<string>> OnlyCache = new(StringComparer.Ordinal);

    /// <summary>The one limited support that may be played on the first turn of the match.</summary>
    public static bool AllowedOnFirstTurn(Player owner, CardDefinition card) =>
        card.CardNumber == "qEB01-032" && CardNames.Is(owner.Oshi?.Definition, "Celvanti Fastrova");

    public static bool CanAttachTo(CardDefinition? support, VeskamemStack? target)
    {
        if (support is null || target is null) return false;
        var onePerMember = support.SupportSubtype is SupportSubtype.Mascot or SupportSubtype.Tool;
        if (onePerMember && target.Attached.Exists(card => card.Definition.SupportSubtype == support.SupportSubtype)) return false;
        var names = OnlyAttachTo(support);
        return names.Count == 0 || CardNames.Is(target.TopDefinition, names);
    }

    /// <summary>The names of the members to whom the card may be attached; empty for any member.</summary>
    public static IReadOnlyList<string> OnlyAttachTo(CardDefinition support)
    {
        var number = support.CardNumber ?? "";
        return Fixed.TryGetValue(number, out var names) ? names : OnlyCache.GetOrAdd(number, _ => NamesIn(support.AbilityText ?? ""));
    }

    static IReadOnlyList<string> NamesIn(string text)
    {
        var start = text.IndexOf("only attach this", StringComparison.OrdinalIgnoreCase);
        if (start < 0) return [];
        var sentence = text[start..].Split('.', 2)[0];
        var more = sentence.IndexOf(", and", StringComparison.Ordinal);
        if (more > 0) sentence = sentence[..more];
        // Every part but the first begins after an opening bracket.
        return sentence.Split('〈').Skip(1).Where(part => part.Contains('〉')).Select(part => part.Split('〉', 2)[0].Trim()).ToArray();
    }
}
