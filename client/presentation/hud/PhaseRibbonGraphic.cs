using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using static VeskaTCG.View.Strokes;

namespace VeskaTCG.View;

/// <summary>A dark ribbon with the sign of a phase, and a gleam that runs across it.</summary>
public sealed class PhaseRibbonGraphic : Triangles
{
    const float Slant = 28, IconX = 84;

    static readonly Color Band = new(0.015f, 0.018f, 0.04f);

    Phase phase;
    float sweep;

    public void Show(Phase value, Color tint)
    {
        (phase, Color) = (value, tint);
        MarkDirty();
    }

    /// <param name="value">Where the gleam is: 0 at the left edge, 1 at the right one.</param>
    public void Sweep(float value)
    {
        sweep = Math.Clamp(value, 0, 1);
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        var area = Node.Rect;
        var (left, right, half) = (area.X, area.Max.X, area.Height / 2);
        shape.AddQuad(new(left + Slant, -half), new(right - Slant, -half), new(right, half), new(left, half), Color.Lerp(Band, Color, 0.18f).WithAlpha(0.94f));
        var edge = Color.WithAlpha(0.95f);
        shape.AddLine(new(left + Slant, 3 - half), new(right - Slant, 3 - half), 3, edge);
        shape.AddLine(new(left + 8, half - 3), new(right - 8, half - 3), 3, edge);
        AddGleam(shape, left + area.Width * sweep, half - 5, Color.Lerp(Color, Color.White, 0.8f));
        AddIcon(shape, new(left + IconX, 0), 0.48f * half, Color.Lerp(Color, Color.White, 0.65f).WithAlpha(1));
    }

    /// <summary>A slanted streak of light, brightest along its middle.</summary>
    static void AddGleam(TriangleList shape, float x, float half, Color color)
    {
        const float Reach = 22;
        var first = shape.VertexCount;
        foreach (var (offset, alpha) in new[] { (-Reach, 0f), (0, 0.6f), (Reach, 0) })
        {
            shape.AddVertex(new(x - 38 + offset, -half), color.WithAlpha(alpha));
            shape.AddVertex(new(x + 18 + offset, half), color.WithAlpha(alpha));
        }
        for (var i = first; i < first + 4; i += 2)
        {
            shape.AddTriangle(i, i + 1, i + 3);
            shape.AddTriangle(i, i + 3, i + 2);
        }
    }

    void AddIcon(TriangleList shape, Vector2 center, float radius, Color color)
    {
        switch (phase)
        {
            case Phase.Reset:
                AddArrow(shape, center, radius, color);
                break;
            case Phase.Draw:
                AddCard(shape, center + new Vector2(-4, -3), radius, color);
                AddCard(shape, center + new Vector2(5, 3), radius, color);
                break;
            case Phase.Cheer:
                AddStar(shape, center, radius, 4, color);
                shape.AddLine(center - new Vector2(0, radius), center - new Vector2(0, radius + 12), 5, color);
                break;
            case Phase.Main:
                AddCard(shape, center + new Vector2(-4, -3), radius, color);
                shape.AddLine(center - new Vector2(12, 0), center + new Vector2(12, 0), 4, color);
                shape.AddLine(center - new Vector2(0, 12), center + new Vector2(0, 12), 4, color);
                break;
            case Phase.End:
                shape.AddLine(center + new Vector2(-14, -radius), center + new Vector2(-14, radius), 5, color);
                shape.AddQuad(center + new Vector2(-12, 0), center + new Vector2(20, 8), center + new Vector2(20, radius), center + new Vector2(-12, radius), color);
                break;
            default:
                AddStar(shape, center, radius, 5, color);
                break;
        }
    }

    /// <summary>Most of a circle, with its head: once around.</summary>
    static void AddArrow(TriangleList shape, Vector2 center, float radius, Color color)
    {
        const int Parts = 28;
        Vector2 At(int i) => center + radius * Direction(i * 1.65f * MathF.PI / Parts);
        for (var i = 0; i < Parts; i++) shape.AddLine(At(i), At(i + 1), 5, color);
        shape.AddLine(center + new Vector2(radius, -5), center + new Vector2(radius - 10, 9), 6, color);
    }

    static void AddCard(TriangleList shape, Vector2 center, float radius, Color color)
    {
        var (x, y) = (0.62f * radius, 0.82f * radius);
        Vector2[] corners = [new(-x, -y), new(x, -y), new(x, y), new(-x, y)];
        for (var i = 0; i < 4; i++) shape.AddLine(center + corners[i], center + corners[(i + 1) % 4], 4, color);
    }

    static void AddStar(TriangleList shape, Vector2 center, float radius, int points, Color color)
    {
        const float Waist = 0.43f;
        Vector2 At(int i) => center + (i % 2 == 0 ? 1 : Waist) * radius * Direction(i * MathF.PI / points + MathF.PI / 2);
        for (var i = 0; i < 2 * points; i++) shape.AddQuad(center, At(i), At(i + 1), center, color);
    }
}
