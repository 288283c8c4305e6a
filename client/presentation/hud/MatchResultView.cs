using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Tells the player how the match ended, until the player closes it.</summary>
public sealed class MatchResultView : Component
{
    const float GrowSeconds = 0.45f;
    const float ButtonGap = 24;
    const string DownloadName = "DownloadFull";

    static readonly Color Win = new(0.98f, 0.86f, 0.5f);
    static readonly Color Lose = new(1, 0.62f, 0.72f);

    public event Action? Closed;

    /// <summary>Opens the page where the whole game can be had.</summary>
    public static Action? OpenDownloadPage { get; set; }

    // What the scene supplies; built here unless it does.
    public Node? Panel { get; set; }
    public Group? Group { get; set; }
    public Node? Box { get; set; }
    public Picture? Glow { get; set; }
    public Node? Rays { get; set; }
    public Label? Title { get; set; }
    public Label? Detail { get; set; }
    public Button? CloseButton { get; set; }
    public Button? DownloadButton { get; private set; }

    public bool IsShowing => Panel is { Active: true };

    /// <summary>Builds the overlay over a board layer of 1920 by 1080.</summary>
    public static MatchResultView Create(Node layer) => new Node("MatchResult", layer).Stretch().Add<MatchResultView>();

    public void Show(string heading, string reason, bool won)
    {
        if (Panel is null) Build();
        Panel!.Active = true;
        Panel.SetAsLastChild();
        if (WebDemo.Active && OpenDownloadPage is not null) AddDownloadButton();
        var color = won ? Win : Lose;
        if (Title is not null) (Title.Text, Title.Color, Title.Font) = (heading, color, Loc.CurrentFont());
        if (Detail is not null) (Detail.Text, Detail.Font) = (reason, Loc.CurrentFont());
        if (Glow is not null) Glow.Color = color.WithAlpha(0);
        if (Rays is not null) Rays.Active = won;
        StopRoutines();
        StartRoutine(Enter());
    }

    public void Hide()
    {
        if (Panel is not null) Panel.Active = false;
    }

    public void RaiseClosed() => Closed?.Invoke();

    protected override void OnCreated()
    {
        if (Panel is null) Build();
    }

    IEnumerator Enter()
    {
        for (var elapsed = 0f; elapsed < GrowSeconds;)
        {
            elapsed += Clock.UnscaledDelta;
            var share = Math.Clamp(elapsed / GrowSeconds, 0, 1);
            var eased = Motion.Smooth(share);
            Pose(eased, 0.86f + 0.14f * eased + 0.06f * MathF.Sin(MathF.PI * share), 0.55f * eased);
            if (elapsed < GrowSeconds) yield return null;
        }
        Pose(1, 1, 0.55f);
        for (var pulse = 0f; ;)
        {
            yield return null;
            pulse += Clock.UnscaledDelta;
            Shine(0.45f + 0.18f * MathF.Sin(2.2f * pulse));
        }
    }

    void Pose(float alpha, float scale, float light)
    {
        if (Group is not null) Group.Alpha = alpha;
        if (Box is not null) Box.Scale = new(scale, scale, 1);
        Shine(light);
    }

    void Shine(float alpha)
    {
        if (Glow is not null) Glow.Color = Glow.Color.WithAlpha(alpha);
    }

    void Build()
    {
        Panel = new Node("ResultPanel", Node).Stretch();
        Group = Panel.Add<Group>();
        new Node("Backdrop", Panel).Stretch(-600, -600, -600, -600).Add<Picture>(picture => picture.Color = Style.Night.WithAlpha(0.78f));
        Box = new Node("Box", Panel) { Size = new(880, 420) };
        Rays = new Node("Rays", Box) { Size = new(1900, 1900) };
        Rays.Add<ResultRays>(rays => (rays.Color, rays.PointerTarget) = (Win, false));
        Glow = new Node("Glow", Box).Stretch(-110, -110, -110, -110).Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.PointerTarget) = (SoftShape.Rectangle(60, 90), PictureType.Sliced, false));
        new Node("Surface", Box).Stretch().Surface(Style.Panel.WithAlpha(1), corner: 24);
        Title = new Node("Title", Box) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(0, -56), Size = new(-96, 110) }
            .Write(Style.Display, bold: true).Fit(32);
        Detail = new Node("Detail", Box) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(0, -180), Size = new(-128, 100) }
            .Write(26, color: Style.Paper.WithAlpha(0.85f)).Fit(16);
        CloseButton = new Node("Close", Box) { AnchorMin = Anchor.Bottom, AnchorMax = Anchor.Bottom, Pivot = Anchor.Bottom, Position = new(0, 48), Size = new(300, 72) }
            .AddButton(out var caption, 26);
        caption.Node.Add<LocText>().SetKey("common.close");
        CloseButton.Click = RaiseClosed;
        Menu.ButtonSelectionFeedback.SetAvailable(CloseButton, true);
        Panel.Active = false;
    }

    void AddDownloadButton()
    {
        if (DownloadButton is not null || CloseButton?.Node is not { } close) return;
        var width = close.Width + 110;
        var node = new Node(DownloadName, close.Parent)
        {
            AnchorMin = close.AnchorMin,
            AnchorMax = close.AnchorMax,
            Pivot = close.Pivot,
            Position = close.Position,
            Size = new(width, close.Height),
        };
        DownloadButton = node.AddButton(out var caption, 26);
        DownloadButton.Click = () => OpenDownloadPage?.Invoke();
        caption.Node.Stretch(14, 0, 14, 0);
        caption.MinSize = 16;
        caption.Node.Add<LocText>().SetKey("web.download_full");
        var middle = close.Position.X;
        close.Position = close.Position with { X = middle - (width + ButtonGap) / 2 };
        node.Position = node.Position with { X = middle + (close.Width + ButtonGap) / 2 };
    }
}
