/*
 * Draws a fan of 14 rays around the node's centre and turns the whole node by the clock, so the
 * triangles needn't be rebuilt for the motion.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Rays of light that turn slowly behind a victory.</summary>
sealed class ResultRays : Triangles
{
    const int Rays = 14;
    const float DegreesPerSecond = 5;

    /// <summary>
    /// The remainder keeps the angle below 360: after 80 seconds, 400 becomes 40.
    /// </summary>
    protected override void OnUpdate() => Node.Rotation = Rotation.Z((float)(Clock.UnscaledTime * DegreesPerSecond % 360));

    protected override void Build(TriangleList shape)
    {
        var radius = Node.Rect.Width / 2;
        for (var i = 0; i < Rays; i++)
        {
            var angle = i * MathF.Tau / Rays;
            // Every other ray is slim and long.
            var (width, length) = i % 2 == 0 ? (0.15f, radius * 0.8f) : (0.07f, radius);
            var root = shape.AddVertex(Vector2.Zero, Color.WithAlpha(0.34f));
            var axis = shape.AddVertex(length * Direction(angle), Color.WithAlpha(0));
            // Two triangles share the edge from root to axis. The ray fades from 0.34 at the root
            // to nothing at its tip and sides.
            foreach (var side in new[] { -width, width })
                shape.AddTriangle(root, axis, shape.AddVertex(length * 0.94f * Direction(angle + side), Color.WithAlpha(0)));
        }
    }

    static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
