using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>The guides as a new player meets them.</summary>
public sealed class FirstVisitGuideTests
{
    readonly ScreenStack stack;
    readonly Group options;

    public FirstVisitGuideTests()
    {
        GameFiles.Begin(new());
        var scene = MenuScene.Create("Menu");
        foreach (var id in new[] { MenuScreenId.Home, MenuScreenId.DeckList, MenuScreenId.OshiPick, MenuScreenId.MainDeck }) scene.AddScreen(id);
        new Node("Btn_DeckBuilder", scene.Stack.ScreenRect(MenuScreenId.Home)).Place(Anchor.TopLeft, new(100, -100), new(300, 200));
        new Node("Btn_Save", scene.Stack.ScreenRect(MenuScreenId.MainDeck)).Place(Anchor.Center, default, new(300, 60));
        var layer = new Node("Options", scene.Node).Stretch();
        options = layer.Add<Group>(group => group.Alpha = 0);
        new Node(FirstVisitGuides.HelpButton, layer).Add<Button>();
        stack = scene.Stack;
        FirstVisitGuides.Install(stack, options);
        App.Step();
    }

    static Node Card => Scenes.Find("Explanation")!;
    static string Heading => Card.Child("Title")!.Get<Label>()!.Text;
    static string Body => Card.Child("Body")!.Get<Label>()!.Text;

    [Fact]
    public void The_first_visit_begins_the_guide_and_the_next_one_goes_on_with_it()
    {
        // Without an account and without tournament decks, the steps about friends and those decks are left out.
        Assert.Equal($"{Loc.T("guide.title.menu")}  1/9", Heading);
        Assert.False(Card.Child("Previous")!.Get<Button>()!.Interactable);
        Click("Next");
        Assert.Equal(Loc.T("guide.menu.builder"), Body);
        // The dimmed part leaves out the button with some room around it.
        Assert.Equal((92, 408), (Scenes.Find("Dim2")!.Width, Scenes.Find("Dim3")!.Position.X));

        Go(MenuScreenId.OshiPick);
        Assert.False(Card.Active);
        Assert.Equal((1, 1), Saved("menu"));
        Go(MenuScreenId.Home);
        Assert.Equal(Loc.T("guide.menu.builder"), Body);
        Click("Skip");
        Assert.False(Card.Active);
        Assert.Equal((1, 3), Saved("menu"));
    }

    [Fact]
    public void A_new_deck_is_explained_until_it_is_saved_and_waits_for_what_the_player_does()
    {
        Go(MenuScreenId.OshiPick);
        Assert.False(Card.Active);
        FirstVisitGuides.Notify("new_deck");
        App.Step();
        Assert.EndsWith(Loc.T("guide.perform_action"), Body);
        Assert.False(Card.Child("Next")!.Get<Button>()!.Interactable);
        foreach (var action in new[] { "inspect_oshi", "choose_oshi", "add_card", "continue_deck" }) FirstVisitGuides.Notify(action);
        Go(MenuScreenId.MainDeck);
        Assert.Equal($"{Loc.T("guide.title.deck")}  4/12", Heading);
        Assert.False(Card.Child("Previous")!.Get<Button>()!.Interactable);

        foreach (var action in new[] { "name_deck", "inspect_card" }) FirstVisitGuides.Notify(action);
        App.Step();
        Click("Next");
        App.Step();
        // A card was added before anybody asked for it.
        Assert.StartsWith($"{Loc.T("guide.unavailable")}\n\n{Loc.T("guide.deck.remove")}", Body);
        foreach (var action in new[] { "remove_card", "show_cheers" }) FirstVisitGuides.Notify(action);
        App.Step();
        Click("Next");
        Click("Next");
        Assert.Equal(Loc.T("guide.finish"), Card.Child("Next")!.Find("Label")!.Get<Label>()!.Text);
        FirstVisitGuides.Notify("save_deck");
        Assert.Equal((12, 2), Saved("deck"));
    }

    [Fact]
    public void The_help_in_the_options_shows_any_guide_again_and_the_way_to_it()
    {
        Click("Skip");
        options.Alpha = 1;
        App.Step();
        Scenes.Find(FirstVisitGuides.HelpButton)!.Get<Button>()!.Click!();
        Scenes.Find("GuideList")!.Child("deck")!.Get<Button>()!.Click!();
        Assert.Equal(0, options.Alpha);
        Steps(3);
        Assert.Equal(MenuScreenId.DeckList, stack.Current);
        Assert.Contains(Loc.T("guide.library.create"), Body);
        FirstVisitGuides.Notify("new_deck");
        Go(MenuScreenId.OshiPick);
        Assert.Equal($"{Loc.T("guide.title.deck")}  1/12", Heading);
        Assert.Equal((0, 0), Saved("library"));
    }

    [Theory]
    [InlineData("menu", 10, 6)]
    [InlineData("library", 3, 3)]
    [InlineData("deck", 12, 12)]
    [InlineData("profile", 8, 0)]
    [InlineData("unknown", 0, 0)]
    public void Every_step_has_its_text_and_the_web_edition_has_fewer(string guide, int steps, int inDemo)
    {
        Assert.Equal((steps, inDemo), (FirstVisitGuideCatalog.Steps(guide, false).Count, FirstVisitGuideCatalog.Steps(guide, true).Count));
        foreach (var step in FirstVisitGuideCatalog.Steps(guide, false).Concat(FirstVisitGuideCatalog.Steps(guide, true)))
            Assert.NotEqual("guide." + step.Key, Loc.T("guide." + step.Key));
    }

    [Theory]
    [InlineData(0, 400, 300, 318, 385)]      // at the left edge: beside it, on the right
    [InlineData(1500, 400, 420, 852, 385)]   // at the right edge: on the left
    [InlineData(0, 400, 1920, 645, 718)]     // as wide as the screen: above
    public void The_card_stands_where_it_covers_least(float x, float y, float width, float left, float bottom)
    {
        var place = FirstVisitGuideView.PlaceBeside(new(x, y, width, 300), new(0, 0, 1920, 1080), new(630, 330));
        Assert.Equal((left, bottom), (place.X, place.Y));
    }

    static (int Step, int Status) Saved(string guide) =>
        (App.Preferences.GetInt($"QRX.Guides.v1.0.{guide}.step"), App.Preferences.GetInt($"QRX.Guides.v1.0.{guide}.status"));

    void Go(MenuScreenId screen)
    {
        stack.Push(screen);
        Steps(2);
    }

    static void Click(string button)
    {
        Input.Click(Card.Child(button)!);
        Steps(2);
    }

    static void Steps(int frames)
    {
        for (var i = 0; i < frames; i++) App.Step();
    }
}
