using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>The one paint that everything is drawn with, set only where it differs from the last use.</summary>
static class Brush
{
    const int KeptFilters = 256;

    [ThreadStatic] static SKPaint? paint;
    [ThreadStatic] static SKPaint? exact;
    [ThreadStatic] static Dictionary<SKColor, SKColorFilter>? filters;

    /// <summary>The context of the canvas that is being drawn on; none for one in plain memory.</summary>
    [ThreadStatic] public static GRContext? Gpu;

    /// <summary>For what is seen in perspective, how many pixels a unit covers there; 0 for what lies flat.</summary>
    [ThreadStatic] public static float Perspective;

    /// <summary>Paint of one colour.</summary>
    public static SKPaint Solid(Color color, float opacity)
    {
        var brush = Clean();
        brush.ColorF = color.WithAlpha(color.A * opacity);
        return brush;
    }

    /// <summary>Paint of one colour whose edges lie on whole pixels, as those of triangles do, so that the two meet without a line.</summary>
    public static SKPaint Exact(Color color, float opacity)
    {
        exact ??= new SKPaint { IsAntialias = false };
        exact.ColorF = color.WithAlpha(color.A * opacity);
        return exact;
    }

    /// <summary>Paint that multiplies a picture's colours; white leaves them as they are.</summary>
    public static SKPaint Tinted(Color color, float opacity, SKShader? shader = null)
    {
        var brush = Clean();
        brush.ColorF = Color.White.WithAlpha(Math.Clamp(color.A * opacity, 0, 1));
        if (shader is not null) brush.Shader = shader;
        if (color.R < 1 || color.G < 1 || color.B < 1) brush.ColorFilter = Filter((SKColor)color.WithAlpha(1));
        return brush;
    }

    static SKPaint Clean()
    {
        paint ??= new SKPaint { IsAntialias = true };
        paint.Shader = null;
        paint.ColorFilter = null;
        return paint;
    }

    static SKColorFilter Filter(SKColor color)
    {
        filters ??= [];
        if (filters.TryGetValue(color, out var filter)) return filter;
        if (filters.Count >= KeptFilters) filters.Clear();
        return filters[color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }
}
