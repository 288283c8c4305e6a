using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Moments;

/// <summary>A player's evening: from the menus into a room, through a match against somebody online, and out of it again.</summary>
sealed class Evening
{
    const string Typed = "Typed by her";

    /// <summary>A card that is only played once the player has said yes.</summary>
    const string Asks = "qSD01-018";

    readonly SavedDeck deck;
    readonly RoomInviteInbox inbox;
    readonly NoticeOverlay notices;

    public Evening()
    {
        App.Preferences.Set("lang", "es");
        foreach (var guide in FirstVisitGuideCatalog.Guides(false)) App.Preferences.Set($"QRX.Guides.v1.0.{guide}.status", 3);
        AccountStore.Remember(new() { Id = 1, Name = "Ann", Serial = "0001", Token = "token" });
        DeckStorage.SeedRecipes();
        deck = DeckStorage.All.First(static deck => deck.PlayProblem() is null);
        DeckBoxView.Remember(MultiplayerHub.DeckKey, deck);
        (OnlineFlow.LastChosen, OnlineFlow.NewSeed) = (null, static () => 5);
        OnlineFlow.NewRoom = static done => Answer(() => done("AB12", null));
        OnlineFlow.JoinRoom = (room, host) => Rival = new(room, host, deck);
        MenuScenes.AddAll();
        Scenes.Add(MenuSceneNames.Board, static () => BoardScene.Build());
        Scenes.Load(MenuSceneNames.Main);
        App.Step();
        Leaving.Boot();
        AccountOverlay.Boot();
        inbox = new Node("Inbox").Add<RoomInviteInbox>();
        notices = new Node("Notices").Add<NoticeOverlay>();
        Pass(1);
    }

    public OtherDevice Rival { get; private set; } = null!;

    static ScreenStack? Stack => Scenes.Find<ScreenStack>();
    static OnlineFlow Rooms => Scenes.Find<OnlineFlow>()!;
    static DeckBuilderFlow Builder => Scenes.Find<DeckBuilderFlow>()!;
    static BoardScene Board => Scenes.Find<BoardScene>()!;
    static GameStartController Start => Scenes.Find<GameStartController>()!;
    static GameState? Match => Scenes.Find<TurnController>()?.State;
    static bool OnTheBoard => Scenes.Current == MenuSceneNames.Board;

    /// <summary>What tells her why things are as they are, wherever she looks now.</summary>
    public static string Told => OnTheBoard ? Board.Result.Detail?.Text ?? "" : Stack!.Current == MenuScreenId.Loading ? Scenes.Find<LoadingScreenView>()!.Status!.Text : Rooms.Status!.Text;

    /// <summary>Whether the place, and all that she has there, is as it was.</summary>
    public static bool IsAt(Place place) => place switch
    {
        Place.Field => Builder.NameField!.Text.EndsWith(Typed, StringComparison.Ordinal) && Stack!.Requested == MenuScreenId.MainDeck,
        Place.Builder => Builder.Working?.Cards.Count == SavedDeck.MainDeckSize - 1 && Stack!.Requested == MenuScreenId.MainDeck,
        Place.Room => Stack?.Requested == MenuScreenId.Multiplayer && !MatchSession.Active,
        Place.FourSeconds => Stack?.Requested == MenuScreenId.Multiplayer && MatchSession.Active,
        Place.WhoGoesFirst => Stack?.Requested == MenuScreenId.Loading,
        Place.Result => OnTheBoard && Board.Result.IsShowing,
        Place.Replay => Scenes.Find<MatchReplayView>() is not null,
        _ => OnTheBoard && !Board.Result.IsShowing,
    };

    /// <summary>Leads her there by the game's own ways.</summary>
    public void GoTo(Place place)
    {
        TakeSeat();
        if (place is Place.Field or Place.Builder)
        {
            EditDeck(place);
            return;
        }
        if (place == Place.Room) return;
        Rival.Sit(ready: true);
        Until(static () => MatchSession.Active);
        if (place == Place.FourSeconds) return;
        Until(static () => Stack is { Current: MenuScreenId.Loading, IsTransitioning: false });
        Pass(0.3);
        if (place == Place.WhoGoesFirst) return;
        GetHands(place != Place.RivalsTurn);
        if (place == Place.OpeningHand) return;
        OpenTheMatch();
        if (place == Place.RivalsTurn) return;
        if (place == Place.Question) PlayCardThatAsks();
        if (place < Place.Result) return;
        Rival.GiveUp();
        Until(static () => Board.Result.IsShowing);
        Pass(1);
        if (place == Place.Result) return;
        Board.Result.CloseButton!.Click!();
        Until(static () => !OnTheBoard);
        Pass(1);
        WatchReplay();
    }

    /// <summary>From who goes first to the opening hand.</summary>
    public static void GetHands(bool goesFirst)
    {
        DecideWhoStarts(goesFirst);
        Until(static () => OnTheBoard && Start.Flow?.State == MulliganState.AwaitingChoice);
    }

    /// <summary>A friend invites her, and she follows, if she is let.</summary>
    /// <returns>What the invitation says then; nothing when it isn't there.</returns>
    public string? Join()
    {
        var toast = inbox.Node.Child("Toast")!;
        if (!toast.Active) inbox.Take(new() { ok = true, invites = [new() { name = "Tomo", serial = "0007", room = "K7XQ" }] });
        App.Step();
        if (!toast.Active) return null;
        Press(toast.Child("Join")!);
        return toast.Active ? toast.Child("Text")!.Get<Label>()!.Text : null;
    }

    /// <summary>A newer version is there, and she wants it.</summary>
    public void Update()
    {
        notices.Show(new() { latest = "99.0", packageUrl = "http://127.0.0.1:9/", packageSha256 = "00" });
        App.Step();
        if (notices.Node.Find("Btn_Update") is { IsActive: true } button) Press(button);
    }

    public static bool IsUpdating => Scenes.Find<UpdatePanel>() is not null;

    public static void Press(Node button)
    {
        button.Get<Button>()!.Click!();
        Pass(1);
    }

    /// <summary>Lets time pass; more than anybody needs to hear of something.</summary>
    public static void Pass(double seconds)
    {
        for (var passed = 0d; passed < seconds && App.ExitCode is null; passed += 0.1) MatchTable.Step();
    }

    void TakeSeat()
    {
        Rooms.OpenCreate();
        Until(() => Rival is not null && Stack is { Current: MenuScreenId.Multiplayer, IsTransitioning: false });
        Rival.Sit(ready: false);
        Pass(0.2);
        Rooms.ToggleReady();
    }

    void EditDeck(Place place)
    {
        Rooms.ChooseDeck();
        Until(static () => Stack is { Current: MenuScreenId.PlayerDeck, IsTransitioning: false });
        Builder.OpenForEdit(deck);
        Builder.ContinueFromOshi();
        Until(static () => Stack is { Current: MenuScreenId.MainDeck, IsTransitioning: false });
        if (place == Place.Builder) Builder.RemoveCard(deck.Cards[0]);
        else
        {
            Builder.NameField!.Focus();
            Input.Send(new TextEvent(Typed));
        }
        App.Step();
    }

    static void DecideWhoStarts(bool herself)
    {
        var round = Scenes.Find<RpsLoadingFlow>()!;
        round.PickRock();
        Until(static () => Scenes.Find<LoadingScreenView>()!.ChooserGroup!.Alpha > 0);
        if (herself) round.ChooseIStart();
        else round.ChooseOpponentStarts();
    }

    /// <summary>Both keep their hands and place their members, up to the first main phase, or the rival's first moment.</summary>
    void OpenTheMatch()
    {
        var rival = Start.State.Player2;
        do Tell(new() { Kind = IntentKind.Mulligan, Number = MulliganFlow.HandHasDebut(rival) ? 0 : 1 });
        while (!MulliganFlow.HandHasDebut(rival));
        Rival.Say(PlayerIntent.Of(IntentKind.Placement, rival.Hand.Cards.First(PlacementFlow.IsDebut).InstanceId));
        var player = new ScriptedPlayer(Board, Scenes.Find<TurnController>()!, Start);
        Until(() =>
        {
            if (Match is { } match && (match.TurnPlayer != match.Player1 || match.CurrentPhase == Phase.Main && Board.Prompt.CanContinue)) return true;
            player.Act();
            return false;
        });

        void Tell(PlayerIntent intent)
        {
            Rival.Say(intent);
            Until(() => Rival.HasHeardAll);
            App.Step();
        }
    }

    static void PlayCardThatAsks()
    {
        var card = MatchTable.Card(Asks, Match!.Player1);
        Match.Player1.Hand.PlaceOnTop(card);
        Board.Presenter.RenderAll();
        new BoardHand(Board).Drop(card, new BoardHand(Board).Slot(ZoneId.Center));
        Until(static () => Board.Chooser.YesButton is { IsActive: true });
    }

    static void WatchReplay()
    {
        var accounts = Scenes.Find<AccountOverlay>()!;
        Stack!.Root(MenuScreenId.Home);
        Until(static () => Stack is { Current: MenuScreenId.Home, IsTransitioning: false });
        Press(accounts.Node.Find("ProfileBox")!);
        Until(static () => Stack is { Current: MenuScreenId.Profile, IsTransitioning: false });
        Press(Scenes.Find("ReplayHistory")!);
        Press(Scenes.Find("Replay")!);
    }

    static IEnumerator Answer(Action done)
    {
        yield return null;
        done();
    }

    static void Until(Func<bool> reached)
    {
        for (var frames = 0; !reached(); frames++)
        {
            Assert.True(frames < 2000, $"It never comes to that: {Scenes.Current}, {Stack?.Requested}, {Stack?.IsTransitioning}");
            MatchTable.Step();
        }
    }
}
