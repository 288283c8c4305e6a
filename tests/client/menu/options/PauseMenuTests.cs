using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class PauseMenuTests
{
    readonly PauseMenuView menu;

    public PauseMenuTests()
    {
        Scenes.Add(MenuSceneNames.Main, () => new Node("Main"));
        menu = BoardScene.BuildTable().PauseMenu;
        App.Step();
    }

    [Fact]
    public void The_back_key_opens_the_menu_and_closes_what_is_open_one_by_one()
    {
        Assert.True(Back());
        Assert.Equal(1, menu.Group!.Alpha);
        Input.Click(menu.Node.Find("Menu")!.Child("Options")!);
        App.Step();
        Assert.True(menu.Node.Find("Pause_Panel")!.IsActive);
        Assert.True(Back());
        Assert.False(menu.Node.Find("Pause_Panel")!.IsActive);
        Assert.True(Back());
        Assert.Equal(0, menu.Group.Alpha);
    }

    [Fact]
    public void Surrender_asks_first_and_then_leaves_for_the_choice_of_opponents()
    {
        var deck = DeckRecipes.All[0].Build();
        MatchHistory.Begin(deck, deck, null, online: false);
        menu.Open();
        menu.AbandonMatch();
        Assert.Equal(Loc.T("pause.surrender_confirm"), menu.AbandonLabel!.Text);
        menu.Close();
        menu.Open();
        Assert.Equal(Loc.T("pause.surrender"), menu.AbandonLabel.Text);

        menu.AbandonMatch();
        menu.AbandonMatch();
        App.Step();
        Assert.Equal(MatchHistory.Left, Assert.Single(MatchHistory.All).Result);
        Assert.Equal((MenuSceneNames.Main, MenuReturn.Screen.AiOpponent, Loc.T("pause.left_match")), (Scenes.Current, MenuReturn.Target, MenuReturn.TakeMessage()));
        MenuReturn.Target = MenuReturn.Screen.Home;
    }

    [Fact]
    public void Whoever_quits_the_game_in_a_match_is_asked_as_for_a_surrender_and_has_left_it()
    {
        Scenes.Add(MenuSceneNames.Board, static () => BoardScene.BuildTable());
        Scenes.Load(MenuSceneNames.Board);
        App.Step();
        Leaving.Boot();
        var deck = DeckRecipes.All[0].Build();
        MatchHistory.Begin(deck, deck, null, online: false);
        var menu = Scenes.Find<PauseMenuView>()!;
        menu.Open();
        menu.QuitGame();
        Assert.Equal((null, Loc.T("pause.surrender_confirm"), Loc.T("pause.surrender")), (App.ExitCode, menu.QuitLabel!.Text, menu.AbandonLabel!.Text));
        menu.QuitGame();
        Assert.Equal((0, MatchHistory.Left), (App.ExitCode, Assert.Single(MatchHistory.All).Result));
    }

    static bool Back()
    {
        App.Step();
        var used = MenuBackInput.TryBack();
        App.Step();
        return used;
    }
}
