using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>A soft shadow or glow behind a figure. It is blurred small and enlarged, which looks the same and costs a tenth.</summary>
static class Shadow
{
    const int Shrink = 4;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    public static void Draw(SKCanvas canvas, SKPicture figure, int width, int height, SKColor colour, float softness = 9, float fall = 5)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var image = Blurred(figure, width, height, softness, tint);
        canvas.DrawImage(image, new SKRect(0, fall, width, height + fall), Smooth);
    }

    /// <summary>A white margin around a figure, as if it were cut out of paper, and that paper's hard shadow.</summary>
    public static void Cutout(SKCanvas canvas, SKPicture figure, int width, int height, SKColor shade)
    {
        // Only what is solid gets a margin; a glow around it does not.
        using var solid = Steep(SKColors.White, from: 0.7f, to: 0.95f);
        using var image = Blurred(figure, width, height, 7, solid);
        Harden(shade, 13);
        Harden(SKColors.White, 0);

        void Harden(SKColor colour, float offset)
        {
            using var edge = Steep(colour, from: 0.07f, to: 0.105f);
            using var paint = new SKPaint { ColorFilter = edge };
            canvas.DrawImage(image, SKRect.Create(offset, offset, width, height), Smooth, paint);
        }
    }

    /// <summary>Paints all in one colour: clear up to one opacity, and solid from another.</summary>
    static SKColorFilter Steep(SKColor colour, float from, float to) => SKColorFilter.CreateColorMatrix(
        [0, 0, 0, 0, colour.Red / 255f, 0, 0, 0, 0, colour.Green / 255f, 0, 0, 0, 0, colour.Blue / 255f, 0, 0, 0, 1 / (to - from), -from / (to - from)]);

    static SKImage Blurred(SKPicture figure, int width, int height, float softness, SKColorFilter before)
    {
        using var small = SKSurface.Create(new SKImageInfo(width / Shrink, height / Shrink));
        using var tinted = SKImageFilter.CreateColorFilter(before);
        using var blur = SKImageFilter.CreateBlur(softness / Shrink, softness / Shrink, tinted);
        using var paint = new SKPaint { ImageFilter = blur };
        small.Canvas.SaveLayer(paint);
        small.Canvas.Scale(1f / Shrink);
        small.Canvas.DrawPicture(figure);
        small.Canvas.Restore();
        return small.Snapshot();
    }
}
