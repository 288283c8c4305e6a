using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Draws the caret, the selection and the line under what is being composed.</summary>
sealed class TextMarks : Drawable
{
    const double BlinkSeconds = 0.5;
    const float CaretWidth = 2;

    public TextField? Field { get; set; }

    bool IsCaretLit => (int)((Clock.UnscaledTime - Field!.LastMove) / BlinkSeconds) % 2 == 0;

    protected internal override Rect Reach
    {
        get
        {
            if (Field is not { IsEditing: true, Label: { } label })
                return default;
            var text = label.Reach;
            return Node.Rect.Including(text.Min).Including(text.Max).Grown(CaretWidth);
        }
    }

    protected internal override void Describe(ref HashCode look)
    {
        if (Field is not { IsEditing: true, Label: { } label })
            return;
        look.Add(IsCaretLit);
        look.Add((Field.IsComposing, Field.HasSelection, Field.Marked, Field.ShownCaret));
        look.Add((label.Text, label.CaretAt(Field.ShownCaret)));
    }

    public override void Draw(SKCanvas canvas, float opacity)
    {
        if (Field is not { IsEditing: true, Label: { } label })
            return;
        if (Field.IsComposing || Field.HasSelection)
            DrawRange(canvas, label, opacity);
        if (IsCaretLit)
        {
            var caret = label.CaretAt(Field.ShownCaret);
            Fill(canvas, new(caret.X - CaretWidth / 2, caret.Y, CaretWidth, caret.Height), Field.CaretColor, opacity);
        }
    }

    void DrawRange(SKCanvas canvas, Label label, float opacity)
    {
        var (start, end) = Field!.Marked;
        foreach (var area in label.AreasBetween(start, end))
            Fill(canvas, Field.IsComposing ? area with { Height = 2 } : area, Field.IsComposing ? Field.CaretColor : Field.SelectionColor, opacity);
    }

    static void Fill(SKCanvas canvas, Rect area, Color color, float opacity) =>
        canvas.DrawRect(area.X, area.Y, area.Width, area.Height, Brush.Solid(color, opacity));
}
