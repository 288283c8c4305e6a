using VeskaTcg.Platform;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

public class ScreenStackTests
{
    readonly List<MenuScreenId> entered = [];
    readonly ScreenStack stack;
    readonly Node root;

    public ScreenStackTests()
    {
        GameFiles.Begin(new());
        root = new Node("Menu");
        root.Add<Canvas>();
        stack = new Node("Stack", root).Add<ScreenStack>(stack =>
        {
            foreach (var id in new[] { MenuScreenId.Home, MenuScreenId.AiOpponent, MenuScreenId.PlayerDeck, MenuScreenId.History })
            {
                var panel = new Node($"{id}", root);
                panel.Add<Group>();
                stack.Screens.Add(panel.Add<MenuScreen>(screen => screen.Id = id));
            }
        });
        stack.Entered += entered.Add;
        App.Step();
    }

    [Fact]
    public void One_screen_shows_and_the_way_back_is_kept()
    {
        stack.Push(MenuScreenId.AiOpponent);
        stack.Push(MenuScreenId.AiOpponent);
        stack.Push(MenuScreenId.PlayerDeck);
        stack.Push(MenuScreenId.Profile);   // not in this scene
        Assert.Equal(MenuScreenId.PlayerDeck, Shown());

        stack.Back();
        stack.Back();
        Assert.Equal(MenuScreenId.Home, Shown());
        Assert.False(stack.CanGoBack);
        Assert.Equal([MenuScreenId.AiOpponent, MenuScreenId.PlayerDeck, MenuScreenId.AiOpponent, MenuScreenId.Home], entered);
    }

    [Fact]
    public void A_captured_return_leads_back_with_the_same_way_behind_it()
    {
        stack.Push(MenuScreenId.AiOpponent);
        stack.Push(MenuScreenId.PlayerDeck);
        var back = stack.CaptureReturn();
        stack.Root(MenuScreenId.History);
        back();
        Assert.Equal(MenuScreenId.PlayerDeck, Shown());
        stack.Back();
        Assert.Equal(MenuScreenId.AiOpponent, Shown());
        stack.Back();
        Assert.Equal(MenuScreenId.Home, Shown());
    }

    [Fact]
    public void From_the_first_screen_back_leads_home_or_to_the_home_scene()
    {
        Scenes.Add(MenuSceneNames.Main, () => new Node("Main"));
        stack.Root(MenuScreenId.AiOpponent);
        stack.Back();
        Assert.Equal(MenuScreenId.Home, Shown());

        stack.SetReturnToMainWhenAtRoot(true);
        stack.Root(MenuScreenId.AiOpponent);
        stack.Back();
        App.Step();
        Assert.Equal(MenuSceneNames.Main, Scenes.Current);
    }

    [Fact]
    public void A_screen_that_is_replaced_while_the_wipe_covers_is_never_shown()
    {
        AddWipe();
        stack.Push(MenuScreenId.AiOpponent);
        App.Step(0.3);
        Assert.True(stack.IsTransitioning);
        stack.Push(MenuScreenId.PlayerDeck);
        Settle();

        Assert.Equal([MenuScreenId.PlayerDeck], entered);
        stack.Back();
        Settle();
        Assert.Equal(MenuScreenId.AiOpponent, Shown());
    }

    [Fact]
    public void An_error_while_a_screen_is_filled_does_not_leave_the_player_behind_the_wipe()
    {
        AddWipe();
        stack.Entered += _ => throw new InvalidOperationException("broken list");
        stack.Push(MenuScreenId.AiOpponent);
        Settle();
        Assert.Equal(MenuScreenId.AiOpponent, Shown());
        Assert.False(root.Child("Wipe")!.Get<Group>()!.BlocksPointer);
    }

    [Fact]
    public void The_wipe_grows_from_the_left_and_its_backdrop_comes_last()
    {
        var wipe = AddWipe();
        wipe.Apply(0.375f, covering: true, 0.75f);
        Assert.Equal(1, Tile("Tile_0_0").Scale.X, 3);
        Assert.Equal(0, Tile("Tile_15_0").Scale.X, 3);
        Assert.Equal(0, wipe.Get<Picture>()!.Color.A);

        wipe.Apply(0.75f, covering: true, 0.75f);
        Assert.All(wipe.Node.Children, tile => Assert.Equal(1, tile.Scale.X, 3));
        Assert.Equal(1, wipe.Get<Picture>()!.Color.A);

        Node Tile(string name) => wipe.Node.Child(name)!;
    }

    ScreenWipe AddWipe()
    {
        var node = new Node("Wipe", root).Stretch();
        node.Add<Group>();
        return stack.Wipe = node.Add<ScreenWipe>();
    }

    void Settle()
    {
        for (var i = 0; i < 400 && stack.IsTransitioning; i++) App.Step();
    }

    MenuScreenId Shown() => Assert.Single(stack.Screens, screen => screen!.Get<Group>()!.Alpha > 0)!.Id;
}
