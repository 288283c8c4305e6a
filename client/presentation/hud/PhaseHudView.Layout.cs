using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class PhaseHudView
{
    static readonly Vector2 DesktopSize = new(224, 248);

    Phase? phase;
    Label? following;
    Picture[] steps = [];

    /// <summary>The board's fitting, which the phone layout follows.</summary>
    public BoardFitter? MobileViewport { get; set; }

    /// <summary>Builds the panel at its place on the board.</summary>
    public static PhaseHudView Create(Node board) =>
        new Node("PhaseHud", board).Place(Anchor.BottomLeft, BoardLayout.PhaseHudRect.Center - DesktopSize / 2, DesktopSize).Add<PhaseHudView>();

    void Build()
    {
        Node.Surface().Add<KeepClear>();
        TurnText = Line("Turn", 14, 28).Write(18);
        PhaseText = Line("Phase", 40, 34).Write(Style.Lead, bold: true).Fit(14);
        TimerText = Line("Clock", 92, 62).Write(46, bold: true);
        if (!MobileUi.On) BuildSteps();

        var button = new Node("Btn_NextPhase", Node) { AnchorMax = Anchor.BottomRight, AnchorMin = Anchor.BottomLeft, Pivot = Anchor.Bottom, Position = new(0, 14), Size = new(-28, 72) };
        NextPhase = button.AddButton(out var caption, 22);
        NextPhase.Click = RaiseNextPhase;
        caption.Text = Loc.T("board.next_phase");
        following = new Node("Following", button) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomRight, Pivot = Anchor.Bottom, Position = new(0, 8), Size = new(-16, 22) }
            .Write(Style.Small, color: Style.Paper.WithAlpha(0.8f)).Fit(11);
    }

    /// <summary>One bar for each phase of a turn.</summary>
    void BuildSteps()
    {
        var (track, count) = (Line("Steps", 80, 6), BoardLayout.PhaseNames.Count);
        steps = [.. Enumerable.Range(0, count).Select(i => new Node("Step", track) { Position = new(30 * (i - (count - 1) / 2f), 0), Size = new(25, 6) }.Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(3), PictureType.Sliced, Style.Rim, false)))];
    }

    Node Line(string name, float top, float height) =>
        new(name, Node) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(0, -top), Size = new(-20, height) };

    void ShowWhatFollows(Phase shown)
    {
        phase = shown;
        for (var i = 0; i < steps.Length; i++) steps[i].Color = i > (int)shown ? Style.Rim : Accent.WithAlpha(i == (int)shown ? 1 : 0.4f);
        ShowWhatFollows();
    }

    /// <summary>Names the phase that a click on the button leads to, when it leads to one.</summary>
    void ShowWhatFollows()
    {
        // A phone's button has room for one line only.
        if (MobileUi.On || following is null || NextPhase?.Node.Child("Label") is not { } caption) return;
        var leadsOn = myTurn == true && NextPhase.Interactable && phase is { } now && now < Phase.End && caption.Get<Label>()!.Text == Loc.T("board.next_phase");
        following.Node.Active = leadsOn;
        following.Text = leadsOn ? $"▶ {LabelFor(phase!.Value + 1)}" : "";
        caption.OffsetMin = caption.OffsetMin with { Y = leadsOn ? 26 : 5 };
    }

    void FindViewport()
    {
        MobileViewport = Node.GetInParents<BoardFitter>();
        if (MobileViewport is null) return;
        MobileViewport.ViewportChanged += LayOutForPhone;
        LayOutForPhone();
    }

    void ForgetViewport()
    {
        if (MobileViewport is not null) MobileViewport.ViewportChanged -= LayOutForPhone;
    }

    void LayOutForPhone()
    {
        if (!MobileUi.On || MobileViewport is not { HasResponsiveMobileLayout: true } viewport) return;
        viewport.RefreshViewportLayout();
        var safe = viewport.SafeAreaDesignRect;
        var size = new Vector2(Math.Min(0.15f * safe.Width, 220), Math.Min(0.24f * safe.Height, 190));
        var middle = Math.Max(BoardLayout.StageLineY, safe.Y + size.Y / 2);
        if (middle == BoardLayout.StageLineY) middle = Math.Min(middle, safe.Y + safe.Height - size.Y / 2);
        Node.Place(Anchor.BottomLeft, new(safe.X + safe.Width - size.X - 8, middle - size.Y / 2), size);

        if (NextPhase is not null)
        {
            (NextPhase.Node.Width, NextPhase.Node.Height, NextPhase.Node.Position) = (size.X - 24, 60, new(0, 10));
            NextPhase.Node.GetOrAdd<MobileUiElement>().ButtonApplied = true;
            if (NextPhase.Node.GetInChildren<Label>(includeInactive: true) is { } caption) ButtonCaptionLayout.FitLabel(caption);
        }
        foreach (var (text, top, height) in new[] { (TurnText, 10f, 22f), (PhaseText, 32, 28), (TimerText, 58, 46) })
        {
            if (text is null) continue;
            (text.Node.Width, text.Node.Height, text.Node.Position) = (size.X - 56, height, new(0, -top));
            text.Alignment = TextAlignment.MiddleCenter;
            if (!text.BestFit) text.Fit(12);
        }
    }
}
