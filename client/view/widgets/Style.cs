using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>The one look of everything that lies on or over the board: colours, sizes of type, and the pieces that panels are made of.</summary>
public static class Style
{
    /// <summary>Distances are multiples of this.</summary>
    public const float Grid = 8;

    public const float Corner = 14;
    public const float SmallCorner = 8;

    // Sizes of type.
    public const float Small = 16;
    public const float Body = 20;
    public const float Lead = 24;
    public const float Title = 34;
    public const float Display = 72;

    /// <summary>The table's darkest shade.</summary>
    public static readonly Color Night = new(0.027f, 0.035f, 0.07f);

    /// <summary>What panels are made of.</summary>
    public static readonly Color Panel = new(0.055f, 0.07f, 0.125f, 0.94f);

    /// <summary>A field let into a panel.</summary>
    public static readonly Color Sunken = new(0.02f, 0.027f, 0.055f, 0.7f);

    /// <summary>A button that rests.</summary>
    public static readonly Color Raised = new(0.15f, 0.18f, 0.29f);

    public static readonly Color Rim = new(0.62f, 0.7f, 0.9f, 0.2f);
    public static readonly Color Paper = new(0.95f, 0.96f, 0.985f);
    public static readonly Color Muted = new(0.66f, 0.7f, 0.81f);

    /// <summary>You can act here. Nothing else has this colour.</summary>
    public static readonly Color Act = new(0.12f, 0.55f, 1);

    public static readonly Color Good = new(0.65f, 0.94f, 0.76f);
    public static readonly Color Warn = new(1, 0.8f, 0.5f);

    static readonly ControlColors Tints = new()
    {
        Highlighted = new(1.3f, 1.3f, 1.3f),
        Pressed = new(0.7f, 0.7f, 0.7f),
        Selected = Color.White,
        Disabled = new(0.62f, 0.62f, 0.62f, 0.85f),
    };

    /// <summary>A panel with its shadow and its fine rim, in a node that has its place already.</summary>
    public static Node Surface(this Node node, Color? color = null, float corner = Corner, bool shadow = true)
    {
        if (shadow)
            new Node("Shadow", node).Stretch(-24, -30, -24, -18).Add<Picture>(picture =>
                (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(corner + 8, 24), PictureType.Sliced, Color.Black.WithAlpha(0.5f), false));
        new Node("Surface", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(corner), PictureType.Sliced, color ?? Panel));
        new Node("Rim", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.FillCenter, picture.Color, picture.PointerTarget) = (SoftShape.Frame(corner, 1.5f), PictureType.Sliced, false, Rim, false));
        return node;
    }

    /// <summary>A text in the player's language that never catches the pointer.</summary>
    public static Label Write(this Node node, float size, TextAlignment alignment = TextAlignment.MiddleCenter, Color? color = null, bool bold = false) =>
        node.Add<Label>(label =>
        {
            (label.Font, label.FontSize, label.Alignment) = (Loc.CurrentFont(), size, alignment);
            (label.Color, label.Bold, label.PointerTarget) = (color ?? Paper, bold, false);
        });

    /// <summary>Lets a text shrink to this size rather than be cut.</summary>
    public static Label Fit(this Label label, float smallest)
    {
        (label.BestFit, label.MinSize, label.MaxSize) = (true, smallest, label.FontSize);
        return label;
    }

    /// <summary>A button with its caption, in a node that has its place already.</summary>
    public static Button AddButton(this Node node, out Label caption, float size = Lead, Color? color = null)
    {
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Corner), PictureType.Sliced, color ?? Raised));
        new Node("Rim", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.FillCenter, picture.Color, picture.PointerTarget) = (SoftShape.Frame(Corner, 1.5f), PictureType.Sliced, false, Rim, false));
        caption = new Node("Label", node).Stretch(14, 5, 14, 5).Write(size, bold: true).Fit(12);
        return node.Add<Button>(button => button.Colors = Tints);
    }

    /// <summary>A button whose caption follows the language.</summary>
    /// <param name="key">Of its caption.</param>
    public static Button AddButton(this Node node, string key, Action? click, float size = Lead, Color? color = null)
    {
        var button = node.AddButton(out var caption, size, color);
        caption.Node.Add<LocText>().SetKey(key);
        button.Click = click;
        return button;
    }

    /// <summary>A line to type in, in a node that has its place already.</summary>
    /// <param name="hint">The key of what stands there while it is empty.</param>
    public static TextField AddField(this Node node, string hint)
    {
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Corner), PictureType.Sliced, Sunken.WithAlpha(0.92f)));
        new Node("Rim", node).Stretch().Add<Picture>(rim =>
            (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(Corner, 1.5f), PictureType.Sliced, Rim, false));
        var placeholder = new Node("Placeholder", node).Stretch(18, 4, 18, 4).Write(Body, TextAlignment.MiddleLeft, Muted).Fit(13);
        placeholder.Node.Add<LocText>().SetKey(hint);
        // A long text moves under its window.
        var window = new Node("Window", node).Stretch(18, 4, 18, 4);
        window.Add<Clip>();
        var text = new Node("Text", window).Stretch().Write(Lead, TextAlignment.MiddleLeft);
        text.HorizontalOverflow = HorizontalOverflow.Overflow;
        return node.Add<TextField>(field => (field.Label, field.Placeholder) = (text, placeholder));
    }

    /// <summary>A slim bar at the right edge of a scroll view.</summary>
    public static ScrollBar AddScrollBar(this Node area, float width = 6)
    {
        var track = new Node("VerticalScrollbar", area) { AnchorMin = Anchor.BottomRight, AnchorMax = Anchor.TopRight, Pivot = Anchor.Right, Position = new(-6, 0), Size = new(width, -16) };
        track.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(width / 2), PictureType.Sliced, Night.WithAlpha(0.5f)));
        var handle = new Node("Handle", track).Stretch();
        var picture = handle.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(width / 2), PictureType.Sliced, Muted.WithAlpha(0.7f)));
        return track.Add<ScrollBar>(bar => (bar.Handle, bar.Target, bar.Vertical) = (handle, picture, true));
    }
}
