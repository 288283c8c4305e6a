using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Shows a text in the node's rectangle.</summary>
public sealed class Label : Drawable, ISilhouette, ILayoutElement
{
    StyledText? styled;
    (string, Font, bool, bool) styledFor;
    TextLayout? layout;
    (StyledText, TextStyle, Vector2) laidOutFor;
    (StyledText, TextStyle, float) measuredFor;
    float measuredHeight;
    List<TextGlyph>? glyphs;
    Color glyphColor;

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value) return;
            field = value;
            MarkLayout();
        }
    } = "";

    /// <summary>None is the interface's own font.</summary>
    public Font? Font { get; set => Change(ref field, value); }

    public float FontSize { get; set => Change(ref field, value); } = 24;

    public bool Bold { get; set => Change(ref field, value); }

    /// <summary>
    /// Reads the tags b, color=#RRGGBB, size=N and quad (room for an inline picture of size=N and width=its proportions).
    /// </summary>
    public bool RichText { get; set => Change(ref field, value); } = true;

    public float LineSpacing { get; set => Change(ref field, value); } = 1;

    public TextAlignment Alignment { get; set; }

    public HorizontalOverflow HorizontalOverflow { get; set => Change(ref field, value); }

    public VerticalOverflow VerticalOverflow { get; set; }

    /// <summary>Takes the largest size from <see cref="MinSize"/> to <see cref="MaxSize"/> that fits, in place of the font size.</summary>
    public bool BestFit { get; set; }

    public float MinSize { get; set; } = 10;

    public float MaxSize { get; set; } = 40;

    /// <summary>The width of the longest line when nothing wraps.</summary>
    public float PreferredWidth => TextLayout.PreferredWidth(Styled, Style);

    /// <summary>The height of the whole text at the node's present width.</summary>
    public float PreferredHeight => PreferredHeightAt(Node.Rect.Width);

    /// <summary>The size in which the text stands there now, after best fit.</summary>
    public float ShownSize => Layout.FontSize;

    public int LineCount => Layout.Lines.Count;

    /// <summary>Every visible character and inline picture with its place in this node's space. A tag's colour tells whose it is.</summary>
    public IReadOnlyList<TextGlyph> Glyphs
    {
        get
        {
            var set = Layout;
            if (glyphs is not null && glyphColor == Color) return glyphs;
            glyphColor = Color;
            var (left, top) = (Node.Rect.X, Node.Rect.Max.Y);
            return glyphs = [.. set.Glyphs().Select(glyph => new TextGlyph(glyph.Cell.Index,
                new(left + glyph.Box.Left, top - glyph.Box.Bottom, glyph.Box.Width, glyph.Box.Height),
                glyph.Cell.Color ?? Color, glyph.Cell.IsPicture, glyph.Cell.Mark))];
        }
    }

    StyledText Styled
    {
        get
        {
            var key = (Text, Font ?? Platform.Font.Default, Bold, RichText);
            if (styled is not null && styledFor == key) return styled;
            styledFor = key;
            return styled = new(key.Text, key.Item2, Bold, RichText);
        }
    }

    TextStyle Style => new(Font ?? Platform.Font.Default, FontSize)
    {
        Bold = Bold,
        RichText = RichText,
        LineSpacing = LineSpacing,
        Alignment = Alignment,
        HorizontalOverflow = HorizontalOverflow,
        VerticalOverflow = VerticalOverflow,
        BestFit = BestFit,
        MinSize = MinSize,
        MaxSize = MaxSize,
    };

    TextLayout Layout
    {
        get
        {
            var key = (Styled, Style, Node.Rect.Size);
            if (layout is not null && laidOutFor == key) return layout;
            layout?.Dispose();
            laidOutFor = key;
            glyphs = null;
            return layout = new(key.Item1, key.Item2, key.Size.X, key.Size.Y);
        }
    }

    /// <summary>The height that the whole text would take at some width.</summary>
    public float PreferredHeightAt(float width)
    {
        var key = (Styled, Style, width);
        if (measuredFor == key) return measuredHeight;
        measuredFor = key;
        return measuredHeight = TextLayout.PreferredHeight(key.Item1, key.Item2, width);
    }

    /// <summary>Where a caret before the character at this index stands, in this node's space.</summary>
    public Rect CaretAt(int index)
    {
        var (x, top, height) = Layout.Caret(index);
        return new(Node.Rect.X + x, Node.Rect.Max.Y - top - height, 1, height);
    }

    /// <summary>What the text between two carets covers in this node's space, an area for each line.</summary>
    public IEnumerable<Rect> AreasBetween(int start, int end) =>
        Layout.Between(start, end).Select(area => new Rect(Node.Rect.X + area.Left, Node.Rect.Max.Y - area.Bottom, area.Width, area.Height));

    /// <summary>The index in the text that lies nearest to a point of this node's space.</summary>
    public int IndexAt(Vector2 local) => Layout.IndexAt(local.X - Node.Rect.X, Node.Rect.Max.Y - local.Y, Text.Length);

    public override void Draw(SKCanvas canvas, float opacity) => DrawIn(canvas, opacity, Color * Tint, null);

    protected internal override Rect Reach => Text.Length == 0 ? default : Layout.Reach(Node.Rect);

    protected internal override void Describe(ref HashCode look)
    {
        if (Text.Length > 0) look.Add(Layout);
    }

    void ISilhouette.DrawCopy(SKCanvas canvas, float opacity, Color color) => DrawIn(canvas, opacity * Color.A * Tint.A, color, color);

    Wish ILayoutElement.Measure(Axis axis) => new(0, axis == Axis.Horizontal ? PreferredWidth : PreferredHeight);

    void DrawIn(SKCanvas canvas, float opacity, Color color, Color? everything)
    {
        if (Text.Length == 0 || color.A * opacity <= 0) return;
        canvas.Scale(1, -1);
        var (left, top) = (Node.Rect.X, -Node.Rect.Max.Y);
        var blobs = Layout.Blobs;
        for (var i = 0; i < blobs.Count; i++)
        {
            var (own, blob) = blobs[i];
            var ink = everything ?? (own is { } tagged ? tagged.WithAlpha(tagged.A * color.A) * Tint.WithAlpha(1) : color);
            canvas.DrawText(blob, left, top, Brush.Solid(ink, opacity));
        }
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkLayout();
    }
}
