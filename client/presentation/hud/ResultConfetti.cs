/*
 * Draws ninety small quads whose place, turn and colour follow from the clock and the flake's
 * index alone, so no flake keeps state between frames. Each update marks the shape dirty, and
 * Build then works the whole shower out afresh.
 */
using System.Numerics;
using VeskaTcg.Platform;
using static VeskaTCG.View.Strokes;

namespace VeskaTCG.View;

/// <summary>Flakes of foil that tumble down over a victory.</summary>
sealed class ResultConfetti : Triangles
{
    const int Flakes = 90;

    static readonly Color[] Foils = [Style.Gold, Style.Paper, new(1, 0.72f, 0.3f), new(1, 0.62f, 0.76f)];

    protected override void OnUpdate() => MarkDirty();

    protected override void Build(TriangleList shape)
    {
        var (room, time) = (Node.Rect, (float)(Clock.UnscaledTime % 3600));
        for (var i = 0; i < Flakes; i++)
        {
            // Multiples of irrational numbers scatter evenly, and need no random source.
            var (across, start, near) = (i * 0.618034f % 1, i * 0.754878f % 1, i * 0.414214f % 1);
            // Flakes with a higher near fall faster: a full fall takes about 14 seconds at 0 and
            // under 7 towards 1. The remainder sends a fallen flake back to the top.
            var fallen = (start + time * (0.07f + 0.08f * near)) % 1;
            var center = new Vector2(room.X + across * room.Width + 26 * MathF.Sin(time * 1.3f + i), room.Max.Y - fallen * room.Height);
            var angle = i + time * (1 + near);
            var along = (5 + 6 * near) * Direction(angle);
            // The cosine takes the width through zero and back, which looks like a flake turning
            // over.
            var wide = (3 + 3 * near) * MathF.Cos(time * 4 + 2 * i) * Direction(angle + MathF.PI / 2);
            shape.AddQuad(center - along - wide, center - along + wide, center + along + wide, center + along - wide, Foils[i % Foils.Length].WithAlpha(0.5f + 0.5f * near));
        }
    }
}
