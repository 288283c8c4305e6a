using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Which pixels of the screen something reaches, y down.</summary>
static class PixelArea
{
    // Clean edges fade over a pixel or two.
    const float Fringe = 2;

    /// <summary>All the pixels that a rectangle of a node, or a body of this depth on both sides of it, can touch.</summary>
    public static SKRectI Around(Rect room, float depth, in Matrix4x4 toPixels, SKRectI screen)
    {
        if (room.Width <= 0 || room.Height <= 0) return SKRectI.Empty;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var z = -depth; z <= depth; z += Math.Max(2 * depth, 1))
            foreach (var corner in (ReadOnlySpan<Vector2>)[room.Min, new(room.X, room.Max.Y), room.Max, new(room.Max.X, room.Y)])
            {
                var seen = Vector4.Transform(new Vector4(corner, z, 1), toPixels);
                // It reaches behind the eye, and may be anywhere.
                if (seen.W <= 1e-3f) return screen;
                var pixel = new Vector2(seen.X, seen.Y) / seen.W;
                (min, max) = (Vector2.Min(min, pixel), Vector2.Max(max, pixel));
            }
        var (lowest, highest) = (new Vector2(screen.Left, screen.Top), new Vector2(screen.Right, screen.Bottom));
        min = Vector2.Clamp(min - new Vector2(Fringe), lowest, highest);
        max = Vector2.Clamp(max + new Vector2(Fringe), lowest, highest);
        return new((int)min.X, (int)min.Y, (int)MathF.Ceiling(max.X), (int)MathF.Ceiling(max.Y));
    }

    /// <summary>The pixels that a rectangle fills to their edges; none unless it stands straight on the screen.</summary>
    public static SKRectI Within(Rect room, in Matrix4x4 toPixels)
    {
        const float Straight = 1e-5f;
        var upright = MathF.Abs(toPixels.M12) < Straight && MathF.Abs(toPixels.M21) < Straight;
        var onItsSide = MathF.Abs(toPixels.M11) < Straight && MathF.Abs(toPixels.M22) < Straight;
        if (toPixels.M14 != 0 || toPixels.M24 != 0 || toPixels.M44 <= 0 || !upright && !onItsSide) return SKRectI.Empty;
        var (a, b) = (Vector2.Transform(room.Min, toPixels) / toPixels.M44, Vector2.Transform(room.Max, toPixels) / toPixels.M44);
        var (min, max) = (Vector2.Min(a, b), Vector2.Max(a, b));
        return new((int)MathF.Ceiling(min.X - 0.01f), (int)MathF.Ceiling(min.Y - 0.01f), (int)MathF.Floor(max.X + 0.01f), (int)MathF.Floor(max.Y + 0.01f));
    }
}
