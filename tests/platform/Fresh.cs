using VeskaTcg.Platform;

// There is one screen, one clock and one tree: tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace VeskaTcg.Tests.Platform;

/// <summary>Every test begins with an empty screen of 1920 × 1080 and a clock that only its own steps move.</summary>
public abstract class Fresh
{
    protected Fresh()
    {
        App.Begin();
        Screen = new Node("Screen");
        Screen.Add<Canvas>();
    }

    protected Node Screen { get; }

    /// <summary>A plain area that the pointer hits, measured from the screen's lower-left corner.</summary>
    protected static Node Area(Node parent, string name, float x, float y, float width, float height)
    {
        var node = new Node(name, parent).Place(Anchor.BottomLeft, new(x, y), new(width, height));
        node.Add<Picture>();
        return node;
    }

    protected static string[] Errors => [.. Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text)];
}
