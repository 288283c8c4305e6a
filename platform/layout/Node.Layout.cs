namespace VeskaTcg.Platform;

public sealed partial class Node
{
    /// <summary>How many components on this node arrange or size something.</summary>
    internal int Arrangers { get; set; }

    /// <summary>Says that something this node wishes for has changed; the layout around it is done again before the next drawing.</summary>
    public void MarkLayout()
    {
        if (Layout.IsPlacing)
            return;
        var top = Arrangers > 0 ? this : null;
        for (var above = parentNode; above is { Arrangers: > 0 }; above = above.parentNode)
            top = above;
        if (top is not null)
            Layout.Queue(top);
    }

    /// <summary>Does the layout around this node at once, for code that needs the result now.</summary>
    public void RebuildLayout()
    {
        MarkLayout();
        Layout.Update();
    }

    /// <summary>Places the rectangle along one axis, measured from the parent's upper-left corner.</summary>
    internal void PlaceAlong(Axis axis, float start, float length)
    {
        if (axis == Axis.Horizontal)
        {
            AnchorMin = anchorMin with { X = 0 };
            AnchorMax = anchorMax with { X = 0 };
            Size = size with { X = length };
            Position = position with { X = start + length * pivot.X };
        }
        else
        {
            AnchorMin = anchorMin with { Y = 1 };
            AnchorMax = anchorMax with { Y = 1 };
            Size = size with { Y = length };
            Position = position with { Y = -start - length * (1 - pivot.Y) };
        }
    }
}
