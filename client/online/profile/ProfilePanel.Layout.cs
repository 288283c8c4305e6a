using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class ProfilePanel
{
    const int LongestSearch = 60;
    const int PillHeight = 104;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);
    static readonly Color Cyan = new(0, 0.9f, 1);
    static readonly Color Veil = Color.Black.WithAlpha(0.8f);

    Node root = null!;
    Node box = null!;
    Node picker = null!;
    Node grid = null!;
    ProfileBoxView preview = null!;
    Label fanTitle = null!;
    Label biography = null!;
    Label friendsName = null!;
    Label status = null!;
    Label pickerTitle = null!;
    Label pageLabel = null!;
    Label saveStatus = null!;
    TextField searchField = null!;
    ScrollView pickerScroll = null!;
    Button previousPage = null!;
    Button nextPage = null!;
    Button saveButton = null!;
    readonly Stack<Action> tilePictures = [];

    void Build()
    {
        root = new Node("ProfilePanel", home).Stretch();
        root.Active = false;
        root.Add<Picture>(picture => picture.Color = Color.Clear);
        box = new Node("Box", root) { Size = new(1920, 1080) };
        BuildHead();
        BuildWidgets();
        BuildShowcase();
        status = new Node("Status", root).Write(Style.Body, color: Gold).Fit(13);
        PlaceToast();
        BuildPicker();
    }

    void BuildHead()
    {
        var back = new Node("BtnBack", box).Place(Anchor.TopLeft, new(28, -20), new(150, 52));
        Dress(back, "btn_back.png", new(48), PillHeight / 52f, Style.Raised);
        back.Add<Button>().Click = () => Close(keepBackground: false);
        Caption(back, "BackText", 20, "profile.ui.back");
        new Node("PresTitle", box).Place(Anchor.TopLeft, new(196, -20), new(290, 52)).Write(Style.Lead, TextAlignment.MiddleLeft, bold: true).Fit(14)
            .Node.Add<LocText>().SetKey("profile.ui.introduction");

        preview = ProfileBoxView.Build(box, Anchor.TopLeft, new(28, -86), 0.8f);
        (preview.Button.Interactable, preview.Button.ShowsState) = (false, false);
        var fans = new Node("FanTitleBox", box).Place(Anchor.TopLeft, new(28, -262), new(448, 40));
        Dress(fans, "btn_pill_dark.png", new(48), PillHeight / 40f, Style.Panel);
        fanTitle = new Node("FanText", fans).Stretch(20, 2, 20, 2).Write(17).Fit(11);

        Pill(box, "BtnSelectFan", new(28, -312), new(448, 50), bright: true, "profile.ui.pick_oshi", () => OpenPicker(Tab.Oshi, resetPosition: false));
        Pill(box, "BtnAvatar", new(28, -370), new(218, 46), bright: false, "profile.ui.avatar", () => OpenPicker(Tab.Avatar, resetPosition: false));
        Pill(box, "BtnFrame", new(258, -370), new(218, 46), bright: false, "profile.ui.frame", () => OpenPicker(Tab.Frame, resetPosition: false));
        Pill(box, "BtnBackground", new(28, -424), new(218, 46), bright: false, "profile.ui.background", () => OpenPicker(Tab.Background, resetPosition: false));
        Pill(box, "BtnCopyCode", new(258, -424), new(218, 46), bright: true, "profile.ui.copy_profile", CopyTag);
    }

    void BuildWidgets()
    {
        var bio = Widget("BioWidget", 20, 230, "profile.ui.introduction");
        biography = new Node("Content", bio).Place(Anchor.Top, new(0, -70), new(190, 320)).Write(15, TextAlignment.UpperLeft).Fit(11);
        (biography.RichText, biography.VerticalOverflow) = (false, VerticalOverflow.Truncate);
        Pill(bio, "BtnEditBio", new(15, -418), new(200, 44), bright: true, "profile.ui.edit_bio", EditPresentation);
        var friends = Widget("FriendsWidget", 262, 240, "profile.ui.friends");
        friendsName = new Node("Content", friends).Place(Anchor.Top, new(0, -70), new(200, 270)).Write(18, TextAlignment.UpperCenter, Style.Muted);
        friendsName.RichText = false;
        if (openAccounts is not null) Pill(friends, "BtnAccounts", new(20, -364), new(200, 44), bright: false, "profile.ui.accounts", openAccounts);
        Pill(friends, "BtnOpenFriends", new(20, -418), new(200, 44), bright: true, "profile.ui.open_friends", OpenFriends);
    }

    Node Widget(string name, float x, float width, string key)
    {
        var widget = new Node(name, box).Place(Anchor.TopLeft, new(x, -525), new(width, 480));
        Dress(widget, "frame_widget.png", new(44), 1.6f, Style.Panel);
        new Node("Title", widget).Place(Anchor.Top, new(0, -20), new(width - 48, 34)).Write(Style.Body, bold: true).Fit(12).Node.Add<LocText>().SetKey(key);
        return widget;
    }

    void BuildPicker()
    {
        picker = new Node("PickerModal", root).Stretch();
        picker.Active = false;
        picker.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.75f));
        var window = Window(picker, new(1100, 750));
        pickerTitle = new Node("Title", window).Place(Anchor.Top, new(0, -18), new(900, 44)).Write(28, bold: true).Fit(18);

        searchField = Field(window, "SearchField", new(1000, 44), 20, multiline: false);
        searchField.Node.Place(Anchor.Top, new(0, -70), new(1000, 44));
        searchField.Limit = LongestSearch;
        searchField.Changed = _ => SearchAgain();
        searchField.Placeholder = new Node("Placeholder", searchField.Node).Stretch(18, 0, 18).Write(Style.Body, TextAlignment.MiddleLeft, Style.Muted);
        searchField.Placeholder.Node.Add<LocText>().SetKey("profile.ui.search");

        pageLabel = new Node("PageLabel", window).Place(Anchor.Top, new(0, -120), new(600, 30)).Write(Style.Small).Fit(12);
        previousPage = Plain(window, "BtnPrevious", Anchor.TopLeft, new(50, -120), new(70, 30), null, () => TurnPage(-1), "◀");
        nextPage = Plain(window, "BtnNext", Anchor.TopRight, new(-50, -120), new(70, 30), null, () => TurnPage(1), "▶");
        pickerScroll = List(window, "Scroll", new(0, -158), new(1040, 490), 45);
        grid = new Node("Grid", pickerScroll.Node) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        grid.Add<GridLayout>(layout => (layout.Spacing, layout.Padding, layout.Alignment) = (new(14, 14), new(12), Anchor.Top));
        grid.Add<ContentFit>();
        pickerScroll.Content = grid;

        saveButton = Plain(window, "BtnClose", Anchor.Bottom, new(0, 22), new(320, 54), "profile.ui.picker_close", Save);
        saveStatus = new Node("SaveStatus", window).Place(Anchor.BottomLeft, new(40, 22), new(330, 54)).Write(18, TextAlignment.MiddleLeft, Gold).Fit(12);
    }

    void SetCells(float width, float height) => grid.Get<GridLayout>()!.CellSize = new(width, height);

    void AddTile(string label, bool selected, CardDefinition card, Action pick)
    {
        var picture = Tile(label, selected, pick, 15);
        tilePictures.Push(() => CardArtBinding.WithFoil(picture, card, thumbnail: true, priority: 1));
    }

    void AddWideTile(string label, bool selected, string? path, Action pick)
    {
        var picture = Tile(label, selected, pick, 20);
        tilePictures.Push(() => CardArtBinding.Path(picture, path, thumbnail: true, priority: 1));
    }

    /// <summary>From the last to the first: what was asked for last arrives first, and the first tiles are the ones in view.</summary>
    void LoadTilePictures()
    {
        while (tilePictures.TryPop(out var load)) load();
    }

    Picture Tile(string label, bool selected, Action pick, float size)
    {
        var tile = new Node("Tile", grid);
        Fill(tile, selected ? Cyan.WithAlpha(0.9f) : new(0.08f, 0.16f, 0.28f, 0.9f));
        var button = tile.Add<Button>();
        button.Click = () =>
        {
            if (!busy) pick();
        };
        ButtonSelectionFeedback.SetChosen(button, selected);
        var picture = new Node("Picture", tile) { AnchorMin = new(0, 0.22f), AnchorMax = Anchor.TopRight, OffsetMin = new(5, 5), OffsetMax = new(-5, -5) }
            .Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget, picture.Enabled) = (true, false, false));
        // A step further down, so that nobody takes it for a button's caption and centres it.
        var foot = new Node("Foot", tile) { AnchorMin = Anchor.BottomLeft, AnchorMax = new(1, 0.22f), OffsetMin = new(6, 2), OffsetMax = new(-6, 0) };
        var text = new Node("Label", foot).Stretch().Write(size, color: selected ? Color.Black : Color.White).Fit(10);
        (text.RichText, text.Text) = (false, label);
        return picture;
    }

    /// <summary>A window for reading or writing. There is one at a time.</summary>
    Node OpenTextWindow(string title)
    {
        RememberFavoriteDeck();
        CloseTextWindow();
        textModal = AddVeil("ProfileTextModal");
        var window = Window(textModal, new(960, 760));
        Show(new Node("Title", window).Place(Anchor.Top, new(0, -22), new(840, 46)).Write(26, bold: true).Fit(16), title);
        return window;
    }

    void CloseTextWindow()
    {
        if (textModal.IsAlive()) textModal.Destroy();
        (textModal, deckList) = (null, null);
        PlaceToast();
    }

    Node AddVeil(string name)
    {
        var layer = new Node(name, root).Stretch();
        layer.Add<Picture>(veil => veil.Color = Veil);
        return layer;
    }

    static Node Window(Node layer, Vector2 size)
    {
        var window = new Node("Window", layer) { Size = size };
        Fill(window, Style.Panel.WithAlpha(0.98f));
        return window;
    }

    /// <summary>A list as high as what it holds, seen through a window of this size.</summary>
    static ScrollView List(Node window, string name, Vector2 position, Vector2 size, float sensitivity)
    {
        var viewport = new Node(name, window).Place(Anchor.Top, position, size);
        viewport.Add<Picture>(catcher => catcher.Color = Color.Clear);
        viewport.Add<Clip>();
        var scroll = viewport.Add<ScrollView>(view => view.Sensitivity = sensitivity);
        scroll.VerticalBar = viewport.AddScrollBar();
        return scroll;
    }

    static Node Column(ScrollView scroll, float spacing, float margin)
    {
        var list = new Node("Content", scroll.Node) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        list.Add<ColumnLayout>(column => (column.Spacing, column.Padding, column.Alignment, column.ControlHeight) = (spacing, new(margin), Anchor.Top, true));
        list.Add<ContentFit>();
        return scroll.Content = list;
    }

    static TextField Field(Node window, string name, Vector2 size, float type, bool multiline)
    {
        var field = new Node(name, window) { Size = size };
        Fill(field, Style.Sunken.WithAlpha(0.95f));
        new Node("Rim", field).Stretch().Add<Picture>(rim => (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(3, 1.5f), PictureType.Sliced, Style.Rim, false));
        // A long text moves under its window.
        var view = new Node("Window", field).Stretch(18, multiline ? 18 : 0, 18, multiline ? 18 : 0);
        view.Add<Clip>();
        var text = new Node("Text", view).Stretch().Write(type, multiline ? TextAlignment.UpperLeft : TextAlignment.MiddleLeft);
        (text.RichText, text.VerticalOverflow) = (false, VerticalOverflow.Overflow);
        if (!multiline) text.HorizontalOverflow = HorizontalOverflow.Overflow;
        return field.Add<TextField>(input => (input.Label, input.Multiline) = (text, multiline));
    }

    Button Pill(Node parent, string name, Vector2 position, Vector2 size, bool bright, string key, Action click)
    {
        var pill = new Node(name, parent).Place(Anchor.TopLeft, position, size);
        Dress(pill, bright ? "btn_pill_cyan.png" : "btn_pill_dark.png", new(48), PillHeight / size.Y, bright ? new(0, 0.7f, 0.9f, 0.95f) : new(0.06f, 0.14f, 0.24f, 0.95f));
        Caption(pill, "Text", 18, key);
        return pill.Add<Button>(button => button.Click = click);
    }

    static Button Plain(Node parent, string name, Vector2 anchor, Vector2 position, Vector2 size, string? key, Action click, string text = "", float type = Style.Body)
    {
        var node = new Node(name, parent).Place(anchor, position, size);
        Fill(node, Style.Raised, corner: size.Y / 2);
        var caption = Caption(node, "Text", type, key);
        if (key is null) Show(caption, text);
        return node.Add<Button>(button => button.Click = click);
    }

    static Label Caption(Node button, string name, float size, string? key)
    {
        var caption = new Node(name, button).Stretch(16, 4, 16, 4).Write(size, bold: true).Fit(11);
        if (key is not null) caption.Node.Add<LocText>().SetKey(key);
        return caption;
    }

    static void Fill(Node node, Color color, float corner = Style.Corner) =>
        node.GetOrAdd<Picture>().ShowSliced(SoftShape.Rectangle(corner), 1, color);

    /// <summary>Shows one of the profile's own pictures, or a plain colour where it is missing.</summary>
    static Picture Dress(Node node, string file, Vector4 border, float thinner, Color otherwise)
    {
        var sprite = Assets.Sprite("ui/profile/" + file, border);
        var picture = node.GetOrAdd<Picture>();
        picture.ShowSliced(sprite ?? SoftShape.Rectangle(Style.Corner), sprite is null ? 1 : thinner, sprite is null ? otherwise : Color.White);
        return picture;
    }
}
