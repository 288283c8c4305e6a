namespace VeskaTcg.Platform;

/// <summary>Where a Japanese line may end: between phrases, so that no word is split and no sign stands where it must not.</summary>
static class JapanesePhrases
{
    // Lines neither begin with the first set nor end with the second.
    const string NeverFirst = "、。，．・：；！？」』）】〕〉》］｝’”〜～ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…‥,.:;?!)]}％%";
    const string NeverLast = "「『（【〔〈《［｛‘“([{＃#";

    /// <summary>After these a line may end whatever follows.</summary>
    const string Pauses = "、。：；！？]］　 ";

    const string Closing = "」』）】〕〉》］｝";

    /// <summary>Between two kanji, these end the first half of a verb made of two.</summary>
    const string JoinsVerbs = "きぎしちびみりけげせねべめれえ";

    /// <summary>Whether the two signs may stand on two lines at all.</summary>
    public static bool MayPart(char last, char first) => !NeverFirst.Contains(first) && !NeverLast.Contains(last);

    /// <summary>Whether a phrase ends before this place. Particles and endings stay with the word before them, and counters with their number.</summary>
    /// <param name="close">Whether short words stay with their neighbours, too, for which a text in a given size may have no room.</param>
    public static bool EndAt(ReadOnlySpan<char> line, int at, bool close = false)
    {
        var before = line[..at];
        var after = line[at..];
        var (last, first) = (before[^1], after[0]);
        if (!MayPart(last, first) || first is ' ' or '　') return false;
        if (Pauses.Contains(last) || NeverLast.Contains(first) || !close && Closing.Contains(last)) return true;
        // "この" and "それ" begin something new.
        if (IsHiragana(first)) return last == 'を' || last is 'が' or 'は' or 'に' or 'で' or 'と' && after is ['こ' or 'そ', 'の' or 'れ', ..];
        // "お前" is one word, and so is "入れ替える".
        if (!IsHiragana(last) || last is 'お' or 'ご') return false;
        if (JoinsVerbs.Contains(last) && IsKanji(first) && before is [.., var stem, _] && IsKanji(stem)) return false;
        // "このターン" is said in one breath; "ターンの間" and "デッキの上" end in words that mean nothing by themselves.
        return !close || before is not [.., 'こ' or 'そ', 'の'] && !("間時中上下後前順".Contains(first) && (after.Length == 1 || !IsKanji(after[1])));
    }

    public static bool IsHiragana(int sign) => sign is >= 'ぁ' and <= 'ゖ';

    public static bool IsKatakana(int sign) => sign is >= 'ァ' and <= 'ヺ' or 'ー';

    public static bool IsKanji(int sign) => sign is >= '一' and <= '鿿' or '々';
}
