using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>
/// A text set into a rectangle: its lines, and where every character stands.
/// Measured from the rectangle's upper-left corner, y down. Needs no window.
/// </summary>
internal sealed partial class TextLayout : IDisposable
{
    // Sums of rounded widths must not wrap a text in a rectangle that was made to its own measure.
    const float Tolerance = 0.05f;

    internal readonly record struct Line(int First, int End, float Width, float Size)
    {
        public float X { get; init; }
        public float Baseline { get; init; }
        public float Top => Baseline - Font.Ascent * Size;
        public float Height => Font.LineHeight * Size;
    }

    readonly List<TextCell> cells;
    readonly List<Line> lines;

    public TextLayout(StyledText text, in TextStyle style, float width, float height)
    {
        cells = text.Cells;
        FontSize = style.BestFit ? BestSize(cells, style, width, height) : style.Size;
        lines = BreakToRead(cells, FontSize, style.HorizontalOverflow == HorizontalOverflow.Wrap ? width : float.PositiveInfinity);
        if (style.VerticalOverflow == VerticalOverflow.Truncate && height > 0)
            while (lines.Count > 1 && Height(lines, style.LineSpacing) - lines[^1].Height * 0.15f > height)
                lines.RemoveAt(lines.Count - 1);

        var column = (int)style.Alignment % 3;
        var row = (int)style.Alignment / 3;
        var y = (height - Height(lines, style.LineSpacing)) * row / 2;
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            lines[i] = line with { X = (width - line.Width) * column / 2, Baseline = y + Font.Ascent * line.Size };
            y += line.Height * style.LineSpacing;
        }
    }

    /// <summary>The size that the text was set in: the one asked for, or the best that fits.</summary>
    public float FontSize { get; }

    public IReadOnlyList<Line> Lines => lines;

    public static float PreferredWidth(StyledText text, in TextStyle style) =>
        Break(text.Cells, style.Size, float.PositiveInfinity, out _).Max(line => line.Width);

    public static float PreferredHeight(StyledText text, in TextStyle style, float width) =>
        Height(Break(text.Cells, style.Size, style.HorizontalOverflow == HorizontalOverflow.Wrap ? width : float.PositiveInfinity, out _),
            style.LineSpacing);

    /// <summary>All that the letters may cover when the text is set into this rectangle.</summary>
    public Rect Reach(Rect room)
    {
        // Letters may lean out of their line, most of all those of other fonts.
        var margin = lines.Max(static line => line.Size) / 2;
        var (left, right) = (lines.Min(static line => line.X), lines.Max(static line => line.X + line.Width));
        return Rect.Between(new(room.X + left, room.Max.Y - lines[^1].Top - lines[^1].Height), new(room.X + right, room.Max.Y - lines[0].Top)).Grown(margin);
    }

    static float Height(List<Line> lines, float spacing)
    {
        var height = lines[^1].Height;
        for (var i = 0; i < lines.Count - 1; i++) height += lines[i].Height * spacing;
        return height;
    }

    static float BestSize(List<TextCell> cells, in TextStyle style, float width, float height)
    {
        int low = (int)MathF.Max(1, style.MinSize), high = (int)MathF.Max(low, style.MaxSize);
        var room = style.HorizontalOverflow == HorizontalOverflow.Wrap ? width : float.PositiveInfinity;
        while (low < high)
        {
            var size = (low + high + 1) / 2;
            var broken = Break(cells, size, room, out var tooNarrow);
            if (tooNarrow || Height(broken, style.LineSpacing) > height + Tolerance) high = size - 1;
            else low = size;
        }
        return low;
    }

    /// <summary>Every character that can be seen, in the order of the text.</summary>
    public IEnumerable<(TextCell Cell, SKRect Box)> Glyphs()
    {
        foreach (var line in lines)
        {
            var x = line.X;
            for (var i = line.First; i < line.End; i++)
            {
                var cell = cells[i];
                var width = cell.Width(FontSize);
                if (cell.IsVisible) yield return (cell, Box(cell, line, x, width));
                x += width;
            }
        }
    }

    SKRect Box(TextCell cell, Line line, float x, float width)
    {
        var size = cell.SizeIn(FontSize);
        if (!cell.IsPicture)
            return new(x, line.Baseline - Font.Ascent * size, x + width, line.Baseline + Font.Descent * size);
        // A picture stands centred on the capitals beside it.
        var middle = line.Baseline - 0.36f * line.Size;
        return new(x, middle - size / 2, x + width, middle + size / 2);
    }

    /// <summary>The left edge, top and height of the gap before the character at this index of the text.</summary>
    public (float X, float Top, float Height) Caret(int index)
    {
        foreach (var line in lines)
        {
            var x = line.X;
            for (var i = line.First; i < line.End; i++)
            {
                if (cells[i].Index >= index) return (x, line.Top, line.Height);
                x += cells[i].Width(FontSize);
            }
            // The gap before a line break, or after the last character, is at this line's end.
            if (line.End >= cells.Count || cells[line.End].Index >= index && cells[line.End].Codepoint == '\n')
                return (x, line.Top, line.Height);
        }
        var last = lines[^1];
        return (last.X + last.Width, last.Top, last.Height);
    }

    /// <summary>What the text between two gaps covers, line by line.</summary>
    public IEnumerable<SKRect> Between(int start, int end)
    {
        foreach (var line in lines)
        {
            var (left, right) = (line.X, line.X);
            for (var i = line.First; i < line.End && cells[i].Index < end; i++)
            {
                right += cells[i].Width(FontSize);
                if (cells[i].Index < start) left = right;
            }
            if (right > left) yield return new(left, line.Top, right, line.Top + line.Height);
        }
    }

    /// <summary>The index in the text of the gap that lies nearest to a point.</summary>
    public int IndexAt(float x, float y, int textLength)
    {
        var line = lines[^1];
        foreach (var candidate in lines)
            if (y < candidate.Top + candidate.Height)
            {
                line = candidate;
                break;
            }
        var left = line.X;
        for (var i = line.First; i < line.End; i++)
        {
            var width = cells[i].Width(FontSize);
            if (x < left + width / 2) return cells[i].Index;
            left += width;
        }
        return line.End < cells.Count ? cells[line.End].Index : textLength;
    }

    public void Dispose()
    {
        if (blobs is null) return;
        foreach (var (_, blob) in blobs) blob.Dispose();
        blobs = null;
    }
}
