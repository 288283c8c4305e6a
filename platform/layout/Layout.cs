namespace VeskaTcg.Platform;

/// <summary>Brings rows, columns, grids and fitted sizes up to date, and only those where something has changed.</summary>
public static class Layout
{
    /// <summary>Layouts whose sizes depend on each other settle in two or three rounds; more means that they quarrel.</summary>
    const int Rounds = 8;

    static readonly List<Node> Waiting = [];
    static readonly List<Node> Round = [];

    internal static bool IsPlacing { get; private set; }

    /// <summary>Does everything that is due now. Each frame does it before drawing.</summary>
    public static void Update()
    {
        if (IsPlacing)
            return;
        for (var round = 0; round < Rounds; round++)
        {
            Tree.CheckSizes();
            if (Waiting.Count == 0)
                return;
            Round.Clear();
            Round.AddRange(Waiting);
            Waiting.Clear();
            IsPlacing = true;
            try
            {
                foreach (var node in Round)
                    if (node is { Gone: false, IsActive: true })
                        Arrange(node);
            }
            finally
            {
                IsPlacing = false;
            }
        }
    }

    /// <summary>How much room a node wants along an axis; without anyone who has an opinion, what it has.</summary>
    public static Wish WishOf(Node node, Axis axis)
    {
        var min = new Opinion();
        var preferred = new Opinion();
        var flexible = new Opinion();
        foreach (var component in node.Components)
        {
            if (component is not ILayoutElement element || !component.IsActive)
                continue;
            var wish = element.Measure(axis);
            min.Hear(wish.Min, element.LayoutPriority);
            preferred.Hear(wish.Preferred, element.LayoutPriority);
            flexible.Hear(wish.Flexible, element.LayoutPriority);
        }
        var least = Math.Max(0, min.Value);
        return new(least, preferred.IsGiven ? Math.Max(least, preferred.Value) : Math.Max(least, node.Extent.Along(axis)), Math.Max(0, flexible.Value));
    }

    internal static void Queue(Node node)
    {
        if (!Waiting.Contains(node))
            Waiting.Add(node);
    }

    internal static void Clear() => Waiting.Clear();

    static void Arrange(Node node)
    {
        // Heights depend on widths, as texts wrap; so the whole branch gets its widths first.
        Arrange(node, Axis.Horizontal);
        Arrange(node, Axis.Vertical);
    }

    static void Arrange(Node node, Axis axis)
    {
        foreach (var component in node.Components)
            if (component is ContentFit { IsActive: true } fit)
                fit.Apply(axis);
        foreach (var component in node.Components)
            if (component is LayoutGroup { IsActive: true } group)
                group.Place(axis);
        foreach (var child in node.ChildList)
            if (child is { Arrangers: > 0, IsActive: true, Gone: false })
                Arrange(child, axis);
    }

    /// <summary>What counts when several components of a node speak: the highest priority, then the largest value.</summary>
    struct Opinion()
    {
        int priority = int.MinValue;

        public float Value { get; private set; } = -1;
        public readonly bool IsGiven => Value >= 0;

        public void Hear(float value, int from)
        {
            if (value < 0 || from < priority)
                return;
            Value = from > priority ? value : Math.Max(Value, value);
            priority = from;
        }
    }
}
