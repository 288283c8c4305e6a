using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>One drawable as it is seen in this frame.</summary>
readonly struct Sight
{
    public Sight(Drawable drawable, in Matrix4x4 toPixels, float opacity, Clip? clip, bool hasEchoes, SKRectI screen)
    {
        (Drawable, ToPixels, Opacity, Clip, HasEchoes) = (drawable, toPixels, opacity, clip, hasEchoes);
        var (node, reach) = (drawable.Node, drawable.Reach);
        var look = new HashCode();
        look.Add(toPixels);
        look.Add(node.Rect);
        look.Add(opacity);
        look.Add(clip?.Look);
        look.Add(drawable.Color);
        look.Add(drawable.Tint);
        drawable.Describe(ref look);
        if (hasEchoes)
            foreach (var component in node.Components)
            {
                if (component is not Shadow { IsActive: true } shadow) continue;
                look.Add(shadow.Color);
                look.Add(shadow.Offset);
                reach = reach.Grown(Math.Max(MathF.Abs(shadow.Offset.X), MathF.Abs(shadow.Offset.Y)));
            }
        Look = look.ToHashCode();
        Pixels = SKRectI.Intersect(PixelArea.Around(reach, drawable.Thickness, toPixels, screen), clip?.Reach ?? screen);
        if (opacity >= 1 && drawable.IsOpaque) Covered = SKRectI.Intersect(PixelArea.Within(node.Rect, toPixels), clip?.Inside ?? screen);
    }

    public Drawable Drawable { get; }
    public Matrix4x4 ToPixels { get; }
    public float Opacity { get; }
    public Clip? Clip { get; }

    /// <summary>Whether an outline or a shadow belongs to it.</summary>
    public bool HasEchoes { get; }

    /// <summary>Stays the same while it looks the same.</summary>
    public int Look { get; }

    /// <summary>Where it can be seen.</summary>
    public SKRectI Pixels { get; }

    /// <summary>Where nothing behind it can be seen.</summary>
    public SKRectI Covered { get; }
}
