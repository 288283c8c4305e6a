using System.Text.RegularExpressions;

namespace VeskaTcg.Tools.CardPress.Lettering;

/// <summary>Where a Japanese line may end: between phrases, so that no word is split and no sign stands where it must not.</summary>
static partial class JapaneseLines
{
    const string NeverFirst = "、。，．・：；！？])］〉》」』】〕’”ー〜～…々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
    const string NeverLast = "([（［〈《「『【〔‘“";

    /// <summary>After these a line may end whatever follows.</summary>
    const string Pauses = "、。・：；！？]］　 ";

    public static bool Are(string text) => text.Any(sign => IsHiragana(sign) || IsKatakana(sign) || IsKanji(sign));

    /// <summary>The phrases of a line, each in its parts of one weight. Names, tags and bonuses are strong.</summary>
    public static IEnumerable<(string Word, Weight Weight)[]> Phrases(string line, IEnumerable<string> longTags)
    {
        var strong = new bool[line.Length];
        var whole = new bool[line.Length];
        foreach (Match name in Names().Matches(line))
            Array.Fill(strong, true, name.Index, name.Length);
        var tags = longTags.Select(Regex.Escape).Append(Tag);
        foreach (Match word in Regex.Matches(line, $"{string.Join('|', tags)}|{Bonus}"))
        {
            Array.Fill(strong, true, word.Index, word.Length);
            Array.Fill(whole, true, word.Index + 1, word.Length - 1);
        }

        var start = 0;
        for (var end = 1; end <= line.Length; end++)
        {
            if (end < line.Length && (whole[end] || !MayEnd(line, end)))
                continue;
            yield return [.. Parts(line, strong, start, end)];
            start = end;
        }
    }

    /// <summary>The best place to break a title in two, or -1 when it has none.</summary>
    public static int Middle(string title) =>
        Enumerable.Range(1, Math.Max(0, title.Length - 1)).Where(at => MayEnd(title, at)).OrderBy(at => Math.Abs((2 * at) - title.Length)).FirstOrDefault(-1);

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

    /// <summary>Particles and endings stay with the word before them, and counters with their number.</summary>
    static bool MayEnd(string line, int at)
    {
        var (last, first) = (line[at - 1], line[at]);
        if (NeverFirst.Contains(first) || NeverLast.Contains(last) || first is ' ' or '　')
            return false;
        if (Pauses.Contains(last) || NeverLast.Contains(first) || first == '#')
            return true;
        return last == 'を' || (IsHiragana(last) && !IsHiragana(first) && !Leans().IsMatch(line.AsSpan(0, at)) && !Clings().IsMatch(line.AsSpan(at)));
    }

    static bool IsHiragana(char sign) => sign is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(char sign) => sign is >= 'ァ' and <= 'ー';

    static bool IsKanji(char sign) => sign is >= '一' and <= '鿿' or '々';

    const string Tag = @"#[A-Za-z][A-Za-z0-9'-]*";

    const string Bonus = @"(?:アーツ|ダメージ|ライフ|HP)[+-][0-9]+";

    /// <summary>"ターンの間" and "デッキの上": short words that mean nothing by themselves.</summary>
    [GeneratedRegex("^[間時中上下後前順](?![一-鿿])")]
    private static partial Regex Clings();

    /// <summary>"お前" is one word, and "このターン" is said in one breath.</summary>
    [GeneratedRegex("(?:[おご]|[こそ]の)$")]
    private static partial Regex Leans();

    [GeneratedRegex("〈[^〉]*〉")]
    private static partial Regex Names();
}
