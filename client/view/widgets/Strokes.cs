using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The lines and dots that signs are drawn with.</summary>
static class Strokes
{
    /// <summary>One step to where the angle points.</summary>
    public static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    public static void AddLine(this TriangleList shape, Vector2 from, Vector2 to, float width, Color color)
    {
        var half = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * width / 2;
        shape.AddQuad(from - half, to - half, to + half, from + half, color);
    }

    public static void AddDisc(this TriangleList shape, Vector2 center, float radius, Color color)
    {
        const int Rim = 24;
        var middle = shape.AddVertex(center, color);
        for (var i = 0; i <= Rim; i++) shape.AddVertex(center + radius * Direction(MathF.Tau * i / Rim), color);
        for (var i = 1; i <= Rim; i++) shape.AddTriangle(middle, middle + i, middle + i + 1);
    }
}
