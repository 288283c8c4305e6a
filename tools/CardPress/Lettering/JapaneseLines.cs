using System.Text.RegularExpressions;
using VeskaTcg.Platform;

namespace VeskaTcg.Tools.CardPress.Lettering;

/// <summary>Takes a Japanese line apart where it may end, and keeps names, tags and bonuses whole.</summary>
static partial class JapaneseLines
{
    public static bool Are(string text) => text.Any(static sign => JapanesePhrases.IsHiragana(sign) || JapanesePhrases.IsKatakana(sign) || JapanesePhrases.IsKanji(sign));

    /// <summary>The phrases of a line, each in its parts of one weight. Names, tags and bonuses are strong.</summary>
    public static IEnumerable<(string Word, Weight Weight)[]> Phrases(string line, IEnumerable<string> longTags)
    {
        var strong = new bool[line.Length];
        var whole = new bool[line.Length];
        foreach (var name in Names().EnumerateMatches(line))
            Array.Fill(strong, true, name.Index, name.Length);
        foreach (var word in Words().EnumerateMatches(line))
            Keep(word.Index, word.Length);
        foreach (var tag in longTags)
        {
            for (var at = line.IndexOf(tag, StringComparison.Ordinal); at >= 0; at = line.IndexOf(tag, at + 1, StringComparison.Ordinal))
                Keep(at, tag.Length);
        }

        var start = 0;
        for (var end = 1; end <= line.Length; end++)
        {
            if (end < line.Length && (whole[end] || !MayEnd(line, end)))
                continue;
            yield return [.. Parts(line, strong, start, end)];
            start = end;
        }

        void Keep(int at, int length)
        {
            Array.Fill(strong, true, at, length);
            Array.Fill(whole, true, at + 1, length - 1);
        }
    }

    /// <summary>The best place to break a title in two, or -1 when it has none.</summary>
    public static int Middle(string title) =>
        Enumerable.Range(1, Math.Max(0, title.Length - 1)).Where(at => MayEnd(title, at)).OrderBy(at => Math.Abs((2 * at) - title.Length)).FirstOrDefault(-1);

    /// <summary>A card has no room to spare, so a long name may be parted at its dot.</summary>
    static bool MayEnd(string line, int at) =>
        JapanesePhrases.EndAt(line, at, close: true) || line[at - 1] == '・' && JapanesePhrases.MayPart('・', line[at]);

    static IEnumerable<(string Word, Weight Weight)> Parts(string line, bool[] strong, int start, int end)
    {
        while (start < end)
        {
            var next = start + 1;
            while (next < end && strong[next] == strong[start])
                next++;
            yield return (line[start..next], strong[start] ? Weight.Strong : Weight.Text);
            start = next;
        }
    }

    /// <summary>Tags and bonuses.</summary>
    [GeneratedRegex(@"#[A-Za-z][A-Za-z0-9'-]*|(?:アーツ|ダメージ|ライフ|HP)[+-][0-9]+")]
    private static partial Regex Words();

    [GeneratedRegex("〈[^〉]*〉")]
    private static partial Regex Names();
}
