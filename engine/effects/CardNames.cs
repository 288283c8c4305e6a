using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Says which names a card bears: the printed one, a second printed one, those it is regarded as, and their other spellings.</summary>
public static partial class CardNames
{
    /// <summary>Cards that print two names.</summary>
    static readonly Dictionary<string, string[]> Manual = new(StringComparer.Ordinal)
    {
        ["qSD01-013"] = ["Celvanti Fastrova", "DOLu"],
        ["qBP03-050"] = ["Relquara Ralbrino", "Dekkorin Ralbrino"],
        ["qBP05-040"] = ["Roscavel Zormenda", "Kormalin Molsmund"],
        ["qBP06-083"] = ["Ulvarin Kelquara", "Carnolth Varvonel"],
    };

    static readonly ConcurrentDictionary<string, string[]> Cache = new(StringComparer.Ordinal);
    static readonly (string Open, string Close, string EnglishOpen, string EnglishClose)[] Brackets =
        [("\"", "\"", "\"", "\""), ("“", "”", "\"", "\""), ("「", "」", "\"", "\""), ("<", ">", "<", ">"), ("〈", "〉", "<", ">")];

    public static IReadOnlyList<string> NamesOf(CardDefinition? card) => card is null ? [] : AllOf(card);

    public static bool Is(CardDefinition? card, string? name)
    {
        if (card is null || string.IsNullOrEmpty(name)) return false;
        if (card.Name == name) return true;
        var clean = Clean(name);
        return clean.Length > 0 && AllOf(card).AsSpan().Contains(clean);
    }

    public static bool Is(CardInstance? card, string? name) => Is(card?.Definition, name);

    /// <summary>A member bears the names of her top card.</summary>
    public static bool Is(VeskamemStack? member, string? name) => Is(member?.TopDefinition, name);

    public static bool Is(VeskamemStack? member, IReadOnlyList<string> names) => Is(member?.TopDefinition, names);

    public static bool Is(CardDefinition? card, IReadOnlyList<string> names)
    {
        foreach (var name in names)
            if (Is(card, name)) return true;
        return false;
    }

    public static bool ShareName(CardDefinition? a, CardDefinition? b) => Is(b, NamesOf(a));

    public static string TranslateToEnglish(string? name)
    {
        var clean = Clean(name);
        var row = Array.Find(LocalizedNames, forms => forms.Skip(1).Contains(clean, StringComparer.OrdinalIgnoreCase));
        return row is null ? clean : row[0];
    }

    /// <summary>Writes the English name wherever a text uses another spelling, in the brackets that English texts use.</summary>
    public static string CleanJapaneseMentions(string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";
        foreach (var forms in LocalizedNames)
        {
            foreach (var form in forms.AsSpan(1))
            {
                if (!text.Contains(form, StringComparison.Ordinal)) continue;
                foreach (var (open, close, englishOpen, englishClose) in Brackets)
                    text = text.Replace(open + form + close, englishOpen + forms[0] + englishClose, StringComparison.Ordinal);
                text = text.Replace(form, forms[0], StringComparison.Ordinal);
            }
        }
        return text;
    }

    /// <summary>One blank between words and none around them.</summary>
    public static string Clean(string? name) =>
        string.IsNullOrEmpty(name) ? "" : IsClean(name) ? name : WhiteSpace().Replace(name, " ").Trim();

    public static void ClearCache() => Cache.Clear();

    static string[] AllOf(CardDefinition card) =>
        card.CardNumber is { } number ? Cache.GetOrAdd(number, static (_, card) => Collect(card), card) : Collect(card);

    static string[] Collect(CardDefinition card)
    {
        var names = new List<string> { Clean(card.Name) };
        if (card.CardNumber is { } number && Manual.TryGetValue(number, out var printed)) Add(printed.Select(Clean));
        Add(RegardedAs().Matches(card.AbilityText ?? "")
            .Select(match => Clean(match.Groups[1].Value))
            .Where(name => name.Length > 0 && !name.EndsWith("cheer", StringComparison.OrdinalIgnoreCase)));
        foreach (var forms in LocalizedNames)
            if (forms.Any(names.Contains)) Add(forms);
        return [.. names];

        void Add(IEnumerable<string> more)
        {
            foreach (var name in more)
                if (!names.Contains(name)) names.Add(name);
        }
    }

    // Nearly every name is, and names are compared all the time.
    static bool IsClean(string name)
    {
        var afterBlank = true;
        foreach (var c in name)
        {
            if (char.IsWhiteSpace(c) && (c != ' ' || afterBlank)) return false;
            afterBlank = c == ' ';
        }
        return !afterBlank;
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex WhiteSpace();

    [GeneratedRegex("regarded as [〈<]([^〉>]+)[〉>]", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex RegardedAs();
}
