using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Card-shaped light and shade, painted once in white and stretched behind every card.</summary>
static class CardLight
{
    const float Unit = 4;

    static Texture? shade;
    static Texture? aura;
    static Texture? core;
    static Sprite? ring;

    /// <summary>How far shade and aura reach beyond the card, in card units.</summary>
    public const float Reach = 8;

    /// <summary>A shadow: dense where the card touches the table, then fading.</summary>
    public static Texture Shade => shade ??= Paint("card shade", canvas =>
    {
        Fill(canvas, 0.7f, grow: 0.4f, blur: 2.4f);
        Fill(canvas, 0.8f, grow: 0.2f, blur: 0.6f);
    });

    /// <summary>A glow: a clear line around the card, then light that fades.</summary>
    public static Texture Aura => aura ??= Paint("card aura", canvas =>
    {
        Fill(canvas, 1, grow: 4.2f, blur: 1.6f);
        Fill(canvas, 1, grow: 2.4f, blur: 0.4f);
    });

    /// <summary>The white heart of a glow, close to the card: it shows on a table of any colour.</summary>
    public static Texture Core => core ??= Paint("card core", canvas => Fill(canvas, 1, grow: 1.2f, blur: 0.45f));

    /// <summary>A line on the card's edge with a little light inside and outside.</summary>
    public static Sprite Ring => ring ??= new(Paint("card ring", canvas =>
    {
        Line(canvas, 0.9f, width: 6, blur: 1.9f);
        Line(canvas, 1, width: 2.6f, blur: 0.25f);
    }));

    static Texture Paint(string name, Action<SKCanvas> draw) =>
        Texture.Paint((int)((CardGeometry3D.Width + 2 * Reach) * Unit), (int)((CardGeometry3D.Height + 2 * Reach) * Unit), canvas =>
        {
            canvas.Scale(Unit);
            canvas.Translate(Reach, Reach);
            draw(canvas);
        }, name);

    static void Fill(SKCanvas canvas, float alpha, float grow, float blur)
    {
        using var paint = Soft(alpha, blur);
        Draw(canvas, grow, paint);
    }

    static void Line(SKCanvas canvas, float alpha, float width, float blur)
    {
        using var paint = Soft(alpha, blur);
        (paint.IsStroke, paint.StrokeWidth) = (true, width);
        Draw(canvas, 0, paint);
    }

    static void Draw(SKCanvas canvas, float grow, SKPaint paint) =>
        canvas.DrawRoundRect(new SKRect(-grow, -grow, CardGeometry3D.Width + grow, CardGeometry3D.Height + grow),
            CardGeometry3D.Radius + grow, CardGeometry3D.Radius + grow, paint);

    static SKPaint Soft(float alpha, float blur) => new()
    {
        IsAntialias = true,
        Color = SKColors.White.WithAlpha((byte)(alpha * 255)),
        MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
    };
}
