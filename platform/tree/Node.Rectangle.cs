using System.Numerics;

namespace VeskaTcg.Platform;

public sealed partial class Node
{
    Vector2 anchorMin = Anchor.Center;
    Vector2 anchorMax = Anchor.Center;
    Vector2 pivot = Anchor.Center;
    Vector2 position;
    Vector2 size = new(100, 100);
    Vector2 extent;
    bool extentKnown;

    /// <summary>Where the rectangle's lower-left corner hangs, as a share of the parent.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => SetRectangle(ref anchorMin, value, resizes: true);
    }

    /// <summary>Where the rectangle's upper-right corner hangs, as a share of the parent.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => SetRectangle(ref anchorMax, value, resizes: true);
    }

    /// <summary>The point that stays when the node turns or grows, as a share of its own rectangle.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => SetRectangle(ref pivot, value, resizes: false);
    }

    /// <summary>The pivot's place, measured from the anchors.</summary>
    public Vector2 Position
    {
        get => position;
        set => SetRectangle(ref position, value, resizes: false);
    }

    /// <summary>The size beyond what the anchors span: the size itself when both anchors are the same point.</summary>
    public Vector2 Size
    {
        get => size;
        set => SetRectangle(ref size, value, resizes: true);
    }

    /// <summary>The lower-left corner, measured from its anchor.</summary>
    public Vector2 OffsetMin
    {
        get => position - size * pivot;
        set
        {
            var moved = value - OffsetMin;
            Size -= moved;
            Position += moved * (Vector2.One - pivot);
        }
    }

    /// <summary>The upper-right corner, measured from its anchor.</summary>
    public Vector2 OffsetMax
    {
        get => position + size * (Vector2.One - pivot);
        set
        {
            var moved = value - OffsetMax;
            Size += moved;
            Position += moved * pivot;
        }
    }

    /// <summary>The rectangle as it is now, in its own space: the origin is the pivot.</summary>
    public Rect Rect => new(-Extent * pivot, Extent);

    /// <summary>The width as it is now. Setting it leaves the anchors alone.</summary>
    public float Width
    {
        get => Extent.X;
        set => Size = size with { X = size.X + value - Extent.X };
    }

    /// <summary>The height as it is now. Setting it leaves the anchors alone.</summary>
    public float Height
    {
        get => Extent.Y;
        set => Size = size with { Y = size.Y + value - Extent.Y };
    }

    internal Vector2 Extent
    {
        get
        {
            if (!extentKnown)
            {
                extent = Canvas is { IsRoot: true } canvas ? canvas.Extent : (anchorMax - anchorMin) * ParentExtent + size;
                extentKnown = true;
            }
            return extent;
        }
    }

    /// <summary>The canvas on this very node, if it has one.</summary>
    internal Canvas? Canvas { get; set; }

    Vector2 ParentExtent => parentNode?.Extent ?? Vector2.Zero;

    /// <summary>Hangs the node at a point: anchors and pivot there, the position measured from it.</summary>
    public Node Place(Vector2 anchor, Vector2 position, Vector2 size)
    {
        AnchorMin = AnchorMax = Pivot = anchor;
        Position = position;
        Size = size;
        return this;
    }

    /// <summary>Fills the parent, with these distances from its edges.</summary>
    public Node Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new(left, bottom);
        OffsetMax = new(-right, -top);
        return this;
    }

    /// <summary>Fills a part of the parent, whose edges are shares of it.</summary>
    public Node Span(float left, float bottom, float right, float top)
    {
        AnchorMin = new(left, bottom);
        AnchorMax = new(right, top);
        (Position, Size) = (default, default);
        return this;
    }

    internal void MarkResized()
    {
        MarkMoved();
        ForgetExtent();
    }

    void ForgetExtent()
    {
        if (!extentKnown)
            return;
        extentKnown = false;
        foreach (var child in children)
            if (child.anchorMin != child.anchorMax)
                child.ForgetExtent();
    }

    void SetRectangle(ref Vector2 field, Vector2 value, bool resizes)
    {
        if (field == value)
            return;
        field = value;
        if (!resizes)
        {
            MarkMoved();
            return;
        }
        MarkResized();
        MarkLayout();
    }
}
