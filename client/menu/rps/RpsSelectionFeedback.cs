using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Lifts a sign that is pointed at or picked, and outlines it.</summary>
public sealed class RpsSelectionFeedback : Component
{
    const string ArtworkName = "RpsChoiceArtwork";
    const float PressedScale = 0.96f;
    const float RaisedScale = 1.11f;
    const float Rise = 7;
    const float Quickness = 18;

    static readonly Color Gold = new(1, 0.79f, 0.32f, 0.7f);
    static readonly Color Cyan = new(0.2f, 0.76f, 1, 0.65f);

    Button? button;
    Node? artwork;
    Outline? glow;
    bool hovering;
    bool pressing;
    bool focused;
    bool picked;
    float scale = 1;

    /// <summary>Gives a button this feedback. Its picture moves onto a node of its own, so that the button takes taps where it always did.</summary>
    public static RpsSelectionFeedback Attach(Button button)
    {
        if (button.Get<RpsSelectionFeedback>() is { } known) return known;
        return button.Node.Add<RpsSelectionFeedback>(feedback =>
        {
            feedback.button = button;
            if (button.Target is Picture image) feedback.TakeOver(image);
        });
    }

    public void SetPicked(bool on) => picked = on;

    protected override void OnPointerEnter(PointerEvent pointer) => hovering = true;

    protected override void OnPointerExit(PointerEvent pointer) => hovering = pressing = false;

    protected override void OnPress(PointerEvent pointer) => pressing = button?.Interactable == true;

    protected override void OnRelease(PointerEvent pointer) => pressing = false;

    protected override void OnSelected() => focused = true;

    protected override void OnDeselected() => pressing = focused = false;

    protected override void OnDisabled()
    {
        hovering = pressing = focused = picked = false;
        scale = 1;
        Show(highlighted: false);
    }

    protected override void OnLateUpdate()
    {
        if (button is null) return;
        var usable = button.Interactable;
        var highlighted = picked || (hovering || focused) && usable;
        var target = pressing && usable ? PressedScale : highlighted ? RaisedScale : 1;
        scale += (target - scale) * Math.Clamp(1 - MathF.Exp(-Quickness * Clock.UnscaledDelta), 0, 1);
        if (MathF.Abs(scale - target) < 0.0005f) scale = target;
        Show(highlighted);
    }

    void Show(bool highlighted)
    {
        if (!artwork.IsAlive()) return;
        artwork.Scale = new(scale);
        artwork.Position = new(0, highlighted ? Rise : 0);
        glow!.Enabled = highlighted;
        glow.Color = picked ? Gold : Cyan;
    }

    void TakeOver(Picture old)
    {
        artwork = new Node(ArtworkName, old.Node).Stretch();
        var image = artwork.Add<Picture>(image => (image.Sprite, image.Color, image.PreserveAspect, image.PointerTarget) = (old.Sprite, old.Color, true, false));
        artwork.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (new(0.01f, 0.02f, 0.07f, 0.7f), new(3, -5)));
        glow = artwork.Add<Outline>(outline => (outline.Color, outline.Offset) = (Cyan.WithAlpha(0), new(1.5f)));
        (old.Sprite, old.Color, old.PointerTarget) = (null, Color.Clear, true);
        button!.Target = image;
    }
}
