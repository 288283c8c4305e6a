using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class MatchReplayView
{
    const float SmallestText = 11;
    const float ScrollStep = 32;

    static readonly Color Backdrop = new(0.015f, 0.018f, 0.035f, 0.99f);
    static readonly Color LogColor = new(0.04f, 0.045f, 0.075f);
    static readonly Color TrackColor = new(0.1f, 0.12f, 0.2f);
    static readonly Color HandleColor = new(0.93f, 0.8f, 0.43f);
    static readonly Color ButtonColor = new(0.16f, 0.17f, 0.28f);

    Label title = null!;
    Label log = null!;
    Node board = null!;
    Slider position = null!;

    public void Build(MatchReplay recorded)
    {
        (replay, cursor) = (recorded, new(recorded, recorded.Catalog));
        selected = replay.Shared ? 0 : Spectator;
        Node.Add<Picture>(picture => picture.Color = Backdrop);
        title = Write(Area(Node, "Title", 0.03f, 0.91f, 0.78f, 0.98f), 24);
        // Its words end before its line does.
        Area(title.Node, "Words", 0, 0, 0.85f, 1).Add<KeepClear>();
        var table = Area(Node, "Table", 0.015f, 0.165f, 0.716f, 0.9f).Surface(LogColor, shadow: false);
        table.Add<KeepClear>();
        Area(table, "Seam", 0, 0.5f, 1, 0.502f).AddRule();
        board = Area(Node, "Board", 0.025f, 0.17f, 0.7f, 0.89f);
        Area(Node, "LogFrame", 0.724f, 0.165f, 0.98f, 0.9f).Surface(LogColor, shadow: false).Add<KeepClear>();
        log = Scrolling(Area(Node, "Log", 0.73f, 0.17f, 0.97f, 0.87f), "LogContent", 18, LogColor);

        var track = Area(Node, "Position", 0.03f, 0.035f, 0.69f, 0.065f);
        Fill(track, TrackColor);
        var handle = new Node("Handle", track) { AnchorMin = new(0, 0), AnchorMax = new(0, 1), Size = new(20, 0) };
        Fill(handle, HandleColor);
        position = track.Add<Slider>(slider => (slider.WholeNumbers, slider.Max, slider.Handle) = (true, replay.Frames.Count - 1, handle));
        position.Changed = index => Seek((int)index);

        AddButton("Cerrar", "replay.close", 0.9f, 0.93f, Close);
        AddButton("◀ Turno", "replay.turn_back", 0.02f, 0.1f, () => Turn(-1));
        AddButton("◀", null, 0.14f, 0.1f, () => Seek(cursor.Index - 1));
        AddButton("▶ / Pausa", "replay.play", 0.26f, 0.1f, TogglePlaying);
        AddButton("▶", null, 0.38f, 0.1f, () => Seek(cursor.Index + 1));
        AddButton("Turno ▶", "replay.turn_on", 0.5f, 0.1f, () => Turn(1));
        AddButton("Velocidad", "replay.speed", 0.62f, 0.1f, ChangeSpeed);
        AddButton("Perspectiva", "replay.perspective", 0.74f, 0.1f, ChangePerspective);
        AddButton("Compartir", "replay.share", 0.86f, 0.1f, Share);
        AddButton("Exportar privado", "replay.export", 0.74f, 0.025f, ExportPrivate);
        AddButton("Importar", "replay.import", 0.86f, 0.025f, Import);
        Render();
    }

    /// <param name="name">Under this name others find the button; without a key it is also the caption.</param>
    void AddButton(string name, string? key, float x, float y, Action click)
    {
        var button = Area(Node, name, x, y, Math.Min(x + 0.115f, 0.98f), y + 0.046f).AddButton(out var label, 16, ButtonColor);
        label.Text = key is null ? name : Loc.T(key);
        button.Click = click;
    }

    /// <summary>A rectangle between shares of its parent's width and height.</summary>
    static Node Area(Node parent, string name, float left, float bottom, float right, float top) =>
        new(name, parent) { AnchorMin = new(left, bottom), AnchorMax = new(right, top), Size = default };

    static void Fill(Node node, Color color) =>
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, color));

    static Label Write(Node node, float size, string text = "")
    {
        var label = node.Write(size, TextAlignment.MiddleLeft, Color.White).Fit(SmallestText);
        (label.Text, label.RichText) = (text, false);
        return label;
    }

    /// <summary>A long text in a window of its own.</summary>
    static Label Scrolling(Node window, string name, float size, Color? color)
    {
        if (color is { } fill) Fill(window, fill);
        window.Add<Clip>();
        var content = new Node(name, window) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = default, Size = new(-16, 0) };
        var label = content.Write(size, TextAlignment.UpperLeft, Color.White);
        label.VerticalOverflow = VerticalOverflow.Overflow;
        content.Add<ContentFit>();
        window.Add<ScrollView>(scroll => (scroll.Content, scroll.Sensitivity) = (content, ScrollStep));
        return label;
    }
}
