using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>What floats over the menus keeps off what the player reads and writes.</summary>
public sealed class NothingCoveredTests
{
    readonly DeckBuilderFlow builder;

    public NothingCoveredTests()
    {
        App.Preferences.Set("lang", "en");
        App.Preferences.Set("veskatcg.builder.codes_tip", 1);
        foreach (var guide in FirstVisitGuideCatalog.Guides(false)) App.Preferences.Set($"QRX.Guides.v1.0.{guide}.status", 3);
        MenuScenes.AddAll();
        Scenes.Load(MenuSceneNames.DeckBuilder);
        Settle();
        builder = Scenes.Find<DeckBuilderFlow>()!;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_message_leaves_the_field_that_it_speaks_of_in_view_and_takes_no_clicks(bool editing)
    {
        if (editing) Edit();
        var field = (editing ? builder.NameField : builder.CodeField)!.Node;
        builder.Notice("Give your deck a name");
        Settle();

        var notice = Scenes.Find<NoticeBox>()!.Node;
        Assert.Equal(1, notice.Get<Group>()!.Alpha);
        Assert.False(notice.ScreenRect().Overlaps(field.ScreenRect()));
        Assert.DoesNotContain(Pointer.HitsAt(notice.ScreenRect().Center), hit => hit.Drawable.Node.IsBelow(notice));
    }

    [Fact]
    public void A_message_that_goes_along_to_the_next_screen_finds_its_place_there()
    {
        Edit();
        builder.SaveDeck();
        Settle();
        var notice = Scenes.Find<NoticeBox>()!.Node;
        Assert.Equal((MenuScreenId.DeckList, 1), (builder.Stack.Current, notice.Get<Group>()!.Alpha));
        Assert.DoesNotContain(KeepClear.TakenPlaces(notice), notice.ScreenRect().Overlaps);
    }

    [Fact]
    public void The_button_for_reports_finds_a_free_place_in_the_builder_and_over_the_enlarged_card()
    {
        var chip = QaOverlay.Create().Node.Find("Btn_Report")!;
        Edit();
        var screen = builder.Stack.ScreenRect(MenuScreenId.MainDeck)!;
        foreach (var part in new[] { "BtnBack", "NameField", "Btn_Cosmetics", "Btn_Save", "Detail", "Center", "List" })
            Assert.False(chip.ScreenRect().Overlaps(screen.Child(part)!.ScreenRect()), part);

        builder.Select(builder.Main, DeckStorage.All[0].Cards[0]);
        builder.Main.Detail!.PressZoom();
        Settle();
        foreach (var part in new[] { "Art", "Page", "Close" })
            Assert.False(chip.ScreenRect().Overlaps(builder.Zoom!.Node.Child(part)!.ScreenRect()), part);
    }

    [Fact]
    public void Where_everything_is_taken_the_button_for_reports_stands_at_the_windows_edge()
    {
        App.Screen.Resize(1280, 1024);
        var chip = QaOverlay.Create().Node.Find("Btn_Report")!;
        var everything = new Node("Everything");
        everything.Add<Canvas>();
        everything.Add<KeepClear>();
        Settle();
        Assert.InRange(chip.ScreenRect().Y, 0, 20);
    }

    [Fact]
    public void Nothing_stands_on_the_tiles_between_two_screens()
    {
        var chip = QaOverlay.Create().Node.Find("Btn_Report")!;
        Settle();
        builder.OpenForEdit(DeckStorage.All[0]);
        App.Step(0.5);
        Assert.False(chip.IsActive);
        Settle();
        Assert.True(chip.IsActive);
    }

    [Theory]
    [InlineData(1366, 768)]
    [InlineData(1280, 1024)]
    [InlineData(2560, 1080)]
    public void An_announcement_runs_above_every_screen_and_not_over_a_match(int width, int height)
    {
        App.Screen.Resize(width, height);
        var notices = new Node("Notices").Add<NoticeOverlay>();
        Scenes.Keep(notices.Node);
        notices.Show("Tournament tonight", latest: null);
        var strip = notices.Node.Child("Strip")!;
        foreach (var scene in new[] { MenuSceneNames.VsAi, MenuSceneNames.DeckBuilder, MenuSceneNames.Multiplayer, MenuSceneNames.Tutorial })
        {
            Scenes.Load(scene);
            Settle();
            var stack = Scenes.Find<ScreenStack>()!;
            foreach (var screen in stack.Screens.OfType<MenuScreen>().Where(static screen => screen.Id != MenuScreenId.Home))
            {
                stack.Root(screen.Id);
                Settle();
                Assert.DoesNotContain(screen.Node.GetAllInChildren<Label>(), label => label.Glyphs.Any(glyph => strip.ContainsScreenPoint(label.Node.ToScreenPoint(glyph.Box.Center))));
                Assert.DoesNotContain(KeepClear.TakenPlaces(notices.Node), strip.ScreenRect().Overlaps);
            }
        }
        Scenes.Add(BoardScene.Name, static () => { });
        Scenes.Load(BoardScene.Name);
        Settle();
        Assert.False(NoticeOverlay.ShowsStrip);
    }

    [Fact]
    public void On_a_wide_screen_the_button_for_reports_stays_beside_a_players_card()
    {
        App.Screen.Resize(2560, 1080);
        var chip = QaOverlay.Create().Node.Find("Btn_Report")!;
        ProfileCardPanel.OpenMatchFor("Tomo#0007", new() { Name = "Tomo" }, 4);
        Settle();
        Assert.False(chip.ScreenRect().Overlaps(Scenes.Find<ProfileCardPanel>()!.Node.Find("Card")!.ScreenRect()));
    }

    void Edit()
    {
        builder.OpenForEdit(DeckStorage.All[0]);
        Settle();
        builder.ContinueFromOshi();
        Settle();
    }

    static void Settle()
    {
        for (var i = 0; i < 30; i++) App.Step(0.05);
    }
}
