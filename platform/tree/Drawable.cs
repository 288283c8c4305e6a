using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A component that can be seen.</summary>
public abstract class Drawable : Component
{
    /// <summary>The colour of its own; white leaves a picture as it is.</summary>
    public virtual Color Color { get; set; } = Color.White;

    /// <summary>Multiplied on top of the colour by the control that uses this drawable to show its state.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether the pointer hits it. What only decorates should not.</summary>
    public bool PointerTarget
    {
        get;
        set
        {
            field = value;
            Tree.NoteChange();
        }
    } = true;

    /// <summary>Draws in the node's own space: origin at the pivot, y up, the node's rectangle to fill.</summary>
    /// <param name="canvas">Already turned into the node's space and clipped.</param>
    /// <param name="opacity">What the groups around it leave, from 0 to 1.</param>
    public abstract void Draw(SKCanvas canvas, float opacity);

    /// <summary>Adds whatever decides how it looks, apart from its node and its colours. Only when that changes is it drawn anew.</summary>
    protected internal virtual void Describe(ref HashCode look) => look.Add(Clock.Frame);

    /// <summary>All that it may draw on, in the node's space; too large is better than too small.</summary>
    protected internal virtual Rect Reach => Node.Rect;

    /// <summary>How far it comes out of the node's plane, on either side.</summary>
    protected internal virtual float Thickness => 0;

    /// <summary>Whether nothing can be seen through the node's rectangle.</summary>
    protected internal virtual bool IsOpaque => false;

    /// <summary>Whether a point of the node's space counts as a hit; the whole rectangle unless a shape says otherwise.</summary>
    public virtual bool Hits(Vector2 local) => Node.Rect.Contains(local);
}
