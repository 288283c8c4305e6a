using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The home: a stage whose screens lead into the game.</summary>
static class HomeScreen
{
    const int NewestProducts = 6;

    static readonly string?[] Pictures = ["ui/home/versus.jpg", "ui/home/multiplayer.jpg", "ui/home/decks.jpg", null, "ui/home/concert.jpg"];

    public static void Build(MenuScene scene, PlayFlow play, MetaDecksFlow meta)
    {
        var screen = scene.AddScreen(MenuScreenId.Home);
        var camera = StageCamera.Create(screen);
        var model = StageModel.Build(camera.World);
        var flash = new Node("StageFlash", scene.Node).Stretch();
        flash.Add<Canvas>(canvas => canvas.SortingOrder = MenuScene.LightOrder);
        flash.Add<Picture>();
        var stage = new Node("StageController", screen).Add<MainMenu3DStageController>(stage =>
        {
            (stage.StageCamera, stage.StageRoot, stage.Flash) = (camera, model.Root, flash.Add<Group>());
            (stage.ScreenRenderers, stage.ScreenTargets) = (model.Screens, [.. model.Screens.Select(display => display.Node.Parent)]);
            stage.LoadScreens = () => [.. Pictures.Select(path => CardArtLibrary.GetWithCards(path)?.Texture.Copy())];
            stage.LoadProducts = () => [.. ProductCatalog.All.Take(NewestProducts).Select(product => CardArtLibrary.GetWithCards(product.image)?.Texture.Copy()).OfType<Texture>()];
        });
        var router = new Node("Router", screen).Add<MenuSceneRouter>(router => router.Stage = stage);

        AddEntry("Btn_VsAI", 0, "menu.vs_ai", router.OpenVsAi);
        AddEntry("Btn_Multiplayer", 1, "menu.multiplayer", router.OpenMultiplayer);
        AddEntry("Btn_DeckBuilder", 2, "menu.decks", router.OpenDeckBuilder);
        AddEntry("BtnProducts", 3, "menu.products", router.OpenProducts);
        new Node("Btn_MetaDecks", screen).Place(Anchor.Bottom, new(0, 308), new(420, 56)).AddButton("menu.meta", meta.Open, 22);
        AddBar(scene, screen, router, play);
        new Node("Version", screen).Place(Anchor.BottomRight, new(-28, 24), new(200, 28)).Write(Style.Small, TextAlignment.LowerRight, Style.Muted).Node.Add<VersionLabel>();
        AddOptions(scene);
        stage.Node.GetOrAdd<StageConcertLighting>().Cover = scene.Menu.OptionsGroup;

        void AddEntry(string name, int index, string key, Action open)
        {
            var node = new Node(name, screen);
            var band = new Node("Title", node);
            band.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (Color.Black.WithAlpha(0.7f), new(0, -2)));
            var title = band.Write(28, bold: true).Fit(12);
            band.Add<LocText>().SetKey(key);
            var graphic = node.Add<StageScreenGraphic>(graphic => (graphic.Surface, graphic.StageCamera, graphic.Title, graphic.Color) = (stage.ScreenAt(index), camera, title, Color.White.WithAlpha(0.14f)));
            node.Add<Button>(button =>
            {
                (button.Target, button.Click) = (graphic, open);
                button.Colors = new() { Normal = Color.White.WithAlpha(0), Selected = Color.White.WithAlpha(0), Highlighted = Color.White, Pressed = Style.Act, Disabled = Color.Clear };
            });
        }
    }

    /// <summary>Everything smaller stands in one row below the stage.</summary>
    static void AddBar(MenuScene scene, Node screen, MenuSceneRouter router, PlayFlow play)
    {
        var bar = new Node("Bar", screen).Place(Anchor.Bottom, new(0, 24), new(1240, 58));
        bar.Add<RowLayout>(row => (row.Spacing, row.Alignment) = (16, Anchor.Center));
        if (Scenes.Exists(MenuSceneNames.Tutorial)) Add("Btn_TutorialQuick", "menu.tutorial", router.OpenTutorial);
        Add("BtnHistory", "menu.history", play.OpenHistory);
        Add("Btn_Options", "options.title", scene.Menu.OpenOptions);
        Add("BtnQuit", "options.quit", scene.Menu.QuitGame);

        void Add(string name, string key, Action click) => new Node(name, bar) { Size = new(230, 58) }.AddButton(key, click, 22);
    }

    static void AddOptions(MenuScene scene)
    {
        var menu = scene.Menu;
        var layer = new Node("Options", scene.Node).Stretch();
        menu.OptionsGroup = layer.Add<Group>();
        layer.Add<Picture>(veil => veil.Color = Style.Night.WithAlpha(0.78f));
        var panel = OptionsPanelView.Create(layer, "Options");
        menu.LanguageRow = panel.AddButton("Options_LanguageRow", "options.language", menu.OpenLanguage).Node;
        if (FirstVisitGuides.AreOn) panel.AddButton(FirstVisitGuides.HelpButton, "guide.help", static () => { });
        if (TestingTools.Open is not null && !WebDemo.Active) AddTesterRow(panel.AddWideRow("Testers"), menu);
        panel.AddButton("Options_Close", "common.close", menu.CloseOptions).SetAccent(true);
    }

    /// <summary>Asks for a tester's code; whoever has given one finds the tools there instead.</summary>
    static void AddTesterRow(Node row, MainMenuController menu)
    {
        menu.TesterRow = new Node("TesterTools", row).Stretch(right: TesterCodeRow.ButtonRoom).AddButton("options.tester", menu.OpenTesterTools, Style.Body).Node;
        TesterCodeRow.Create(new Node("TesterCode", row).Stretch(), menu);
    }
}
