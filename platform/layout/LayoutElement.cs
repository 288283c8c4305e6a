namespace VeskaTcg.Platform;

/// <summary>Says by hand how large a node wants to be in a row, column or grid. What is below zero is left to the others on the node.</summary>
public sealed class LayoutElement : Component, ILayoutElement
{
    public float MinWidth { get; set => Change(ref field, value); } = -1;
    public float MinHeight { get; set => Change(ref field, value); } = -1;
    public float PreferredWidth { get; set => Change(ref field, value); } = -1;
    public float PreferredHeight { get; set => Change(ref field, value); } = -1;
    public float FlexibleWidth { get; set => Change(ref field, value); } = -1;
    public float FlexibleHeight { get; set => Change(ref field, value); } = -1;

    /// <summary>Keeps the node out of its parent's layout.</summary>
    public bool Ignored
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            MarkLayout();
        }
    }

    public int LayoutPriority => 1;

    public Wish Measure(Axis axis) => axis == Axis.Horizontal
        ? new(MinWidth, PreferredWidth, FlexibleWidth)
        : new(MinHeight, PreferredHeight, FlexibleHeight);

    protected internal override void OnEnabled() => MarkLayout();

    protected internal override void OnDisabled() => MarkLayout();

    void Change(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        MarkLayout();
    }
}
