/*
 * Draws a decorated panel or button as flat coloured triangles, with no picture involved. Build
 * lays down the filled round rectangle, then two rims, then the ornaments, so each layer is added
 * after the one it has to cover. The shape helpers all end in Triangle, which appends to the list
 * that Build stores in a field. They therefore work only once Build has set that field.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>A panel or button with tentacles, a sleepy mascot and golden lines, for whatever a theme has no picture for.</summary>
public sealed class SekkorinProfileGraphic : Triangles
{
    /// <summary>
    /// Steps in each quarter circle, so one step turns 90 / 12 = 7.5 degrees.
    /// </summary>
    const int CornerPoints = 12;
    const int Outline = 4 * CornerPoints;
    const int Segments = 36;

    static readonly Color Ink = new(0.075f, 0.045f, 0.13f, 0.96f);
    static readonly Color Purple = new(0.3f, 0.19f, 0.46f);
    static readonly Color Lilac = new(0.62f, 0.46f, 0.76f);
    static readonly Color Gold = new(0.94f, 0.67f, 0.4f);
    static readonly Color Shadow = new(0.12f, 0.075f, 0.23f);
    static readonly Color Lines = new(0.14f, 0.085f, 0.23f);
    static readonly Color PrimaryFill = new(0.25f, 0.15f, 0.38f, 0.98f);
    static readonly Color OuterRim = new(0.59f, 0.42f, 0.68f, 0.9f);
    static readonly Color InnerRim = new(0.91f, 0.68f, 0.4f, 0.45f);

    /// <summary>
    /// Set at the start of Build, so that the helpers need not pass the list along.
    /// </summary>
    TriangleList shape = null!;

    public bool IsButton { get; set; }

    /// <summary>The button to press first.</summary>
    public bool IsPrimary { get; set; }

    protected override void Build(TriangleList list)
    {
        shape = list;
        var r = Node.Rect;
        // A button 40 high gets corners of 12.8; from about 47 upwards they stay at 15.
        var corner = IsButton ? MathF.Min(0.32f * r.Height, 15) : 17;
        Round(r, corner, IsPrimary ? PrimaryFill : Ink);
        Border(r, corner, IsButton ? 1.5f : 1.2f, OuterRim);
        // The inner rim lies 5 further in, so its radius shrinks too, to run roughly parallel to
        // the outer one.
        Border(r.Grown(-5), corner - 4, 0.7f, InnerRim);
        if (IsButton) DecorateButton(r);
        else DecoratePanel(r);
    }

    void DecorateButton(Rect r)
    {
        Tentacle(new(r.X + 8, r.Y + 9), new(r.X + 0.3f * r.Width, r.Y - 2), new(r.X + 0.67f * r.Width, r.Y + 12), new(r.Max.X - 9, r.Y + 7), 4.5f);
        // Narrower buttons go without the mascot.
        if (r.Width >= 150) Elkavin(new(r.X + 16, r.Max.Y - 8), 6);
    }

    void DecoratePanel(Rect r)
    {
        var (low, high) = (r.Min, r.Max);
        // Each tentacle takes at most 40% of the height, so the two in opposite corners stay
        // apart; from a height of 450 the reach stops growing at 180.
        var reach = MathF.Min(0.4f * r.Height, 180);
        Tentacle(low + new Vector2(8, reach), low + new Vector2(29, 0.53f * reach), low + new Vector2(-5, 16), low + new Vector2(38, 10), 9);
        Tentacle(high - new Vector2(8, reach), high - new Vector2(29, 0.53f * reach), high - new Vector2(-5, 16), high - new Vector2(38, 10), 9);
        if (r.Width > 300) Elkavin(new(low.X + 19, high.Y - 19), 12);
        var middle = new Vector2(r.Center.X, low.Y + 7);
        Diamond(middle, 4, Gold);
        Line(middle - new Vector2(28, 0), middle - new Vector2(10, 0), 0.8f, Gold);
        Line(middle + new Vector2(10, 0), middle + new Vector2(28, 0), 0.8f, Gold);
    }

    /// <summary>A point of a round rectangle's edge, counter-clockwise from its right side.</summary>
    static Vector2 Point(Rect r, float radius, int index)
    {
        // Index 48 wraps to 0, which closes the outline for callers that ask for the point after
        // the last.
        var k = index % Outline;
        // The remainder gives the part of the quarter and the whole division gives the quarter.
        // Index 12 is 0 + 1 quarters, or 90 degrees, now around the next corner's centre, so the
        // straight side is simply the step from point 11 to 12.
        var angle = (k % CornerPoints / (float)CornerPoints + k / CornerPoints) * MathF.PI / 2;
        var x = k is < CornerPoints or >= 3 * CornerPoints ? r.Max.X - radius : r.X + radius;
        var y = k < 2 * CornerPoints ? r.Max.Y - radius : r.Y + radius;
        return new(x + radius * MathF.Cos(angle), y + radius * MathF.Sin(angle));
    }

    void Round(Rect r, float radius, Color color)
    {
        // A fan from the centre, which works because the outline is convex.
        for (var i = 1; i <= Outline; i++) Triangle(r.Center, Point(r, radius, i - 1), Point(r, radius, i), color);
    }

    void Border(Rect r, float radius, float thickness, Color color)
    {
        // Lines are centred on the edge, so half the thickness falls outside the rectangle.
        for (var i = 0; i < Outline; i++) Line(Point(r, radius, i), Point(r, radius, i + 1), thickness, color);
    }

    /// <summary>Tapers towards its tip, with six suckers along it.</summary>
    void Tentacle(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float width)
    {
        for (var i = 0; i < Segments; i++)
        {
            var (from, to) = (Curve(a, b, c, d, i / (float)Segments), Curve(a, b, c, d, (i + 1) / (float)Segments));
            // Two wider than the body, which leaves a dark margin of 1 on either side.
            Line(from, to, WidthAt(i / (float)Segments) + 2, Shadow);
            Line(from, to, WidthAt(i / (float)Segments), Purple);
        }
        // A second loop, so that no later segment covers a sucker. The steps 3 to 28 put them
        // between about 8% and 78% of the length, clear of both ends.
        for (var i = 3; i <= 28; i += 5)
        {
            var t = i / (float)Segments;
            var place = Curve(a, b, c, d, t);
            // The direction comes from a point slightly further on; its perpendicular shifts the
            // sucker off the middle line.
            var along = Vector2.Normalize(Curve(a, b, c, d, t + 0.015f) - place);
            var size = WidthAt(t);
            var center = place + new Vector2(-along.Y, along.X) * 0.15f * size;
            Ellipse(center, new(0.28f * size, 0.34f * size), Gold, 16);
            Ellipse(center, new(0.12f * size, 0.18f * size), Purple, 16);
        }

        // The tip keeps 18% of the width: 9 ends at 1.62.
        float WidthAt(float t) => width * (1 - 0.82f * Math.Clamp(t, 0, 1));
    }

    /// <summary>The mascot, asleep.</summary>
    void Elkavin(Vector2 center, float size)
    {
        // Offsets of -0.78, -0.26, 0.26 and 0.78 sizes; the body comes next and covers their inner
        // parts.
        for (var i = 0; i < 4; i++) Ellipse(center + new Vector2((i - 1.5f) * 0.52f, -0.45f) * size, new Vector2(0.36f, 0.32f) * size, Lilac, 18);
        Ellipse(center, new Vector2(1, 0.84f) * size, Lilac, 30);
        foreach (var side in new[] { -1, 1 })
        {
            // Each closed eye is two strokes meeting at this point, mirrored by the sign of side.
            var lid = center + new Vector2(0.34f * side, 0.1f) * size;
            Line(center + new Vector2(0.53f * side, 0) * size, lid, 1, Lines);
            Line(lid, center + new Vector2(0.17f * side, 0) * size, 1, Lines);
        }
        Ellipse(center - new Vector2(0, 0.18f * size), new(0.1f * size), Lines, 12);
    }

    static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t)
    {
        // Cubic Bézier: it starts at a and ends at d, while b and c only pull it. Halfway, the
        // weights are 1/8, 3/8, 3/8 and 1/8.
        var rest = 1 - t;
        return rest * rest * rest * a + 3 * rest * rest * t * b + 3 * rest * t * t * c + t * t * t * d;
    }

    void Diamond(Vector2 center, float radius, Color color)
    {
        var (up, right) = (new Vector2(0, radius), new Vector2(radius, 0));
        Triangle(center + up, center + right, center - up, color);
        Triangle(center + up, center - up, center - right, color);
    }

    void Line(Vector2 a, Vector2 b, float width, Color color)
    {
        // The ends must differ, because a zero vector has no direction to normalise.
        var along = Vector2.Normalize(b - a);
        var side = new Vector2(-along.Y, along.X) * width / 2;
        Triangle(a + side, b + side, b - side, color);
        Triangle(a + side, b - side, a - side, color);
    }

    void Ellipse(Vector2 center, Vector2 radii, Color color, int steps)
    {
        for (var i = 0; i < steps; i++) Triangle(center, At(i), At(i + 1), color);

        Vector2 At(int step)
        {
            // The last step reaches a full turn and so meets the first point again.
            var (sin, cos) = MathF.SinCos(step * 2 * MathF.PI / steps);
            return center + radii * new Vector2(cos, sin);
        }
    }

    void Triangle(Vector2 a, Vector2 b, Vector2 c, Color color)
    {
        // Each triangle has three vertices of its own, so colours never blend between neighbours;
        // the other two indices follow from the first.
        var first = shape.AddVertex(a, color);
        shape.AddVertex(b, color);
        shape.AddVertex(c, color);
        shape.AddTriangle(first, first + 1, first + 2);
    }
}
