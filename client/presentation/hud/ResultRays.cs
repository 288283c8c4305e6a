using System.Numerics;
using VeskaTcg.Platform;
using static VeskaTCG.View.Strokes;

namespace VeskaTCG.View;

/// <summary>Rays of light that turn slowly behind a victory.</summary>
sealed class ResultRays : Triangles
{
    const int Rays = 14;
    const float DegreesPerSecond = 5;

    protected override void OnUpdate() => Node.Rotation = Rotation.Z((float)(Clock.UnscaledTime * DegreesPerSecond % 360));

    protected override void Build(TriangleList shape)
    {
        var radius = Node.Rect.Width / 2;
        for (var i = 0; i < Rays; i++)
        {
            var angle = i * MathF.Tau / Rays;
            // Every other ray is slim and long.
            var (width, length) = i % 2 == 0 ? (0.2f, radius * 0.8f) : (0.1f, radius);
            // Bright only along the middle, so that no edge shows.
            var heart = shape.AddVertex(length * 0.3f * Direction(angle), Color.WithAlpha(0.3f));
            var dark = Color.WithAlpha(0);
            var root = shape.AddVertex(Vector2.Zero, dark);
            var tip = shape.AddVertex(length * Direction(angle), dark);
            foreach (var turn in new[] { -width, width })
            {
                var side = shape.AddVertex(length * 0.8f * Direction(angle + turn), dark);
                shape.AddTriangle(heart, root, side);
                shape.AddTriangle(heart, side, tip);
            }
        }
    }
}
