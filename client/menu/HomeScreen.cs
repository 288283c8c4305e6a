using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The home: a stage whose screens lead into the game.</summary>
static class HomeScreen
{
    const int NewestProducts = 6;

    static readonly string[] Pictures =
        ["ui/playmats/amrisel.jpg", "ui/playmats/brelusa_idravela.jpg", "ui/playmats/celvanti_fastrova.jpg", "", "ui/playmats/krosivel_teskavel.jpg"];

    public static void Build(MenuScene scene, PlayFlow play, MetaDecksFlow meta)
    {
        var screen = scene.AddScreen(MenuScreenId.Home);
        var camera = StageCamera.Create(screen);
        var model = StageModel.Build(camera.World);
        var flash = new Node("StageFlash", scene.Node).Stretch();
        flash.Add<Picture>();
        var stage = new Node("StageController", screen).Add<MainMenu3DStageController>(stage =>
        {
            (stage.StageCamera, stage.StageRoot, stage.Flash) = (camera, model.Root, flash.Add<Group>());
            (stage.ScreenRenderers, stage.ScreenTargets) = (model.Screens, [.. model.Screens.Select(display => display.Node.Parent)]);
            stage.ScreenTextures = [.. Pictures.Select(LoadFigure)];
            stage.ProductTextures = [.. ProductCatalog.All.Take(NewestProducts).Select(product => Load(product.image)?.Copy()).OfType<Texture>()];
        });
        var router = new Node("Router", screen).Add<MenuSceneRouter>(router => router.Stage = stage);

        AddEntry("Btn_VsAI", 0, MenuSceneNames.VsAi, "menu.vs_ai", router.OpenVsAi);
        AddEntry("Btn_Multiplayer", 1, MenuSceneNames.Multiplayer, "menu.multiplayer", router.OpenMultiplayer);
        AddEntry("Btn_DeckBuilder", 2, MenuSceneNames.DeckBuilder, "menu.decks", router.OpenDeckBuilder);
        var decks = new Node("Btn_MetaDecks", screen).Place(Anchor.Bottom, new(0, 256), new(420, 60)).AddButton(out var caption, 22, Style.Panel);
        caption.Node.Add<LocText>().SetKey("menu.meta");
        decks.Click = meta.Open;
        AddBar(scene, screen, router, play);
        AddOptions(scene);

        // Playmats are wider than the screens, and who is on them stands at their right end.
        static Texture? LoadFigure(string path)
        {
            const float Aspect = 1.6f;
            if (Load(path) is not { } playmat) return null;
            var width = MathF.Min(playmat.Width, playmat.Height * Aspect);
            return playmat.Cut(new(playmat.Width - width, 0, width, playmat.Height), 1024, (int)(1024 * playmat.Height / width));
        }

        static Texture? Load(string? path) => string.IsNullOrEmpty(path) ? null : CardArtLibrary.GetByRelativePath(path)?.Texture;

        // What can't be opened yet is a picture like the others.
        void AddEntry(string name, int index, string target, string key, Action open)
        {
            if (!Scenes.Exists(target)) return;
            var node = new Node(name, screen);
            var band = new Node("Title", node);
            band.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Style.Night.WithAlpha(0.78f), false));
            new Node("Rim", band).Stretch().Add<Picture>(rim => (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(Style.SmallCorner, 2.5f), PictureType.Sliced, Style.Act, false));
            var title = band.Write(30, bold: true).Fit(12);
            band.Add<LocText>().SetKey(key);
            var graphic = node.Add<StageScreenGraphic>(graphic => (graphic.Surface, graphic.StageCamera, graphic.Title, graphic.Color) = (stage.ScreenAt(index), camera, title, Color.White.WithAlpha(0.2f)));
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
        var bar = new Node("Bar", screen).Place(Anchor.Bottom, new(0, 28), new(1500, 64));
        bar.Add<RowLayout>(row => (row.Spacing, row.Alignment) = (20, Anchor.Center));
        if (Scenes.Exists(MenuSceneNames.Tutorial)) Add("Btn_TutorialQuick", "menu.tutorial", router.OpenTutorial);
        Add("BtnProducts", "menu.products", router.OpenProducts);
        Add("BtnHistory", "menu.history", play.OpenHistory);
        Add("Btn_Options", "options.title", scene.Menu.OpenOptions);
        Add("BtnQuit", "options.quit", scene.Menu.QuitGame);

        void Add(string name, string key, Action click)
        {
            var button = new Node(name, bar) { Size = new(250, 64) }.AddButton(out var caption, 22, Style.Panel);
            caption.Node.Add<LocText>().SetKey(key);
            button.Click = click;
        }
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
        panel.AddButton("Options_Close", "common.close", menu.CloseOptions);
        AddTesterRow(layer, menu);
    }

    /// <summary>For testers only; everyone else sees nothing of it.</summary>
    static void AddTesterRow(Node layer, MainMenuController menu)
    {
        var row = new Node("Testers", layer).Place(Anchor.Bottom, new(0, 24), new(784, 52));
        var tools = new Node("TesterTools", row).Place(Anchor.Left, default, new(250, 52)).AddButton(out var caption, Style.Body);
        caption.Node.Add<LocText>().SetKey("options.tester");
        tools.Click = menu.OpenTesterTools;
        menu.TesterRow = tools.Node;
        TesterCodeRow.Create(new Node("TesterCode", row).Stretch(left: 266), menu);
    }
}
