using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>The one look of the menus and of everything over the board: colours, sizes of type, and the pieces that panels are made of.</summary>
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
    public static readonly Color Panel = new(0.055f, 0.062f, 0.125f, 0.96f);

    /// <summary>A field let into a panel.</summary>
    public static readonly Color Sunken = new(0.02f, 0.027f, 0.055f, 0.7f);

    /// <summary>A button that rests.</summary>
    public static readonly Color Raised = new(0.19f, 0.205f, 0.33f);

    public static readonly Color Rim = new(0.7f, 0.74f, 0.95f, 0.24f);
    public static readonly Color Paper = new(0.95f, 0.96f, 0.985f);
    public static readonly Color Muted = new(0.66f, 0.7f, 0.81f);

    /// <summary>You can act here. Nothing else has this colour.</summary>
    public static readonly Color Act = new(0.12f, 0.55f, 1);

    /// <summary>Headings and ornaments; never something to click.</summary>
    public static readonly Color Gold = new(0.96f, 0.82f, 0.5f);

    public static readonly Color Good = new(0.65f, 0.94f, 0.76f);
    public static readonly Color Warn = new(1, 0.8f, 0.5f);

    static readonly ControlColors Tints = new()
    {
        Highlighted = new(1.3f, 1.3f, 1.3f),
        Pressed = new(0.7f, 0.7f, 0.7f),
        Selected = Color.White,
        Disabled = new(0.75f, 0.75f, 0.75f, 0.8f),
    };

    static readonly Sprite Streak = new(Texture.Paint(256, 2, canvas =>
    {
        var clear = SKColors.White.WithAlpha(0);
        using var light = SKShader.CreateLinearGradient(default, new(256, 0), [clear, SKColors.White, clear], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        canvas.DrawPaint(paint);
    }, "streak"), new(0, 0, 256, 2));

    /// <summary>Lays a veil over a screen of 1920 by 1080 and so far beyond that no window shows where it ends.</summary>
    public static Node StretchBeyond(this Node node) => node.Stretch(-1200, -1200, -1200, -1200);

    /// <summary>A panel with its shadow and its fine rim, in a node that has its place already.</summary>
    public static Node Surface(this Node node, Color? color = null, float corner = Corner, bool shadow = true)
    {
        if (shadow)
            new Node("Shadow", node).Stretch(-24, -30, -24, -18).Add<Picture>(picture =>
                (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(corner + 8, 24), PictureType.Sliced, Color.Black.WithAlpha(0.5f), false));
        new Node("Surface", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(corner), PictureType.Sliced, color ?? Panel));
        var rim = new Node("Rim", node).Stretch();
        rim.Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.FillCenter, picture.Color, picture.PointerTarget) = (SoftShape.Frame(corner, 1.5f), PictureType.Sliced, false, Rim, false));
        if (shadow) new Node("Crest", rim) { AnchorMin = new(0.1f, 1), AnchorMax = new(0.9f, 1), Pivot = Anchor.Top, Size = new(0, 2) }.AddRule();
        return node;
    }

    /// <summary>A line of light that fades towards both ends, in a node that has its place already: under a heading, between sections.</summary>
    public static Picture AddRule(this Node node, Color? color = null) =>
        node.Add<Picture>(picture => (picture.Sprite, picture.Color, picture.PointerTarget) = (Streak, color ?? Gold.WithAlpha(0.85f), false));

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
        var button = ButtonFace.Create(node, color ?? Raised);
        button.Colors = Tints;
        caption = new Node("Label", node).Stretch(16, 4, 16, 4).Write(size, bold: true).Fit(12);
        return button;
    }

    /// <summary>Lets one of these buttons stand out as what to do next, or rest again.</summary>
    public static void SetAccent(this Button button, bool on) => button.Get<ButtonFace>()?.Accent = on;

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
