/*
 * Place and the height in Measure share ColumnsFor, which reads the node's present width, so
 * widths must be settled before heights. The wished width can't depend on that and comes from
 * Columns or the number of children. Children get CellSize whatever they wish for themselves.
 */
using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Children in cells of one size, line by line from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set => Change(ref field, value); } = new(100, 100);

    public Vector2 Spacing { get; set => Change(ref field, value); }

    /// <summary>A fixed number of columns; 0 takes as many as the width holds.</summary>
    public int Columns { get; set => Change(ref field, value); }

    public override Wish Measure(Axis axis)
    {
        var count = Arranged.Count;
        if (axis == Axis.Horizontal)
        {
            var least = Columns > 0 ? Columns : 1;
            // Aims at a square: 10 children wish for 4 columns.
            var preferred = Columns > 0 ? Columns : (int)MathF.Ceiling(MathF.Sqrt(count));
            return new(Span(axis, least), Span(axis, preferred));
        }
        var columns = ColumnsFor(count);
        // Rounds up: 10 children in 4 columns make 13 / 4 = 3 lines.
        var height = Span(axis, (count + columns - 1) / columns);
        return new(height, height);
    }

    protected internal override void Place(Axis axis)
    {
        var children = Arranged;
        var columns = ColumnsFor(children.Count);
        var lines = (children.Count + columns - 1) / columns;
        var cells = axis == Axis.Horizontal ? Math.Min(columns, children.Count) : lines;
        // Span includes the padding, but Start subtracts it itself, so it is taken off here.
        var start = Start(axis, Span(axis, cells) - Padding.Sum(axis));
        var step = CellSize.Along(axis) + Spacing.Along(axis);
        for (var i = 0; i < children.Count; i++)
            children[i].PlaceAlong(axis, start + step * (axis == Axis.Horizontal ? i % columns : i / columns), CellSize.Along(axis));
    }

    int ColumnsFor(int count)
    {
        if (Columns > 0)
            return Columns;
        // One spacing is added because the last column has no gap after it: width 320, cells of
        // 100 and spacing 10 give 330 / 110 = 3.
        var room = Node.Extent.X - Padding.Sum(Axis.Horizontal) + Spacing.X;
        var step = CellSize.X + Spacing.X;
        // A column more must not be lost to rounding.
        return step <= 0 ? Math.Max(1, count) : Math.Max(1, (int)((room + 0.001f) / step));
    }

    float Span(Axis axis, int cells) =>
        Padding.Sum(axis) + Math.Max(0, cells * (CellSize.Along(axis) + Spacing.Along(axis)) - Spacing.Along(axis));
}
