/*
 * Draws one of several short light effects as triangles, scaled to the smaller side of its node.
 * Configure picks the shape and tint, Frame sets how far the pulse has come and how opaque it is,
 * and both mark the graphic dirty. Build then redraws the whole shape from those stored values,
 * mostly through the shared Ring helper, so no geometry carries over between frames.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>A pulse of light drawn from triangles, for the moment when something happens.</summary>
public sealed class ActionPulseGraphic : Triangles
{
    /// <summary>
    /// Keep this a multiple of 8: Ring repeats its dashes every 8 segments, so 64 gives 8 even
    /// dashes with no seam where the circle closes.
    /// </summary>
    const int Segments = 64;

    ActionPulseKind kind;
    float progress;
    float shadowOpacity = 0.35f;

    Vector2 Center => Node.Rect.Center;
    float Radius => Math.Min(Node.Width, Node.Height) / 2;

    /// <summary>
    /// Leaves progress as it was, so a graphic used again shows its last progress until Frame is
    /// called. The contact opacity matters only to ContactShadow.
    /// </summary>
    public void Configure(ActionPulseKind shape, Color tint, float contactOpacity = 0.35f)
    {
        (kind, Color, shadowOpacity, PointerTarget) = (shape, tint, Math.Clamp(contactOpacity, 0, 1), false);
        MarkDirty();
    }

    public void Frame(float time, float alpha)
    {
        // The shapes count on 0 to 1: beyond 1, the factor 1 - p in Burst would turn negative and
        // its rays would point inwards.
        progress = Math.Clamp(time, 0, 1);
        // Replaces the alpha that came with the tint instead of multiplying it.
        Color = Color.WithAlpha(alpha);
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        switch (kind)
        {
            // The ring grows from 0.35 to 0.98 of the radius; the dashed one outside it ends at
            // 1.07, slightly past the node's shorter side.
            case ActionPulseKind.Impact: Burst(shape, 0.35f + 0.63f * progress, 12, 0.15f, 0.26f); break;
            case ActionPulseKind.Travel: Travel(shape); break;
            case ActionPulseKind.ContactShadow: Shadow(shape); break;
            case ActionPulseKind.Gift: Gift(shape); break;
            case ActionPulseKind.Collab: Collab(shape); break;
            // Swells from 0.72 to 0.80 of the radius at half time and returns, so start and end
            // match in size.
            default: Burst(shape, 0.72f + 0.08f * MathF.Sin(MathF.PI * progress), 8, 2, 0.1f); break;
        }
    }

    /// <summary>The tint, that much nearer to white.</summary>
    Color Light(float share) => Color.Lerp(Color, Color.White.WithAlpha(Color.A), share);

    static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    void Burst(TriangleList shape, float size, int rays, float turn, float length)
    {
        var (p, r) = (progress, Radius);
        // With a radius of 100 the ring thins from 5.5 to 2 and stays there from about p = 0.64.
        Ring(shape, r * size, Math.Max(0.055f * r * (1 - p), 2), 2 * p, Light(0.35f));
        Ring(shape, r * (size + 0.09f), 2, -3 * p, Color.WithAlpha(Color.A * 0.65f), dashed: true);
        for (var i = 0; i < rays; i++)
        {
            var way = Direction(MathF.Tau * i / rays + turn * p);
            var root = Center + size * r * way;
            var side = 2 * new Vector2(way.Y, -way.X);
            var first = shape.AddVertex(root + side, Light(0.35f));
            shape.AddVertex(root - side, Light(0.35f));
            // The tip sinks back to the root as p nears 1, so the rays vanish by themselves.
            shape.AddVertex(root + length * r * (1 - p) * way, Light(0.35f));
            shape.AddTriangle(first, first + 1, first + 2);
        }
    }

    void Travel(TriangleList shape)
    {
        // Progress is not read here; only colour and node size change this shape.
        var (c, r) = (Center, Radius);
        shape.AddQuad(c + new Vector2(-r, 0), c + new Vector2(0, -0.18f * r), c + new Vector2(0.3f * r, 0), c + new Vector2(0, 0.18f * r), Color);
        shape.AddQuad(c + new Vector2(-0.22f * r, 0), c + new Vector2(0, -0.26f * r), c + new Vector2(0.22f * r, 0), c + new Vector2(0, 0.26f * r),
            Color.Lerp(Color, Color.White, 0.8f));
    }

    void Shadow(TriangleList shape)
    {
        const int Rim = 40;
        var shrink = 1 - 0.22f * progress;
        var center = shape.AddVertex(Center, Color.WithAlpha(Color.A * shadowOpacity * (1 - 0.65f * progress)));
        // Runs to Rim inclusive: the 41st vertex lies on the first, so the last triangle closes
        // the ellipse without wrapping its index. Zero alpha at the rim gives the soft edge.
        for (var i = 0; i <= Rim; i++)
            shape.AddVertex(Center + Radius * shrink * new Vector2(1, 0.25f) * Direction(MathF.Tau * i / Rim), Color.WithAlpha(0));
        for (var i = 1; i <= Rim; i++) shape.AddTriangle(center, center + i, center + i + 1);
    }

    void Gift(TriangleList shape)
    {
        var length = Radius * (0.6f + 0.18f * progress);
        for (var i = 0; i < 4; i++)
        {
            // Four points a quarter turn apart, all turning by 0.7 radians over the pulse.
            var way = Direction(MathF.PI * i / 2 + 0.7f * progress);
            var middle = Center + 0.45f * length * way;
            var side = 0.12f * Radius * new Vector2(way.Y, -way.X);
            shape.AddQuad(Center, middle + side, Center + length * way, middle - side, Light(0.65f));
        }
        Ring(shape, Radius * (0.38f + 0.42f * progress), 2, progress, Color, dashed: true);
    }

    void Collab(TriangleList shape)
    {
        var (c, r) = (Center, Radius);
        Ring(shape, 0.53f * r, 4, 2 * progress, Color, dashed: true, new(-0.23f * r, 0));
        Ring(shape, 0.53f * r, 4, -2 * progress, Light(0.55f), dashed: true, new(0.23f * r, 0));
        for (var i = -1; i <= 1; i++)
        {
            var x = c.X + 0.42f * r * i;
            shape.AddQuad(new(x - 4, c.Y - r), new(x + 4, c.Y - r), new(x + 0.13f * r, c.Y + 0.18f * r), new(x - 0.13f * r, c.Y + 0.18f * r),
                Color.WithAlpha(Color.A * 0.2f));
        }
    }

    /// <summary>
    /// The radius is the outer edge and the width goes inwards. Turn is in radians, and a negative
    /// one spins the dashes the other way.
    /// </summary>
    void Ring(TriangleList shape, float radius, float width, float turn, Color color, bool dashed = false, Vector2 offset = default)
    {
        var center = Center + offset;
        for (var i = 0; i < Segments; i++)
        {
            // Draws segments 0 to 4 of each 8 and leaves 5 to 7 as the gap.
            if (dashed && i % 8 >= 5) continue;
            var (from, to) = (Direction(turn + MathF.Tau * i / Segments), Direction(turn + MathF.Tau * (i + 1) / Segments));
            shape.AddQuad(center + (radius - width) * from, center + radius * from, center + radius * to, center + (radius - width) * to, color);
        }
    }
}
