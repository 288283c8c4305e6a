using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

public sealed class FriendsTests
{
    readonly Node canvas = new("AccountCanvas");
    readonly Component host;

    public FriendsTests()
    {
        AccountStore.Reload();
        AccountStore.Remember(new() { Id = 1, Name = "Ana", Serial = "0001", Token = "secret" });
        canvas.Add<Canvas>();
        host = canvas.Add<MenuSkin>();
    }

    [Theory]
    [InlineData(true, "friends", null, "friends.now_friends")]
    [InlineData(true, "pending", null, "friends.sent")]
    [InlineData(false, null, "already_friends", "friends.already_friends")]
    [InlineData(false, null, "already_sent", "friends.already_sent")]
    [InlineData(false, null, "not_found", "friends.not_found")]
    [InlineData(false, null, "self", "friends.self")]
    [InlineData(false, null, "too_many_pending", "friends.too_many_pending")]
    public void Every_answer_to_a_request_has_its_sentence(bool ok, string? state, string? reason, string key) =>
        Assert.Equal(Loc.T(key, "Bo#2"), FriendsPanel.Describe(new() { ok = ok, state = state, reason = reason }, "Bo#2"));

    [Theory]
    [InlineData(true, "profile.friend_sent")]
    [InlineData(false, "profile.add_friend")]
    public void A_request_from_the_board_is_called_sent_only_when_it_is(bool sent, string caption)
    {
        BoardProfileView.Build(canvas, default, rival: true, null, null, null, null, done => done(sent), null);
        var button = canvas.Find("AddFriend")!;
        button.Get<Button>()!.Click!();
        Assert.Equal((Loc.T(caption), !sent), (button.GetInChildren<Label>(includeInactive: true)!.Text, button.Get<Button>()!.Interactable));
    }

    [Fact]
    public void The_back_key_closes_what_hangs_from_a_badge_or_a_button()
    {
        var badges = new[] { true, false }.Select(rival => BoardProfileView.Build(canvas, new(rival ? 1500 : 100, 500), rival, null, ["Hi"], null, null, null, null)).ToList();
        var below = new Node("Button", canvas).Place(Anchor.TopLeft, default, new(200, 50));
        below.AddButton(out _, 20);
        var list = FriendsListPanel.Build(canvas, below);
        foreach (var (popup, open) in new (Node, Action)[]
        {
            (canvas.Find("RivalProfilePopup")!, badges[0].TogglePopup),
            (canvas.Find("SoundMenu")!, badges[1].TogglePopup),
            (list.Node.Child("Panel")!, list.Toggle),
        })
        {
            Assert.False(MenuBackInput.TryBack());
            open();
            App.Step();
            Assert.True(popup.Active);
            Assert.True(MenuBackInput.TryBack());
            Assert.False(popup.Active);
        }
    }

    [Fact]
    public void Whatever_else_went_wrong_is_named()
    {
        Assert.Equal(Loc.T("friends.error", "strange"), FriendsPanel.Describe(new() { reason = "strange" }, "Bo#2"));
        Assert.Equal(Loc.T("friends.error", Loc.T("account.error_offline")), FriendsPanel.Describe(new() { reason = "offline" }, "Bo#2"));
        Assert.Equal(Loc.T("friends.error", Loc.T("account.error_offline")), FriendsPanel.Describe(null, "Bo#2"));
    }

    [Fact]
    public void Requests_are_counted_in_full_and_listed_in_part()
    {
        var panel = new FriendsPanel(host, canvas);
        var told = 0;
        panel.Changed = () => told++;
        panel.Open();
        panel.Take(new() { reason = "offline" });
        Assert.Equal((-1, 0), (panel.Received, told));
        panel.Take(new() { ok = true, received = [.. Enumerable.Range(0, 7).Select(static i => Player($"P{i}"))] });
        App.Step();
        Assert.Equal((7, 1, 5), (panel.Received, told, canvas.Find("Rows")!.Children.Count));
        Assert.Equal(Loc.T("friends.summary", 0, 7, 0), canvas.Find("Summary")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Only_a_player_who_was_found_can_be_asked()
    {
        var panel = new FriendsPanel(host, canvas);
        panel.Open();
        var add = canvas.Find("Add")!;
        panel.TakeFound(Found("Bo", "0002"));
        Assert.True(add.Active);
        panel.TakeFound(new() { reason = "not_found" });
        Assert.Equal((false, Loc.T("friends.not_found")), (add.Active, canvas.Find("Status")!.Get<Label>()!.Text));
        panel.TakeFound(Found("Ana", "0001"));
        Assert.Equal((false, Loc.T("friends.self")), (add.Active, canvas.Find("Status")!.Get<Label>()!.Text));
    }

    [Fact]
    public void Friends_stand_in_order_and_leave_only_when_it_is_meant()
    {
        var list = FriendsListPanel.Build(canvas, new("Button", canvas));
        list.Open();
        Assert.Equal(-1, list.Count);
        list.Take(new() { ok = true, friends = [Player("bob"), Player("Alice"), Player("carol <b>")] });
        App.Step();
        Assert.Equal(["Alice", "bob", "carol ‹b>"], Enumerable.Range(0, 3).Select(i => canvas.Find($"Friend{i}")!.Child("Name")!.Get<Label>()!.Text.Split("<color")[0]));

        var remove = canvas.Find("Remove")!;
        Click("Friend1");
        remove.Get<Button>()!.Click!();
        Assert.Equal(Loc.T("friends.list_remove_confirm"), remove.Child("Label")!.Get<Label>()!.Text);
        Click("Friend0");
        Assert.Equal(Loc.T("friends.list_remove"), remove.Child("Label")!.Get<Label>()!.Text);
        Click("Friend0");
        Assert.False(canvas.Find("Actions")!.Active);
    }

    [Fact]
    public void A_summary_that_failed_is_asked_for_again()
    {
        var list = FriendsListPanel.Build(canvas, new("Button", canvas));
        list.Open();
        list.Take(new() { ok = true, friends = [Player("Bo")] });
        Click("Friend0");
        var text = canvas.Find("Preview")!.Child("Summary")!.Get<Label>()!;
        // There is no service here, and so no answer that counts.
        Assert.Equal(Loc.T("pcard.no_data"), text.Text);
        list.TakeSummary("Bo#1", new() { ok = true, matches = [] });
        Assert.Equal(Loc.T("friends.list_no_matches"), text.Text);
    }

    [Fact]
    public void A_profile_shows_up_to_three_decks_that_can_be_read()
    {
        DeckStorage.SeedRecipes();
        var codes = DeckStorage.All.Take(4).Select(static deck => DeckCode.Encode(deck)).ToList();
        ProfileCardPanel.OpenFor("Bo#0002", new() { Name = "Bo", Serial = "0002" });
        var card = Scenes.Find<ProfileCardPanel>()!;
        var reply = Found("Bo", "0002");
        reply.featured = ["nonsense", .. codes];
        reply.matches = [new() { online = true, result = "draw" }];
        card.Take(Ticket(card), null, reply);
        App.Step();
        Assert.Equal(codes.Count - 1, card.Node.Find("Featured")!.Children.Count);
        Assert.EndsWith(Loc.T("profile.stats_last") + ":  -", card.Node.Find("Stats")!.Get<Label>()!.Text);
        card.Node.Find("Featured")!.Children[0].Child("Button")!.Get<Button>()!.Click!();
        Assert.Equal(codes[0], App.Clipboard.Text);

        var late = Ticket(card);
        ProfileCardPanel.OpenMatchFor("Cy#0003", new() { Name = "Cy" }, 4);
        card.Take(late, null, reply);
        Assert.Equal(Loc.T("pcard.opponent", "Cy"), card.Node.Find("Title")!.Get<Label>()!.Text);
        App.Step(1.5);
        Assert.Equal(Loc.T("pcard.starting_in", 3), card.Node.Find("Countdown")!.Get<Label>()!.Text);
    }

    static int Ticket(ProfileCardPanel card) => card.Request;

    void Click(string name)
    {
        canvas.Find(name)!.Get<Button>()!.Click!();
        App.Step();
    }

    static AccountClient.FriendInfo Player(string name) => new() { name = name, serial = "1" };

    static AccountClient.Reply Found(string name, string serial) => new() { ok = true, account = new() { name = name, serial = serial } };
}
