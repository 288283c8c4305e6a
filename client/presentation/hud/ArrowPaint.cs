using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The pictures of the attack's arrow: a lance of fire with a gilded point. All of them point to the right.</summary>
static class ArrowPaint
{
    /// <summary>How thick the shaft begins, as a share of its end.</summary>
    public const float Tail = 0.4f;

    const string Barbs = "M1 19L3 3Q24 21 53 31Q24 41 3 59L1 43Z";

    static readonly SKColor Ember = new(222, 40, 52), Flame = new(255, 128, 48), Brass = new(255, 226, 140);

    public static Sprite Shaft => field ??= Paint("arrow shaft", 128, 26, canvas =>
    {
        using var body = SKPath.ParseSvgPathData("M0 8.5L130 1.5V24.5L0 17.5Z");
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(128, 0), [Ember.WithAlpha(0), Ember, Flame], [0, 0.22f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(body, paint);
        (paint.IsStroke, paint.StrokeWidth) = (true, 2);
        paint.Shader = SKShader.CreateLinearGradient(new(4, 0), new(40, 0), [Brass.WithAlpha(0), Brass], SKShaderTileMode.Clamp);
        canvas.DrawPath(body, paint);
    });

    public static Sprite ShaftGlow => field ??= Paint("arrow shaft glow", 128, 46, canvas => Haze(canvas, "M10 18L140 7V39L10 28Z"));

    public static Sprite Head => field ??= Paint("arrow head", 54, 62, canvas =>
    {
        using var body = SKPath.ParseSvgPathData(Barbs);
        using var paint = new SKPaint { IsAntialias = true };
        // Two facets: the upper one in the light.
        paint.Shader = SKShader.CreateLinearGradient(new(0, 3), new(0, 59), [Flame, new(255, 214, 120), Flame, Ember], [0, 0.5f, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(body, paint);
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 2, Color = Brass };
        canvas.DrawPath(body, line);
    });

    public static Sprite HeadGlow => field ??= Paint("arrow head glow", 64, 82, canvas => Haze(canvas, "M0 28L5 8L58 41L5 74L0 54Z"));

    public static Sprite Chevron => field ??= Paint("arrow chevron", 26, 26, canvas =>
    {
        using var shape = SKPath.ParseSvgPathData("M3 4H11L22 13L11 22H3L14 13Z");
        using var paint = new SKPaint { IsAntialias = true, Color = new(255, 246, 214) };
        canvas.DrawPath(shape, paint);
    });

    static void Haze(SKCanvas canvas, string outline)
    {
        using var shape = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(shape, paint);
    }

    static Sprite Paint(string name, int width, int height, Action<SKCanvas> draw) => new(Texture.Paint(3 * width, 3 * height, canvas =>
    {
        canvas.Scale(3);
        draw(canvas);
    }, name));
}
