using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>
/// A layer of the screen. On a node without a parent it fills the screen and scales everything below it from
/// the size it was designed for; further down it only lifts its part of the tree to a sorting order of its own.
/// </summary>
public sealed class Canvas : Component
{
    static int created;

    readonly int age = ++created;

    /// <summary>Higher orders are drawn in front; of equal ones, the canvas created later.</summary>
    public int SortingOrder
    {
        get;
        set
        {
            field = value;
            Canvases.Sort();
        }
    }

    /// <summary>The size for which everything on the canvas is designed.</summary>
    public Vector2 DesignSize
    {
        get;
        set
        {
            field = value;
            Rescale();
        }
    } = new(1920, 1080);

    /// <summary>How the design size meets a screen of another shape.</summary>
    public CanvasFit Fit
    {
        get;
        set
        {
            field = value;
            Rescale();
        }
    }

    /// <summary>Screen pixels for one unit of the canvas.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>Whether the canvas fills the screen, rather than lifting a part of another canvas.</summary>
    public bool IsRoot => Node.Parent is null;

    /// <summary>The size of the whole screen in units of this canvas.</summary>
    internal Vector2 Extent => App.Screen.Size / Scale;

    internal static int Compare(Canvas a, Canvas b) =>
        a.SortingOrder != b.SortingOrder ? a.SortingOrder.CompareTo(b.SortingOrder) : a.age.CompareTo(b.age);

    internal void Rescale()
    {
        var ratio = App.Screen.Size / DesignSize;
        Scale = Fit switch
        {
            CanvasFit.Width => ratio.X,
            CanvasFit.Height => ratio.Y,
            CanvasFit.Whole => Math.Min(ratio.X, ratio.Y),
            _ => MathF.Sqrt(ratio.X * ratio.Y),
        };
        if (IsAttached)
            Node.MarkResized();
    }

    private protected override void Attached()
    {
        Node.Canvas = this;
        Canvases.Add(this);
        Rescale();
    }

    private protected override void Detached()
    {
        Node.Canvas = null;
        Canvases.Remove(this);
    }
}
