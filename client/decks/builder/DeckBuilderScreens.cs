using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Builds the screens of the deck builder: the shelf, the choice of the oshi, and the other cards.</summary>
public static partial class DeckBuilderScreens
{
    const float Top = 100;
    const float ColumnHeight = 930;
    const float DetailLeft = 40, DetailWidth = 440;
    const float CenterLeft = 500, CenterWidth = 780;
    const float ListLeft = 1300, ListWidth = 590;

    /// <summary>Adds the three screens to a scene of the menus.</summary>
    public static DeckBuilderFlow AddTo(MenuScene scene)
    {
        var node = new Node("DeckBuilder", scene.Node);
        var flow = new DeckBuilderFlow { Stack = scene.Stack, Menu = scene.Menu };
        AddShelf(scene.AddScreen(MenuScreenId.DeckList, "builder.title"), flow);
        AddOshiPick(scene.AddScreen(MenuScreenId.OshiPick, "builder.title_oshi"), flow);
        AddMainDeck(scene.AddScreen(MenuScreenId.MainDeck), flow);
        flow.Zoom = AddZoom(scene.Screens);
        return node.Add(flow);
    }

    static void AddShelf(Node screen, DeckBuilderFlow flow)
    {
        flow.DeckShelf = new Node("Shelf", screen).Stretch(left: 48, bottom: 112, right: 48, top: MenuScene.HeaderHeight + 8).Add<DeckShelfView>();
        var row = new Node("Codes", screen).Place(Anchor.Bottom, new(0, 24), new(1160, 60));
        flow.CodeField = new Node("DeckCodeField", row).AddField("builder.import_hint");
        flow.CodeField.Node.Stretch(right: 260);
        flow.CodeField.Submitted = _ => flow.ImportCode();
        AddButton("Btn_Import", row, "builder.import", flow.ImportCode).Node.Place(Anchor.Right, default, new(240, 60));
    }

    static void AddOshiPick(Node screen, DeckBuilderFlow flow)
    {
        screen.Child("BtnBack")!.Get<Button>()!.Click = flow.Back;
        AddButton("Btn_Next", screen, "builder.next", flow.ContinueFromOshi, Style.Act).Node.Place(Anchor.TopRight, new(-30, -18), new(196, 56));

        flow.Oshi.Detail = AddDetail(Column(screen, "Detail", DetailLeft, DetailWidth));
        var center = Column(screen, "Center", CenterLeft, CenterWidth);
        flow.OshiBig = new Node("OshiBig", center).Place(Anchor.Center, default, new(560, 782)).Add<Picture>(art => art.PreserveAspect = true);
        flow.OshiBig.Node.Add<CardSurface25D>(surface => surface.Setup(flow.OshiBig, null));
        flow.OshiEmpty = new Node("Empty", center).Stretch(40, 40, 40, 40);
        flow.OshiEmpty.Write(Style.Lead, color: Style.Muted).Node.Add<LocText>().SetKey("builder.no_oshi");
        AddList(Column(screen, "List", ListLeft, ListWidth), flow.Oshi, FilterBarView.Groups.Colors | FilterBarView.Groups.Sets, new ListActions
        {
            All = flow.OshiListTab,
            Favorites = flow.OshiFavoritesTab,
            Filters = flow.OpenOshiFilters,
            Sort = flow.OpenOshiSort,
        });
        AddDialogs(screen, flow.Oshi, 400, flow.ResetOshiFilters, flow.CloseModals);
    }

    static void AddMainDeck(Node screen, DeckBuilderFlow flow)
    {
        MenuScene.AddBack(screen, flow.Back);
        flow.NameField = new Node("NameField", screen).AddField("builder.name_hint");
        flow.NameField.Node.Place(Anchor.TopLeft, new(CenterLeft, -18), new(CenterWidth, 56));
        (flow.NameField.Limit, flow.NameField.Label!.FontSize) = (60, 28);
        // Between these two the button for reports has its place.
        AddButton("Btn_Cosmetics", screen, "cosmetics.title", flow.OpenCosmetics).Node.Place(Anchor.TopLeft, new(ListLeft, -18), new(166, 56));
        AddButton("Btn_Save", screen, "builder.save", flow.SaveDeck, Style.Act).Node.Place(Anchor.TopRight, new(-30, -18), new(196, 56));

        flow.Main.Detail = AddDetail(Column(screen, "Detail", DetailLeft, DetailWidth));
        AddDeck(Column(screen, "Center", CenterLeft, CenterWidth), flow);
        AddList(Column(screen, "List", ListLeft, ListWidth), flow.Main,
            FilterBarView.Groups.Types | FilterBarView.Groups.Levels | FilterBarView.Groups.Colors | FilterBarView.Groups.Subtypes | FilterBarView.Groups.Limited | FilterBarView.Groups.Sets,
            new ListActions { All = flow.MainListTab, Favorites = flow.MainFavoritesTab, Filters = flow.OpenMainFilters, Sort = flow.OpenMainSort, Cheers = flow.ToggleCheers });
        flow.CheersToggle = screen.Find("Main_Cheers")?.Get<Button>();
        AddDialogs(screen, flow.Main, 640, flow.ResetMainFilters, flow.CloseModals);
    }

    /// <summary>The deck itself: ten cards in a row, the cheers below.</summary>
    static void AddDeck(Node panel, DeckBuilderFlow flow)
    {
        const float Scale = 0.94f, Cell = DeckThumbsView.ThumbH + DeckThumbsView.Gap, CardsTop = 76, CheersTop = CardsTop + 5 * Cell * Scale + 72;
        const float Width = DeckThumbsView.Columns * (DeckThumbsView.ThumbW + DeckThumbsView.Gap) - DeckThumbsView.Gap, Left = (CenterWidth - Width * Scale) / 2;
        var cards = new Node("Main", panel).Place(Anchor.TopLeft, new(Left, -CardsTop), new(Width, 5 * Cell));
        var cheers = new Node("Cheers", panel).Place(Anchor.TopLeft, new(Left, -CheersTop), new(Width, 2 * Cell));
        cards.Scale = cheers.Scale = new(Scale);
        var count = Heading("MainCount", CardsTop);
        var cheerCount = Heading("CheerCount", CheersTop);
        flow.Verdict = new Node("Verdict", panel).Place(Anchor.TopRight, new(-Left, 50 - CardsTop), new(450, 36)).Write(Style.Body, TextAlignment.MiddleRight).Fit(13);
        var hint = new Node("Hint", panel).Place(Anchor.Bottom, new(0, 36), new(Width * Scale, 30)).Write(Style.Small, color: Style.Muted).Fit(12);
        hint.Node.Add<LocText>().SetKey("builder.hint");
        // It speaks of a mouse.
        hint.Node.Active = !MobileUi.On;
        flow.Thumbs = panel.Add<DeckThumbsView>(thumbs =>
            (thumbs.MainArea, thumbs.CheerArea, thumbs.MainLabel, thumbs.CheerLabel) = (cards, cheers, count, cheerCount));

        Label Heading(string name, float below) =>
            new Node(name, panel).Place(Anchor.TopLeft, new(Left, 50 - below), new(260, 36)).Write(Style.Lead, TextAlignment.MiddleLeft, bold: true);
    }

    /// <summary>A panel from the header down to the lower edge.</summary>
    static Node Column(Node screen, string name, float left, float width)
    {
        var column = new Node(name, screen).Place(Anchor.TopLeft, new(left, -Top), new(width, ColumnHeight)).Surface(shadow: false);
        column.Add<KeepClear>();
        return column;
    }

    static Button AddButton(string name, Node parent, string key, Action click, Color? color = null) =>
        new Node(name, parent).AddButton(key, click, color: color);
}
