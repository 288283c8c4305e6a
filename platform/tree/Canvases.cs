namespace VeskaTcg.Platform;

/// <summary>Every canvas there is, from the one at the back to the one in front.</summary>
public static class Canvases
{
    static readonly List<Canvas> Sorted = [];

    /// <summary>In drawing order; inactive ones included.</summary>
    public static IReadOnlyList<Canvas> InOrder => Sorted;

    /// <summary>Raised in every frame when everything has its final place and drawing is next.</summary>
    public static event Action? WillDraw;

    internal static List<Canvas> All => Sorted;

    internal static void Add(Canvas canvas)
    {
        Sorted.Add(canvas);
        Sort();
    }

    internal static void Remove(Canvas canvas) => Sorted.Remove(canvas);

    internal static void Sort()
    {
        Sorted.Sort(Canvas.Compare);
        Tree.NoteChange();
    }

    internal static void Rescale()
    {
        foreach (var canvas in Sorted)
            canvas.Rescale();
    }

    internal static void AnnounceDrawing() => WillDraw.Tell("the coming drawing");

    internal static void Clear() => WillDraw = null;
}
