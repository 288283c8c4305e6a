namespace VeskaTcg.Platform;

internal sealed partial class TextLayout
{
    // Japanese lines neither begin with the first set nor end with the second.
    const string NeverFirst = "、。，．・：；？！ー」』）】〕〉》］｝ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…‥,.:;?!)]}％%";
    const string NeverLast = "「『（【〔〈《［｛([{＃#";

    const string EndsPhrase = "、。，．：；！？」』）】〕〉》］｝を";

    /// <summary>The lines as they are read: Japanese ones end between phrases, in every paragraph where that costs no further line.</summary>
    static List<Line> BreakToRead(List<TextCell> cells, float size, float width)
    {
        var lines = Break(cells, size, width, out _);
        if (lines.Count == 1 || !cells.Exists(static cell => IsHiragana(cell.Codepoint))) return lines;
        var phrases = Break(cells, size, width, out _, phrases: true);
        var read = new List<Line>(lines.Count);
        for (int i = 0, j = 0; i < lines.Count;)
        {
            var (end, phrasesEnd) = (ParagraphEnd(lines, i), ParagraphEnd(phrases, j));
            read.AddRange(end - i == phrasesEnd - j ? phrases[j..phrasesEnd] : lines[i..end]);
            (i, j) = (end, phrasesEnd);
        }
        return read;

        int ParagraphEnd(List<Line> broken, int line)
        {
            while (broken[line].End < cells.Count && cells[broken[line].End].Codepoint != '\n') line++;
            return line + 1;
        }
    }

    /// <summary>Breaks the text into lines no wider than the given width; a word that is too long is cut.</summary>
    static List<Line> Break(List<TextCell> cells, float size, float width, out bool tooNarrow, bool phrases = false)
    {
        var lines = new List<Line>();
        tooNarrow = false;
        if (width <= 0) width = float.PositiveInfinity;
        int first = 0, gap = 0, anyGap = 0;
        float x = 0, inked = 0, inkedAtGap = 0, inkedAtAnyGap = 0;
        for (var i = 0; i < cells.Count; i++)
        {
            var cell = cells[i];
            if (cell.Codepoint == '\n')
            {
                lines.Add(Finish(cells, first, i, inked, size));
                first = gap = anyGap = i + 1;
                x = inked = 0;
                continue;
            }
            if (i > first && MayBreak(cells[i - 1], cell))
            {
                (anyGap, inkedAtAnyGap) = (i, inked);
                if (!phrases || IsBetweenPhrases(cells[i - 1], cell)) (gap, inkedAtGap) = (i, inked);
            }
            var advance = cell.Width(size);
            while (!cell.IsSpace && i > first && x + advance > width + Tolerance)
            {
                if (gap == first) (gap, inkedAtGap) = (anyGap, inkedAtAnyGap);
                var word = gap > first;
                tooNarrow |= !word;
                var end = word ? gap : i;
                lines.Add(Finish(cells, first, end, word ? inkedAtGap : inked, size));
                first = gap = anyGap = end;
                x = 0;
                for (var j = first; j < i; j++) x += cells[j].Width(size);
                inked = x;
            }
            x += advance;
            // Blanks at a line's end hang over and don't count for its alignment.
            if (!cell.IsSpace) inked = x;
        }
        lines.Add(Finish(cells, first, cells.Count, inked, size));
        return lines;
    }

    static Line Finish(List<TextCell> cells, int first, int end, float width, float size)
    {
        var tallest = 0f;
        for (var i = first; i < end; i++)
            if (!cells[i].IsPicture) tallest = MathF.Max(tallest, cells[i].SizeIn(size));
        return new(first, end, width, tallest > 0 ? tallest : size);
    }

    static bool MayBreak(TextCell before, TextCell after)
    {
        if (after.IsSpace) return false;
        if (before.IsSpace) return true;
        // A run of katakana is one word: a name or a loanword.
        if (IsKatakana(before.Codepoint) && IsKatakana(after.Codepoint)) return false;
        return (IsIdeographic(before.Codepoint) || IsIdeographic(after.Codepoint))
            && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    /// <summary>Endings and particles are hiragana and stay with their word; "お" and "ご" belong to the next one.</summary>
    static bool IsBetweenPhrases(TextCell before, TextCell after) =>
        before.IsSpace || !IsIdeographic(before.Codepoint) && !IsIdeographic(after.Codepoint)
        || Has(EndsPhrase, before) || Has(NeverLast, after)
        || IsHiragana(before.Codepoint) && !IsHiragana(after.Codepoint) && before.Codepoint is not ('お' or 'ご');

    static bool Has(string signs, TextCell cell) => cell.Codepoint < char.MaxValue && signs.Contains((char)cell.Codepoint);

    static bool IsHiragana(int codepoint) => codepoint is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(int codepoint) => codepoint is >= 'ァ' and <= 'ヺ' or 'ー';

    static bool IsIdeographic(int codepoint) =>
        codepoint is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFF9F or >= 0x20000 and <= 0x3FFFF;
}
