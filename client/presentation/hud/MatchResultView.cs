using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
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

    ResultPodium? podium;
    Node? confetti;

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
        confetti?.Active = won;
        StopRoutines();
        StartRoutine(Enter());
    }

    /// <summary>Puts both players' oshis above the heading.</summary>
    /// <param name="winner">None after a draw, or when the match was broken off.</param>
    public void ShowOshis(CardDefinition? mine, CardDefinition? theirs, PlayerSide? winner) => podium?.Show(mine, theirs, winner);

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
        new Node("Backdrop", Panel).StretchBeyond().Add<Picture>(picture => picture.Color = Style.Night.WithAlpha(0.86f));
        Box = new Node("Box", Panel) { Size = new(1100, 960) };
        Box.Add<KeepClear>();
        Rays = new Node("Rays", Box) { Position = new(0, 170), Size = new(1900, 1900) };
        Rays.Add<ResultRays>(rays => (rays.Color, rays.PointerTarget) = (Win, false));
        Glow = new Node("Glow", Box) { Position = new(0, 170), Size = new(1200, 900) }.Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (ResultPodium.Light, false));
        podium = new Node("Podium", Box) { Position = new(0, 200) }.Add<ResultPodium>();
        confetti = new Node("Confetti", Box) { Size = new(2200, 1240) };
        confetti.Add<ResultConfetti>(flakes => flakes.PointerTarget = false);

        var ribbon = new Node("Ribbon", Box) { Position = new(0, -170), Size = new(2000, 270) }.AddRibbon();
        Title = new Node("Title", ribbon).Place(Anchor.Top, new(0, -14), new(1100, 150)).Write(108, bold: true).Fit(32);
        Title.Node.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (new(0.35f, 0.16f, 0.12f), new(0, -5)));
        Detail = new Node("Detail", ribbon).Place(Anchor.Bottom, new(0, 18), new(1100, 88)).Write(30).Fit(16);
        CloseButton = new Node("Close", Box) { Position = new(0, -386), Size = new(320, 76) }.AddButton("common.close", RaiseClosed, 26, Style.Act);
        ButtonSelectionFeedback.SetAvailable(CloseButton, true);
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
