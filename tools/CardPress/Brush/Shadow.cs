using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>A soft shadow or glow behind a figure. It is blurred small and enlarged, which looks the same and costs a tenth.</summary>
static class Shadow
{
    const int Shrink = 4;

    public static void Draw(SKCanvas canvas, SKPicture figure, int width, int height, SKColor colour, float softness = 9, float fall = 5)
    {
        using var small = SKSurface.Create(new SKImageInfo(width / Shrink, height / Shrink));
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(softness / Shrink, softness / Shrink);
        using var paint = new SKPaint { ColorFilter = tint, ImageFilter = blur };
        small.Canvas.SaveLayer(paint);
        small.Canvas.Scale(1f / Shrink);
        small.Canvas.DrawPicture(figure);
        small.Canvas.Restore();
        using var image = small.Snapshot();
        canvas.DrawImage(image, new SKRect(0, fall, width, height + fall), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
