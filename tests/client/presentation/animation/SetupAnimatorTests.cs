using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.View;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

/// <summary>Animations show what has happened, and leave the board as if they had never been.</summary>
public sealed class SetupAnimatorTests
{
    static readonly Vector2 Here = new(400, 300), There = new(900, 600), Size = new(100, 140);

    static readonly Dictionary<string, Func<SetupAnimatorTests, IEnumerator>> Animations = new()
    {
        ["draw"] = it => it.Animator.AnimateDraw(it.Drawn(), Here, There, reveal: true),
        ["rival's draw"] = it => it.Animator.AnimateDraw(it.Drawn(it.board.Rival), Here, There, reveal: false),
        ["draw to nowhere"] = it => it.Animator.AnimateDraw(BoardOnScreen.Card(it.board.Me), Here, There, reveal: true),
        ["move"] = it => it.Animator.AnimateCardTo(it.Member, Here, There, new(160, 224), restingAtEnd: true),
        ["fly"] = it => it.Animator.AnimateFlyingCard(null, Here, There, faceDown: true),
        ["life"] = it => it.Animator.AnimateLifeDeal(PlayerSide.Player, it.board.Me.Life.Cards, Here),
        ["flip"] = it => it.Animator.AnimateFlip([it.Member], null),
        ["unrest"] = it => it.Animator.AnimateUnrest([it.Member]),
        ["archive"] = it => it.Animator.AnimateToArchive(it.Member.Instance, Here, There, Size),
        ["bloom"] = it => it.Animator.AnimateBloomOnto(it.board.Me.Hand.Cards[0], Here, There, Size),
        ["attach"] = it => it.Animator.AnimateAttachment(BoardOnScreen.Card(it.board.Me, BoardOnScreen.Cheer), Here, There, detach: false, 0),
        ["detach"] = it => it.Animator.AnimateAttachment(BoardOnScreen.Card(it.board.Me, BoardOnScreen.Support), Here, There, detach: true, 0),
        ["gift"] = it => it.Animator.AnimateActivation(it.Member, Here, gift: true, "Gift"),
        ["arts"] = it => it.Animator.AnimateArtsDeclare(it.Member, Color.White),
        ["battle"] = it => it.Animator.AnimateBattleSignal(it.Member, There, Color.White, "Song"),
        ["damage"] = it => it.Animator.AnimateDamageDrop(Here, Size, 160, it.Member),
        ["heal"] = it => it.Animator.AnimateHeal(null, Here, 30, it.Member),
        ["shuffle"] = it => it.Animator.AnimateShufflePile(Here, 50, cheerBack: false, "pile", it.board.Me),
        ["top"] = it => it.Animator.AnimateDeckInsertion(BoardOnScreen.Card(it.board.Me), Here, There, bottom: false, visible: true, alreadyLanded: false),
    };

    public static TheoryData<string> Names => [.. Animations.Keys];

    readonly BoardOnScreen board = new();

    SetupAnimator Animator => board.Scene.Animator;
    CardView Member => board.At(PlayerSide.Player, ZoneId.Center)!;

    [Theory, MemberData(nameof(Names))]
    public void It_comes_to_an_end_and_leaves_nothing_behind(string name)
    {
        var before = Looks();
        var routine = Animator.StartRoutine(Animations[name](this));
        Assert.True(routine.IsRunning);
        for (var i = 0; i < 200 && routine.IsRunning; i++) App.Step();
        Assert.False(routine.IsRunning);
        AssertClean(name, before);
    }

    [Theory, MemberData(nameof(Names))]
    public void Cancelled_halfway_it_gives_everything_back(string name)
    {
        var before = Looks();
        Animator.StartRoutine(Animations[name](this));
        for (var i = 0; i < 10; i++) App.Step();
        Animator.CancelPresentation();
        App.Step();
        AssertClean(name, before);
    }

    [Fact]
    public void A_returned_card_becomes_the_card_in_the_hand_with_its_face_up_all_the_way()
    {
        var card = Drawn();
        Animator.StartRoutine(Animator.IntoHand(card, Here, There, visible: true, reveal: true, new()));
        var flying = board.Scene.AnimationLayer.GetInChildren<CardView>()!;
        for (var i = 0; i < 60; i++, App.Step()) Assert.True(flying.IsFaceUp);
        Assert.Same(flying, board.InHand(card));
    }

    [Fact]
    public void A_card_that_returns_to_the_rival_can_be_seen_all_the_way()
    {
        var from = BoardLayout.ForSide(BoardLayout.PlayerSlots().Find(slot => slot.Zone == ZoneId.Archive)!.Rect, PlayerSide.Opponent).Center;
        Animator.StartRoutine(Animator.IntoHand(Drawn(board.Rival), from, There, visible: true, reveal: false, new()));
        var flying = board.Scene.AnimationLayer.GetInChildren<CardView>()!.Node;
        for (; flying.Parent == board.Scene.AnimationLayer; App.Step())
        {
            Assert.InRange(flying.Position.Y + flying.Height / 2, 0, BoardLayout.CanvasH);
            Assert.Equal(180, MathF.Abs(BoardPresenter.AngleOf(flying.Rotation)), 1f);
        }
    }

    [Fact]
    public void A_drawn_card_becomes_the_card_in_the_hand_and_shows_its_face_halfway()
    {
        var card = Drawn();
        Animator.StartRoutine(Animator.AnimateDraw(card, Here, There, reveal: true));
        var flying = board.Scene.AnimationLayer.GetInChildren<CardView>()!;
        Assert.False(flying.IsFaceUp);
        for (var i = 0; i < 60; i++) App.Step();
        Assert.Same(flying, board.InHand(card));
        Assert.True(flying.IsFaceUp);
    }

    [Fact]
    public void A_card_that_has_just_left_the_hand_can_be_seen_when_it_is_drawn_again()
    {
        var card = board.Me.Hand.Cards[0];
        board.Presenter.HideDeparture(card);
        Animator.StartRoutine(Animator.AnimateDraw(card, Here, There, reveal: true));
        for (var i = 0; i < 60; i++) App.Step();
        Assert.Equal(1, board.InHand(card).Node.Get<Group>()!.Alpha);
    }

    [Fact]
    public void A_card_that_was_held_up_to_be_read_leaves_as_it_was_seen()
    {
        Animator.StartRoutine(Animator.AnimateToArchive(BoardOnScreen.Card(board.Rival), Here, There, 2 * Size, upright: true));
        var body = board.Scene.AnimationLayer.GetInChildren<CardView>()!.Body;
        Assert.Equal((2 * Size, Quaternion.Identity), (body.Size, body.Rotation));
    }

    [Fact]
    public void A_landed_card_stays_in_view_until_the_board_draws_it()
    {
        var card = board.Me.Hand.Cards[0];
        using (board.Presenter.DeferRendering())
        {
            var routine = Animator.StartRoutine(Animator.AnimateBloomOnto(card, Here, There, Size));
            while (routine.IsRunning) App.Step();
            App.Step();
            Assert.Single(board.Scene.AnimationLayer.Children);
        }
        board.Draw();
        Assert.Empty(board.Scene.AnimationLayer.Children);
    }

    [Fact]
    public void Nobody_learns_a_hidden_card_from_its_style()
    {
        var seen = new List<PresentationManifest.Style>();
        Animator.StartRoutine(Animator.Sequence("draw", "flight", board.Me.Hand.Cards[0], "deck", "hand", Here, There, 1, PresentationVisibility.Hidden, style =>
        {
            seen.Add(style);
            return null;
        }));
        Assert.Equal(("draw", "flight"), (Assert.Single(seen).Action, seen[0].Renderer));
        Assert.Equal(0, Animator.Sequences.History[^1].Instance);
    }

    CardInstance Drawn(Player? by = null)
    {
        var player = by ?? board.Me;
        var card = player.Deck.TakeFromTop()!;
        player.Hand.PlaceOnTop(card);
        return card;
    }

    void AssertClean(string name, object before)
    {
        Assert.Equal(0, Animator.Sequences.PendingCount);
        board.Draw();
        Assert.False(Member.IsPresentationBusy);
        Assert.Empty(board.Scene.AnimationLayer.Children);
        Assert.Equal(before, Looks());
        Assert.DoesNotContain(Log.Lines, line => line.Level > LogLevel.Info && line.Text.Contains("[Presentation]", StringComparison.Ordinal));
        if (name.Contains("draw", StringComparison.Ordinal)) Assert.All(board.In(PlayerSide.Player, ZoneId.Hand), card => Assert.True(card.IsFaceUp));
    }

    /// <summary>How the member in the centre lies, and in which order the places are drawn.</summary>
    object Looks()
    {
        var card = Member.Node;
        return (card.Parent!.Name, card.Parent.Index, card.Rect, card.Position, card.Scale, card.Rotation, Member.Glow!.Node.Active);
    }
}
