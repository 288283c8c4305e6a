namespace VeskaTcg.Platform;

/// <summary>Children one after the other along one axis.</summary>
public abstract class LineLayout(Axis line) : LayoutGroup
{
    /// <summary>The gap between two neighbours.</summary>
    public float Spacing { get; set => Change(ref field, value); }

    /// <summary>Gives the children the width they wish for, instead of leaving them the one they have.</summary>
    public bool ControlWidth { get; set => Change(ref field, value); }

    /// <summary>Gives the children the height they wish for, instead of leaving them the one they have.</summary>
    public bool ControlHeight { get; set => Change(ref field, value); }

    /// <summary>Shares out all the width there is.</summary>
    public bool ExpandWidth { get; set => Change(ref field, value); }

    /// <summary>Shares out all the height there is.</summary>
    public bool ExpandHeight { get; set => Change(ref field, value); }

    public override Wish Measure(Axis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        var children = Arranged;
        foreach (var child in children)
        {
            var wish = WishOf(child, axis);
            if (axis == line)
            {
                min += wish.Min;
                preferred += wish.Preferred;
                flexible += wish.Flexible;
            }
            else
            {
                min = Math.Max(min, wish.Min);
                preferred = Math.Max(preferred, wish.Preferred);
                flexible = Math.Max(flexible, wish.Flexible);
            }
        }
        var around = Padding.Sum(axis) + (axis == line ? Spacing * Math.Max(0, children.Count - 1) : 0);
        return new(min + around, preferred + around, flexible);
    }

    protected internal override void Place(Axis axis)
    {
        if (axis == line)
            PlaceAlong(axis);
        else
            PlaceAcross(axis);
    }

    void PlaceAlong(Axis axis)
    {
        var wishes = Measure(axis);
        var room = Node.Extent.Along(axis);
        var missing = Math.Max(0, wishes.Preferred - room);
        // Short of room, everyone gives up the same share of what lies between the preferred and the least size.
        var squeeze = wishes.Preferred > wishes.Min ? Math.Min(1, missing / (wishes.Preferred - wishes.Min)) : 0;
        var spare = wishes.Flexible > 0 ? Math.Max(0, room - wishes.Preferred) / wishes.Flexible : 0;
        var next = Start(axis, spare > 0 ? room - Padding.Sum(axis) : Math.Min(wishes.Preferred, room) - Padding.Sum(axis));
        foreach (var child in Arranged)
        {
            var wish = WishOf(child, axis);
            var slot = wish.Preferred - (wish.Preferred - wish.Min) * squeeze + wish.Flexible * spare;
            if (Controls(axis))
                child.PlaceAlong(axis, next, slot);
            else
            {
                var length = child.Extent.Along(axis);
                child.PlaceAlong(axis, next + (slot - length) * Share(axis), length);
            }
            next += slot + Spacing;
        }
    }

    void PlaceAcross(Axis axis)
    {
        var room = Node.Extent.Along(axis) - Padding.Sum(axis);
        foreach (var child in Arranged)
        {
            var wish = WishOf(child, axis);
            var length = !Controls(axis) ? child.Extent.Along(axis)
                : wish.Flexible > 0 ? Math.Max(wish.Min, room)
                : Math.Clamp(room, wish.Min, wish.Preferred);
            child.PlaceAlong(axis, Start(axis, length), length);
        }
    }

    Wish WishOf(Node child, Axis axis)
    {
        var length = child.Extent.Along(axis);
        var wish = Controls(axis) ? Layout.WishOf(child, axis) : new(length, length, 0);
        return Expands(axis) ? wish with { Flexible = Math.Max(1, wish.Flexible) } : wish;
    }

    bool Controls(Axis axis) => axis == Axis.Horizontal ? ControlWidth : ControlHeight;

    bool Expands(Axis axis) => axis == Axis.Horizontal ? ExpandWidth : ExpandHeight;

    float Share(Axis axis) => axis == Axis.Horizontal ? Alignment.X : 1 - Alignment.Y;
}
