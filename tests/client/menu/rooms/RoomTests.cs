using System.Collections;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>A private room from the menus to the match, with the other player's device played by the test.</summary>
public sealed class RoomTests
{
    readonly SavedDeck deck;
    readonly MenuScene scene;
    readonly OnlineFlow flow;
    readonly ScreenStack stack;
    Peer? peer;
    MatchQueueClient? queue;

    public RoomTests()
    {
        GateConfig.TesterCode = "tester";
        Scenes.Add(MenuSceneNames.Board, static () => new Node("Board"));
        DeckStorage.SeedRecipes();
        deck = DeckStorage.All.First(static deck => deck.PlayProblem() is null);
        OnlineFlow.LastChosen = null;
        OnlineFlow.JoinRoom = (room, host) => peer = new(room, host);
        OnlineFlow.NewRoom = static done => Answer(() => done("AB12", null));
        MultiplayerHub.StartQueue = () => queue = new("");
        scene = MenuScene.Create("Menu");
        var play = new Node("PlayFlow", scene.Node).Add<PlayFlow>(flow => (flow.Stack, flow.Menu, flow.Loading) = (scene.Stack, scene.Menu, LoadingScreen.Build(scene)));
        scene.Menu.NoticeText = new Node("Notice", scene.Node).Add<Label>();
        MultiplayerScreens.AddTo(scene, play);
        (stack, flow) = (scene.Stack, Scenes.Find<OnlineFlow>()!);
        stack.Root(MenuScreenId.MultiplayerHub);
    }

    static MultiplayerHub Hub => Scenes.Find<MultiplayerHub>()!;
    static string Notice => Scenes.Find<MainMenuController>()!.NoticeText!.Text;
    string Status => flow.Status!.Text;

    static IEnumerator Answer(Action done)
    {
        yield return null;
        done();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_ready_players_begin_a_match_that_both_see_alike(bool host)
    {
        if (host) flow.OpenCreate();
        else flow.OpenJoin(" ab12 ");
        Step(3);
        Assert.Equal((true, "AB12", host), (peer is not null, peer!.Room, peer.IsHost));
        peer.Sit("Ane", ready: false);
        Step(2);
        Assert.Equal(Loc.T("room.rival_in", "Ane"), Status);

        flow.DeckChosen(deck);
        stack.Push(MenuScreenId.Multiplayer);
        flow.ToggleReady();
        Assert.True(RoomSeat.Decode(peer.Seen)!.Ready);
        peer.Sit("Ane", ready: true);
        Step(2);
        var hello = peer.Sent.Single();
        Assert.Equal((IntentKind.Hello, 8), (hello.Kind, hello.Text!.Split('\n').Length));
        flow.ToggleReady();
        Assert.True(RoomSeat.Decode(peer.Seen)!.Ready);

        peer.Inbox.Enqueue(PlayerIntent.Of(IntentKind.Emote));
        peer.Inbox.Enqueue(new() { Kind = IntentKind.Hello, Number = 77, Text = RoomHello.Write("Ane", deck, null) });
        Step(2);
        Assert.Same(peer, MatchSession.Link);
        Assert.Equal(host ? hello.Number : 77, MatchSession.Seed);
        Assert.Equal("Ane", host ? MatchSession.GuestName : MatchSession.HostName);
        Assert.Same(deck, host ? MatchSession.HostDeck : MatchSession.GuestDeck);
        Assert.Equal((true, "Ane"), (MatchSession.ExplicitDecisions, MatchRequest.OpponentName));
        Assert.Equal(MenuScreenId.Loading, stack.Current);
        Assert.False(peer.Closed);
    }

    [Fact]
    public void Nobody_is_ready_without_a_deck_and_another_deck_asks_again()
    {
        flow.OpenCreate();
        Step(3);
        flow.ToggleReady();
        Assert.Equal(Loc.T("room.pick_deck_first"), Status);
        flow.DeckChosen(deck);
        flow.ToggleReady();
        Assert.True(RoomSeat.Decode(peer!.Seen)!.Ready);
        flow.DeckChosen(deck);
        Assert.False(RoomSeat.Decode(peer.Seen)!.Ready);
    }

    [Fact]
    public void A_guest_leaves_with_the_host_and_a_host_waits_for_the_next_guest()
    {
        flow.OpenCreate();
        Step(3);
        peer!.Sit("Ane", ready: false);
        Step(2);
        (peer.PeerLeft, peer.PeerLobby) = (true, null);
        peer.PeerLobbyVersion++;
        Step(2);
        Assert.Equal((Loc.T("room.rival_out", "Ane"), false), (Status, peer.Closed));

        flow.Back();
        flow.OpenJoin("AB12");
        peer.PeerLeft = true;
        Step(2);
        Assert.Equal((Loc.T("room.host_closed"), true), (Status, peer.Closed));
        flow.OpenJoin("ABC");
        stack.Root(MenuScreenId.MultiplayerHub);
        flow.OpenJoin("ABC");
        Assert.Equal(Loc.T("net.bad_room_code"), Status);
    }

    [Fact]
    public void Whoever_is_at_another_screen_hears_who_comes_and_goes()
    {
        flow.OpenCreate();
        Step(3);
        stack.Push(MenuScreenId.MultiplayerHub);
        peer!.Sit("Ane", ready: true);
        Step(2);
        Assert.Equal(Loc.T("room.rival_in", "Ane"), Notice);
        peer.StandUp();
        Step(2);
        Assert.Equal(Loc.T("room.rival_out", "Ane"), Notice);
    }

    // A host knows her code, and so does a guest who has seen the host.
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    [InlineData(false, false, false)]
    public void A_room_that_is_gone_is_told_from_a_wrong_code(bool host, bool met, bool gone)
    {
        if (host) flow.OpenCreate();
        else flow.OpenJoin("AB12");
        Step(3);
        if (met) peer!.Sit("Ane", ready: false);
        Step(2);
        peer!.Problem = "no_room";
        Step(2);
        Assert.Equal(gone ? Loc.T("room.gone") : Loc.T("net.connect_failed", Loc.T("net.no_room")), Status);
    }

    // What happens, and what the player is told; whether that is before the other's hello, or in the seconds after it.
    [Theory]
    [InlineData("left", "net.peer_left", true)]
    [InlineData("left", "net.peer_left", false)]
    [InlineData("restart", "net.restart", true)]
    [InlineData("no_room", "net.restart", false)]
    [InlineData("stood up", "room.rival_out", true)]
    [InlineData("stood up", "room.rival_out", false)]
    public void A_match_that_cannot_begin_says_why_and_holds_nobody(string what, string told, bool greeted)
    {
        Agree(greeted);
        if (what == "left") peer!.PeerLeft = true;
        else if (what == "stood up") peer!.StandUp();
        else peer!.Problem = what;
        Step(2);
        Assert.Equal((Loc.T(told, "Ane"), false, false), (Status, MatchSession.Active, MatchRequest.Pending));
        Assert.Equal(what != "stood up", peer.Closed);
        for (var i = 0; i < 10; i++) App.Step(1);
        Assert.Equal(MenuScreenId.Multiplayer, stack.Current);
        if (peer.Closed) return;

        // The room is open for the next one.
        peer.Sit("Mari", ready: true);
        Step(2);
        Assert.Equal(2, peer.Sent.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_leaves_before_the_match_begins_takes_nothing_of_it_along(bool goesBack)
    {
        Agree(greeted: true);
        App.Step(2);
        Assert.True(MatchSession.Active);
        if (goesBack) flow.Back();
        else Scenes.Load(MenuSceneNames.Board);
        for (var i = 0; i < 10; i++) App.Step(1);
        Assert.Equal((true, false, false), (peer!.Closed, MatchSession.Active, MatchRequest.Pending));
        if (goesBack) Assert.Equal(MenuScreenId.MultiplayerHub, stack.Current);
    }

    [Fact]
    public void Whoever_changes_the_deck_is_not_ready_and_a_match_begins_only_when_both_are()
    {
        Agree(greeted: null);
        stack.Push(MenuScreenId.MultiplayerHub);
        Step(1);
        peer!.Sit("Ane", ready: true);
        Step(2);
        Assert.Equal((false, 0), (RoomSeat.Decode(peer.Seen)!.Ready, peer.Sent.Count));

        // The other way round: this player's hello is on its way when the other one takes "ready" back.
        stack.Back();
        flow.ToggleReady();
        Step(1);
        peer.Sit("Ane", ready: false);
        Step(1);
        Assert.Equal((Loc.T("room.waiting_ready"), 1), (Status, peer.Sent.Count));
        peer.Sit("Ane", ready: true);
        peer.Inbox.Enqueue(new() { Kind = IntentKind.Hello, Text = RoomHello.Write("Ane", deck, null) });
        Step(2);
        Assert.Equal((MenuScreenId.Loading, 1), (stack.Current, peer.Sent.Count));
    }

    [Fact]
    public void An_opponent_from_the_queue_who_never_speaks_or_brings_a_bad_deck_is_given_up()
    {
        var failed = new List<string>();
        flow.StartMatched("ZZ99", host: true, deck, null, failed.Add);
        for (var i = 0; i < 62; i++) App.Step(0.5);
        Assert.Equal([Loc.T("mp.search_lost")], failed);

        flow.StartMatched("ZZ99", host: true, deck, null, failed.Add);
        peer!.Inbox.Enqueue(new() { Kind = IntentKind.Hello, Text = "Ane\nnonsense" });
        Step(2);
        Assert.Equal(Loc.T("net.their_deck_bad", Loc.T("builder.code_bad")), failed.Last());
        Assert.Equal((IntentKind.Concede, true, false), (peer.Sent.Last().Kind, peer.Closed, MatchSession.Active));
    }

    [Fact]
    public void The_queue_leads_to_an_opponent_only_with_a_deck_and_a_name()
    {
        Hub.SearchMatch();
        Assert.Equal(Loc.T("mp.pick_first"), Notice);
        DeckBoxView.Remember("veskatcg.mp.hub_deck", deck);
        stack.Root(MenuScreenId.MultiplayerHub);
        GateConfig.TesterCode = "";
        Hub.SearchMatch();
        Assert.Equal((Loc.T("net.need_access"), null), (Notice, queue));

        GateConfig.TesterCode = "tester";
        Hub.SearchMatch();
        for (var i = 0; i < 65; i++) App.Step(1);
        Assert.Equal((Loc.T("mp.searching"), "1:05"), (Hub.SearchText!.Text, Hub.SearchTime!.Text));
        queue!.Handle("@matched|QQ11|guest");
        Step(1);
        Assert.Equal(("QQ11", false), (peer!.Room, peer.IsHost));
        Hub.CancelSearch();
        Assert.Equal((Loc.T("net.greeting"), 1), (Hub.SearchText.Text, Hub.SearchOverlay!.Alpha));
        peer.PeerLeft = true;
        Step(2);
        Assert.Equal((Loc.T("net.peer_left"), 0), (Notice, Hub.SearchOverlay.Alpha));

        // Whoever gives up at the moment in which somebody is found leaves nobody waiting.
        Hub.SearchMatch();
        queue.Handle("@matched|RR22|host");
        Hub.CancelSearch();
        Step(1);
        Assert.Equal(("RR22", true, 0), (peer.Room, peer.Closed, Hub.SearchOverlay.Alpha));

        Hub.SearchMatch();
        queue.Handle("@error|full");
        queue.Cancel();
        Step(2);
        Assert.Equal(Loc.T("mp.search_failed", "full"), Notice);
    }

    [Fact]
    public void Rooms_and_the_queue_play_a_deck_as_it_is_now()
    {
        DeckBoxView.Remember(MultiplayerHub.DeckKey, deck);
        stack.Root(MenuScreenId.MultiplayerHub);
        flow.DeckChosen(deck);
        flow.OpenJoin("AB12");
        flow.ToggleReady();
        stack.Push(MenuScreenId.MultiplayerHub);
        var edited = deck.Clone();
        edited.Name = "Edited";
        DeckStorage.Save(edited);
        stack.Back();
        Assert.Equal((DeckCode.Encode(edited), false), (RoomSeat.Decode(peer!.Seen)!.Deck, RoomSeat.Decode(peer.Seen)!.Ready));
        flow.Back();
        Hub.SearchMatch();
        queue!.Handle("@matched|QQ11|guest");
        Step(1);
        Assert.Equal("Edited", RoomHello.Read(peer.Sent.Single().Text).Deck!.Name);

        DeckStorage.Delete(deck.Id);
        flow.OpenJoin("AB12");
        Assert.Equal("", RoomSeat.Decode(peer.Seen)!.Deck);
        flow.Back();
        Hub.SearchMatch();
        Assert.Equal(Loc.T("mp.pick_first"), Notice);
    }

    [Fact]
    public void An_invitation_that_is_followed_ends_the_search()
    {
        DeckBoxView.Remember(MultiplayerHub.DeckKey, deck);
        stack.Root(MenuScreenId.MultiplayerHub);
        Hub.SearchMatch();
        Invited().Join();
        queue!.Handle("@matched|QQ11|guest");
        Step(2);
        Assert.Equal(("K7XQ", false, 0), (peer!.Room, peer.Closed, Hub.SearchOverlay!.Alpha));
    }

    [Fact]
    public void An_invitation_into_another_scene_opens_the_room_at_once()
    {
        MenuScenes.AddAll();
        Scenes.Load(MenuSceneNames.VsAi);
        Step(1);
        Invited().Join();
        Step(2);
        var screens = Scenes.Find<ScreenStack>()!;
        Assert.Equal((MenuScreenId.Multiplayer, false, "K7XQ"), (screens.Current, screens.IsTransitioning, peer!.Room));
        screens.Back();
        Assert.Equal(MenuScreenId.MultiplayerHub, screens.Requested);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_invitation_warns_before_it_leads_away_from_unsaved_edits(bool edited)
    {
        var builder = DeckBuilderScreens.AddTo(scene);
        builder.EditDeck(deck);
        builder.ContinueFromOshi();
        if (edited) builder.RemoveCard(deck.Cards[0]);
        var inbox = Invited();
        inbox.Join();
        if (edited)
        {
            Assert.Equal((null, MenuScreenId.MainDeck), (peer, stack.Current));
            Assert.Equal(Loc.T("inbox.unsaved"), inbox.Node.Child("Toast")!.Child("Text")!.Get<Label>()!.Text);
            inbox.Join();
        }
        Step(2);
        Assert.Equal("K7XQ", peer!.Room);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_invitation_leads_out_of_a_match(bool onTheBoard)
    {
        var inbox = Invited();
        if (onTheBoard) Scenes.Load(MenuSceneNames.Board);
        else flow.Loading!.Begin(MenuSceneNames.Board);
        Step(2);
        Assert.False(inbox.Node.Child("Toast")!.Active);
        inbox.Join();
        Assert.Null(peer);
    }

    [Fact]
    public void Without_an_online_service_the_hub_says_so()
    {
        Assert.False(Scenes.Find("Btn_SearchMatch")!.Get<Button>()!.Interactable);
        Assert.Equal(Loc.T("mp.no_service"), Scenes.Find("NoService")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_short_hello_of_an_older_game_is_understood()
    {
        var hello = RoomHello.Read("\n" + DeckCode.Encode(deck));
        Assert.Equal((Loc.T("net.default_name"), null, false), (hello.Name, hello.Tag, hello.ExplicitDecisions));
        Assert.Equal(("", ""), (hello.Deck!.Sleeve, hello.Deck.CheerSleeve));

        var account = new AccountStore.Entry { Name = "Ane", Serial = "0042", Oshi = "AMRISEL" };
        hello = RoomHello.Read(RoomHello.Write("Ane\nMari", deck, account));
        Assert.Equal(("Ane Mari", "Ane#0042", "AMRISEL", true), (hello.Name, hello.Tag, hello.Profile.Oshi, hello.ExplicitDecisions));
    }

    [Fact]
    public void A_name_from_another_device_paints_over_nothing()
    {
        var hello = RoomHello.Read(RoomHello.Write("<size=900>A</size>" + new string('x', 50_000), deck, null));
        Assert.Equal(RoomSeat.LongestName, hello.Name.Length);
        Assert.DoesNotContain('<', hello.Name);
    }

    [Theory]
    [InlineData("<size=300>", "qSD01-003")]
    [InlineData("Mine", "<size=300>")]
    public void Neither_the_name_nor_the_cards_of_a_deck_code_carry_tags(string name, string card)
    {
        var sent = deck.Clone();
        (sent.Name, sent.Cards[0]) = (name, card);
        var read = DeckCode.Decode(DeckCode.Encode(sent), out _)!;
        Assert.DoesNotContain('<', read.Name + string.Concat(read.Cards) + RoomHello.Read(RoomHello.Write("Ane", sent, null)).Problem);
    }

    /// <summary>The player sits in a room and is ready.</summary>
    /// <param name="greeted">The other one is ready too; and if this is true, has said hello.</param>
    void Agree(bool? greeted)
    {
        flow.OpenCreate();
        Step(3);
        flow.DeckChosen(deck);
        stack.Push(MenuScreenId.Multiplayer);
        flow.ToggleReady();
        peer!.Sit("Ane", ready: greeted is not null);
        Step(1);
        if (greeted != true) return;
        var account = new AccountStore.Entry { Name = "Ane", Serial = "0042" };
        peer.Inbox.Enqueue(new() { Kind = IntentKind.Hello, Text = RoomHello.Write("Ane", deck, account) });
        Step(2);
    }

    static RoomInviteInbox Invited()
    {
        var inbox = new Node("Inbox").Add<RoomInviteInbox>();
        inbox.Take(new() { ok = true, invites = [new() { name = "Ane", serial = "0001", room = "K7XQ" }] });
        return inbox;
    }

    static void Step(int frames)
    {
        for (var i = 0; i < frames; i++) App.Step();
    }

    /// <summary>The other player's device.</summary>
    sealed class Peer(string room, bool host) : IRoomLink
    {
        public Queue<PlayerIntent> Inbox { get; } = [];
        public List<PlayerIntent> Sent { get; } = [];
        public string? Seen { get; private set; }
        public bool Closed { get; private set; }

        public string Room => room;
        public bool IsHost => host;
        public string? PeerLobby { get; set; }
        public int PeerLobbyVersion { get; set; }
        public int PeersGone { get; private set; }
        public bool Connected => !Closed && Problem.Length == 0;
        public string Problem { get; set; } = "";
        public bool PeerLeft { get; set; }
        public bool PeerConceded => false;

        public void Sit(string name, bool ready)
        {
            PeerLobby = new RoomSeat { Name = name, Ready = ready, Deck = DeckCode.Encode(DeckStorage.All[0]) }.Encode();
            PeerLobbyVersion++;
        }

        public void StandUp()
        {
            PeerLobby = null;
            (PeerLobbyVersion, PeersGone) = (PeerLobbyVersion + 1, PeersGone + 1);
        }

        public void SendLobby(string payload) => Seen = payload;

        public void Send(PlayerIntent intent) => Sent.Add(intent);

        public bool TryReceive(out PlayerIntent intent) => Inbox.TryDequeue(out intent!);

        public bool TryReceiveEmote(out int index)
        {
            index = 0;
            return false;
        }

        public void Close() => Closed = true;

        public void SendMeta(string deck, string oshi) { }

        public void SendResult(string outcome, int turns) { }
    }
}
