using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

public sealed partial class Clip
{
    static readonly SKRoundRect Rounded = new();

    Matrix4x4 place;
    Clip? around;

    /// <summary>The pixels that can still be seen through this one and those around it.</summary>
    internal SKRectI Reach { get; private set; }

    /// <summary>The pixels that it surely leaves as they are.</summary>
    internal SKRectI Inside { get; private set; }

    /// <summary>Tells whether what is below is cut off as before.</summary>
    internal int Look { get; private set; }

    /// <summary>Takes its place for this frame.</summary>
    internal void See(in Matrix4x4 toPixels, Clip? outer, SKRectI screen)
    {
        (place, around) = (toPixels, outer);
        Reach = SKRectI.Intersect(PixelArea.Around(Node.Rect, 0, toPixels, screen), outer?.Reach ?? screen);
        Inside = Corner > 0 ? SKRectI.Empty : SKRectI.Intersect(PixelArea.Within(Node.Rect, toPixels), outer?.Inside ?? screen);
        Look = HashCode.Combine(toPixels, Node.Rect, Corner, outer?.Look);
    }

    internal void Apply(SKCanvas target)
    {
        around?.Apply(target);
        target.SetMatrix((SKMatrix44)place);
        var room = Node.Rect;
        var edges = new SKRect(room.X, room.Y, room.Max.X, room.Max.Y);
        if (Corner > 0)
        {
            Rounded.SetRect(edges, Corner, Corner);
            target.ClipRoundRect(Rounded, SKClipOperation.Intersect, antialias: true);
        }
        else target.ClipRect(edges, SKClipOperation.Intersect, antialias: true);
    }
}
