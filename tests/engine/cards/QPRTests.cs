using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QPRTests : EngineTest
{
    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void Someone_Sprout_sends_a_red_cheer_for_an_odd_die(int die, int cheers)
    {
        var board = Board.With(back: ["qPR-001", "Ida"]);
        board.You.CheerDeck.Put(board.You.Owns(Duel.Cheer(CardColor.Green)));
        board.Rolling(die).Collab("qPR-001");

        Assert.Equal(cheers, board.You.Stage.Back[0].Attached.Count(cheer => cheer.Definition.Color == CardColor.Red));
        Assert.Equal(6 - cheers, board.You.CheerDeck.Count);
    }

    [Fact]
    public void DuVARSK_takes_its_own_and_orders_the_rest()
    {
        var board = Board.With().WithDeck("qSD15-003", "qSD15-010", "3", "qSD15-004")
            .Answering("qSD15-003", new[] { "3", "qSD15-004", "qSD15-010" }).Play("qPR-002");

        Assert.Equal("qSD15-003", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
        Assert.Equal(["qSD15-010", "qSD15-004"], board.You.Deck.Cards.Take(2).Select(card => card.Definition.CardNumber));
    }
}
