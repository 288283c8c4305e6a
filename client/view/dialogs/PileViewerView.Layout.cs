using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class PileViewerView
{
    const int Columns = 9;
    const float CardGap = 12;
    const float Side = 28;
    const float Head = 76;
    const float Foot = 22;
    const float Tallest = 560;

    /// <summary>Builds the viewer on a board layer of 1920 by 1080, closed.</summary>
    public static PileViewerView Create(Node layer)
    {
        var root = new Node("PileViewer", layer).Stretch();
        var panel = new Node("Panel", root).Place(Anchor.Center, new(40, 60), new(Columns * (CardW + CardGap) - CardGap + 2 * Side, Tallest)).Surface(Style.Panel with { A = 0.985f });
        panel.Add<KeepClear>();
        var title = new Node("Title", panel) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(-200, 40), Position = new(-72, -18) };
        var close = new Node("Close", panel).Place(Anchor.TopRight, new(-18, -16), new(132, 42)).AddButton(out var caption, Style.Body);
        caption.Node.Add<LocText>(text => text.SetKey("common.close"));
        var area = new Node("Area", panel).Stretch(Side, Foot, Side, Head);
        area.Add<Clip>();
        area.Add<Picture>(picture => picture.Color = Color.Clear);
        var content = new Node("Content", area) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        content.Add<GridLayout>(grid => (grid.CellSize, grid.Spacing) = (new(CardW, CardH), new(CardGap, CardGap)));
        content.Add<ContentFit>();
        var bar = new Node("Margin", panel).Stretch(0, Foot, 4, Head).AddScrollBar();
        area.Add<ScrollView>(scroll => (scroll.Content, scroll.VerticalBar) = (content, bar)).VerticalPosition = 1;
        panel.Active = false;
        return root.Add<PileViewerView>(viewer =>
        {
            (viewer.Panel, viewer.Content, viewer.CloseButton) = (panel, content, close);
            viewer.Title = title.Write(Style.Lead, TextAlignment.MiddleLeft, Style.Gold, bold: true).Fit(Style.Small);
            close.Click = viewer.Close;
        });
    }

    /// <summary>A small pile covers no more of the board than it needs.</summary>
    void FitPanel(int cards)
    {
        var rows = (cards + Columns - 1) / Columns;
        if (Panel is not null) Panel.Height = MathF.Min(Tallest, Head + rows * (CardH + CardGap) - CardGap + Foot);
    }
}
