using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>The other player's device chooses a hand and places members; this one follows.</summary>
public sealed class RemoteSetupTests
{
    readonly Peer peer = new();
    readonly BoardScene scene;
    readonly GameStartController start;
    readonly TurnController turns;

    public RemoteSetupTests()
    {
        _ = new MatchTable();
        App.Begin();
        var made = DeckFactory.Build("qSD01", new DiceRandom(3))!;
        var deck = new SavedDeck { Name = "Cantos", OshiCardNumber = made.OshiCardNumber, Cards = made.Cards, CheerCards = made.CheerCards };
        (MatchSession.HostDeck, MatchSession.GuestDeck, MatchSession.Seed, MatchSession.Link) = (deck, deck, 5, peer);
        scene = BoardScene.Build();
        start = scene.Node.Get<GameStartController>()!;
        turns = scene.Node.Get<TurnController>()!;
        App.Step(0.1);
    }

    Player Remote => start.State.Player2;

    [Fact]
    public void Both_placements_are_known_when_the_first_turn_begins()
    {
        Assert.Equal(1, start.State.Player1.Oshi.InstanceId);
        while (!MulliganFlow.HandHasDebut(Remote)) Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        Receive(new() { Kind = IntentKind.Mulligan });
        var center = Remote.Hand.Cards.First(PlacementFlow.IsDebut);
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.Placement, center.InstanceId));
        MatchTable.Until(() => start.State.Player1.Life.Count > 0, frame: 1, frames: 400);
        Assert.Equal("", scene.Prompt.Text);
        MatchTable.Until(() => turns.State is not null, frame: 1);
        Assert.Equal(center, Remote.Stage.Center!.TopCard);
        // She has come from the hand, and wasn't there all at once.
        Assert.Contains(scene.Animator.Sequences.History, it => it.Action == "move");
        Assert.Equal(["Mulligan", "Placement"], peer.Received.Select(intent => intent.Kind.ToString()).Distinct().Take(2));
    }

    [Fact]
    public void A_placement_that_the_rules_forbid_ends_the_match_as_a_draw()
    {
        while (!MulliganFlow.HandHasDebut(Remote)) Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        Receive(new() { Kind = IntentKind.Mulligan });
        var inDeck = Remote.Deck.Cards[0].InstanceId;
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.Placement, inDeck));
        MatchTable.Until(() => start.State.IsOver, frame: 1, frames: 400);
        Assert.Equal(GameResult.Draw, start.State.Result);
        Assert.Contains(Log.Lines, line => line.Text == "[Net] " + Loc.T("net.desync_card", inDeck));
    }

    [Fact]
    public void A_hand_that_must_be_kept_is_not_redrawn_and_both_devices_know()
    {
        do Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        while (!MulliganFlow.HandHasDebut(Remote));
        Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        Assert.Equal((GameResult.Draw, Loc.T("setup.mulligan_invalid_bottom")), (start.State.Result, scene.Prompt.Text));
        Assert.Equal(IntentKind.Hash, peer.Received[^1].Kind);
    }

    [Fact]
    public void Whoever_has_her_hand_first_reads_what_she_waits_for() =>
        MatchTable.Until(() => start.Flow.State == MulliganState.Kept && scene.Prompt.Text == Loc.T("net.waiting_mulligan"), frame: 1, frames: 200);

    [Fact]
    public void Whoever_leaves_during_the_setup_has_lost()
    {
        peer.PeerLeft = true;
        App.Step(0.1);
        Assert.Equal(GameResult.Player1Wins, start.State.Result);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_goes_on_choosing_for_an_opponent_who_has_left(bool keptBefore)
    {
        if (keptBefore)
        {
            while (!MulliganFlow.HandHasDebut(Remote)) Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
            Receive(new() { Kind = IntentKind.Mulligan });
        }
        for (var i = 0; i < 30; i++) MatchTable.Step(0.1);
        peer.PeerLeft = true;
        var left = Clock.RealTime;
        MatchTable.Until(() => scene.Result.IsShowing, frame: 0.5, frames: 200);
        Assert.InRange(Clock.RealTime - left, 0, 20);
        Assert.Equal("win", peer.Reported);
    }

    [Theory]
    [InlineData("offline", "lose", "left")]     // nobody here knows whose line it was
    [InlineData("left", "lose", "lose")]
    [InlineData("restart", "draw", "draw")]
    [InlineData("", "win", "win")]
    public void A_setup_that_gets_no_answer_is_lost_by_whoever_is_to_blame(string ownProblem, string outcome, string remembered)
    {
        peer.Problem = ownProblem;
        MatchTable.Until(() => scene.Result.IsShowing, frame: 1, frames: 200);
        Assert.Equal((outcome, remembered), (peer.Reported, MatchHistory.All[0].Result));
        // Whoever was only slow is told, and doesn't win when this player goes.
        Assert.Equal(ownProblem == "", peer.Received.Exists(PeerPatience.IsOver));
    }

    [Fact]
    public void Nobody_waits_for_an_opponent_whose_hand_this_device_cannot_follow()
    {
        Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        MatchTable.Until(() => start.Flow.State == MulliganState.Kept, frame: 1);
        Remote.Hand.Cards.RemoveAll(PlacementFlow.IsDebut);
        scene.Mulligan.CardPrefab = _ => throw new InvalidOperationException("No card can be shown");
        Receive(new() { Kind = IntentKind.Mulligan, Number = 1 });
        MatchTable.Until(() => MenuReturn.Target == MenuReturn.Screen.Multiplayer, frame: 1, frames: 400);
        Assert.Equal(Loc.T("board.action_failed"), MenuReturn.TakeMessage());
        Assert.Equal((IntentKind.Hash, "draw", "draw"), (peer.Received[^1].Kind, peer.Reported, MatchHistory.All.FirstOrDefault()?.Result));
    }

    void Receive(PlayerIntent intent)
    {
        peer.Sent.Enqueue(intent);
        MatchTable.Until(() => peer.Sent.Count == 0);
        App.Step(0.1);
    }
}
