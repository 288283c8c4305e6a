using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

// Small buttons at the edges, wherever the screen below has room for them.
public sealed partial class QaOverlay
{
    const double Pause = 0.5;
    const float SafeMargin = 8;

    static readonly Vector2 ChipSize = new(200, 44);

    /// <summary>Where reports are taken, the best place first.</summary>
    static readonly (Vector2 Corner, Vector2 Offset)[] ReportSpots =
    [
        (Anchor.BottomLeft, new(150, 20)),
        (Anchor.TopLeft, new(16, -78)),
        (Anchor.TopRight, new(-240, -24)),
        (Anchor.BottomLeft, new(300, 90)),
        (Anchor.BottomRight, new(-260, 90)),
    ];

    Node boardSpace = null!;
    Node reportChip = null!;
    Node searchChip = null!;
    Node lifeChip = null!;
    Node fieldChip = null!;
    Label confirmed = null!;
    double nextLook;
    ScreenStack? screens;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        QaTestingToggles.Changed += PaintIfBuilt;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        QaTestingToggles.Changed -= PaintIfBuilt;
    }

    protected override void OnLateUpdate()
    {
        // The tiles between two screens cover these as well.
        boardSpace.Active = screens is not { IsTransitioning: true };
        // What flies past takes no place.
        if (Clock.UnscaledTime < nextLook || Scenes.Find<MainMenu3DStageController>() is { IsFlying: true }) return;
        nextLook = Clock.UnscaledTime + Pause;
        screens = Scenes.Find<ScreenStack>();
        PaintChips();
    }

    void BuildChips()
    {
        boardSpace = QaUi.Stage(Layer, "BoardSpace");
        boardSpace.SetAsFirstChild();
        boardSpace.Add<RoomForNotices>();
        reportChip = AddChip("Btn_Report", "qa.report_bug", ReportSpots[0].Corner, ReportSpots[0].Offset, OpenBugReport);
        searchChip = AddChip("Btn_DeckSearch", "tester.deck_search", Anchor.BottomRight, new(-160, 38), () => OpenIf(QaTestingToggles.DeckSearch, static () => QaDeckPanel.Create().Show()));
        lifeChip = AddChip("Btn_LifeEdit", "tester.life_title", Anchor.BottomRight, new(-160, 90), () => OpenIf(QaTestingToggles.LifeEdit, static () => QaLifePanel.Create().Show()));
        fieldChip = AddChip("Btn_FieldEdit", "tester.field_title", Anchor.BottomRight, new(-30, 140), () => OpenIf(QaFieldPanel.AnyEnabled, static () => QaFieldPanel.Create().Show()));
        confirmed = QaUi.Label(boardSpace, "ConfirmedEffects", "", 17, new(150, -6), new(320, 26), new(0.62f, 0.95f, 0.62f), bold: true);
        confirmed.Node.Add<Outline>(outline => (outline.Color, outline.Offset) = (Color.Black.WithAlpha(0.85f), new(1.5f, -1.5f)));
    }

    Node AddChip(string name, string key, Vector2 corner, Vector2 offset, Action click) =>
        Push(boardSpace, name, key, default, ChipSize, QaUi.Neutral, click, 17).Node.Place(corner, offset, ChipSize);

    static void OpenIf(bool allowed, Action open)
    {
        if (allowed && QaMatch.Active) open();
    }

    void PaintChips()
    {
        PlaceReportChip();
        var active = QaMatch.Active;
        searchChip.Active = active && QaTestingToggles.DeckSearch;
        lifeChip.Active = active && QaTestingToggles.LifeEdit;
        fieldChip.Active = active && QaFieldPanel.AnyEnabled;
        // While an effect moves cards on its own thread, the count stays as it was.
        if (!EffectWorker.StateIsReadable) return;
        var line = active && TesterAccess.Granted ? CardStatusMarks.DeckLine?.Invoke(QaCardMarks.NumbersOf(QaMatch.Mine)) : null;
        (confirmed.Text, confirmed.Node.Active) = (line ?? "", !string.IsNullOrEmpty(line));
    }

    void PaintIfBuilt()
    {
        if (IsShowing) PaintChips();
    }

    void PlaceReportChip()
    {
        reportChip.Active = !WebDemo.Active;
        if (WebDemo.Active) return;
        var taken = KeepClear.TakenPlaces(Node);
        if (QaMatch.State is not null && PlaceBelowRival(taken)) return;
        // The spots count from the screen's corners, and in a match from the board's. On a wide screen the others may still be free.
        var around = (Node.Rect.Size - boardSpace.Size) / 2;
        Vector2[] margins = QaMatch.State is null ? [around, default] : [default, around];
        foreach (var margin in margins)
            foreach (var (corner, offset) in ReportSpots)
            {
                reportChip.Place(corner, offset + (2 * corner - Vector2.One) * margin, ChipSize);
                if (!taken.Exists(reportChip.ScreenRect().Overlaps)) return;
            }
        reportChip.Place(ReportSpots[0].Corner, ReportSpots[0].Offset - margins[0], ChipSize);
    }

    /// <summary>In a match it hangs below the opponent's badge, and below whatever hangs there already. False when that leaves it no room.</summary>
    bool PlaceBelowRival(List<Rect> taken)
    {
        const int MostInTheWay = 3;
        if (QaMatch.Presenter?.BoardView?.Node.Find("RivalProfile") is not { IsActive: true } badge) return false;
        var above = badge.ScreenRect();
        for (var passed = 0; passed <= MostInTheWay && HangBelow(above); passed++)
        {
            var inTheWay = taken.FindAll(reportChip.ScreenRect().Overlaps);
            if (inTheWay.Count == 0) return true;
            above = above with { Y = inTheWay.Min(static rect => rect.Y) };
        }
        return false;
    }

    bool HangBelow(Rect seen)
    {
        var safe = App.Screen.SafeArea;
        if (!boardSpace.TryLocalPoint(new(seen.Max.X, seen.Y), out var corner)
            || !boardSpace.TryLocalPoint(safe.Min, out var least) || !boardSpace.TryLocalPoint(safe.Max, out var most)) return false;
        var margin = new Vector2(SafeMargin);
        corner = Vector2.Min(Vector2.Max(corner - new Vector2(0, 12), least + ChipSize + margin), most - margin);
        reportChip.Place(Anchor.Center, corner, ChipSize);
        reportChip.Pivot = Anchor.TopRight;
        reportChip.Position = corner;
        return true;
    }
}
