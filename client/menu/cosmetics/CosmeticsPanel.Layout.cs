using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class CosmeticsPanel
{
    const int Order = 860;

    static readonly Color InkOnGold = new(0.08f, 0.08f, 0.15f);

    Node grid = null!;
    Label title = null!;
    Label hint = null!;
    Button playmatTab = null!;
    Button sleeveTab = null!;
    Button cheerSleeveTab = null!;
    TextField search = null!;
    ScrollView listScroll = null!;

    void Build()
    {
        var box = MenuPanel.Box(MenuPanel.Layer(Node, Order, Close), new(1560, 920));
        title = MenuPanel.Line(box, "Title", 16, 44, 30, DeckShelfView.Gold, bold: true);
        hint = MenuPanel.Line(box, "Hint", 60, 28, 19, Style.Muted);
        playmatTab = AddTab(box, "PlaymatsTab", -480, "cosmetics.playmats_tab", () => ShowTab(false, false));
        sleeveTab = AddTab(box, "SleevesTab", 0, "cosmetics.sleeves_tab", () => ShowTab(true, false));
        cheerSleeveTab = AddTab(box, "CheerSleevesTab", 480, "cosmetics.cheer_sleeves_tab", () => ShowTab(true, true));
        AddSearch(box);
        AddList(box);
        MenuPanel.CloseButton(box, Close);
    }

    static Button AddTab(Node box, string name, float x, string key, Action click) =>
        new Node(name, box).Place(Anchor.Top, new(x, -100), new(420, 52)).AddButton(key, click, 19);

    void AddSearch(Node box)
    {
        search = new Node("SearchField", box).Place(Anchor.Top, new(0, -166), new(1460, 48)).AddField("cosmetics.search");
        search.Changed = _ =>
        {
            Fill();
            listScroll.VerticalPosition = 1;
        };
    }

    void AddList(Node box)
    {
        var area = new Node("Scroll", box).Place(Anchor.Top, new(0, -230), new(1520, 590));
        area.Add<Picture>(catcher => catcher.Color = Color.Clear);
        area.Add<Clip>();
        grid = new Node("Grid", area).Place(Anchor.Top, default, new(1500, 0));
        grid.Add<GridLayout>(layout => (layout.CellSize, layout.Spacing, layout.Alignment) = (new(232, 230), new(12, 12), Anchor.Top));
        grid.Add<ContentFit>();
        listScroll = area.Add<ScrollView>(view => view.Content = grid);
        listScroll.VerticalBar = area.AddScrollBar();
    }

    void ShowHeading()
    {
        foreach (var (label, key) in new[] { (title, "cosmetics.title"), (hint, cheerSleeves ? "cosmetics.cheer_sleeves_hint" : sleeves ? "cosmetics.sleeves_hint" : "cosmetics.hint") })
            (label.Text, label.Font) = (Loc.T(key), Loc.CurrentFont());
        ButtonSelectionFeedback.SetChosen(playmatTab, !sleeves);
        ButtonSelectionFeedback.SetChosen(sleeveTab, sleeves && !cheerSleeves);
        ButtonSelectionFeedback.SetChosen(cheerSleeveTab, cheerSleeves);
    }

    void AddGalleryTile(string label, bool selected, string? fullPath, string? thumb, Action choose)
    {
        var tile = new Node("CosmeticTile", grid);
        tile.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, selected ? DeckShelfView.Gold : Style.Raised));
        tile.Add<Button>().Click = choose;

        var photo = new Node("Photo", tile) { AnchorMin = new(0, 0.42f), AnchorMax = Anchor.TopRight, OffsetMin = new(5, 0), OffsetMax = new(-5, -5) };
        var picture = photo.Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget, picture.Enabled) = (true, false, false));
        if (thumb is not null) tilePictures.Push(() => CardArtBinding.Path(picture, thumb, thumbnail: true, priority: 1));

        var name = new Node("Name", tile) { AnchorMin = new(0, 0.24f), AnchorMax = new(1, 0.42f), OffsetMin = new(4, 0), OffsetMax = new(-4, 0) }
            .Write(Style.Small, color: selected ? InkOnGold : Style.Paper).Fit(10);
        (name.RichText, name.Text) = (false, label);

        var look = new Node("Preview", tile) { AnchorMin = new(0.03f, 0.02f), AnchorMax = new(0.97f, 0.24f), OffsetMin = default, OffsetMax = default }.AddButton(out var caption, 17, Style.Panel);
        caption.Text = Loc.T("cosmetics.preview");
        look.Interactable = fullPath is not null;
        look.Click = () => CosmeticPreviewView.Open(label, fullPath);
        if (selected) MarkChosen(tile);
    }

    /// <summary>A theme paints all tiles alike, so the chosen one also gets a light and a tick.</summary>
    static void MarkChosen(Node tile)
    {
        ButtonSelectionFeedback.SetChosen(tile.Get<Button>(), true);
        var mark = new Node("Chosen", tile).Place(Anchor.TopLeft, new(10, -10), new(44, 44));
        mark.Add<Picture>(disc => (disc.Sprite, disc.Type, disc.Color, disc.PointerTarget) = (SoftShape.Rectangle(22), PictureType.Sliced, DeckShelfView.Gold, false));
        new Node("Tick", mark).Stretch().Write(26, color: InkOnGold).Text = "✔";
    }
}
