using System.Numerics;
using VeskaTcg.Platform;
using static VeskaTCG.View.Strokes;

namespace VeskaTCG.View;

/// <summary>A pulse of light drawn from triangles, for the moment when something happens.</summary>
public sealed class ActionPulseGraphic : Triangles
{
    const int Segments = 64;

    ActionPulseKind kind;
    float progress;
    float shadowOpacity = 0.35f;

    Vector2 Center => Node.Rect.Center;
    float Radius => Math.Min(Node.Width, Node.Height) / 2;

    public void Configure(ActionPulseKind shape, Color tint, float contactOpacity = 0.35f)
    {
        (kind, Color, shadowOpacity, PointerTarget) = (shape, tint, Math.Clamp(contactOpacity, 0, 1), false);
        MarkDirty();
    }

    public void Frame(float time, float alpha)
    {
        progress = Math.Clamp(time, 0, 1);
        Color = Color.WithAlpha(alpha);
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        switch (kind)
        {
            case ActionPulseKind.Impact: Burst(shape, 0.35f + 0.63f * progress, 12, 0.15f, 0.26f); break;
            case ActionPulseKind.Travel: Travel(shape); break;
            case ActionPulseKind.ContactShadow: Shadow(shape); break;
            case ActionPulseKind.Gift: Gift(shape); break;
            case ActionPulseKind.Collab: Collab(shape); break;
            default: Burst(shape, 0.72f + 0.08f * MathF.Sin(MathF.PI * progress), 8, 2, 0.1f); break;
        }
    }

    /// <summary>The tint, that much nearer to white.</summary>
    Color Light(float share) => Color.Lerp(Color, Color.White.WithAlpha(Color.A), share);

    void Burst(TriangleList shape, float size, int rays, float turn, float length)
    {
        var (p, r) = (progress, Radius);
        // A flash that is gone before the ring has grown, and the light around the ring.
        if (kind == ActionPulseKind.Impact) Glow(shape, Center, 0, r * (0.8f + 0.2f * p), Light(0.75f), MathF.Pow(1 - p, 2));
        Glow(shape, Center, r * size, 0.22f * r, Color, 0.5f);
        Ring(shape, r * size, Math.Max(0.055f * r * (1 - p), 2), 2 * p, Light(0.35f));
        Ring(shape, r * (size + 0.09f), 2, -3 * p, Color.WithAlpha(Color.A * 0.65f), dashed: true);
        for (var i = 0; i < rays; i++)
        {
            var way = Direction(MathF.Tau * i / rays + turn * p);
            var root = Center + size * r * way;
            var side = 2 * new Vector2(way.Y, -way.X);
            var first = shape.AddVertex(root + side, Light(0.35f));
            shape.AddVertex(root - side, Light(0.35f));
            shape.AddVertex(root + length * r * (1 - p) * way, Light(0.35f));
            shape.AddTriangle(first, first + 1, first + 2);
        }
    }

    /// <summary>A comet: a bright head, and a tail that ends in nothing.</summary>
    void Travel(TriangleList shape)
    {
        var (c, r) = (Center, Radius);
        Glow(shape, c, 0, r, Color, 1);
        Tail(shape, r, 0.26f, Color);
        Tail(shape, 0.6f * r, 0.14f, Light(0.8f));
        Glow(shape, c, 0, 0.3f * r, Light(0.9f), 1);
    }

    void Tail(TriangleList shape, float length, float width, Color color)
    {
        var end = shape.AddVertex(Center - new Vector2(1.5f * length, 0), color.WithAlpha(0));
        shape.AddVertex(Center - new Vector2(0, width * Radius), color);
        shape.AddVertex(Center + new Vector2(0.3f * length, 0), color);
        shape.AddVertex(Center + new Vector2(0, width * Radius), color);
        shape.AddTriangle(end, end + 1, end + 2);
        shape.AddTriangle(end, end + 2, end + 3);
    }

    void Shadow(TriangleList shape)
    {
        const int Rim = 40;
        var shrink = 1 - 0.22f * progress;
        var center = shape.AddVertex(Center, Color.WithAlpha(Color.A * shadowOpacity * (1 - 0.65f * progress)));
        for (var i = 0; i <= Rim; i++)
            shape.AddVertex(Center + Radius * shrink * new Vector2(1, 0.25f) * Direction(MathF.Tau * i / Rim), Color.WithAlpha(0));
        for (var i = 1; i <= Rim; i++) shape.AddTriangle(center, center + i, center + i + 1);
    }

    void Gift(TriangleList shape)
    {
        var length = Radius * (0.6f + 0.18f * progress);
        Glow(shape, Center, 0, length, Color, 0.75f);
        for (var i = 0; i < 4; i++)
        {
            var way = Direction(MathF.PI * i / 2 + 0.7f * progress);
            var middle = Center + 0.2f * length * way;
            var side = 0.06f * Radius * new Vector2(way.Y, -way.X);
            // The rays of a star: bright inside, and gone at their ends.
            var first = shape.AddVertex(Center, Light(0.8f));
            shape.AddVertex(middle + side, Light(0.65f));
            shape.AddVertex(Center + length * way, Color.WithAlpha(0));
            shape.AddVertex(middle - side, Light(0.65f));
            shape.AddTriangle(first, first + 1, first + 2);
            shape.AddTriangle(first, first + 2, first + 3);
        }
        Ring(shape, Radius * (0.38f + 0.42f * progress), 2, progress, Color, dashed: true);
    }

    void Collab(TriangleList shape)
    {
        var (c, r) = (Center, Radius);
        foreach (var side in new[] { -0.23f, 0.23f }) Glow(shape, c + new Vector2(side * r, 0), 0.53f * r, 0.14f * r, Color, 0.5f);
        Ring(shape, 0.53f * r, 4, 2 * progress, Color, dashed: true, new(-0.23f * r, 0));
        Ring(shape, 0.53f * r, 4, -2 * progress, Light(0.55f), dashed: true, new(0.23f * r, 0));
        for (var i = -1; i <= 1; i++)
        {
            var x = c.X + 0.42f * r * i;
            shape.AddQuad(new(x - 4, c.Y - r), new(x + 4, c.Y - r), new(x + 0.13f * r, c.Y + 0.18f * r), new(x - 0.13f * r, c.Y + 0.18f * r),
                Color.WithAlpha(Color.A * 0.2f));
        }
    }

    /// <summary>Light that fades on both sides of a circle; without a radius, a disc of light.</summary>
    static void Glow(TriangleList shape, Vector2 center, float radius, float width, Color color, float strength)
    {
        var first = shape.VertexCount;
        for (var i = 0; i <= Segments; i++)
        {
            var way = Direction(MathF.Tau * i / Segments);
            shape.AddVertex(center + Math.Max(0, radius - width) * way, color.WithAlpha(0));
            shape.AddVertex(center + radius * way, color.WithAlpha(color.A * strength));
            // Light falls off fast at first, then slowly.
            shape.AddVertex(center + (radius + 0.4f * width) * way, color.WithAlpha(color.A * strength * 0.35f));
            shape.AddVertex(center + (radius + width) * way, color.WithAlpha(0));
        }
        for (var i = first; i < first + 4 * Segments; i += 4)
            for (var ring = i; ring < i + 3; ring++)
            {
                shape.AddTriangle(ring, ring + 1, ring + 5);
                shape.AddTriangle(ring, ring + 5, ring + 4);
            }
    }

    void Ring(TriangleList shape, float radius, float width, float turn, Color color, bool dashed = false, Vector2 offset = default)
    {
        var center = Center + offset;
        for (var i = 0; i < Segments; i++)
        {
            if (dashed && i % 8 >= 5) continue;
            var (from, to) = (Direction(turn + MathF.Tau * i / Segments), Direction(turn + MathF.Tau * (i + 1) / Segments));
            shape.AddQuad(center + (radius - width) * from, center + radius * from, center + radius * to, center + (radius - width) * to, color);
        }
    }
}
