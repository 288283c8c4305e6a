using System.Text.Json.Nodes;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Themes;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

// Drawing all packs takes half a minute of one processor, so the service is told of a few of the shipped talents only.
public sealed partial class ShippedContentTests
{
    static readonly string Talents = Path.Combine(AppContext.BaseDirectory, "content");

    [Fact]
    public void Every_oshi_but_the_built_in_one_has_a_theme_under_the_name_that_the_game_asks_for()
    {
        var drawn = Theme.All(Cast.Load(Talents)).Select(theme => theme.Key);
        var asked = CardCatalog.OfType(CardType.OshiVeskamem).Select(card => ThemePacks.KeyFor(CardNames.Clean(card.Name)));
        Assert.Equal([ThemePacks.BuiltinKey], asked.Except(drawn));
    }

    [Fact]
    public void The_services_theme_catalogue_installs() => WithThemes([ProfileLook.DefaultOshiName, "Kravmo+ Helmuvras"], () =>
    {
        Wear("Kravmo+ Helmuvras");
        Assert.All(["panel_detailed", "card_outline", "button_action", "button_main", "button_arrow", "icon_settings"], asset => Assert.NotNull(TalentThemeAssets.Load(asset)));
        Assert.All(["card_frame", "deck_list", "input_search", "profile_history", "rps_header"], asset => Assert.NotNull(SectionThemeAssets.Load(asset)));
        // A window that merely has the header's shape gets no portrait behind its text.
        Assert.NotSame(SectionThemeAssets.Load("rps_header"), SectionThemeAssets.Closest(new(1100, 200), button: false));

        Wear(ProfileLook.DefaultOshiName);
        var element = new Node("Any") { Size = new(200, 60) }.Add<Picture>();
        Assert.All(["Window", "BtnGlobal", "CardFrame", "button_main", "button_arrow", "button_new_deck", "icon_settings"], role =>
            Assert.NotNull(TalentThemeAssets.For(role, role != "Window", element)));
        Assert.All(["rps_rock_simple", "rps_paper_simple", "rps_scissors_approved", "elkavin_tile_approved"], asset => Assert.NotNull(TalentThemeAssets.Load("sekkorin/" + asset)));

        // Nothing else in the service's folder can be asked for.
        Assert.All(["StandaloneWindows64/.press", "StandaloneWindows64/..%2Fthemes%2F.press", "Toaster/catalog.json"], path =>
            Assert.Null(WebFile.Text($"{GateConfig.BaseUrl}/themes/{path}", 10).GetAwaiter().GetResult()));
    });

    [Fact]
    public void The_screens_make_room_for_a_downloaded_theme_and_take_it_back() => WithThemes(["DOLu", ProfileLook.DefaultOshiName], () =>
    {
        Scenes.Add(MenuSceneNames.Main, MenuScenes.BuildMain);
        MenuScenes.BuildMain();
        SelectedTalentTheme.StartSkin();
        App.Step();
        var (stack, builder) = (Scenes.Find<ScreenStack>()!, Scenes.Find<DeckBuilderFlow>()!);
        var deck = DeckRecipes.All[0].Build();
        builder.OpenForEdit(deck);
        Reach(MenuScreenId.OshiPick);
        builder.ContinueFromOshi();
        Reach(MenuScreenId.MainDeck);
        Node[] parts = [builder.Thumbs!.MainArea!, builder.Main.Grid!.Viewport!, builder.Main.Detail!.Art!.Node, builder.NameField!.Placeholder!.Node];
        var usual = Array.ConvertAll(parts, part => part.ScreenRect());

        Wear("DOLu");
        Assert.All(parts.Zip(usual), part => Assert.True(part.First.ScreenRect().Width < part.Second.Width));
        var panel = builder.Main.Grid.Node.Parent!.Child("ThemeDeckListPanel")!;
        Assert.Same(SectionThemeAssets.Load("deck_list"), panel.Get<Picture>()!.Sprite);
        Assert.Equal(70, panel.ScreenRect().Width - parts[1].ScreenRect().Width, 1f);
        Assert.Same(SectionThemeAssets.Load("deck_detail"), builder.Main.Detail.Node.Child("Surface")!.Get<Picture>()!.Sprite);

        ThemePacks.SetEnabled("DOLu", false);
        App.Step();
        Assert.Equal(usual, parts.Select(part => part.ScreenRect()));
        Assert.False(panel.Active);

        Wear("DOLu");
        stack.Push(MenuScreenId.MultiplayerHub);
        Reach(MenuScreenId.MultiplayerHub);
        var box = Scenes.Find<MultiplayerHub>()!.DeckBox!;
        box.Show(deck);
        var frame = box.Art!.Node.Child("ThemeCardFrame")!;
        Assert.Equal((true, SectionThemeAssets.Load("card_frame")), (frame.Active, frame.Get<Picture>()!.Sprite));
        box.Show(null);
        Assert.False(frame.Active);
        box.Show(deck);
        // The next theme's frame is of another kind, and is drawn all the same.
        Wear(ProfileLook.DefaultOshiName);
        Assert.Equal((TalentThemeAssets.For("CardFrame", false, null), null), (frame.Get<Picture>()!.Sprite, frame.Get<Picture>()!.Material));

        Wear("DOLu");
        stack.Push(MenuScreenId.Loading);
        Reach(MenuScreenId.Loading);
        var round = Scenes.Find<LoadingScreenView>()!;
        round.ApplyTalentSkin();
        Assert.Same(SectionThemeAssets.Load("rps_header"), round.Node.Find("RpsTitlePanel")!.Get<Picture>()!.Sprite);

        void Reach(MenuScreenId screen) => Frames.Until(() => stack.Current == screen && !stack.IsTransitioning);
    });

    static void Wear(string talent)
    {
        SelectedTalentTheme.Set(talent);
        string? problem = null;
        ThemePacks.Download(ThemePacks.KeyFor(talent), null, (_, message) => problem = message);
        Frames.Until(() => problem is not null);
        App.Step();
        Assert.Equal(("", ThemePacks.KeyFor(talent)), (problem, TalentThemeAssets.Key));
    }

    static void WithThemes(string[] names, Action test)
    {
        var content = Directory.CreateTempSubdirectory("veska-talents-").FullName;
        var all = JsonNode.Parse(File.ReadAllText(Path.Combine(Talents, "portraits.json")))!.AsArray();
        all.RemoveAll(talent => !names.Contains((string?)talent!["name"]));
        File.WriteAllText(Path.Combine(content, "portraits.json"), all.ToJsonString());
        foreach (var file in new[] { "talents.json", "things.json" }) File.Copy(Path.Combine(Talents, file), Path.Combine(content, file));
        using var few = new RunningService(settings => settings with { Content = content });
        try
        {
            test();
        }
        finally
        {
            SelectedTalentTheme.Forget();
            ThemePacks.Reset();
            Directory.Delete(content, recursive: true);
        }
    }
}
