using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>One scene of the menus: its background, its screens one over the other, and what lies over all of them.</summary>
public sealed partial class MenuScene : Component
{
    const string Backdrop = "ui/menu_bg.png";

    /// <summary>Room at the upper edge of a screen for its title and the way back.</summary>
    public const float HeaderHeight = 112;

    /// <summary>The light between two scenes lies over the player's own corner too, and over the guide.</summary>
    public const int LightOrder = FirstVisitGuideView.Order + 1;

    Node? hall;

    public ScreenStack Stack { get; private set; } = null!;
    public MainMenuController Menu { get; private set; } = null!;

    /// <summary>Holds the screens, 1920 by 1080.</summary>
    public Node Screens { get; private set; } = null!;

    /// <summary>Begins a scene; add its screens, then <see cref="Open"/> it.</summary>
    public static MenuScene Create(string name)
    {
        var root = new Node(name);
        root.Add<Canvas>(canvas => canvas.Fit = CanvasFit.Whole);
        root.Add<MenuSkin>();
        var scene = root.Add<MenuScene>();
        scene.Screens = new("Screens", root) { Size = new(BoardLayout.CanvasW, BoardLayout.CanvasH) };
        scene.Stack = new Node("ScreenStack", root).Add<ScreenStack>();
        // The home and the round before a match fill the window, and begin lower.
        scene.Screens.Add<RoomForNotices>(room => room.Needed = () => scene.Stack.Current is not (MenuScreenId.Home or MenuScreenId.Loading));
        scene.Menu = new Node("MainMenu", root).Add<MainMenuController>(menu => menu.Stack = scene.Stack);
        return scene;
    }

    /// <summary>Puts the game's hall behind the screens.</summary>
    /// <param name="drifting">A moving background costs a whole picture every frame, so it is for screens that nobody stays on.</param>
    public void AddHall(bool drifting = false)
    {
        hall = new("Hall", Node);
        hall.SetAsFirstChild();
        hall.Add<Picture>(picture => picture.Color = Style.Night);
        hall.Add<DiskImage>(image => (image.RelativePath, image.ChosenTint) = (Backdrop, new(0.27f, 0.28f, 0.36f)));
        CoverWindow();
        if (drifting) hall.Add<BackgroundDrift>();
    }

    /// <summary>Adds an empty screen.</summary>
    public Node AddScreen(MenuScreenId id)
    {
        var panel = new Node($"Screen_{id}", Screens).Stretch();
        panel.Add<Group>();
        Stack.Screens.Add(panel.Add<MenuScreen>(screen => screen.Id = id));
        return panel;
    }

    /// <summary>Adds a screen with its title and a way back. What it shows goes below <see cref="HeaderHeight"/>.</summary>
    public Node AddScreen(MenuScreenId id, string titleKey)
    {
        var panel = AddScreen(id);
        AddBack(panel, Stack.Back);
        new Node("Title", panel).Place(Anchor.Top, new(0, -16), new(1000, 60)).Write(40, bold: true).Fit(22)
            .Node.Add<LocText>().SetKey(titleKey);
        new Node("Rule", panel).Place(Anchor.Top, new(0, -80), new(560, 2)).AddRule();
        return panel;
    }

    /// <summary>Adds the button at the upper left that leads back.</summary>
    public static void AddBack(Node panel, Action back)
    {
        var button = new Node("BtnBack", panel).Place(Anchor.TopLeft, new(40, -18), new(200, 56)).AddButton("common.back", back);
        new Node("Room", button.Node).Stretch(bottom: -16).Add<KeepClear>();
    }

    protected override void OnResized() => CoverWindow();

    /// <summary>The hall fills a window of any shape, and keeps its own.</summary>
    void CoverWindow()
    {
        const float Aspect = BoardLayout.CanvasW / BoardLayout.CanvasH;
        var width = MathF.Max(Node.Width, Node.Height * Aspect);
        hall?.Size = new(width, width / Aspect);
    }

    /// <summary>Lays the wipe, the messages and the first light over everything, and says where the scene begins.</summary>
    public void Open(MenuScreenId first, bool returnToMain)
    {
        Menu.NoticeText = NoticeBox.Create(Node);
        Menu.NoticeGroup = Menu.NoticeText.Node.Parent!.Get<Group>();
        Stack.Wipe = AddOverlay("ScreenWipe").Add<ScreenWipe>();
        var flash = AddOverlay("EntryFlash");
        flash.Add<Canvas>(canvas => canvas.SortingOrder = LightOrder);
        flash.Add<Picture>(picture => picture.Color = Color.White);
        new Node("EntryPoint", Node).Add<MenuSceneEntryPoint>(entry =>
        {
            (entry.Stack, entry.EntryFlash) = (Stack, flash.Get<Group>());
            (entry.InitialScreen, entry.ReturnToMainWhenAtRoot) = (first, returnToMain);
        });
    }

    Node AddOverlay(string name)
    {
        var layer = new Node(name, Node).Stretch();
        layer.Add<Group>();
        return layer;
    }
}
