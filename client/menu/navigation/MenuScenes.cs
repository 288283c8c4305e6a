using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Which screens stand in which scene of the menus.</summary>
public static class MenuScenes
{
    /// <summary>A start hook, before everything else.</summary>
    public static void AddAll()
    {
        Scenes.Add(MenuSceneNames.Main, BuildMain);
        Scenes.Add(MenuSceneNames.VsAi, BuildVsAi);
        Scenes.Add(MenuSceneNames.Multiplayer, BuildMultiplayer);
        Scenes.Add(MenuSceneNames.DeckBuilder, BuildDeckBuilder);
        Scenes.Add(MenuSceneNames.Tutorial, BuildTutorial);
    }

    public static void BuildMain()
    {
        var scene = MenuScene.Create(MenuSceneNames.Main);
        scene.AddHall();
        var play = AddPlayScreens(scene);
        LanguageScreen.Build(scene);
        scene.AddScreen(MenuScreenId.Profile);
        var meta = MetaDecksFlow.AddTo(scene, play.Builder);
        MultiplayerScreens.AddTo(scene, play);
        HomeScreen.Build(scene, play, meta);
        scene.Open(MenuScreenId.Home, returnToMain: false);
    }

    static void BuildVsAi()
    {
        var scene = MenuScene.Create(MenuSceneNames.VsAi);
        scene.AddHall();
        AddPlayScreens(scene);
        scene.Open(MenuScreenId.AiOpponent, returnToMain: true);
    }

    static void BuildMultiplayer()
    {
        var scene = MenuScene.Create(MenuSceneNames.Multiplayer);
        scene.AddHall();
        MultiplayerScreens.AddTo(scene, AddPlayScreens(scene));
        scene.Open(MenuScreenId.MultiplayerHub, returnToMain: true);
    }

    static void BuildTutorial()
    {
        var scene = MenuScene.Create(MenuSceneNames.Tutorial);
        scene.AddHall(drifting: true);
        AddPlayScreens(scene);
        scene.Open(MenuScreenId.TutorialEntry, returnToMain: true);
    }

    static void BuildDeckBuilder()
    {
        var scene = MenuScene.Create(MenuSceneNames.DeckBuilder);
        scene.AddHall();
        DeckBuilderScreens.AddTo(scene);
        scene.Open(MenuScreenId.DeckList, returnToMain: true);
    }

    /// <summary>Everything from the choice of the decks to the match. A scene that a match may return to has it too.</summary>
    static PlayFlow AddPlayScreens(MenuScene scene)
    {
        var flow = new Node("PlayFlow", scene.Node).Add<PlayFlow>(flow => (flow.Stack, flow.Menu) = (scene.Stack, scene.Menu));
        flow.OpponentShelf = AddShelf(MenuScreenId.AiOpponent, "menu.pick_opponent");
        flow.PlayerDeckShelf = AddShelf(MenuScreenId.PlayerDeck, "menu.pick_deck");
        flow.HistoryShelf = AddShelf(MenuScreenId.History, "menu.history");
        flow.Loading = LoadingScreen.Build(scene);
        flow.Builder = DeckBuilderScreens.AddTo(scene);
        new Node("BtnHistory", scene.Stack.ScreenRect(MenuScreenId.AiOpponent)).Place(Anchor.TopRight, new(-48, -18), new(220, 56)).AddButton("menu.history", flow.OpenHistory);
        new Node("OshiDisplay", scene.Stack.ScreenRect(MenuScreenId.PlayerDeck)).Place(Anchor.TopRight, new(-48, -12), new(340, 96)).Add<OshiDisplayView>();
        TutorialScreen.Build(scene, flow);
        return flow;

        DeckShelfView AddShelf(MenuScreenId id, string title) =>
            new Node("Shelf", scene.AddScreen(id, title)).Stretch(left: 48, bottom: 24, right: 48, top: MenuScene.HeaderHeight + 8).Add<DeckShelfView>();
    }
}
