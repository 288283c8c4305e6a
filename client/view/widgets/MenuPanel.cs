using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>What the panels over all scenes are made of: a veil that closes them, a box, and its heading.</summary>
static class MenuPanel
{
    /// <summary>Makes a node a layer over every scene, with a veil behind what will stand on it.</summary>
    public static Node Layer(Node node, int order, Action? close, float darkness = 0.65f)
    {
        Scenes.Keep(node);
        node.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (order, CanvasFit.Whole));
        var veil = new Node("Veil", node).Stretch();
        veil.Add<Picture>(picture => picture.Color = Color.Black.WithAlpha(darkness));
        if (close is not null) veil.Add<Button>(button => (button.ShowsState, button.Click) = (false, close));
        return node;
    }

    public static Node Box(Node layer, Vector2 size)
    {
        var box = new Node("Box", layer) { Size = size };
        // The box itself takes clicks, so that only those beside it close the panel.
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);
        return box;
    }

    /// <summary>A line of text below the upper edge.</summary>
    public static Label Line(Node box, string name, float top, float height, float size, Color color, bool bold = false) =>
        new Node(name, box).Place(Anchor.Top, new(0, -top), new(box.Width - 120, height)).Write(size, color: color, bold: bold).Fit(13);

    public static Button CloseButton(Node box, Action close) =>
        new Node("Close", box).Place(Anchor.Bottom, new(0, 18), new(240, 52)).AddButton("common.close", close, 22);
}
