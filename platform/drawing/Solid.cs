using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Shows a shared mesh as a body in space: only what faces the eye is drawn.</summary>
public class Solid : Drawable
{
    public Mesh? Mesh { get; set; }

    /// <summary>How its surface is coloured; without one, plainly with the artwork.</summary>
    public Material? Material { get; set; }

    /// <summary>What the shader finds as its main picture; none is plain white.</summary>
    public Texture? Artwork { get; set; }

    protected internal override Rect Reach => Mesh?.Bounds ?? default;

    protected internal override float Thickness => Mesh?.Depth ?? 0;

    protected internal override void Describe(ref HashCode look)
    {
        look.Add((Mesh, Material, Material?.Version));
        look.Add((Artwork, Artwork?.IsReleased));
    }

    public override void Draw(SKCanvas canvas, float opacity)
    {
        if (Mesh is not { } mesh) return;
        var color = Color * Tint;
        if (color.A * opacity <= 0) return;
        Matrix4x4 toPixels = canvas.TotalMatrix44;
        var artwork = Artwork is { IsReleased: false } own ? own : Texture.White;

        if (mesh.Edges.Seen(toPixels) is { } rim)
        {
            canvas.ResetMatrix();
            canvas.DrawVertices(rim, SKBlendMode.Modulate, Paint(artwork, 1, mesh.Edges.Side, default, color, opacity));
            rim.Dispose();
        }
        foreach (var face in mesh.Faces)
        {
            var toScreen = face.Plane * toPixels;
            if (!TryPlace(face.Triangle[0], toScreen, out var a) || !TryPlace(face.Triangle[1], toScreen, out var b)
                || !TryPlace(face.Triangle[2], toScreen, out var c) || Turn(a, b, c) <= 0)
                continue;
            // How many pixels one unit covers, from the triangle's area there and here.
            var pixels = MathF.Sqrt(Turn(a, b, c) / Math.Max(1e-6f, Math.Abs(Turn(Point(face.Triangle[0]), Point(face.Triangle[1]), Point(face.Triangle[2])))));
            if (pixels < 1e-3f) continue;
            var detail = MathF.Sqrt(Turn(a, b, c) / Math.Max(1e-6f, face.UvArea * artwork.Width * artwork.Height));
            canvas.SetMatrix((SKMatrix44)toScreen);
            var normal = Vector3.TransformNormal(face.Normal, Node.World);
            canvas.DrawVertices(face.At(pixels), SKBlendMode.Modulate, Paint(artwork, detail, face.Side, Vector3.Normalize(normal), color, opacity));
        }
    }

    /// <summary>Twice the area of a triangle in pixels, y down; above zero when its corners run clockwise.</summary>
    internal static float Turn(SKPoint a, SKPoint b, SKPoint c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    SKPaint Paint(Texture artwork, float scale, float side, Vector3 normal, Color color, float opacity) =>
        Brush.Tinted(color, opacity, Material?.Shader(artwork, Brush.Gpu, scale, side, normal) ?? artwork.ForScale(scale).Shader(Brush.Gpu));

    static SKPoint Point(Vector2 place) => new(place.X, place.Y);

    static bool TryPlace(Vector2 place, in Matrix4x4 matrix, out SKPoint pixel)
    {
        var seen = Vector4.Transform(new Vector4(place, 0, 1), matrix);
        pixel = new(seen.X / seen.W, seen.Y / seen.W);
        return seen.W > 0;
    }
}
