using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>
/// Plain white shapes with round corners and soft edges, to be tinted and stretched: frames, shadows, glows, halos.
/// Each is drawn once; blurring anew in every frame would cost far more than the card above it.
/// </summary>
public static class SoftShape
{
    // Two pixels a unit keep round corners clean on large screens.
    const int Sharpness = 2;

    static readonly Dictionary<(float, float, float), Sprite> Made = [];

    /// <summary>A nine-slice rectangle. Its softness fades out inwards and outwards, within the picture.</summary>
    public static Sprite Rectangle(float corner, float softness = 0) => Make(corner, softness, 0);

    /// <summary>Only the rim of a rectangle, as a nine-slice picture.</summary>
    public static Sprite Frame(float corner, float thickness, float softness = 0) => Make(corner, softness, thickness);

    static Sprite Make(float corner, float softness, float line)
    {
        lock (Made)
        {
            if (Made.TryGetValue((corner, softness, line), out var sprite)) return sprite;
            var border = (int)MathF.Ceiling((Math.Max(corner, line) + softness * 2) * Sharpness) + 1;
            var side = border * 2 + 2;
            var texture = Texture.Paint(side, side, canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
                if (softness > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness * Sharpness / 2);
                var inset = softness * Sharpness + line * Sharpness / 2;
                if (line > 0)
                {
                    paint.IsStroke = true;
                    paint.StrokeWidth = line * Sharpness;
                }
                var round = Math.Max(0, corner * Sharpness - line * Sharpness / 2);
                canvas.DrawRoundRect(new SKRect(inset, inset, side - inset, side - inset), round, round, paint);
            }, "soft shape");
            return Made[(corner, softness, line)] = new(texture, new(0, 0, side, side), new(border, border, border, border), 100 * Sharpness) { IsWhiteInside = line == 0 };
        }
    }
}
