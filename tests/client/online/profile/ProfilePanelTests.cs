using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

public sealed class ProfilePanelTests
{
    readonly Component host;
    readonly ProfilePanel panel;
    readonly Func<string, Stream?> assets = BuiltInAssets.Source;

    public ProfilePanelTests()
    {
        AccountStore.Reload();
        SelectedTalentTheme.Forget();
        BuiltInAssets.Source = name => name == "UI/ThemeDownloads/config" ? new MemoryStream("""{"baseUrl":"http://127.0.0.1:9/"}"""u8.ToArray()) : assets(name);
        var canvas = new Node("AccountCanvas");
        canvas.Add<Canvas>();
        host = canvas.Add<MenuSkin>();
        panel = new(host, canvas, null, null);
    }

    Node Root => host.Node.Child("ProfilePanel")!;

    [Fact]
    public void A_new_oshi_counts_at_once_and_stays_when_saved()
    {
        panel.Open(null);
        Click("BtnSelectFan");
        Search("dolu");
        Tiles()[0].Get<Button>()!.Click!();
        App.Step();
        Assert.Equal("DOLu", SelectedTalentTheme.Current);
        Assert.Equal(Loc.T("theme.title", "DOLu"), TextOf("ThemeDownloadWindow", "Title"));
        Click("BtnThemeColors");
        Assert.False(App.Preferences.Has("QRX.Profile.0.Oshi"));
        Click("BtnClose");
        Assert.Equal(("DOLu", Loc.T("profile.saved")), (App.Preferences.GetText("QRX.Profile.0.Oshi"), Root.Child("Status")!.Get<Label>()!.Text));
    }

    [Fact]
    public void A_talent_without_a_fan_name_is_called_as_her_cards_are_read()
    {
        const string InJapanese = "ジャントレヴォ・オレルキナル・ヒンソルヴァ";
        Loc.Use(Lang.Ja, remember: false);
        panel.Open(null);
        Click("BtnSelectFan");
        Search("Jantrevo");
        Tiles()[0].Get<Button>()!.Click!();
        App.Step();
        Assert.Equal((Loc.T("theme.title", InJapanese), Loc.T("profile.fan", InJapanese)), (TextOf("ThemeDownloadWindow", "Title"), TextOf("ProfileBox", "Fan")));
        var fan = Root.Find("ProfileBox")!.Find("Fan")!.Get<Label>()!;
        Assert.Equal(fan.Text.Length, fan.Glyphs.Count);     // nothing of so long a name is cut off
    }

    [Fact]
    public void Each_choice_remembers_its_search_and_page_for_one_player()
    {
        panel.Open(null);
        Click("BtnAvatar");
        Click("BtnNext");
        Assert.StartsWith(Loc.T("profile.ui.page_cards", 2, 0, 0)[..8], TextOf("PageLabel"));
        Click("BtnFrame");
        Assert.Equal(2 + ProfileLook.Frames.Count, Tiles().Count);
        Search("amri");
        Assert.Equal(3, Tiles().Count);
        Click("BtnAvatar");
        Assert.Equal(("", 60), (Field.Text, Tiles().Count));
        panel.Close(false);
        panel.Open(null);
        Click("BtnFrame");
        Assert.Equal("amri", Field.Text);
        panel.Open(new() { Id = 4, Name = "Ana" });
        Click("BtnFrame");
        Assert.Equal("", Field.Text);
    }

    [Fact]
    public void A_background_that_was_only_tried_is_undone()
    {
        _ = new GameFiles(("ui/playmats/playmats.txt", "tide\tHigh Tide\nember\tEmber Hall\n"));
        Playmats.Reset();
        var canvas = new Node("Canvas");
        canvas.Add<Canvas>();
        var profile = new ProfilePanel(canvas.Add<MenuSkin>(), canvas, null, null);
        profile.Open(null);
        foreach (var kept in new[] { false, true })
        {
            canvas.Find("BtnBackground")!.Get<Button>()!.Click!();
            canvas.Find("Grid")!.Children.Where(static tile => tile is { Name: "Tile" } && tile.IsAlive()).ElementAt(2).Get<Button>()!.Click!();
            Assert.Equal(2, GameOptions.Background);
            profile.Close(kept);
            Assert.Equal(kept ? 2 : 0, GameOptions.Background);
            App.Step();
        }
        Playmats.Reset();
    }

    [Fact]
    public void Only_the_latest_answer_is_shown_and_only_online_matches_count()
    {
        panel.Open(null);
        panel.TakeMatches(1, Answer(("Old", true, "win")));
        panel.TakeMatches(0, Answer(("Older", true, "win")));
        Assert.Equal("Old", TextOf("Showcase_Last", "CardName"));
        panel.TakeMatches(1, Answer(("Solo", false, "win"), ("A", true, "lose"), ("A", true, "win"), ("A", true, "win"), ("A", true, "draw")));
        Assert.Equal(("A", "W/R: 67% (2W/1L)"), (TextOf("Showcase_Best", "CardName"), TextOf("Showcase_Best", "FooterTag")));
        App.Step();
        Assert.Equal(["DEFEAT", "VICTORY", "VICTORY", "DRAW"], Root.Find("HistoryRow")!.Children.Select(static card => card.Find("ResultText")!.Get<Label>()!.Text));
        panel.TakeMatches(1, new() { reason = "offline" });
        App.Step();
        Assert.Equal(Loc.T("profile.ui.no_history"), TextOf("HistoryRow", "Empty"));

        static AccountClient.Reply Answer(params (string Deck, bool Online, string Result)[] matches) => new()
        {
            ok = true,
            matches = [.. matches.Select(static match => new ProfileStats.Record { deck = match.Deck, online = match.Online, result = match.Result })],
        };
    }

    [Theory]
    [InlineData("3", null, null, "3")]
    [InlineData("", "2026-01-02T10:00", "B", "2")]
    [InlineData("", "2026-01-02T09:49", "B", null)]
    [InlineData("", "2026-01-02T09:58", "B", "2")]   // this device's clock is fast
    [InlineData("", "2026-01-02T10:02", "B", "2")]   // slow
    [InlineData("", "2026-01-02T10:07", "B", "3")]
    [InlineData("", "2026-01-02T11:00", "B", null)]
    [InlineData("", "2026-01-02T10:00", "C", null)]
    [InlineData("", "", "B", null)]
    public void A_match_that_the_service_lists_is_found_again_on_this_device(string localId, string? utc, string? opponentOshi, string? found)
    {
        MatchHistory.Entry[] history = [Match("1", online: false, minute: 0), Match("3", online: true, minute: 6), Match("2", online: true, minute: 0)];
        var record = new ProfileStats.Record { localId = localId, date = utc, oshi = "A", opponentOshi = opponentOshi };
        Assert.Equal(found, ProfilePanel.LocalMatches([record], history).GetValueOrDefault(record)?.Id);

        static MatchHistory.Entry Match(string id, bool online, int minute) => new()
        {
            Id = id,
            Online = online,
            Date = MatchHistory.WriteDate(new DateTime(2026, 1, 2, 10, minute, 0, DateTimeKind.Utc).ToLocalTime()),
            PlayerDeck = new() { OshiCardNumber = "A" },
            OpponentDeck = new() { OshiCardNumber = "B" },
        };
    }

    // Three matches between the same two oshis. Each card has the log of its own; the one that was played elsewhere has none.
    [Fact]
    public void Each_card_opens_its_own_match()
    {
        MatchHistory.Entry[] history = [Played("third", 9, MatchHistory.Lose), Played("second", 5, MatchHistory.Left), Played("first", 2, MatchHistory.Win)];
        ProfileStats.Record[] listed = [Listed(10, MatchHistory.Lose), Listed(7, MatchHistory.Win), Listed(6, MatchHistory.Lose), Listed(3, MatchHistory.Win), Listed(0, MatchHistory.Win)];
        var found = ProfilePanel.LocalMatches(listed, history);
        Assert.Equal(["third", null, "second", "first", null], listed.Select(record => found.GetValueOrDefault(record)?.Id));

        static MatchHistory.Entry Played(string id, int minute, string result) => new()
        {
            Id = id,
            Online = true,
            Result = result,
            Date = MatchHistory.WriteDate(new DateTime(2026, 1, 2, 10, minute, 0, DateTimeKind.Utc).ToLocalTime()),
        };

        static ProfileStats.Record Listed(int minute, string result) => new() { date = $"2026-01-02T10:{minute:00}", result = result };
    }

    [Fact]
    public void A_match_that_was_given_up_has_the_turns_that_this_device_has_counted()
    {
        MatchHistory.Begin(new(), new(), "Bo", online: true);
        MatchHistory.TurnsSoFar = 7;
        var match = MatchHistory.Finish(MatchHistory.Left)!;
        panel.Open(null);
        panel.TakeMatches(1, new() { ok = true, matches = [new() { localId = match.Id, online = true, result = match.Result }] });
        App.Step();
        Assert.Equal("Ranked Match (7T)", TextOf("HistoryRow", "Mode"));
    }

    [Fact]
    public void Rematches_on_a_fast_clock_keep_their_own_logs()
    {
        ProfileStats.Record[] listed = [.. new[] { "10:16", "10:08", "10:00" }.Select(static time => new ProfileStats.Record { date = "2026-01-02T" + time, result = MatchHistory.Win })];
        MatchHistory.Entry[] history = [.. listed.Select(static (record, id) => new MatchHistory.Entry
        {
            Id = $"{id}",
            Online = true,
            Result = MatchHistory.Win,
            Date = MatchHistory.WriteDate(MatchHistory.ReadDate(ProfileStats.LocalDate(record))!.Value.AddMinutes(3)),
        })];
        var found = ProfilePanel.LocalMatches(listed, history);
        Assert.Equal(["0", "1", "2"], listed.Select(record => found[record].Id));
    }

    [Fact]
    public void The_picker_closes_also_when_the_service_is_away()
    {
        panel.Open(new() { Id = 4, Name = "Ana", Token = "token" });
        Click("BtnAvatar");
        Click("BtnClose");
        App.Step();
        Assert.Equal((false, Loc.T("profile.save_failed")), (Root.Find("PickerModal")!.Active, Root.Child("Status")!.Get<Label>()!.Text));
    }

    [Fact]
    public void Without_an_account_there_is_no_name_to_copy()
    {
        App.Clipboard.Text = "kept";
        panel.Open(null);
        Click("BtnCopyCode");
        Assert.Equal(("kept", Loc.T("profile.ui.no_name")), (App.Clipboard.Text, Root.Child("Status")!.Get<Label>()!.Text));
    }

    [Fact]
    public void What_a_player_says_about_themselves_is_kept_trimmed()
    {
        panel.Open(null);
        Click("BtnEditBio");
        Root.Find("BiographyInput")!.Get<TextField>()!.Text = "  Hello\nthere \n";
        Click("BtnSaveBio");
        Assert.Equal("Hello\nthere", App.Preferences.GetText("QRX.Profile.Bio.0"));
        Assert.Equal("Hello\nthere", TextOf("BioWidget", "Content"));

        // Escape ends the typing, and then finds the button that leads back.
        Click("BtnEditBio");
        Root.Find("BiographyInput")!.Get<TextField>()!.Text = "Half a";
        Click("BtnCloseBio");
        Assert.NotNull(Root.Child("ProfileTextModal"));
        Scenes.Find("Leave")!.Get<Button>()!.Click!();
        App.Step();
        Assert.Null(Root.Child("ProfileTextModal"));
        Click("BtnEditBio");
        Click("BtnCloseBio");
        Assert.Null(Root.Child("ProfileTextModal"));
    }

    [Fact]
    public void A_replay_that_cant_be_read_is_only_a_message()
    {
        panel.Open(null);
        Click("ReplayHistory");
        App.Clipboard.Text = "no replay";
        Click("ImportReplay");
        Assert.NotEqual("", Root.Child("Status")!.Get<Label>()!.Text);
        Assert.NotNull(Root.Child("ProfileTextModal"));
    }

    [Fact]
    public void Why_a_replay_cant_be_watched_stands_on_its_row()
    {
        MatchHistory.Begin(new() { Name = "Stars" }, new(), "Bo", online: true);
        MatchHistory.Finish(MatchHistory.Win)!.ReplayFile = "gone.replay.gz";
        panel.Open(null);
        Click("ReplayHistory");
        Click("Replay");
        Assert.Matches($"Stars\n{Loc.T("replay.gone")}$", TextOf("Replay", "Text"));
    }

    TextField Field => Root.Find("SearchField")!.Get<TextField>()!;

    List<Node> Tiles() => [.. Root.Find("Grid")!.Children.Where(static tile => tile is { Name: "Tile" } && tile.IsAlive())];

    void Search(string text) => Field.Text = text;

    void Click(string name)
    {
        Root.Find(name)!.Get<Button>()!.Click!();
        App.Step();
    }

    string TextOf(params string[] path) => path.Aggregate(Root, static (node, name) => node.Find(name)!).Get<Label>()!.Text;
}
