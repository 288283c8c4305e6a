/*
 * Sets the node's own size to the preferred wish of its components, one axis at a time. Layout
 * calls Apply before the groups on the same node place children, so they already see the fitted
 * size. Changed settings queue a new layout through MarkLayout.
 */
namespace VeskaTcg.Platform;

/// <summary>Makes a node as large as its content wishes: usually as high as its text or its column.</summary>
public sealed class ContentFit : Component
{
    public bool Width { get; set => Change(ref field, value); }

    public bool Height { get; set => Change(ref field, value); } = true;

    internal void Apply(Axis axis)
    {
        // If no component has an opinion, WishOf falls back to the present extent.
        if (axis == Axis.Horizontal && Width)
            Node.Width = Layout.WishOf(Node, axis).Preferred;
        if (axis == Axis.Vertical && Height)
            Node.Height = Layout.WishOf(Node, axis).Preferred;
    }

    protected internal override void OnEnabled() => MarkLayout();

    protected internal override void OnResized() => MarkLayout();

    private protected override void Attached() => Node.Arrangers++;

    private protected override void Detached() => Node.Arrangers--;

    void Change(ref bool field, bool value)
    {
        if (field == value)
            return;
        field = value;
        MarkLayout();
    }
}
