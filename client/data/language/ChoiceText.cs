using System.Text.RegularExpressions;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Localization;

/// <summary>Says the questions and reasons that rules and cards put in Spanish in the player's language. Any thread may ask.</summary>
public static partial class ChoiceText
{
    const string FileName = "choices.txt";
    const int Spanish = 0;
    const int English = 1;
    const int Japanese = 2;
    const int ShownSpanish = 3;

    static Phrases? phrases;

    public static string PathOf => Path.Combine(App.Folders.Content, "Lang", FileName);

    static Phrases Known => phrases ??= Load();

    public static string Show(string spanish) => Show(spanish, Loc.Current);

    /// <summary>The text in that language; unchanged when nobody has translated it.</summary>
    public static string Show(string spanish, Lang lang)
    {
        if (string.IsNullOrEmpty(spanish))
            return spanish;
        var column = lang switch { Lang.Es => ShownSpanish, Lang.Ja => Japanese, _ => English };
        if (Known.Exact.TryGetValue(spanish, out var row))
            return Pick(row, column) ?? spanish;
        foreach (var (pattern, template) in Known.Templates)
            if (pattern.Match(spanish) is { Success: true } match)
                return Pick(template, column) is { } text ? Fill(text, match, inJapanese: text == template.ElementAtOrDefault(Japanese)) : spanish;
        return spanish;
    }

    /// <summary>Whether the text has been translated into English.</summary>
    public static bool Knows(string spanish) => Show(spanish, Lang.En) != spanish || IsSameInEnglish(spanish);

    public static bool IsSameInEnglish(string spanish) =>
        Known.Exact.TryGetValue(spanish, out var row) && row[English] == spanish;

    /// <summary>Reads the file again at the next use. Not while an effect is running.</summary>
    public static void Reload() => phrases = null;

    static string? Pick(string[] row, int column) =>
        row.ElementAtOrDefault(column) is { Length: > 0 } text ? text
        : column == Japanese && row[English] is { Length: > 0 } english ? english
        : null;

    // Japanese questions call a card, a skill or an art by its Japanese name.
    static string Fill(string text, Match match, bool inJapanese)
    {
        for (var i = 1; i < match.Groups.Count; i++)
            text = text.Replace($"{{{i - 1}}}", inJapanese ? CardTextJa.Title(match.Groups[i].Value) : match.Groups[i].Value);
        return text;
    }

    static Phrases Load()
    {
        var exact = new Dictionary<string, string[]>(StringComparer.Ordinal);
        var templates = new List<(Regex Pattern, string[] Row)>();
        foreach (var line in ReadFile().Split('\n'))
        {
            var row = line.TrimEnd('\r').Split('\t');
            if (line.StartsWith('#') || row.Length < 2 || row[Spanish].Length == 0)
                continue;
            if (row[Spanish].Contains("{0}"))
                templates.Add((PatternOf(row[Spanish]), row));
            else
                exact[row[Spanish]] = row;
        }
        return new(exact, [.. templates.OrderByDescending(template => template.Row[Spanish].Length)]);
    }

    static string ReadFile()
    {
        try
        {
            return StreamingFiles.ReadAllText(PathOf);
        }
        catch (Exception failure)
        {
            Log.Warning($"[ChoiceText] Every question stays in Spanish: {failure.Message}");
            return "";
        }
    }

    static Regex PatternOf(string spanish) =>
        new($"^{string.Join("(.+?)", Placeholder().Split(spanish).Select(Regex.Escape))}$", RegexOptions.Singleline | RegexOptions.CultureInvariant);

    [GeneratedRegex(@"\{[0-9]+\}")]
    private static partial Regex Placeholder();

    /// <param name="Exact">Rows by their Spanish text.</param>
    /// <param name="Templates">Rows with changing parts, the longest first.</param>
    sealed record Phrases(Dictionary<string, string[]> Exact, (Regex Pattern, string[] Row)[] Templates);
}
