using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class BoardPresenterTests
{
    readonly BoardOnScreen board = new();

    [Fact]
    public void Every_zone_shows_its_cards()
    {
        Assert.Equal(5, Enumerable.Range(0, 5).Count(i => board.At(PlayerSide.Player, ZoneId.Back, i) is not null));
        Assert.Equal("5", board.At(PlayerSide.Player, ZoneId.Deck)!.CountText.Text);
        Assert.Equal(5, board.In(PlayerSide.Player, ZoneId.Life).Count);
        Assert.Equal(board.Me.Hand.Cards, board.In(PlayerSide.Player, ZoneId.Hand).Select(view => view.Instance));
        Assert.Null(board.At(PlayerSide.Player, ZoneId.Archive));
    }

    [Theory]
    [InlineData(PlayerSide.Player)]
    [InlineData(PlayerSide.Opponent)]
    public void A_sixth_member_in_the_back_row_can_be_clicked(PlayerSide side)
    {
        var sixth = (side == PlayerSide.Player ? board.Me : board.Rival).Stage.Back[5];
        (VeskamemStack?, ZoneId?, int?) clicked = default;
        board.Presenter.CardClicked += (view, slot) => clicked = (view.Stack, slot?.Zone, slot?.Index);
        Input.Click(board.At(side, ZoneId.Back, 5)!.Node);
        App.Step();
        Assert.Equal((sixth, ZoneId.Back, 5), clicked);
    }

    [Theory]
    [InlineData(PlayerSide.Player, false, -1)]
    [InlineData(PlayerSide.Player, true, -1)]
    [InlineData(PlayerSide.Opponent, false, 1)]
    [InlineData(PlayerSide.Opponent, true, 1)]
    public void Cheers_stand_upright_on_the_edge_nearest_to_their_player(PlayerSide side, bool resting, int way)
    {
        var player = side == PlayerSide.Player ? board.Me : board.Rival;
        player.Stage.Center!.Resting = resting;
        player.Stage.Center.Attached.Add(BoardOnScreen.Card(player, BoardOnScreen.Cheer));
        board.Draw();
        var view = board.At(side, ZoneId.Center)!;
        var (card, tray, orb) = (view.Body.ScreenRect(), view.CheerRow!.ScreenRect(), view.CheerSwatches[0].Node.ScreenRect());
        Assert.InRange(card.Center.Y + way * card.Height / 2, tray.Y, tray.Max.Y);
        Assert.True(orb.Center.X < view.CheerCounts[0].Node.ScreenRect().X);
        Assert.InRange(orb.Height, 32, 44);
    }

    [Theory]
    [InlineData(PlayerSide.Player, ZoneId.Center, false)]
    [InlineData(PlayerSide.Player, ZoneId.Back, false)]
    [InlineData(PlayerSide.Player, ZoneId.Back, true)]
    [InlineData(PlayerSide.Opponent, ZoneId.Back, false)]
    public void The_button_that_opens_a_card_leaves_her_HP_to_be_read(PlayerSide side, ZoneId zone, bool resting)
    {
        var stage = (side == PlayerSide.Player ? board.Me : board.Rival).Stage;
        (zone == ZoneId.Center ? stage.Center! : stage.Back[0]).Resting = resting;
        board.Draw();
        var view = board.At(side, zone)!;
        Input.Move(view.Node.ScreenRect().Center);
        App.Step();
        var button = view.Node.Find("BattleInspectButton")!;
        Assert.True(button.IsActive && view.HealthText!.Node.IsActive);
        Assert.False(button.ScreenRect().Overlaps(view.HealthText.Node.ScreenRect()));
        Assert.True(view.Body.ScreenRect().Contains(button.ScreenRect().Center));
    }

    [Fact]
    public void Nothing_of_a_hidden_card_is_in_any_widget()
    {
        board.Rival.VeskaPower.PlaceOnTop(BoardOnScreen.Card(board.Rival));
        board.Draw();
        foreach (var zone in new[] { ZoneId.Hand, ZoneId.Deck, ZoneId.CheerDeck, ZoneId.Life, ZoneId.VeskaPower })
            foreach (var view in board.In(PlayerSide.Opponent, zone))
            {
                Assert.Null(view.Instance);
                Assert.Null(view.Definition);
                Assert.False(view.CanInspect);
                Assert.Equal("", view.InspectionText);
                Assert.Equal("", view.NameText.Text);
                Assert.Null(view.Art.Sprite);
                Assert.True(view.Projection is not { Visible: true });
            }
        var hidden = board.In(PlayerSide.Opponent, ZoneId.Hand);
        Assert.Equal(3, hidden.Count);
        Assert.All(hidden, view => Assert.Equal(24, view.Node.Width));
    }

    [Fact]
    public void The_local_player_does_not_see_her_own_deck_and_life_either() =>
        Assert.All(
            new[] { ZoneId.Deck, ZoneId.CheerDeck, ZoneId.Life }.SelectMany(zone => board.In(PlayerSide.Player, zone)),
            view => Assert.Null(view.Definition));

    [Fact]
    public void A_held_board_is_drawn_once_when_the_last_hold_ends()
    {
        board.Me.Archive.PlaceOnTop(BoardOnScreen.Card(board.Me));
        var (first, second) = (board.Presenter.DeferRendering(), board.Presenter.DeferRendering());
        board.Presenter.RenderAll();
        first.Dispose();
        first.Dispose();
        Assert.Null(board.At(PlayerSide.Player, ZoneId.Archive));
        second.Dispose();
        Assert.NotNull(board.At(PlayerSide.Player, ZoneId.Archive));
    }

    [Fact]
    public void What_was_seen_keeps_its_face_until_the_board_shows_where_it_went()
    {
        var (inHand, onStage) = (board.InHand(board.Me.Hand.Cards[0]), board.At(PlayerSide.Opponent, ZoneId.Center)!);
        board.Me.Deck.PlaceOnTop(inHand.Instance!);
        board.Me.Hand.Cards.RemoveAt(0);
        board.Rival.Hand.PlaceOnTop(onStage.Instance!);
        board.Rival.Stage.Center = null;
        App.Step();
        Assert.True(inHand.IsFaceUp && onStage.IsFaceUp);
        board.Draw();
        Assert.False(inHand.IsAlive() || onStage.IsAlive());
        Assert.All(board.In(PlayerSide.Opponent, ZoneId.Hand), card => Assert.False(card.IsFaceUp));
    }

    [Fact]
    public void A_card_in_flight_is_drawn_at_its_new_place_only_after_it_has_landed()
    {
        var card = board.Me.Hand.Cards[0];
        var flying = board.InHand(card);
        flying.BeginPresentation();
        board.Me.Hand.Cards.Remove(card);
        board.Me.Stage.Collab = new(card);
        board.Draw();
        Assert.Null(board.At(PlayerSide.Player, ZoneId.Collab));
        Assert.True(flying.IsAlive());

        flying.EndPresentation();
        App.Step();
        Assert.Same(card, board.At(PlayerSide.Player, ZoneId.Collab)!.Instance);
        Assert.False(flying.IsAlive());
    }

    [Fact]
    public void What_has_not_changed_keeps_its_widget()
    {
        var before = board.Presenter.BoardView!.Node.GetAllInChildren<CardView>();
        board.Presenter.Bind(board.State, board.Me);
        board.Draw();
        Assert.Equal(before, board.Presenter.BoardView.Node.GetAllInChildren<CardView>());
    }

    [Fact]
    public void An_empty_pile_and_a_lost_life_leave_the_table()
    {
        board.Me.Deck.Cards.Clear();
        board.Me.Life.Cards.Clear();
        board.Draw();
        Assert.Null(board.At(PlayerSide.Player, ZoneId.Deck));
        Assert.Empty(board.In(PlayerSide.Player, ZoneId.Life));
        Assert.Equal(1, board.Slot(PlayerSide.Player, ZoneId.Life).Get<LifeStack>()!.Capacity);
        Assert.Equal("0", board.Scene.Board.Find("Player_LifeCount")!.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void A_click_reaches_the_game_unless_it_opens_an_archive()
    {
        board.Me.Archive.PlaceOnTop(BoardOnScreen.Card(board.Me));
        board.Draw();
        var clicked = new List<ZoneId?>();
        board.Presenter.CardClicked += (_, slot) => clicked.Add(slot?.Zone);
        Input.Click(board.At(PlayerSide.Player, ZoneId.Archive)!.Node);
        App.Step();
        var viewer = Scenes.Find<PileViewerView>(includeInactive: true)!;
        Assert.True(viewer.IsOpen);
        Assert.EndsWith("  (1)", viewer.Title!.Text);
        viewer.Close();
        Input.Click(board.At(PlayerSide.Player, ZoneId.Center)!.Node);
        App.Step();
        Assert.Equal([ZoneId.Center], clicked);
    }

    [Fact]
    public void Only_what_can_be_played_is_lit()
    {
        var playable = board.Me.Hand.Cards[1];
        board.Presenter.IsHandCardPlayable = card => card == playable;
        board.Presenter.PlayableHandEnabled = () => true;
        // Only a card whose picture has arrived is lit.
        foreach (var view in board.In(PlayerSide.Player, ZoneId.Hand)) (view.Art.Sprite, view.Art.Enabled) = (new(Texture.White), true);
        for (var i = 0; i < 3; i++) App.Step();
        Assert.Equal([playable], board.In(PlayerSide.Player, ZoneId.Hand).Where(IsLit).Select(view => view.Instance));
    }

    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(10, 350, -20)]
    [InlineData(0, 180, 180)]
    public void A_card_turns_the_short_way(float from, float to, float turn) => Assert.Equal(turn, BoardPresenter.ShortestTurn(from, to));

    [Fact]
    public void A_card_flies_into_the_hand_and_stays_there()
    {
        var (presenter, layer) = (board.Presenter, board.Scene.AnimationLayer);
        var card = board.Me.Deck.TakeFromTop()!;
        board.Me.Hand.PlaceOnTop(card);
        Assert.True(presenter.TryHandDestination(card, layer, out var center, out var size, out _));
        Assert.Equal(new(100, 140), size);
        var flying = presenter.BeginHandArrival(card, layer);
        presenter.ShowDrawDeparture(card);
        Assert.Equal("4", board.At(PlayerSide.Player, ZoneId.Deck)!.CountText.Text);
        board.Draw();
        Assert.Same(layer, flying.Node.Parent);

        presenter.CompleteHandArrival(card, flying);
        App.Step();
        Assert.Same(flying, board.InHand(card));
        Assert.True(presenter.TryCardPosition(card, layer, out var landed));
        Assert.Equal(center.X, landed.X, 0.5);
        Assert.Equal(center.Y, landed.Y, 0.5);
    }

    [Fact]
    public void A_departed_card_is_hidden_until_the_next_render()
    {
        var view = board.At(PlayerSide.Player, ZoneId.Center)!;
        for (var i = 0; i < 2; i++) board.Presenter.HideDeparture(view.Instance);
        Assert.Equal(0, view.Get<Group>()!.Alpha);
        board.Draw();
        Assert.Equal(1, view.Get<Group>()!.Alpha);
    }

    static bool IsLit(CardView view) => view.Node.FindPrefix("Card25D_OshiHalo") is { Active: true };
}
