/*
 * Builds the log panel and fits it to the screen. Build creates the nodes and sets LogText and
 * Scroll, which the rest of the class writes to and scrolls. While the component is enabled, it
 * follows changes of language and viewport: the first renews the font, the second runs
 * LayOutForPhone, which moves and resizes the panel on phones only.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class GameLogView
{
    const float PhoneMiddle = 600;

    BoardFitter? mobileViewport;

    /// <summary>Builds the panel at its place on the board.</summary>
    public static GameLogView Create(Node board) =>
        new Node("GameLog", board).Place(Anchor.BottomLeft, BoardLayout.GameLogRect.Min, BoardLayout.GameLogRect.Size).Add<GameLogView>();

    void Build()
    {
        Node.Surface(Style.Panel.WithAlpha(0.8f));
        Node.Add<KeepClear>();
        var heading = new Node("Heading", Node) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(0, -6), Size = new(-24, 34) };
        heading.Write(Style.Small, color: Style.Muted, bold: true).Node.Add<LocText>().SetKey("board.log");
        new Node("Rule", heading) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomRight, Size = new(0, 2) }.AddRule(Style.Rim);
        var area = new Node("Scroll", Node).Stretch(16, 12, 4, 48);
        Scroll = area.Add<ScrollView>(scroll => scroll.Sensitivity = 48);
        var viewport = new Node("Viewport", area).Stretch(right: 10);
        viewport.Add<Clip>();
        var text = new Node("Text", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(-4, 0), Size = new(-8, 0) };
        LogText = text.Write(Style.Small, TextAlignment.UpperLeft, Style.Paper.WithAlpha(0.92f));
        LogText.LineSpacing = 1.12f;
        text.Add<ContentFit>();
        Scroll.Content = text;
        Scroll.VerticalBar = area.AddScrollBar();
    }

    void RefreshFont()
    {
        if (LogText is not null) LogText.Font = Loc.CurrentFont();
    }

    /// <summary>
    /// Must be paired with ForgetViewport, or the events would keep calling a disabled panel. The
    /// direct call at the end is needed because the event tells only of later changes.
    /// </summary>
    void FindViewport()
    {
        Loc.Changed += RefreshFont;
        mobileViewport = Node.GetInParents<BoardFitter>();
        if (mobileViewport is not null) mobileViewport.ViewportChanged += LayOutForPhone;
        LayOutForPhone();
    }

    void ForgetViewport()
    {
        Loc.Changed -= RefreshFont;
        if (mobileViewport is not null) mobileViewport.ViewportChanged -= LayOutForPhone;
    }

    /// <summary>On a phone the log takes the room between the screen's edge and the life cards.</summary>
    void LayOutForPhone()
    {
        if (!MobileUi.On || mobileViewport is not { HasResponsiveMobileLayout: true } viewport) return;
        viewport.RefreshViewportLayout();
        var safe = viewport.SafeAreaDesignRect;
        // The room runs from the safe area's left edge to the nearest of its right edge, the life
        // cards and 300. With a left edge at 40 and the life cards beyond 300 it is 260, so the
        // width is at most 228.8.
        var column = Math.Max(1, Math.Min(safe.Max.X, Math.Min(BoardLayout.LifeAreaRect.X, 300)) - safe.X);
        var size = new Vector2(Math.Min(420, Math.Min(safe.Width * 0.23f, column * 0.88f)), Math.Min(safe.Height * 0.4f, 680));
        var margin = Math.Min(column * 0.04f, 8);
        // Centres the panel on PhoneMiddle, then keeps it below the safe area's top and finally
        // above its bottom, which wins if both can't be met. A height of 432 gives 600 - 216 =
        // 384.
        var bottom = Math.Max(Math.Min(PhoneMiddle - size.Y / 2, safe.Max.Y - size.Y - margin), safe.Y + margin);
        Node.Place(Anchor.BottomLeft, new(safe.X + Math.Max(margin, (column - size.X) / 2), bottom), size);
    }
}
