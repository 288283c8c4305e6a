using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class CosmeticPreviewView
{
    const int Order = 880;

    Node safe = null!;
    Node viewport = null!;
    Node picture = null!;
    Picture art = null!;
    Label title = null!;
    Label status = null!;
    Label zoomText = null!;
    Button zoomIn = null!;
    Button zoomOut = null!;
    Button reset = null!;
    ArtworkCreditView credits = null!;

    void Build()
    {
        MenuPanel.Layer(Node, Order, close: null, darkness: 0.85f);
        safe = new Node("SafeArea", Node).Stretch();
        var box = new Node("Box", safe).Stretch(24, 18, 24, 18);
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);
        title = new Node("Title", box) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, OffsetMin = new(40, -70), OffsetMax = new(-440, -18) }
            .Write(26, TextAlignment.MiddleLeft, DeckShelfView.Gold, bold: true).Fit(16);
        title.RichText = false;
        new Node("Close", box).Place(Anchor.TopRight, new(-24, -12), new(176, 52)).AddButton("common.close", Close, 22);
        credits = ArtworkCreditView.Create(box, Anchor.Top, new(0, -116), 900);

        viewport = new Node("Viewport", box).Stretch(30, 142, 30, 164);
        viewport.Add<Picture>(ground => ground.Color = Style.Night);
        viewport.Add<Clip>();
        viewport.Add<KeepClear>();
        picture = new Node("Image", viewport);
        art = picture.Add<Picture>(image => (image.PreserveAspect, image.PointerTarget) = (true, false));

        var controls = new Node("Controls", box) { AnchorMin = Anchor.Bottom, AnchorMax = Anchor.Bottom, Position = new(0, 96), Size = new(760, 56) };
        zoomOut = AddControl(controls, "ZoomOut", -285, 110, "−", () => SetZoom(zoom - Step));
        zoomText = new Node("Zoom", controls) { Position = new(-135, 0), Size = new(130, 56) }.Write(23, bold: true);
        zoomIn = AddControl(controls, "ZoomIn", 15, 110, "+", () => SetZoom(zoom + Step));
        reset = AddControl(controls, "Reset", 245, 280, null, ResetView);
        reset.Node.Child("Label")!.Add<LocText>().SetKey("cosmetics.reset_view");
        status = new Node("Status", box) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomRight, OffsetMin = new(30, 12), OffsetMax = new(-30, 57) }.Write(19, color: Style.Muted);
        status.Node.Add<KeepClear>();
    }

    static Button AddControl(Node controls, string name, float x, float width, string? sign, Action click)
    {
        var button = new Node(name, controls) { Position = new(x, 0), Size = new(width, 56) }.AddButton(out var caption, 22);
        if (sign is not null) caption.Text = sign;
        button.Click = click;
        return button;
    }
}
