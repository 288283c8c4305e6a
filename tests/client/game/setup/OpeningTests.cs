using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

public sealed class OpeningTests
{
    const string Debut = "qSD01-003";
    const string Bloomed = "qSD01-005";

    readonly Player player = new() { Name = "Jugador" };

    public OpeningTests() => _ = new MatchTable();

    [Fact]
    public void Both_devices_shuffle_alike()
    {
        var cards = Enumerable.Range(1, 10).ToList();
        GameStartController.ShuffleInPlace(cards, new DiceRandom(20261002));
        Assert.Equal([8, 6, 9, 3, 4, 5, 2, 7, 10, 1], cards);
    }

    [Fact]
    public void Three_forced_redraws_cost_two_cards_once_the_center_is_placed()
    {
        Stack(Bloomed, 40);
        var flow = new MulliganFlow(player, new DiceRandom(1));
        flow.DrawInitialHand();
        flow.Redraw();
        flow.Redraw();
        Assert.False(flow.CanKeep);
        Stack(Debut, 400);
        flow.Redraw();
        flow.Keep();
        Assert.Equal((MulliganState.Kept, 2, 2), (flow.State, flow.BottomCount, flow.RevealedHands.Count));

        var placement = new PlacementFlow(player, null);
        var center = player.Hand.Cards.First(PlacementFlow.IsDebut);
        var others = player.Hand.Cards.Where(card => card != center).ToList();
        var (a, b) = (others[0], others[1]);
        Assert.False(flow.CanBottom([a, b]));
        Assert.True(placement.PlaceCenter(center));
        Assert.True(flow.CanBottom([a, b]));
        Assert.False(flow.CanBottom([a, a]));
        Assert.True(flow.ApplyBottom([a, b]));
        Assert.Equal([a, b], player.Deck.Cards.Take(2));
        Assert.False(flow.ApplyBottom([a, b]));

        placement.PlaceBack(player.Hand.Cards.First(PlacementFlow.IsDebut));
        Assert.Equal(
            $"4|{center.InstanceId},{a.InstanceId},{b.InstanceId},{player.Stage.Back[0].TopCard.InstanceId}|2|0|",
            GameStartController.PlacementIntent(player, flow).Encode());
    }

    [Fact]
    public void A_center_that_a_tester_has_put_there_is_not_waited_for()
    {
        Stack(Debut, 10);
        player.Hand.Cards.AddRange(player.Deck.Cards.Take(2).ToList());
        var placement = new PlacementFlow(player, null);
        player.Stage.Center = VeskamemStack.Create(player.Deck.Cards[5], faceUp: true);
        Assert.Equal(PlacementStep.Back, placement.Step);
        Assert.True(placement.PlaceBack(player.Hand.Cards[0]));
    }

    [Fact]
    public void A_deck_without_Debut_members_loses_instead_of_being_redrawn_for_ever()
    {
        Stack(Bloomed, 20);
        var flow = new MulliganFlow(player, new DiceRandom(1));
        flow.AutoResolve();
        Assert.Equal((MulliganState.Lost, 100), (flow.State, flow.RedrawCount));
    }

    [Fact]
    public void A_hand_that_may_be_kept_is_redrawn_once_at_most()
    {
        Stack(Debut, 20);
        var flow = new MulliganFlow(player, new DiceRandom(1));
        flow.DrawInitialHand();
        Assert.True(flow is { CanKeep: true, CanRedraw: true });
        flow.Redraw();
        Assert.True(flow is { CanKeep: true, CanRedraw: false, BottomCount: 0 });
        flow.Redraw();
        Assert.Equal(1, flow.RedrawCount);
    }

    [Fact]
    public void The_computer_places_as_many_members_as_it_can()
    {
        Stack(Debut, 7);
        var flow = new MulliganFlow(player, new DiceRandom(1));
        flow.AutoResolve();
        new PlacementFlow(player, flow).AutoResolve();
        Assert.Equal((5, 1), (player.Stage.Back.Count, player.Hand.Count));
        Assert.True(SetupSteps.HasFaceDownStage(player));
        Assert.Equal(6, SetupSteps.FlipStage(player));
        Assert.False(SetupSteps.HasFaceDownStage(player));
    }

    [Theory]
    [InlineData(59.2, "1:00")]
    [InlineData(5, "0:05")]
    [InlineData(-1, "0:00")]
    public void The_clock_counts_whole_seconds(double seconds, string shown) => Assert.Equal(shown, GameStartController.ClockText(seconds));

    [Fact]
    public void The_same_seed_makes_the_same_legal_deck()
    {
        var deck = DeckFactory.Build("qSD01", new DiceRandom(7))!;
        var again = DeckFactory.Build("qSD01", new DiceRandom(7))!;
        Assert.Equal(deck.Cards, again.Cards);
        Assert.Equal((50, 20), (deck.Cards.Count, deck.CheerCards.Count));
        Assert.All(deck.Cards.CountBy(number => number), copies => Assert.InRange(copies.Value, 1, 4));
        Assert.StartsWith("qSD01", deck.OshiCardNumber);
        Assert.All(deck.Cards.Take(4), number => Assert.Equal(BloomLevel.Debut, CardCatalog.ByNumber(number)!.BloomLevel));
    }

    [Theory]
    [InlineData(HandSign.Rock, HandSign.Scissors, RpsOutcome.LeftWins)]
    [InlineData(HandSign.Rock, HandSign.Paper, RpsOutcome.RightWins)]
    [InlineData(HandSign.Scissors, HandSign.Paper, RpsOutcome.LeftWins)]
    [InlineData(HandSign.Paper, HandSign.Paper, RpsOutcome.Tie)]
    public void Rock_blunts_scissors_cut_paper_wraps(HandSign left, HandSign right, RpsOutcome outcome)
    {
        Assert.Equal(outcome, RockPaperScissors.Resolve(left, right));
        if (outcome == RpsOutcome.LeftWins) Assert.Equal((right, left), (RockPaperScissors.Beats(left), RockPaperScissors.BeatenBy(right)));
    }

    void Stack(string number, int count)
    {
        for (var i = 0; i < count; i++) player.Deck.PlaceOnTop(MatchTable.Card(number, player));
    }
}
