using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>The "Board" scene as the menus open it, up to the first turn.</summary>
public sealed class MatchStartTests
{
    readonly SavedDeck deck;

    public MatchStartTests()
    {
        _ = new MatchTable();
        App.Begin();
        var made = DeckFactory.Build("qSD01", new DiceRandom(3))!;
        deck = new() { Id = "1", Name = "Cantos", OshiCardNumber = made.OshiCardNumber, Cards = made.Cards, CheerCards = made.CheerCards };
        MatchRequest.Clear();
    }

    [Fact]
    public void The_player_keeps_a_hand_places_members_and_the_first_turn_begins()
    {
        Loc.Use(Lang.En, remember: false);
        var scene = Open(playerStarts: false);
        var start = scene.Node.Get<GameStartController>()!;
        while (start.Flow.State == MulliganState.AwaitingChoice)
        {
            if (start.Flow.CanRedraw) scene.Mulligan.Redraw();
            else scene.Mulligan.Keep();
            App.Step(0.5);
            Assert.Equal(scene.Mulligan.CanKeep || scene.Mulligan.CanRedraw, scene.Mulligan.Status != "");
        }
        MatchTable.Until(() => scene.Presenter.HandDragEnabled);
        var debut = start.Hand.First(PlacementFlow.IsDebut);
        Assert.True(scene.Presenter.IsHandCardPlayable!(debut));
        Assert.False(Drop(scene, debut, ZoneId.Back));
        Assert.True(Drop(scene, debut, ZoneId.Center));
        MatchTable.Until(() => start.Placement.Step == PlacementStep.Done || scene.Prompt.CanContinue);
        scene.Prompt.Press();
        MatchTable.Until(() => start.LocalPlayer.Life.Count > 0);
        Assert.Equal("", scene.Prompt.Text);

        var turns = scene.Node.Get<TurnController>()!;
        MatchTable.Until(() => turns.State is not null);
        Assert.Equal((debut, true), (turns.State.Player1.Stage.Center!.TopCard, debut.FaceUp));
        Assert.Equal(1, turns.State.FirstPlayerIndex);
        Assert.Equal("Player", turns.State.Player1.Name);
        foreach (var player in new[] { turns.State.Player1, turns.State.Player2 })
        {
            Assert.Equal(player.Oshi.Definition.Life, player.Life.Count);
            Assert.False(SetupSteps.HasFaceDownStage(player));
        }
        Assert.False(MatchRequest.Pending);
        Assert.Equal(0, scene.Animator.Sequences.PendingCount);
    }

    [Fact]
    public void Without_the_player_the_clocks_run_out_and_the_match_begins_all_the_same()
    {
        var scene = Open();
        var turns = scene.Node.Get<TurnController>()!;
        List<string> hints = [];
        MatchTable.Until(() =>
        {
            hints.Add(scene.Prompt.Node.Find("Prompt")?.GetInChildren<Label>()?.Text ?? "");
            return turns.State is not null;
        }, frame: 1, frames: 400);
        Assert.Contains(hints, hint => hint.StartsWith(Loc.T("setup.place_center"), StringComparison.Ordinal) && hint.Contains(">0:30<"));
        Assert.DoesNotContain(">0:", hints[^1]);
        Assert.NotNull(turns.State.Player1.Stage.Center);
        Assert.Empty(turns.State.Player1.Stage.Back);
        Assert.Single(GameLogView.Lines, line => line.Contains(Loc.T("setup.place_time_left", 15)));
    }

    [Fact]
    public void No_hand_is_kept_and_no_member_placed_while_the_computer_sleeps()
    {
        var time = new NappingTime();
        App.Begin(new() { Time = time });
        var scene = Open();
        var start = scene.Node.Get<GameStartController>()!;
        MatchTable.Until(() => scene.Mulligan.CanKeep || scene.Mulligan.CanRedraw);
        Sleep();
        Assert.Equal((MulliganState.AwaitingChoice, 0), (start.Flow.State, start.Flow.RedrawCount));
        MatchTable.Until(() => scene.Presenter.HandDragEnabled, frame: 1);
        Sleep();
        Assert.Equal(PlacementStep.Center, start.Placement.Step);

        void Sleep()
        {
            time.Sleep(3600);
            for (var i = 0; i < 5; i++) App.Step();
        }
    }

    [Fact]
    public void Whoever_takes_too_long_pays_for_the_redraws_with_the_first_cards_of_the_hand()
    {
        deck.Cards = [.. Enumerable.Repeat("qSD01-003", 4), .. Enumerable.Repeat("qSD01-005", 46)];
        var scene = Open(seed: 5);
        var (start, turns) = (scene.Node.Get<GameStartController>()!, scene.Node.Get<TurnController>()!);
        MatchTable.Until(() => scene.Presenter.HandDragEnabled, frame: 1);
        Assert.True(Drop(scene, start.Hand.First(PlacementFlow.IsDebut), ZoneId.Center));
        App.Step(1);
        Assert.Equal(PlacementStep.Back, start.Placement.Step);
        MatchTable.Until(() => turns.State is not null, frame: 1, frames: 100);
        var paid = start.Flow.BottomCount;
        Assert.InRange(paid, 1, 6);
        Assert.Equal((paid, 6 - paid), (start.Flow.BottomCards.Count, start.Hand.Count));
        Assert.Equal(start.Flow.BottomCards, turns.State.Player1.Deck.Cards.Take(paid));
    }

    [Fact]
    public void A_match_that_cannot_be_built_takes_the_player_back_and_says_why()
    {
        deck.Cards[7] = "qSD99-404";
        Open();
        App.Step();
        Assert.Equal((MenuReturn.Screen.AiOpponent, Loc.T("flow.deck_failed")), (MenuReturn.Target, MenuReturn.TakeMessage()));
        Assert.Contains(Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("qSD99-404"));
    }

    [Fact]
    public void A_fault_during_the_setup_leaves_nobody_at_a_dead_table()
    {
        var scene = Open();
        MenuReturn.Request(MenuReturn.Screen.Home, null);
        scene.Mulligan.CardPrefab = _ => throw new InvalidOperationException("No card can be shown");
        MatchTable.Until(() => MenuReturn.Target == MenuReturn.Screen.AiOpponent, frames: 100);
        Assert.Equal(Loc.T("board.action_failed"), MenuReturn.TakeMessage());
    }

    [Theory]
    [InlineData(0, 0, 7919)]
    [InlineData(1, 0, 15838)]
    [InlineData(0, 100, 11019)]
    public void Each_seat_redraws_with_numbers_of_its_own(int seat, int matchSeed, int seed)
    {
        MatchSession.Seed = matchSeed;
        Assert.Equal(new SubtractiveRandom(seed).Next(), GameStartController.MulliganRng(seat).Next());
    }

    BoardScene Open(bool playerStarts = true, int seed = 11)
    {
        MatchRequest.Set(deck, deck, "Rival");
        MatchRequest.PlayerStarts = playerStarts;
        var scene = BoardScene.Build();
        scene.Node.Get<GameStartController>()!.seed = seed;
        App.Step(0.1);
        return scene;
    }

    static bool Drop(BoardScene scene, CardInstance card, ZoneId zone)
    {
        var view = scene.Presenter.BoardView!.GetSlot(PlayerSide.Player, ZoneId.Hand, 0)!.Node.GetAllInChildren<CardView>().First(view => view.Instance == card);
        return scene.Presenter.TryDropFromHand(view, scene.Presenter.BoardView.GetSlot(PlayerSide.Player, zone, 0));
    }
}
