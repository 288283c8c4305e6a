using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Shows, and lets the player pull, how far a scroll view is. Its node is the track.</summary>
public sealed class ScrollBar : Control
{
    float grabbed;

    /// <summary>The part that is pulled; it fills as much of the track as can be seen of the content.</summary>
    public Node? Handle { get; set; }

    /// <summary>From bottom to top rather than from left to right.</summary>
    public bool Vertical { get; set; } = true;

    /// <summary>0 at the lower or left end, 1 at the other.</summary>
    public float Value { get; private set; }

    internal ScrollView? View { get; set; }

    /// <summary>Shows a position, and which share of the whole is visible.</summary>
    internal void Show(float value, float visible)
    {
        Value = value;
        if (!Handle.IsAlive())
            return;
        var start = (1 - visible) * value;
        Handle.AnchorMin = Vertical ? new(0, start) : new(start, 0);
        Handle.AnchorMax = Vertical ? new(1, start + visible) : new(start + visible, 1);
        Handle.Position = Vector2.Zero;
        Handle.Size = Vector2.Zero;
    }

    protected internal override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        if (!Handle.IsAlive() || !Node.TryLocalPoint(pointer.Position, out var local))
            return;
        // Grabbed by its handle the bar keeps the point under the pointer; elsewhere the handle jumps there.
        var center = Along(Handle.LocalPosition) + Along(Handle.Rect.Center);
        var offset = Along(local) - center;
        grabbed = MathF.Abs(offset) <= Along(Handle.Rect.Size) / 2 ? offset : 0;
        Follow(pointer);
    }

    protected internal override void OnDrag(PointerEvent pointer) => Follow(pointer);

    void Follow(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary || !IsUsable || !Handle.IsAlive() || !Node.TryLocalPoint(pointer.Position, out var local))
            return;
        var handle = Along(Handle.Rect.Size);
        var room = Along(Node.Rect.Size) - handle;
        if (room > 0)
            View?.SetPosition(Vertical, (Along(local) - grabbed - handle / 2 - Along(Node.Rect.Min)) / room);
    }

    float Along(Vector2 vector) => Vertical ? vector.Y : vector.X;

    float Along(Vector3 vector) => Vertical ? vector.Y : vector.X;
}
