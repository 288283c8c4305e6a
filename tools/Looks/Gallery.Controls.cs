/*
 * Fills the gallery's controls panel with buttons, toggles, sliders, text fields and a scrolling
 * list. Push, Switch, Pull and Field each build one control from a picture made by Show and return
 * it, so that Controls can set the state to be shown. Scrolling builds its list, bar and view in
 * one go. Positions count from the panel's upper-left corner, as in the gallery's other panels.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tools.Looks;

static partial class Gallery
{
    static readonly Color Blue = new(0.2f, 0.32f, 0.62f);
    static readonly Color Sunken = new(0.05f, 0.06f, 0.11f);

    static void Controls(Node panel)
    {
        // The click handler captures this local, so the count lives as long as the handler and
        // starts at 0 with each build.
        var count = 0;
        var counter = Push(panel, "Click me", 20, 60);
        // Finding the label relies on the caption that Push puts below the button.
        counter.Click += () => counter.Node.GetInChildren<Label>()!.Text = $"Clicked {++count} ×";
        Push(panel, "Disabled", 20, 120).Interactable = false;
        Push(panel, "Tinted", 20, 180).Colors = new() { Normal = Gold, Highlighted = Color.White, Pressed = new(0.9f, 0.4f, 0.4f), Selected = Gold };

        Switch(panel, "On", 20, 250).IsOn = true;
        Switch(panel, "Off", 120, 250);
        Pull(panel, 20, 320, 200).Value = 0.7f;
        // The assignments run from left to right, so WholeNumbers and Max are in place before
        // Value is set.
        var steps = Pull(panel, 20, 360, 200);
        (steps.WholeNumbers, steps.Max, steps.Value) = (true, 4, 1);

        // The placeholder is a label of the panel, not of the field. Its offset of 12 and 8 from
        // the field's corner must follow if the field moves.
        Field(panel, 20, 400, 44, "").Placeholder = Write(panel, "Type here", 32, 408, 180, 28, label => label.Color = label.Color.WithAlpha(0.4f));
        Field(panel, 20, 456, 44, "secret").Masked = true;
        var notes = Field(panel, 250, 400, 100, "Several lines,\nalso 日本語");
        notes.Multiline = true;
        // Field centres its text vertically, which suits one line; several lines have to start at
        // the top.
        notes.Label!.Alignment = TextAlignment.UpperLeft;
        Scrolling(panel);
    }

    static Button Push(Node parent, string caption, float left, float top)
    {
        var button = Show(parent, left, top, 200, 48, picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(10), PictureType.Sliced, Blue)).Node.Add<Button>();
        new Node("Caption", button.Node).Stretch().Add<Label>(label => (label.Text, label.Alignment, label.PointerTarget) = (caption, TextAlignment.MiddleCenter, false));
        return button;
    }

    /// <summary>
    /// The caption is a sibling beside the box, not a child: 34 for the box and a gap of 10 make
    /// the offset of 44.
    /// </summary>
    static Toggle Switch(Node parent, string caption, float left, float top)
    {
        Write(parent, caption, left + 44, top + 2, 50, 32);
        var toggle = Show(parent, left, top, 34, 34, picture => (picture.Sprite, picture.Type) = (SoftShape.Frame(6, 2), PictureType.Sliced)).Node.Add<Toggle>();
        var mark = new Node("Mark", toggle.Node).Stretch();
        mark.Add<Label>(label => (label.Text, label.Alignment, label.PointerTarget) = ("✔", TextAlignment.MiddleCenter, false));
        toggle.Mark = mark;
        return toggle;
    }

    static Slider Pull(Node parent, float left, float top, float width)
    {
        var slider = Show(parent, left, top, width, 12, picture => picture.Color = Sunken).Node.Add<Slider>();
        slider.Fill = new Node("Fill", slider.Node).Stretch();
        slider.Fill.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Gold, false));
        slider.Handle = new Node("Handle", slider.Node) { AnchorMin = Vector2.Zero, AnchorMax = new(0, 1), Size = new(16, 14) };
        slider.Handle.Add<Picture>();
        return slider;
    }

    static TextField Field(Node parent, float left, float top, float height, string text)
    {
        // The window is inset by 12 and 6 and clips, so a long text is cut off before the field's
        // edge.
        var field = Show(parent, left, top, 200, height, picture => picture.Color = Sunken).Node.Add<TextField>();
        var window = new Node("Window", field.Node).Stretch(12, 6, 12, 6);
        window.Add<Clip>();
        field.Label = new Node("Text", window).Stretch().Add<Label>(label => (label.Alignment, label.PointerTarget) = (TextAlignment.MiddleLeft, false));
        // Set only after Label is assigned, so the field has somewhere to show it.
        field.Text = text;
        return field;
    }

    static void Scrolling(Node panel)
    {
        var view = Show(panel, 250, 60, 340, 320, picture => picture.Color = Sunken).Node;
        view.Add<Clip>();
        // The list is anchored to both upper corners and its width of -20 is taken off the view's
        // 340, which leaves 320 and keeps it clear of the bar, 14 wide.
        var list = new Node("List", view) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.TopLeft, Size = new(-20, 0) };
        list.Add<ColumnLayout>(column =>
            (column.Spacing, column.Padding, column.ControlWidth, column.ControlHeight, column.ExpandWidth) = (4, new(8), true, true, true));
        // The height starts at 0 and comes from the lines: 20 × 36, 19 gaps of 4 and twice the
        // padding of 8 make 812. That exceeds the view's 320, so there is something to scroll.
        list.Add<ContentFit>();
        for (var i = 1; i <= 20; i++)
        {
            var line = new Node("Line", list);
            line.Add<Picture>(picture => picture.Color = Blue);
            line.Add<LayoutElement>().PreferredHeight = 36;
            new Node("Text", line).Stretch(left: 10).Add<Label>(label => (label.Text, label.Alignment, label.FontSize) = ($"Line {i} of 20", TextAlignment.MiddleLeft, 20));
        }
        var track = new Node("Bar", view) { AnchorMin = Anchor.BottomRight, AnchorMax = Anchor.TopRight, Pivot = Anchor.Right, Size = new(14, 0) };
        track.Add<Picture>(picture => picture.Color = new(1, 1, 1, 0.08f));
        var bar = track.Add<ScrollBar>(bar => bar.Handle = new Node("Handle", track));
        // Relies on Add having already run the lambda above, which creates the handle.
        bar.Handle!.Add<Picture>(picture => picture.Color = new(0.5f, 0.6f, 0.75f));
        view.Add<ScrollView>(scroll => (scroll.Content, scroll.VerticalBar) = (list, bar));
    }
}
