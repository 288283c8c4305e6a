using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

public sealed partial class OptionsPanelView
{
    const float Width = 880;
    const float RowHeight = 52;
    const float RowStep = 66;
    const float FirstRow = 104;
    const float Margin = 48;

    string prefix = "";
    int rows;

    /// <summary>Builds the panel in the middle of a layer. Further buttons can be added below its rows.</summary>
    public static OptionsPanelView Create(Node layer, string prefix)
    {
        var panel = new Node(prefix + "_Panel", layer) { Size = new(Width, 0) };
        panel.Surface(Style.Panel.WithAlpha(1), corner: 24);
        new Node("Title", panel).Place(Anchor.Top, new(0, -32), new(Width - 2 * Margin, 48)).Write(Style.Title, bold: true)
            .Node.Add<LocText>().SetKey("options.title");
        return panel.Add<OptionsPanelView>(view =>
        {
            view.prefix = prefix;
            view.AddRows();
            view.AddSessionButton();
        });
    }

    /// <summary>Adds a button over the panel's whole width.</summary>
    public Button AddButton(string name, string? key, Action click)
    {
        var button = AddWideRow(name).AddButton(out var caption, 22);
        if (key is not null) caption.Node.Add<LocText>().SetKey(key);
        button.Click = click;
        return button;
    }

    /// <summary>Adds an empty row over the panel's whole width.</summary>
    public Node AddWideRow(string name) => new Node(name, Node).Place(Anchor.Top, new(0, -NextRow()), new(Width - 2 * Margin, RowHeight));

    void AddRows()
    {
        (Volume, VolumeValue) = AddSlider("Volume", "options.volume");
        if (!WebDemo.Active) (Music, MusicValue) = AddSlider("Music", "options.music");
        // Neither a phone nor a web page has windows.
        if (!MobileUi.On && !WebDemo.Active)
        {
            Window = AddStepper("WindowMode", "options.window_mode");
            Resolution = AddStepper("Resolution", "options.resolution");
        }
        Quality = AddStepper("Quality", "options.quality");
        if (WebDemo.Active) return;
        Fps = AddStepper("Fps", "options.fps");
        Background = AddStepper("Background", "options.background");
        VSync = AddToggle("VSync", "options.vsync");
    }

    OptionStepper AddStepper(string name, string key) => AddRow(name, key).Add<OptionStepper>();

    (Slider, Label) AddSlider(string name, string key)
    {
        var row = AddRow(name, key);
        var value = new Node("Value", row).Place(Anchor.Right, default, new(84, RowHeight)).Write(22, TextAlignment.MiddleRight);
        var area = new Node("Slider", row).Stretch(right: 100);
        area.Add<Picture>(catcher => catcher.Color = Color.Clear);
        var track = new Node("Track", area) { AnchorMin = Anchor.Left, AnchorMax = Anchor.Right, Size = new(-28, 12) };
        Round(track, Style.Sunken);
        var fill = new Node("Fill", track).Stretch();
        Round(fill, Style.Act);
        var handle = new Node("Handle", track) { AnchorMin = Anchor.Left, AnchorMax = Anchor.Left, Size = new(28, 28) };
        Round(handle, Style.Paper, 14);
        return (area.Add<Slider>(slider => (slider.Handle, slider.Fill, slider.Target) = (handle, fill, handle.Get<Picture>())), value);
    }

    Toggle AddToggle(string name, string key)
    {
        var box = new Node("Box", AddRow(name, key)).Place(Anchor.Left, default, new(44, 44));
        Round(box, Style.Raised, Style.SmallCorner);
        new Node("Rim", box).Stretch().Add<Picture>(rim => (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(Style.SmallCorner, 1.5f), PictureType.Sliced, Style.Muted, false));
        var mark = new Node("Mark", box).Stretch();
        mark.Write(Style.Lead, bold: true).Text = "✔";
        mark.Active = false;
        return box.Add<Toggle>(toggle => toggle.Mark = mark);
    }

    Node AddRow(string name, string key)
    {
        const float LabelWidth = 320;
        var place = NextRow();
        new Node($"{prefix}_{name}_Label", Node).Place(Anchor.TopLeft, new(Margin, -place), new(LabelWidth, RowHeight)).Write(22, TextAlignment.MiddleLeft, Style.Muted).Fit(14)
            .Node.Add<LocText>().SetKey(key);
        return new Node($"{prefix}_{name}", Node).Place(Anchor.TopRight, new(-Margin, -place), new(Width - 2 * Margin - LabelWidth - 16, RowHeight));
    }

    /// <summary>How far below the upper edge the next row lies; the panel grows with it.</summary>
    float NextRow()
    {
        var place = FirstRow + RowStep * rows++;
        Node.Size = new Vector2(Width, place + RowStep + 24);
        return place;
    }

    static void Round(Node node, Color color, float corner = 6) =>
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(corner), PictureType.Sliced, color, node.Name == "Box"));
}
