using System.Text.RegularExpressions;

namespace VeskaTcg.Tools.JoinCards;

/// <summary>Turns a card's whole text into another language, sentence by sentence.</summary>
sealed partial class CardTranslator(Phrasebook phrases)
{
    public const int Spanish = 0, Japanese = 1;

    /// <summary>English sentences that the phrase table cannot say yet.</summary>
    public SortedSet<string> Unknown { get; } = new(StringComparer.Ordinal);

    /// <summary>The text in another language, or null when a part of it is unknown: half a rule is no rule.</summary>
    public string? Translate(string text, int language)
    {
        var lines = text.Split('\n').Select(line => Line(line, language)).ToArray();
        return lines.Contains(null) ? null : string.Join('\n', lines);
    }

    string? Line(string line, int language)
    {
        var parts = Parts().Matches(line).Select(part => Part(part.Value.Trim(), language)).ToArray();
        return parts.Contains(null) ? null : string.Join(language == Japanese ? "" : " ", parts);
    }

    string? Part(string part, int language)
    {
        var box = part[0] == '[';
        var mark = part[0] == '■' ? "■" : "";
        var words = part[mark.Length..];
        var end = box || !words.EndsWith('.') ? "" : ".";
        words = box ? words[1..^1] : StartOfSentence().Replace(words[..^end.Length], start => start.Value.ToLowerInvariant());
        if (phrases.Translate(box ? "box" : "do", words, language) is not { } said)
        {
            Unknown.Add(part);
            return null;
        }
        if (language == Japanese) return box ? $"［{said}］" : mark + said + (end.Length > 0 ? "。" : "");
        said = Neighbours(said.Trim());
        said = char.ToUpperInvariant(said[0]) + said[1..];
        return box ? $"[{said}]" : mark + said + end;
    }

    /// <summary>
    /// What a Spanish word does to its neighbour: "a el" and "de el" are joined, "o" and "y" change before their own sound,
    /// and "carta" is the one card word that is feminine.
    /// </summary>
    static string Neighbours(string text)
    {
        text = ArticleAfterPreposition().Replace(text, match => match.Value[0] == 'a' ? "al" : "del");
        text = OrBeforeO().Replace(text, "u");
        text = AndBeforeI().Replace(text, "e");
        text = OneCard().Replace(text, "una carta");
        text = OneCards().Replace(text, "1 carta");
        return Blanks().Replace(text, " ");
    }

    // A box, or a sentence up to the full stop that ends it. Names and titles keep theirs.
    [GeneratedRegex(@"\[[^\]]*\]|(?:〈[^〉]*〉|""[^""]*""|[^.\[〈""]|\.(?! |$))+\.?")]
    private static partial Regex Parts();

    [GeneratedRegex("^[A-Z](?=[a-z ])")]
    private static partial Regex StartOfSentence();

    [GeneratedRegex(@"\b(?:a|de) el\b")]
    private static partial Regex ArticleAfterPreposition();

    [GeneratedRegex(@"\bo(?= 〈?[oO])")]
    private static partial Regex OrBeforeO();

    [GeneratedRegex(@"\by(?= 〈?[iI][^aeo])")]
    private static partial Regex AndBeforeI();

    [GeneratedRegex(@"\bun carta\b")]
    private static partial Regex OneCard();

    [GeneratedRegex(@"\b1 cartas\b")]
    private static partial Regex OneCards();

    [GeneratedRegex(" {2,}")]
    private static partial Regex Blanks();
}
