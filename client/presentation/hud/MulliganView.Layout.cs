using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class MulliganView
{
    static readonly Color Allowed = new(0.24f, 0.34f, 0.58f, 0.98f);
    static readonly Color Refused = new(0.16f, 0.18f, 0.24f, 0.6f);

    Node? statusPlate;
    Group? ground;

    // What the scene supplies; built here unless it does.
    public Node? Layer { get; set; }
    public Group? OverlayGroup { get; set; }
    public Picture? Dimmer { get; set; }
    public Func<Node, CardView> CardPrefab { get; set; } = BoardCard.Create;
    public Label? StatusText { get; set; }
    public Button? KeepButton { get; set; }
    public Label? KeepLabel { get; set; }
    public Button? RedrawButton { get; set; }
    public Label? RedrawLabel { get; set; }
    public Node? RevealRow { get; set; }
    public Label? RevealLabel { get; set; }

    /// <summary>Builds the overlay over a board layer of 1920 by 1080.</summary>
    public static MulliganView Create(Node layer) => new Node("Mulligan", layer).Stretch().Add<MulliganView>();

    protected override void OnCreated()
    {
        if (Layer is null) Build();
        if (KeepButton is not null) KeepButton.Click += Keep;
        if (RedrawButton is not null) RedrawButton.Click += Redraw;
        if (KeepLabel is not null) KeepLabel.Text = Loc.T("mulligan.keep");
        if (RedrawLabel is not null) RedrawLabel.Text = Loc.T("mulligan.redraw");
        HideChoice();
        SetVisible(false);
    }

    void Build()
    {
        OverlayGroup = Node.GetOrAdd<Group>();
        Dimmer = new Node("Backdrop", Node).StretchBeyond().Add<Picture>(picture => picture.Color = Style.Night.WithAlpha(0));
        // The hand is judged on a ground of its own, not among the cards on the table.
        ground = At("Ground", 478, 7 * FloatSpacing + 80, 500).Surface(Style.Panel.WithAlpha(1), corner: 24).Add<Group>(group => group.Alpha = 0);
        RevealRow = new Node("RevealRow", Node).Stretch();
        Layer = new Node("Cards", Node).Stretch();

        statusPlate = At("Status", 396, 1100, 64).AddRibbon();
        statusPlate.Active = false;
        StatusText = new Node("Text", statusPlate).Stretch(32, 8, 32, 8).Write(26).Fit(16);
        RevealLabel = At("RevealLabel", 1000, 900, 40).Write(Style.Lead, color: Style.Warn, bold: true).Fit(16);
        RevealLabel.Node.Active = false;

        KeepButton = At("Mulligan_Keep", 300, 320, 80, -175).AddButton(out var keep, 28, Style.Act);
        RedrawButton = At("Mulligan_Redraw", 300, 320, 80, 175).AddButton(out var redraw, 28);
        (KeepLabel, RedrawLabel) = (keep, redraw);
        // Large enough for a finger, and both alike.
        foreach (var button in new[] { KeepButton, RedrawButton }) button.Node.Add<MobileUiElement>(known => known.ButtonApplied = true);
    }

    Node At(string name, float y, float width, float height, float x = 0) => new(name, Node)
    {
        AnchorMin = Anchor.Bottom,
        AnchorMax = Anchor.Bottom,
        Position = new(x, y),
        Size = new(width, height),
    };

    void SetVisible(bool on)
    {
        CardPreviewView.RaiseOverlays(on);
        if (OverlayGroup is not null) (OverlayGroup.Alpha, OverlayGroup.BlocksPointer, OverlayGroup.Interactable) = (on ? 1 : 0, on, on);
    }

    /// <param name="top">The upper edge of the revealed cards.</param>
    void ShowReveal(string text, float top)
    {
        if (RevealLabel is null) return;
        RevealLabel.Node.Position = RevealLabel.Node.Position with { Y = top + 30 };
        RevealLabel.Node.Active = true;
        (RevealLabel.Text, RevealLabel.Font) = (text, Loc.CurrentFont());
    }

    void HideReveal()
    {
        if (RevealLabel is not null) RevealLabel.Node.Active = false;
    }

    static void ShowButton(Button? button, Label? label, bool allowed)
    {
        if (button is null) return;
        button.Node.Active = true;
        button.Interactable = allowed;
        ButtonSelectionFeedback.SetAvailable(button, allowed);
        if (label is not null) label.Color = Color.White.WithAlpha(allowed ? 1 : 0.35f);
        if (button.Target is Picture picture) picture.Color = allowed ? Allowed : Refused;
    }
}
