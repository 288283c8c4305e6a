using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>A soft shadow or glow behind a figure. It is blurred small and enlarged, which looks the same and costs a tenth.</summary>
static class Shadow
{
    const int Shrink = 4;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    public static void Draw(SKCanvas canvas, SKPicture figure, int width, int height, SKColor colour, float softness = 9, float fall = 5)
    {
        using var image = Blurred(figure, width, height, colour, softness);
        canvas.DrawImage(image, new SKRect(0, fall, width, height + fall), Smooth);
    }

    /// <summary>A white margin around a figure, as if it were cut out of paper, and that paper's hard shadow.</summary>
    public static void Cutout(SKCanvas canvas, SKPicture figure, int width, int height, SKColor shade)
    {
        using var image = Blurred(figure, width, height, SKColors.White, 7);
        Harden(shade, 13);
        Harden(SKColors.White, 0);

        void Harden(SKColor colour, float offset)
        {
            using var edge = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, colour.Red / 255f, 0, 0, 0, 0, colour.Green / 255f, 0, 0, 0, 0, colour.Blue / 255f, 0, 0, 0, 26, -2.4f]);
            using var paint = new SKPaint { ColorFilter = edge };
            canvas.DrawImage(image, SKRect.Create(offset, offset, width, height), Smooth, paint);
        }
    }

    static SKImage Blurred(SKPicture figure, int width, int height, SKColor colour, float softness)
    {
        using var small = SKSurface.Create(new SKImageInfo(width / Shrink, height / Shrink));
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(softness / Shrink, softness / Shrink);
        using var paint = new SKPaint { ColorFilter = tint, ImageFilter = blur };
        small.Canvas.SaveLayer(paint);
        small.Canvas.Scale(1f / Shrink);
        small.Canvas.DrawPicture(figure);
        small.Canvas.Restore();
        return small.Snapshot();
    }
}
