using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class HandDragTests
{
    readonly BoardOnScreen board = new();
    readonly List<ZoneId?> drops = [];

    public HandDragTests() => board.Presenter.HandDropHandler = (_, slot) =>
    {
        drops.Add(slot?.Zone);
        return false;
    };

    CardInstance Member => board.Me.Hand.Cards[0];
    CardInstance Support => board.Me.Hand.Cards[1];

    [Theory]
    [InlineData(ZoneId.Collab, 0)]      // an empty place
    [InlineData(ZoneId.Center, 0)]      // a member to bloom
    [InlineData(ZoneId.Back, 3)]
    [InlineData(ZoneId.Archive, 0)]
    public void A_card_is_dropped_on_the_place_under_the_pointer(ZoneId zone, int index)
    {
        BoardOnScreen.Drag(board.InHand(Member), BoardOnScreen.MiddleOf(board.Slot(PlayerSide.Player, zone, index)));
        Assert.Equal([zone], drops);
    }

    [Fact]
    public void A_refused_card_goes_back_to_where_it_was()
    {
        var card = board.InHand(Member);
        var before = (card.Node.Parent, card.Node.Index, card.Node.Position, card.Node.Size, card.Node.Rotation);
        BoardOnScreen.Drag(card, new(960, 700), release: false);
        Assert.Same(board.Presenter.DragLayer, card.Node.Parent);
        Assert.Equal(960, BoardOnScreen.MiddleOf(card.Node).X, 0.5);
        Assert.Equal(0.85f, card.Get<Group>()!.Alpha);
        BoardOnScreen.Release(new(960, 700));
        Assert.Equal(before, (card.Node.Parent, card.Node.Index, card.Node.Position, card.Node.Size, card.Node.Rotation));
        AssertUsable(card);
    }

    [Fact]
    public void An_accepted_card_belongs_to_the_game()
    {
        board.Presenter.HandDropHandler = (view, _) =>
        {
            board.Me.Hand.Cards.Remove(view.Instance!);
            board.Me.Stage.Collab = new(view.Instance!);
            board.Presenter.RenderAll();
            return true;
        };
        var card = Member;
        BoardOnScreen.Drag(board.InHand(card), BoardOnScreen.MiddleOf(board.Slot(PlayerSide.Player, ZoneId.Collab)));
        Assert.Same(card, board.At(PlayerSide.Player, ZoneId.Collab)!.Instance);
        Assert.Equal(2, board.In(PlayerSide.Player, ZoneId.Hand).Count);
        Assert.Empty(board.Presenter.DragLayer!.GetAllInChildren<CardView>());
    }

    [Fact]
    public void A_drag_that_is_cut_short_leaves_a_card_that_can_be_seen_and_taken_again()
    {
        var card = board.InHand(Member);
        BoardOnScreen.Drag(card, new(960, 700), release: false);
        card.Node.Active = false;
        App.Step();
        card.Node.Active = true;
        BoardOnScreen.Release(new(960, 700));
        board.Draw();
        Assert.Empty(drops);
        Assert.Same(board.Slot(PlayerSide.Player, ZoneId.Hand), card.Node.Parent);
        AssertUsable(card);
        BoardOnScreen.Drag(card, BoardOnScreen.MiddleOf(board.Slot(PlayerSide.Player, ZoneId.Collab)));
        Assert.Equal([ZoneId.Collab], drops);
    }

    [Fact]
    public void A_support_is_played_only_beyond_the_line_above_the_hand()
    {
        var card = board.InHand(Support);
        BoardOnScreen.Drag(card, BoardOnScreen.MiddleOf(card.Node) + new Vector2(0, 60), release: false);
        var line = board.Slot(PlayerSide.Player, ZoneId.Hand).Child("SupportActivationEdge");
        Assert.NotNull(line);
        BoardOnScreen.Release(BoardOnScreen.MiddleOf(card.Node));
        Assert.Empty(drops);
        Assert.Null(board.Slot(PlayerSide.Player, ZoneId.Hand).Child("SupportActivationEdge"));

        BoardOnScreen.Drag(board.InHand(Support), new(1400, 300));
        Assert.Equal([null], drops);
    }

    [Fact]
    public void What_may_not_be_dragged_stays()
    {
        board.Presenter.FieldDragFilter = slot => slot.Zone == ZoneId.Center;
        foreach (var still in new[] { board.At(PlayerSide.Player, ZoneId.Back, 1)!, board.At(PlayerSide.Opponent, ZoneId.Center)!, board.In(PlayerSide.Opponent, ZoneId.Hand)[0] })
            BoardOnScreen.Drag(still, new(960, 600));
        Assert.Equal("", PendingActionView.Shown);
        board.InHand(Member).BeginPresentation();
        BoardOnScreen.Drag(board.InHand(Member), new(960, 600));
        Assert.Equal(Loc.T("board.cannot_play_now", CardText.Name(Member.Definition)), PendingActionView.Shown);
        Assert.Empty(drops);
        BoardOnScreen.Drag(board.At(PlayerSide.Player, ZoneId.Center)!, BoardOnScreen.MiddleOf(board.Slot(PlayerSide.Player, ZoneId.Collab)));
        Assert.Equal([ZoneId.Collab], drops);
    }

    [Fact]
    public void Who_can_be_picked_is_marked_also_while_the_board_stands_still()
    {
        using var still = board.Presenter.DeferRendering();
        board.Presenter.SetHighlightedStacks([board.Me.Stage.Back[1]]);
        Assert.Equal([false, true], new[] { 0, 1 }.Select(index => board.At(PlayerSide.Player, ZoneId.Back, index)!.Highlight!.Node.Active));
    }

    static void AssertUsable(CardView card)
    {
        Assert.False(card.IsPresentationBusy);
        Assert.Equal(1, card.Get<Group>()!.Alpha);
        Assert.True(card.Get<Group>()!.BlocksPointer);
    }
}
