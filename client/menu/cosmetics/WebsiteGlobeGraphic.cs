using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>A globe drawn with lines: somebody's own website.</summary>
public sealed class WebsiteGlobeGraphic : Triangles
{
    const int Segments = 32;
    const float HalfLine = 0.028f;

    protected override void Build(TriangleList shape)
    {
        Ellipse(shape, 0.45f, 0.45f);
        Ellipse(shape, 0.2f, 0.45f);
        Line(shape, new(0.05f, 0.5f), new(0.95f, 0.5f));
        Line(shape, new(0.13f, 0.26f), new(0.87f, 0.26f));
        Line(shape, new(0.13f, 0.74f), new(0.87f, 0.74f));
    }

    void Ellipse(TriangleList shape, float width, float height)
    {
        for (var i = 0; i < Segments; i++) Line(shape, At(i), At(i + 1));

        Vector2 At(int step)
        {
            var (sin, cos) = MathF.SinCos(step * 2 * MathF.PI / Segments);
            return new(0.5f + width * cos, 0.5f + height * sin);
        }
    }

    /// <summary>Between two points given as shares of the rectangle.</summary>
    void Line(TriangleList shape, Vector2 from, Vector2 to)
    {
        var area = Node.Rect;
        var (start, end) = (area.Min + from * area.Size, area.Min + to * area.Size);
        if (start == end) return;
        var along = Vector2.Normalize(end - start);
        var across = new Vector2(-along.Y, along.X) * HalfLine * MathF.Min(area.Width, area.Height);
        shape.AddQuad(start - across, start + across, end + across, end - across, Color);
    }
}
