using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>What a pointer does, as the components under it are told.</summary>
public sealed class PointerEvent
{
    /// <summary>The mouse is −1; fingers count from 0.</summary>
    public int PointerId { get; internal set; } = Pointer.Mouse;

    public bool IsMouse => PointerId < 0;
    public PointerButton Button { get; internal set; }

    /// <summary>In screen pixels from the lower-left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where the button or finger went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far the pointer has moved since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Turns of the wheel; up is positive.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>1 for a single click, 2 for a double click, and so on.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>The node that was hit, which may lie below the one that is told.</summary>
    public Node? Hit { get; internal set; }
}
