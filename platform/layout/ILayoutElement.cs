namespace VeskaTcg.Platform;

/// <summary>A component with a say in how large its node becomes in a row, column or grid.</summary>
public interface ILayoutElement
{
    /// <summary>Of several opinions on one node the one of the highest priority counts; of equal ones the largest.</summary>
    int LayoutPriority => 0;

    /// <summary>The room it wants. Widths are settled before heights are asked for. Call Node.MarkLayout when the answer changes.</summary>
    Wish Measure(Axis axis);
}
