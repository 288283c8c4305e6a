using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

// What both editing screens have.
public static partial class DeckBuilderScreens
{
    const float Pad = 16;
    const float DialogWidth = CenterWidth;
    const float DialogPad = 32;

    /// <summary>The card looked at: picture and figures, what it says, and what can be done with it.</summary>
    static CardDetailView AddDetail(Node panel)
    {
        const float Width = DetailWidth - 2 * Pad, ArtWidth = 220, ArtHeight = ArtWidth / 63 * 88;
        var empty = new Node("Empty", panel).Stretch(40, 40, 40, 40);
        empty.Write(Style.Lead, color: Style.Muted).Node.Add<LocText>().SetKey("builder.nothing_selected");
        var content = new Node("Content", panel).Stretch(Pad, Pad, Pad, Pad);
        var view = new CardDetailView { Empty = empty, Content = content };

        view.Title = new Node("Title", content).Place(Anchor.TopLeft, default, new(Width, 40)).Write(28, TextAlignment.MiddleLeft, bold: true).Fit(16);
        var art = new Node("Art", content).Place(Anchor.TopLeft, new(0, -50), new(ArtWidth, ArtHeight));
        view.Art = art.Add<Picture>(picture => picture.PreserveAspect = true);
        art.Add<Button>(button => (button.Colors, button.Click) = (ChoiceLook.OnPictures, view.PressZoom));
        view.Figures = new Node("Stats", content).Place(Anchor.TopLeft, new(ArtWidth + 14, -50), new(Width - ArtWidth - 14, ArtHeight)).Write(Style.Body, TextAlignment.UpperLeft).Fit(13);
        view.Figures.LineSpacing = 1.2f;

        var page = new Node("Page", content).Stretch(bottom: 190, top: 50 + ArtHeight + 12);
        page.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Style.Sunken));
        page.Add<Clip>();
        view.BodyContent = new Node("Text", page) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(-24, 0) };
        view.Body = view.BodyContent.Write(Style.Small, TextAlignment.UpperLeft);
        page.Add<ScrollView>(scroll => (scroll.Content, scroll.VerticalBar) = (view.BodyContent, page.AddScrollBar()));

        view.ArtPrev = Row("Btn_ArtPrev", 132, 0, 0.12f, view.PressPrevArt, "◀", out _);
        view.ArtLabel = new Node("ArtLabel", content).Place(Anchor.BottomLeft, new(Width * 0.13f, 132), new(Width * 0.44f, 46)).Write(Style.Body).Fit(12);
        view.ArtNext = Row("Btn_ArtNext", 132, 0.58f, 0.7f, view.PressNextArt, "▶", out _);
        Row("Btn_Favorite", 76, 0, 0.62f, view.PressFavorite, "", out var favorite);
        Row("Btn_Products", 76, 0.64f, 1, view.PressProducts, "", out var products);
        products.Node.Add<LocText>().SetKey("menu.products");
        Row("Btn_Zoom", 132, 0.72f, 1, view.PressZoom, "", out var zoom);
        zoom.Node.Add<LocText>().SetKey("builder.zoom");
        view.Minus = Row("Btn_Minus", 0, 0, 0.49f, view.PressRemove, "", out var minus, height: 64);
        view.Plus = Row("Btn_Plus", 0, 0.51f, 1, view.PressAdd, "", out var plus, height: 64, Style.Act);
        (view.FavoriteLabel, view.MinusLabel, view.PlusLabel) = (favorite, minus, plus);
        content.Active = false;
        return panel.Add(view);

        Button Row(string name, float bottom, float from, float to, Action click, string text, out Label caption, float height = 46, Color? color = null)
        {
            var button = new Node(name, content).Place(Anchor.BottomLeft, new(Width * from, bottom), new(Width * (to - from), height)).AddButton(out caption, height > 46 ? Style.Lead : Style.Body, color);
            (caption.Text, button.Click) = (text, click);
            return button;
        }
    }

    /// <summary>The cards to choose from, with the search and the tabs above them.</summary>
    static void AddList(Node panel, DeckBuilderFlow.Side side, FilterBarView.Groups groups, ListActions actions)
    {
        var search = new Node("Search", panel).AddField("builder.search");
        (search.Node.AnchorMin, search.Node.AnchorMax, search.Node.Pivot) = (Anchor.TopLeft, Anchor.TopRight, Anchor.Top);
        (search.Node.Position, search.Node.Size) = (new(0, -Pad), new(-2 * Pad, 56));
        search.Limit = 100;

        (string Name, string Key, Action? Click, float Share)[] tabs =
        [
            ("Tab_List", "builder.all_cards", actions.All, 1), ("Tab_Favorites", "builder.favorites", actions.Favorites, 1.2f),
            ("Main_Cheers", "builder.cheers", actions.Cheers, 1), ("Btn_Filters", "builder.filters", actions.Filters, 1), ("Btn_Sort", "builder.sort", actions.Sort, 1),
        ];
        tabs = [.. tabs.Where(tab => tab.Click is not null)];
        var left = Pad;
        var unit = (panel.Width - 2 * Pad - 8 * (tabs.Length - 1)) / tabs.Sum(tab => tab.Share);
        foreach (var (name, key, click, share) in tabs)
        {
            var node = new Node(name, panel).Place(Anchor.TopLeft, new(left, -80), new(unit * share, 48));
            node.AddChoice("", Style.Body, Loc.CurrentFont(), click!);
            node.Child("Text")!.Add<LocText>().SetKey(key);
            left += unit * share + 8;
        }
        (side.ListTab, side.FavoritesTab) = (Tab("Tab_List"), Tab("Tab_Favorites"));
        (side.FilterButton, side.SortButton) = (Tab("Btn_Filters"), Tab("Btn_Sort"));

        var viewport = new Node("Viewport", panel).Stretch(4, Pad, 4, 136);
        viewport.Add<Picture>(picture => picture.Color = Color.Clear);
        viewport.Add<Clip>();
        var content = new Node("Cards", viewport);
        var nothing = new Node("NoMatches", viewport).Stretch(20, 20, 20, 20).Write(Style.Lead, color: Style.Muted);
        var scroll = viewport.Add<ScrollView>(view => (view.Content, view.VerticalBar, view.Sensitivity) = (content, viewport.AddScrollBar(8), 120));
        side.Grid = panel.Add<CardGridView>(grid => (grid.Scroll, grid.Viewport, grid.Content, grid.EmptyText) = (scroll, viewport, content, nothing));
        side.Filters = new FilterBarView { GroupsShown = groups, Search = search };

        Button? Tab(string name) => panel.Child(name)?.Get<Button>();
    }

    /// <summary>The dialogs for filters and for the order. They stand beside the list, which follows every choice.</summary>
    static void AddDialogs(Node screen, DeckBuilderFlow.Side side, float filterHeight, Action reset, Action close)
    {
        var filters = AddDialog("FilterModal", "builder.filters", filterHeight);
        side.FilterModal = filters.Get<Group>();
        var row = new Node("Chips", filters).Place(Anchor.TopLeft, new(DialogPad, -92), new(DialogWidth - 2 * DialogPad, 0));
        side.Filters!.Row = row;
        filters.Add(side.Filters);
        AddButton("Btn_Reset", filters, "builder.clear_filters", reset).Node.Place(Anchor.BottomLeft, new(DialogPad, DialogPad), new(280, 56));

        var sort = AddDialog("SortModal", "builder.sort", 92 + 6 * 78 + 18);
        side.SortModal = sort.Get<Group>();
        var rows = new Node("Rows", sort).Place(Anchor.TopLeft, new(DialogPad, -92), new(DialogWidth - 2 * DialogPad, 0));
        side.Sort = sort.Add<SortMenuView>(menu => menu.Rows = rows);

        Node AddDialog(string name, string titleKey, float height)
        {
            var dialog = new Node(name, screen).Place(Anchor.TopLeft, new(CenterLeft, -Top), new(DialogWidth, height));
            dialog.Add<Group>(group => (group.Alpha, group.BlocksPointer, group.Interactable) = (0, false, false));
            new Node("Dim", dialog).Stretch(bottom: height - ColumnHeight).Add<Picture>(veil =>
                (veil.Sprite, veil.Type, veil.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Night.WithAlpha(0.9f)));
            dialog.Surface(Style.Panel with { A = 1 });
            new Node("Title", dialog).Place(Anchor.TopLeft, new(DialogPad, -22), new(460, 48)).Write(Style.Title, TextAlignment.MiddleLeft, bold: true).Node.Add<LocText>().SetKey(titleKey);
            AddButton("Close", dialog, "common.close", close).Node.Place(Anchor.TopRight, new(-DialogPad, -22), new(160, 48));
            return dialog;
        }
    }

    /// <summary>Covers everything with one card.</summary>
    static CardZoomView AddZoom(Node layer)
    {
        const float ArtHeight = 930;
        var root = new Node("CardZoom", layer).Stretch();
        var group = root.Add<Group>(group => (group.Alpha, group.BlocksPointer, group.Interactable) = (0, false, false));
        var view = new CardZoomView { Group = group };
        // Screens of another shape leave room beside the layer.
        new Node("Veil", root).StretchBeyond().Add<Picture>(veil => veil.Color = Style.Night);
        var art = new Node("Art", root) { AnchorMin = new(0.255f, 0.53f), AnchorMax = new(0.255f, 0.53f), Size = new(ArtHeight / 88 * 63, ArtHeight) };
        view.Art = art.Add<Picture>(picture => picture.PreserveAspect = true);
        var page = new Node("Page", root).Place(Anchor.TopLeft, new(900, -Top), new(960, 830)).Surface();
        art.Add<KeepClear>();
        page.Add<KeepClear>();
        view.Info = new Node("Info", page).Stretch(24, 20, 24, 20).Write(Style.Lead, TextAlignment.UpperLeft);
        AddButton("Close", root, "common.close", view.Hide).Node.Place(Anchor.TopRight, new(-30, -18), new(196, 56));
        return root.Add(view);
    }

    /// <summary>What the buttons above a list do.</summary>
    sealed class ListActions
    {
        public required Action All { get; init; }
        public required Action Favorites { get; init; }
        public required Action Filters { get; init; }
        public required Action Sort { get; init; }
        public Action? Cheers { get; init; }
    }
}
