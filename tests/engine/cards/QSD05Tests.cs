using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD05Tests : EngineTest
{
    [Theory]
    [InlineData("qSD05-006", "qSD05-010", "qSD05-011", 20)]
    [InlineData("qSD05-006", "qSD05-010", "qSD05-010", 0)]     // the same name twice
    public void Thaaank_youuu_counts_names(string center, string one, string other, int bonus) =>
        Board.With(center: center, back: [one, other]).Perform("Thaaank youuu").ShouldAddDamage(bonus);

    [Theory]
    [InlineData(1, 0)]
    [InlineData(10, 9)]
    public void Coloring_the_World_shuffles_also_when_nothing_is_taken(int deck, int draws)
    {
        var board = Board.With(center: "qSD05-006").Answering((object?)null!);
        board.You.Deck.Cards.RemoveRange(deck, board.You.Deck.Count - deck);
        var before = ((DiceRandom)board.State.Rng).Calls;

        board.Bloom("qSD05-009");

        Assert.Equal((draws, deck), (((DiceRandom)board.State.Rng).Calls - before, board.You.Deck.Count));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(6, 0)]
    public void Leave_It_to_Me_fills_a_small_hand(int hand, int drawn)
    {
        var board = Board.With(center: "qSD05-002", back: ["qSD05-011"], hand: Enumerable.Repeat("Ida", hand).ToArray()).Collab("qSD05-011");

        Assert.Equal(hand + drawn, board.You.Hand.Count);
    }

    [Fact]
    public void Crescendo_Days_never_gives_to_herself()
    {
        var board = Board.With(back: ["qSD05-013", "Ida"]).WithCheers(CardColor.Red).Collab("qSD05-013");

        Assert.Equal([0, 0, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }
}
