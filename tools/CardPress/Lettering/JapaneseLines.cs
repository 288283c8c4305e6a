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
        if (IsHiragana(first))
            return last == 'を' || (last is 'が' or 'は' or 'に' or 'で' or 'と' && Points().IsMatch(line.AsSpan(at)));
        return IsHiragana(last) && !Leans().IsMatch(line.AsSpan(0, at)) && !Clings().IsMatch(line.AsSpan(at));
    }

    static bool IsHiragana(char sign) => sign is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(char sign) => sign is >= 'ァ' and <= 'ヺ' or 'ー';

    static bool IsKanji(char sign) => sign is >= '一' and <= '鿿' or '々';

    /// <summary>Tags and bonuses.</summary>
    [GeneratedRegex(@"#[A-Za-z][A-Za-z0-9'-]*|(?:アーツ|ダメージ|ライフ|HP)[+-][0-9]+")]
    private static partial Regex Words();

    /// <summary>"ターンの間" and "デッキの上": short words that mean nothing by themselves.</summary>
    [GeneratedRegex("^[間時中上下後前順](?![一-鿿])")]
    private static partial Regex Clings();

    /// <summary>"この" and "それ" begin something new.</summary>
    [GeneratedRegex("^[こそ][のれ]")]
    private static partial Regex Points();

    /// <summary>"お前" is one word, and "このターン" is said in one breath.</summary>
    [GeneratedRegex("(?:[おご]|[こそ]の)$")]
    private static partial Regex Leans();

    [GeneratedRegex("〈[^〉]*〉")]
    private static partial Regex Names();
}
