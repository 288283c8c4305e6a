using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>The pieces that every testers' panel is made of. Places count from the upper left corner, y downwards below zero.</summary>
static class QaUi
{
    const int LongestInput = 3000;

    public static readonly Color Panel = new(0.06f, 0.08f, 0.18f, 0.98f);
    public static readonly Color Gold = new(0.93f, 0.8f, 0.45f);
    public static readonly Color Good = new(0.22f, 0.42f, 0.24f, 0.95f);
    public static readonly Color Bad = new(0.42f, 0.14f, 0.18f, 0.95f);
    public static readonly Color Neutral = new(0.28f, 0.28f, 0.34f, 0.95f);
    public static readonly Color Doubt = new(0.5f, 0.3f, 0.08f, 0.95f);
    public static readonly Color Chosen = new(0.2f, 0.32f, 0.56f, 0.98f);
    public static readonly Color Disabled = new(0.16f, 0.18f, 0.24f, 0.9f);
    public static readonly Color Notice = new(1, 0.72f, 0.36f);

    public static readonly Vector2 Screen = new(1920, 1080);

    /// <summary>A layer of its own above every scene.</summary>
    public static Node NewCanvas(string name, int order)
    {
        var root = new Node(name);
        Scenes.Keep(root);
        root.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (order, CanvasFit.Whole));
        return root;
    }

    public static Node NewRect(Node parent, string name, Vector2 position, Vector2 size) => new Node(name, parent).Place(Anchor.TopLeft, position, size);

    public static Node Stage(Node parent, string name) => new Node(name, parent).Place(Anchor.Center, default, Screen);

    public static Node Box(Node parent, string name, Vector2 position, Vector2 size, Color fill, bool outlined = false, bool takesClicks = true)
    {
        var box = NewRect(parent, name, position, size);
        Paint(box, fill, outlined ? Style.Corner : 0).PointerTarget = takesClicks;
        if (outlined)
            new Node("Outline", box).Stretch().Add<Picture>(rim =>
                (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(Style.Corner, 2), PictureType.Sliced, Gold.WithAlpha(0.55f), false));
        return box;
    }

    /// <summary>A list that scrolls. What goes into it is placed like everything else.</summary>
    public static Node Scroll(Node parent, string name, Vector2 position, Vector2 size)
    {
        var area = Box(parent, name, position, size, Color.White.WithAlpha(0.05f));
        area.Add<Clip>();
        var content = NewRect(area, "Content", default, size);
        area.Add<ScrollView>(scroll => (scroll.Content, scroll.VerticalBar) = (content, area.AddScrollBar()));
        return content;
    }

    public static Label Label(Node parent, string name, string text, float size, Vector2 position, Vector2 area, Color? color = null, bool bold = false)
    {
        var label = NewRect(parent, name, position, area).Write(size, TextAlignment.UpperLeft, color ?? Color.White, bold);
        (label.Text, label.VerticalOverflow) = (text, VerticalOverflow.Overflow);
        return label;
    }

    public static Button Push(Node parent, string name, string text, Vector2 position, Vector2 size, Color fill, Action? click, float fontSize)
    {
        var node = NewRect(parent, name, position, size);
        var button = ButtonFace.Create(node, fill);
        var label = new Node("Text", node).Stretch(10, 2, 10, 2).Write(fontSize, color: Color.White).Fit(11);
        label.Text = text;
        (button.Click, button.Colors) = (click, button.Colors with { Highlighted = new(1.3f, 1.3f, 1.3f) });
        return button;
    }

    public static Label LabelOf(Button button) => button.Node.GetInChildren<Label>(includeInactive: true)!;

    public static void Fill(Button? button, Color color)
    {
        if (button?.Target is { } target) target.Color = color;
    }

    /// <summary>Paints a button so that it is seen whether it can be used.</summary>
    public static void Enable(Button? button, bool usable, Color fill)
    {
        if (button is null) return;
        button.Interactable = usable;
        Fill(button, usable ? fill : Disabled);
    }

    public static TextField InputBox(Node parent, string placeholder, Vector2 position, Vector2 size, bool multiline = false)
    {
        var node = Box(parent, "Field", position, size, Color.White.WithAlpha(0.1f));
        var inset = new Vector2(12, -8);
        var area = size - new Vector2(24, 16);
        // A long text moves under its window.
        var window = NewRect(node, "Window", inset, area);
        window.Add<Clip>();
        var text = Label(window, "Text", "", 20, default, area);
        text.RichText = false;
        var hint = Label(node, "Placeholder", placeholder, 20, inset, area, Color.White.WithAlpha(0.35f));
        return node.Add<TextField>(field => (field.Label, field.Placeholder, field.Multiline, field.Limit) = (text, hint, multiline, LongestInput));
    }

    /// <summary>Makes room for so many rows, and shows the first.</summary>
    public static void Fit(Node content, int rows, float rowHeight, float least) =>
        (content.Size, content.Position) = (content.Size with { Y = Math.Max(rows * rowHeight, least) }, default);

    public static void Clear(Node content) => content.DestroyChildren();

    public static void Refont(Node root)
    {
        var font = Loc.CurrentFont();
        foreach (var label in root.GetAllInChildren<Label>(includeInactive: true)) label.Font = font;
    }

    static Picture Paint(Node node, Color fill, float corner) => node.Add<Picture>(picture =>
    {
        picture.Color = fill;
        if (corner > 0) (picture.Sprite, picture.Type) = (SoftShape.Rectangle(corner), PictureType.Sliced);
    });
}
