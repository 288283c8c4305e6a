using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Arranges the children of its node. Children that are inactive, or that ignore layout, are left alone.</summary>
public abstract class LayoutGroup : Component, ILayoutElement
{
    readonly List<Node> children = [];

    public Margins Padding { get; set => Change(ref field, value); }

    /// <summary>Where the children stand in room that they don't fill: one of the nine places of <see cref="Anchor"/>.</summary>
    public Vector2 Alignment { get; set => Change(ref field, value); } = Anchor.TopLeft;

    /// <summary>The children that take part, in order.</summary>
    protected List<Node> Arranged
    {
        get
        {
            children.Clear();
            foreach (var child in Node.ChildList)
                if (child is { Active: true, Gone: false } && child.Get<LayoutElement>() is not { Ignored: true, Enabled: true })
                    children.Add(child);
            return children;
        }
    }

    public abstract Wish Measure(Axis axis);

    /// <summary>Gives every child its place and size along one axis.</summary>
    protected internal abstract void Place(Axis axis);

    protected internal override void OnEnabled() => MarkLayout();

    protected internal override void OnDisabled() => MarkLayout();

    protected internal override void OnResized() => MarkLayout();

    private protected override void Attached() => Node.Arrangers++;

    private protected override void Detached() => Node.Arrangers--;

    /// <summary>Where something of this length begins, between the paddings.</summary>
    protected float Start(Axis axis, float length)
    {
        var free = Node.Extent.Along(axis) - Padding.Sum(axis) - length;
        var share = axis == Axis.Horizontal ? Alignment.X : 1 - Alignment.Y;
        return Padding.Before(axis) + free * share;
    }

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkLayout();
    }
}
