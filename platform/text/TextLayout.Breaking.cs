namespace VeskaTcg.Platform;

internal sealed partial class TextLayout
{
    /// <summary>The lines as they are read: Japanese ones end between phrases, in every paragraph where that costs no further line.</summary>
    static List<Line> BreakToRead(List<TextCell> cells, float size, float width)
    {
        var lines = Break(cells, size, width, out _);
        if (lines.Count == 1 || !cells.Exists(static cell => JapanesePhrases.IsHiragana(cell.Codepoint))) return lines;
        var phrases = Break(cells, size, width, out _, phrasesOf: [.. cells.Select(Sign)]);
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
    /// <param name="phrasesOf">The text itself where lines should end between its phrases.</param>
    static List<Line> Break(List<TextCell> cells, float size, float width, out bool tooNarrow, char[]? phrasesOf = null)
    {
        var lines = new List<Line>();
        tooNarrow = false;
        if (width <= 0) width = float.PositiveInfinity;
        int first = 0, gap = 0, anyGap = 0;
        var x = 0f;
        for (var i = 0; i < cells.Count; i++)
        {
            var cell = cells[i];
            if (cell.Codepoint == '\n')
            {
                lines.Add(Finish(cells, first, i, size));
                first = gap = anyGap = i + 1;
                x = 0;
                continue;
            }
            if (i > first && MayBreak(cells[i - 1], cell))
            {
                anyGap = i;
                if (phrasesOf is null || JapanesePhrases.EndAt(phrasesOf, i)) gap = i;
            }
            var advance = cell.Width(size);
            while (!cell.IsSpace && i > first && x + advance > width + Tolerance)
            {
                if (gap == first) gap = anyGap;
                var word = gap > first;
                tooNarrow |= !word;
                var end = word ? gap : i;
                lines.Add(Finish(cells, first, end, size));
                first = gap = end;
                // A phrase may have ended the line before the last place where a word did.
                anyGap = Math.Max(anyGap, end);
                x = 0;
                for (var j = first; j < i; j++) x += cells[j].Width(size);
            }
            x += advance;
        }
        lines.Add(Finish(cells, first, cells.Count, size));
        return lines;
    }

    /// <summary>Blanks at a line's end hang over and don't count for its alignment.</summary>
    static Line Finish(List<TextCell> cells, int first, int end, float size)
    {
        float x = 0, inked = 0, tallest = 0;
        for (var i = first; i < end; i++)
        {
            x += cells[i].Width(size);
            if (!cells[i].IsSpace) inked = x;
            if (!cells[i].IsPicture) tallest = MathF.Max(tallest, cells[i].SizeIn(size));
        }
        return new(first, end, inked, tallest > 0 ? tallest : size);
    }

    static bool MayBreak(TextCell before, TextCell after)
    {
        if (after.IsSpace) return false;
        if (before.IsSpace) return true;
        // A run of katakana is one word: a name or a loanword.
        if (JapanesePhrases.IsKatakana(before.Codepoint) && JapanesePhrases.IsKatakana(after.Codepoint)) return false;
        return (IsIdeographic(before.Codepoint) || IsIdeographic(after.Codepoint)) && JapanesePhrases.MayPart(Sign(before), Sign(after));
    }

    /// <summary>What is no character of 16 bits has no rules of its own.</summary>
    static char Sign(TextCell cell) => cell.Codepoint < char.MaxValue ? (char)cell.Codepoint : char.MaxValue;

    static bool IsIdeographic(int codepoint) =>
        codepoint is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFF9F or >= 0x20000 and <= 0x3FFFF;
}
