using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardMenuView
{
    const float Width = 470;

    /// <summary>Builds the menu on a board layer of 1920 by 1080.</summary>
    public static CardMenuView Create(Node layer)
    {
        var root = new Node("CardMenu", layer).Stretch();
        var panel = new Node("Panel", root).Place(Anchor.BottomLeft, default, new(Width, 200));
        panel.Add<KeepClear>();
        // It reaches into the margin that the menu keeps from the screen's edges, to give the name some air.
        new Node("Ground", panel).Stretch(0, -8, 0, -9).Surface(Style.Panel.WithAlpha(1));
        var title = new Node("Title", panel) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(-40, 28), Position = new(0, -1) };
        var list = new Node("Options", panel).Stretch(14, 6, 14, 38);
        list.Add<ColumnLayout>(column => (column.Spacing, column.ControlWidth, column.ControlHeight, column.ExpandWidth) = (Spacing, true, true, true));
        // The light around the first action must not wash over the name.
        title.SetAsLastChild();
        return root.Add<CardMenuView>(menu =>
        {
            (menu.Panel, menu.Container) = (panel, list);
            menu.TitleText = title.Write(Style.Body, color: Style.Gold, bold: true).Fit(12);
        });
    }

    static Button NewEntry(Node list)
    {
        var row = new Node("Option", list);
        row.Add<LayoutElement>();
        var button = row.AddButton(out var caption, Style.Body);
        caption.Bold = false;
        return button;
    }
}
