using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The light around a button: nearly white at its edge, fading outwards. It has no middle, which would show through a clear button.</summary>
public sealed class ButtonSelectionBorder : Triangles
{
    const int CornerPoints = 13;
    const int OutlinePoints = 4 * CornerPoints;
    const float SmallestBody = 4;

    bool circular;
    float spread = 20;

    public void Configure(Color color, bool round, float padding)
    {
        var changed = false;
        if (Vector4.DistanceSquared(new(Color.R, Color.G, Color.B, Color.A), new(color.R, color.G, color.B, color.A)) >= 1e-10f)
        {
            Color = color;
            changed = true;
        }
        if (round != circular || Math.Abs(padding - spread) > 1e-5f)
        {
            (circular, spread) = (round, padding);
            changed = true;
        }
        if (changed) MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        var whole = Node.Rect;
        var body = new Rect(whole.X + spread, whole.Y + spread, whole.Width - 2 * spread, whole.Height - 2 * spread);
        if (Math.Min(body.Width, body.Height) < SmallestBody) return;
        var radius = CornerRadius(body.Size);
        var (shade, soft) = (Whiten(0.85f), Whiten(0.25f));

        Band(shape, body, radius, (-1, shade.WithAlpha(0.95f)), (0.13f * spread, soft.WithAlpha(0.8f)));
        Band(shape, body, radius, (0.13f * spread, soft.WithAlpha(0.8f)), (0.4f * spread, Color.WithAlpha(0.4f)));
        Band(shape, body, radius, (0.4f * spread, Color.WithAlpha(0.4f)), (0.7f * spread, Color.WithAlpha(0.12f)));
        Band(shape, body, radius, (0.7f * spread, Color.WithAlpha(0.12f)), (spread, Color.WithAlpha(0)));
    }

    internal float CornerRadius(Vector2 body)
    {
        var smaller = Math.Min(body.X, body.Y);
        return circular || body.X > 1.5f * body.Y && body.Y < ButtonFace.TileHeight ? smaller / 2 : Math.Min(smaller / 4, 16);
    }

    Color Whiten(float share) => Color.Lerp(Color, Color.White, share);

    static void Band(TriangleList shape, Rect body, float radius, (float Distance, Color Color) near, (float Distance, Color Color) far)
    {
        var outer = Ring(shape, body, radius, far.Distance, far.Color);
        var inner = Ring(shape, body, radius, near.Distance, near.Color);
        for (var i = 0; i < OutlinePoints; i++)
        {
            var next = (i + 1) % OutlinePoints;
            shape.AddTriangle(outer + i, outer + next, inner + next);
            shape.AddTriangle(outer + i, inner + next, inner + i);
        }
    }

    /// <summary>Adds the outline of the body, moved outwards, and returns the number of its first corner.</summary>
    static int Ring(TriangleList shape, Rect body, float radius, float outwards, Color color)
    {
        var first = shape.VertexCount;
        var distance = Math.Max(0, radius + outwards);
        var inner = new Vector2(radius, radius);
        Vector2[] centers =
        [
            body.Max - inner, new(body.X + radius, body.Max.Y - radius), body.Min + inner, new(body.Max.X - radius, body.Y + radius),
        ];
        for (var i = 0; i < OutlinePoints; i++)
        {
            var angle = float.DegreesToRadians(i / CornerPoints * 90 + i % CornerPoints * 7.5f);
            shape.AddVertex(centers[i / CornerPoints] + distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), color);
        }
        return first;
    }
}
