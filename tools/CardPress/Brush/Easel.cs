/*
 * Wraps a Skia canvas and draws with two paints that are kept and changed for each stroke. The
 * overloads that take text build a path through Curve, dispose it after use and pass on to those
 * that take a path. Shape fills first and then outlines, while Fill and Line do just one of the
 * two. Within, Mirrored and At change the canvas only while the given action runs, so they can be
 * nested. Because the paints are shared, a method that sets a shader must clear it again.
 */
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>A canvas with the few strokes the whole game is drawn with: filled shapes in a deep outline of their own colour, and lines.</summary>
sealed class Easel(SKCanvas canvas) : IDisposable
{
    /// <summary>
    /// Shared by all fills. Outside a call its shader is null, which the plain fills rely on.
    /// </summary>
    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint stroke = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    public SKCanvas Canvas => canvas;

    /// <summary>How thick outlines are, in the drawing's own units; 0 draws none.</summary>
    public float Outline { get; set; } = 2.3f;

    /// <summary>Keeps a drawing, to be put on a canvas more than once.</summary>
    public static SKPicture Sketch(float width, float height, Action<Easel> draw)
    {
        using var recorder = new SKPictureRecorder();
        using (var sketch = new Easel(recorder.BeginRecording(new SKRect(0, 0, width, height))))
            draw(sketch);
        return recorder.EndRecording();
    }

    public void Shape(string points, SKColor colour) => Shape(points, colour, colour.Ink());

    public void Shape(string points, SKColor colour, SKColor ink)
    {
        using var path = Curve.Closed(points);
        Shape(path, colour, ink);
    }

    public void Shape(SKPath path, SKColor colour) => Shape(path, colour, colour.Ink());

    public void Shape(SKPath path, SKColor colour, SKColor ink)
    {
        Fill(path, colour);
        // The test matters because Skia draws a line of width 0 as a hairline, not as nothing.
        if (Outline > 0)
            Line(path, ink, Outline);
    }

    /// <summary>A shape whose colour runs from one to another between two heights.</summary>
    public void Shape(SKPath path, SKColor top, SKColor bottom, float from, float to)
    {
        Fill(path, top, bottom, from, to);
        if (Outline > 0)
            Line(path, top.Ink(), Outline);
    }

    public void Fill(string points, SKColor colour)
    {
        using var path = Curve.Closed(points);
        Fill(path, colour);
    }

    public void Fill(SKPath path, SKColor colour)
    {
        fill.Color = colour;
        canvas.DrawPath(path, fill);
    }

    /// <summary>
    /// The gradient runs straight down, in the units of the drawing. Above and below the two
    /// heights the end colours simply continue.
    /// </summary>
    public void Fill(SKPath path, SKColor top, SKColor bottom, float from, float to)
    {
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, from), new SKPoint(0, to), [top, bottom], SKShaderTileMode.Clamp);
        Fill(path, shader);
    }

    public void Fill(SKPath path, SKShader shader)
    {
        // Only the alpha of the paint's colour counts beside a shader. Without this, the alpha of
        // an earlier faded fill would thin the gradient too.
        fill.Color = SKColors.Black;
        fill.Shader = shader;
        canvas.DrawPath(path, fill);
        // Left in place, the shader would colour the next plain fill and be used after its owner
        // has disposed it.
        fill.Shader = null;
    }

    public void Line(string points, SKColor colour, float width)
    {
        using var path = Curve.Open(points);
        Line(path, colour, width);
    }

    public void Line(SKPath path, SKColor colour, float width)
    {
        stroke.Color = colour;
        stroke.StrokeWidth = width;
        canvas.DrawPath(path, stroke);
    }

    public void Dot(float x, float y, float radius, SKColor colour) => Oval(x, y, radius, radius, colour);

    /// <summary>
    /// Width and height are radii, measured from the middle, not the full extent.
    /// </summary>
    public void Oval(float x, float y, float width, float height, SKColor colour)
    {
        fill.Color = colour;
        canvas.DrawOval(x, y, width, height, fill);
    }

    public void Ring(float x, float y, float radius, SKColor colour, float width)
    {
        stroke.Color = colour;
        stroke.StrokeWidth = width;
        canvas.DrawCircle(x, y, radius, stroke);
    }

    /// <summary>A round light that fades to nothing at its edge.</summary>
    public void Glow(float x, float y, float radius, SKColor colour)
    {
        // The outer stop is the same colour with no alpha, so the light fades without changing its
        // hue.
        using var shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, [colour, colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        fill.Color = SKColors.Black;
        fill.Shader = shader;
        canvas.DrawCircle(x, y, radius, fill);
        fill.Shader = null;
    }

    public void Within(SKPath clip, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws the same thing on the right and, mirrored, on the left.</summary>
    public void BothSides(Action draw)
    {
        draw();
        Mirrored(draw);
    }

    /// <summary>
    /// The axis is x = 0 of the current units, so a figure has to be laid out around that line.
    /// </summary>
    public void Mirrored(Action draw)
    {
        canvas.Save();
        canvas.Scale(-1, 1);
        draw();
        canvas.Restore();
    }

    /// <summary>
    /// A point is scaled first, then turned, then moved. With x 100, y 50, scale 2 and 90 degrees,
    /// the point 10,0 becomes 20,0, then 0,20, and lands on 100,70. Line widths inside grow with
    /// the scale as well.
    /// </summary>
    public void At(float x, float y, float scale, float degrees, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    /// <summary>
    /// Frees the paints only. The canvas stays with whoever supplied it.
    /// </summary>
    public void Dispose()
    {
        fill.Dispose();
        stroke.Dispose();
    }
}
