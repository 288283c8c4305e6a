using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class CommunityProgressView
{
    const string Frame = "Community/progress-frame";

    static readonly Color Ground = new(0.07f, 0.04f, 0.14f, 0.98f);
    static readonly Color Ink = new(1, 0.96f, 1);

    Node panel = null!;
    Node fill = null!;
    Node light = null!;
    Picture comet = null!;
    Label goal = null!;
    Label caption = null!;
    Label milestone = null!;

    void Build()
    {
        panel = new Node("CommunityProgress", Node) { Pivot = Anchor.Top, Size = new(640, 126) };
        var frame = BuiltInAssets.Sprite(Frame);
        if (frame is null) Log.Warning("[CommunityProgress] Missing UI sprite: Resources/" + Frame);
        Paint(panel, frame is null ? Ground : Color.White, frame);
        var track = new Node("Track", panel).Span(0.045f, 0.523f, 0.825f, 0.632f);
        fill = new Node("Fill", track).Span(0, 0, 0, 1);
        Paint(fill, new(0.24f, 0.75f, 1));

        var clip = new Node("LightClip", fill).Stretch();
        clip.Add<Clip>();
        light = new Node("TravelingLight", clip) { AnchorMin = Anchor.Left, AnchorMax = Anchor.Left, Size = new(40, 24), Rotation = Rotation.Z(-18) };
        Paint(light, new(0.85f, 1, 1, 0.8f), MenuSkin.Glow);
        var head = new Node("Comet", fill) { AnchorMin = Anchor.Right, AnchorMax = Anchor.Right, Size = new(38) };
        comet = Paint(head, new(0.5f, 0.9f, 1, 0.8f), MenuSkin.Glow);
        Paint(new("StarVertical", head) { Size = new(4, 30) }, Color.White);
        Paint(new("StarHorizontal", head) { Size = new(30, 4) }, Color.White);
        Paint(new("StarCore", head) { Size = new(11), Rotation = Rotation.Z(45) }, Color.White);

        goal = new Node("Goal", panel).Span(0.065f, 0.67f, 0.8f, 0.96f).Write(Style.Body, color: Style.Gold, bold: true);
        caption = Write(new Node("ProgressCaption", panel).Span(0.065f, 0.08f, 0.8f, 0.38f), 27, bold: true);
        caption.HorizontalOverflow = HorizontalOverflow.Overflow;
        Write(new Node("SurpriseSymbol", panel).Span(0.86f, 0.4f, 0.945f, 0.8f), 36, bold: true).Text = "?";
        milestone = Write(new Node("SurpriseLabel", panel).Span(0.82f, 0.08f, 0.985f, 0.34f), 22, bold: false).Fit(12);
    }

    static Picture Paint(Node node, Color color, Sprite? sprite = null) =>
        node.Add<Picture>(picture => (picture.Sprite, picture.Color, picture.PointerTarget) = (sprite, color, false));

    static Label Write(Node node, float size, bool bold)
    {
        node.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (Color.Black.WithAlpha(0.85f), new(0, -1)));
        return node.Write(size, color: Ink, bold: bold);
    }
}
