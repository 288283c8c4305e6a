using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Moves content that is larger than the window through which it is seen, by wheel, by dragging or by a bar.</summary>
public sealed class ScrollView : Component
{
    /// <summary>What is moved; a child of the viewport.</summary>
    public Node? Content { get; set; }

    /// <summary>The window; unless set, the content's parent.</summary>
    public Node? Viewport { get => field.IsAlive() ? field : Content?.Parent; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>How far one turn of the wheel moves the content.</summary>
    public float Sensitivity { get; set; } = 40;

    /// <summary>The bar at the side; it is hidden while everything can be seen.</summary>
    public ScrollBar? VerticalBar
    {
        get;
        set
        {
            field = value;
            value?.View = this;
        }
    }

    public ScrollBar? HorizontalBar
    {
        get;
        set
        {
            field = value;
            value?.View = this;
        }
    }

    /// <summary>What a change of position does.</summary>
    public Action? Moved { get; set; }

    /// <summary>1 shows the top of the content, 0 its bottom.</summary>
    public float VerticalPosition
    {
        get => PositionAlong(Axis.Vertical);
        set => SetPosition(vertical: true, value);
    }

    /// <summary>0 shows the left end of the content, 1 the right one.</summary>
    public float HorizontalPosition
    {
        get => PositionAlong(Axis.Horizontal);
        set => SetPosition(vertical: false, value);
    }

    internal void SetPosition(bool vertical, float position)
    {
        var axis = vertical ? Axis.Vertical : Axis.Horizontal;
        if (!Content.IsAlive())
            return;
        var hidden = Hidden(axis);
        // What fits whole stays at the top, or at the left.
        var wanted = hidden > 0 ? -Math.Clamp(position, 0, 1) * hidden : vertical ? -hidden : 0;
        var move = wanted - Offset(axis);
        if (MathF.Abs(move) < 0.001f)
            return;
        Content.Position += vertical ? new Vector2(0, move) : new Vector2(move, 0);
        Moved?.Invoke();
    }

    /// <summary>Moves the content by turns of the wheel; false when there is nothing more to see.</summary>
    public bool Turn(Vector2 wheel)
    {
        if (Vertical)
            Move(Axis.Vertical, -wheel.Y * Sensitivity);
        if (Horizontal)
            Move(Axis.Horizontal, -(wheel.X + (Vertical ? 0 : wheel.Y)) * Sensitivity);
        return Vertical && Hidden(Axis.Vertical) > 0 || Horizontal && Hidden(Axis.Horizontal) > 0;
    }

    protected internal override void OnScroll(PointerEvent pointer) => Turn(pointer.Scroll);

    protected internal override void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary || Viewport is not { } viewport
            || !viewport.TryLocalPoint(pointer.Position, out var now) || !viewport.TryLocalPoint(pointer.Position - pointer.Delta, out var before))
            return;
        if (Vertical)
            Move(Axis.Vertical, now.Y - before.Y);
        if (Horizontal)
            Move(Axis.Horizontal, now.X - before.X);
    }

    /// <summary>After layout: keeps the content within its bounds and the bars true.</summary>
    internal override void OnArranged()
    {
        if (!Content.IsAlive() || Viewport is null)
            return;
        if (Vertical)
            Settle(Axis.Vertical, VerticalBar);
        if (Horizontal)
            Settle(Axis.Horizontal, HorizontalBar);
    }

    void Settle(Axis axis, ScrollBar? bar)
    {
        var position = PositionAlong(axis);
        SetPosition(axis == Axis.Vertical, position);
        if (!bar.IsAlive())
            return;
        var whole = Content!.Extent.Along(axis);
        var isNeeded = Hidden(axis) > 0.01f;
        bar.Node.Active = isNeeded;
        if (isNeeded)
            bar.Show(position, Viewport!.Extent.Along(axis) / whole);
    }

    void Move(Axis axis, float distance)
    {
        var hidden = Hidden(axis);
        if (hidden > 0)
            SetPosition(axis == Axis.Vertical, -(Offset(axis) + distance) / hidden);
    }

    float PositionAlong(Axis axis)
    {
        var hidden = Hidden(axis);
        return hidden > 0 ? Math.Clamp(-Offset(axis) / hidden, 0, 1) : axis == Axis.Vertical ? 1 : 0;
    }

    /// <summary>How much longer the content is than the viewport.</summary>
    float Hidden(Axis axis) =>
        Content.IsAlive() && Viewport is { } viewport ? Content.Extent.Along(axis) * ScaleAlong(axis) - viewport.Extent.Along(axis) : 0;

    /// <summary>How far the content's lower or left edge lies from the viewport's.</summary>
    float Offset(Axis axis)
    {
        var place = Content!.LocalPosition;
        return (axis == Axis.Vertical ? place.Y : place.X) + Content.Rect.Min.Along(axis) * ScaleAlong(axis) - Viewport!.Rect.Min.Along(axis);
    }

    float ScaleAlong(Axis axis) => axis == Axis.Vertical ? Content!.Scale.Y : Content!.Scale.X;
}
