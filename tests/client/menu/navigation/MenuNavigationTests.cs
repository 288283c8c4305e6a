using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>The menus as a player walks through them, by clicks alone.</summary>
public sealed class MenuNavigationTests
{
    public MenuNavigationTests()
    {
        App.Preferences.Set("lang", "es");
        (MenuReturn.Target, MenuReturn.Message) = (MenuReturn.Screen.Home, null);
        MatchRequest.Clear();
        MenuScenes.AddAll();
        Scenes.Add(MenuSceneNames.Board, () => new Node("Board").Add<Canvas>());
    }

    static ScreenStack Stack => Scenes.Find<ScreenStack>()!;

    [Fact]
    public void The_first_run_asks_for_the_language_and_goes_home()
    {
        App.Preferences.Remove("lang");
        Enter(MenuSceneNames.Main);
        Assert.Equal(MenuScreenId.Language, Stack.Current);

        Click("BtnJa");
        Assert.Equal((MenuScreenId.Home, Lang.Ja), (Stack.Current, Loc.Current));
        Assert.True(Loc.HasChoice);
        Assert.False(Stack.CanGoBack);
    }

    [Fact]
    public void From_home_three_clicks_lead_into_a_match_with_the_chosen_decks()
    {
        Enter(MenuSceneNames.Main);
        Click("Btn_VsAI");
        Assert.Equal((MenuSceneNames.VsAi, MenuScreenId.AiOpponent), (Scenes.Current, Stack.Current));

        Click("Tile_Rulquinel Fiskaren");
        Assert.Equal(MenuScreenId.PlayerDeck, Stack.Current);
        Click("Tile_Nalvinox Zelvanto", Stack.ScreenRect(MenuScreenId.PlayerDeck));
        Assert.Equal(MenuScreenId.Loading, Stack.Current);
        // Whoever does nothing is in the match too, after a while.
        for (var i = 0; i < 2000 && Scenes.Current != MenuSceneNames.Board; i++) App.Step(0.05);
        Assert.Equal(MenuSceneNames.Board, Scenes.Current);
        Assert.Equal(("recipe-zelvanto", "recipe-rulquinel"), (MatchRequest.PlayerDeck?.Id, MatchRequest.OpponentDeck?.Id));
        Assert.Equal("Rulquinel Fiskaren", MatchRequest.OpponentName);
    }

    [Fact]
    public void A_deck_deleted_after_it_was_chosen_starts_nothing()
    {
        Enter(MenuSceneNames.VsAi);
        Click("Tile_Rulquinel Fiskaren");
        DeckStorage.Delete("recipe-rulquinel");
        Click("Tile_Nalvinox Zelvanto", Stack.ScreenRect(MenuScreenId.PlayerDeck));
        Assert.Equal(MenuSceneNames.VsAi, Scenes.Current);
        Assert.Equal(Loc.T("flow.opponent_deck_failed"), Scenes.Find<MainMenuController>()!.NoticeText!.Text);
    }

    // A deck may come from anybody, and so may the name that is said when it is saved.
    [Fact]
    public void A_notice_shows_tags_as_they_are_written()
    {
        Enter(MenuSceneNames.Main);
        Assert.False(Scenes.Find<MainMenuController>()!.NoticeText!.RichText);
    }

    [Theory]
    [InlineData(MenuReturn.Screen.AiOpponent, MenuScreenId.AiOpponent)]
    [InlineData(MenuReturn.Screen.Home, MenuScreenId.Home)]
    public void After_a_match_the_player_is_back_where_it_was_chosen(MenuReturn.Screen target, MenuScreenId screen)
    {
        MenuReturn.Request(target, "Gana Veska");
        Enter(MenuReturn.SceneName);
        Assert.Equal(screen, Stack.Current);
        Assert.Equal(MenuReturn.Screen.Home, MenuReturn.Target);
        Assert.Equal("Gana Veska", Scenes.Find<MainMenuController>()!.NoticeText!.Text);
    }

    [Fact]
    public void The_back_key_does_what_the_way_back_on_screen_does()
    {
        Enter(MenuSceneNames.Main);
        Click("Btn_Options");
        Assert.True(MenuBackInput.TryBack());
        Step(2);
        Assert.Equal(0, Scenes.Find<MainMenuController>()!.OptionsGroup!.Alpha);
        Assert.False(MenuBackInput.TryBack());

        Click("BtnHistory", Stack.ScreenRect(MenuScreenId.Home));
        Assert.Equal(MenuScreenId.History, Stack.Current);
        Assert.True(MenuBackInput.TryBack());
        Settle();
        Assert.Equal(MenuScreenId.Home, Stack.Current);
    }

    [Fact]
    public void The_decks_are_one_click_from_home_and_back()
    {
        Enter(MenuSceneNames.Main);
        Scenes.Find<FirstVisitGuides>()?.Skip();
        Click("Btn_DeckBuilder");
        Assert.Equal((MenuSceneNames.DeckBuilder, MenuScreenId.DeckList), (Scenes.Current, Stack.Current));
        Scenes.Find<FirstVisitGuides>()?.Skip();
        Click("Tile_Nalvinox Zelvanto");
        Assert.Equal(MenuScreenId.OshiPick, Stack.Current);
        Click("BtnBack", Stack.ScreenRect(MenuScreenId.OshiPick));
        Click("BtnBack", Stack.ScreenRect(MenuScreenId.DeckList));
        Assert.Equal(MenuSceneNames.Main, Scenes.Current);
    }

    [Fact]
    public void Ways_that_lead_nowhere_yet_are_not_offered()
    {
        GameFiles.Begin(new() { Folders = App.Folders });
        App.Preferences.Set("lang", "es");
        Scenes.Add(MenuSceneNames.Main, MenuScenes.BuildMain);
        Enter(MenuSceneNames.Main);
        Assert.Null(Scenes.Find("Btn_TutorialQuick"));
        Scenes.Add(MenuSceneNames.Tutorial, () => new Node("Tutorial"));
        Enter(MenuSceneNames.Main);
        Assert.NotNull(Scenes.Find("Btn_TutorialQuick"));
    }

    static void Enter(string scene)
    {
        Scenes.Load(scene);
        Settle();
    }

    static void Click(string name, Node? within = null)
    {
        var node = (within is null ? Scenes.Find(name) : within.Find(name)) ?? throw new InvalidOperationException($"There is no {name}");
        if (node.Get<StageScreenGraphic>()?.Title is { } title) Input.Click(title.Node);
        else Input.Click(node);
        Settle();
    }

    static void Settle()
    {
        Step(70);
        for (var i = 0; i < 400 && Scenes.Find<ScreenStack>() is { IsTransitioning: true }; i++) App.Step();
        Step(2);
    }

    static void Step(int frames)
    {
        for (var i = 0; i < frames; i++) App.Step();
    }
}
