using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD12Tests : EngineTest
{
    [Fact]
    public void The_Archiver_puts_three_cards_under_the_deck_as_they_lay()
    {
        var board = Board.With(oshi: "qSD12-001");
        board.You.Deck.Cards.Clear();
        board.WithDeck("1", "2", "3", "4", "5");
        var draws = ((DiceRandom)board.State.Rng).Calls;
        board.Use("The Archiver");

        Assert.Equal(["3", "4", "5", "1", "2"], board.You.Deck.Cards.Select(card => card.Definition.Name));
        Assert.Equal(draws, ((DiceRandom)board.State.Rng).Calls);
    }

    [Fact]
    public void A_puppy_sends_a_Debut_home_with_all_her_cards()
    {
        var board = Board.With(center: "qSD12-003", back: ["qSD12-013", "qSD12-008"]);
        var debut = board.You.Stage.Back[1];
        debut.Cards.Insert(0, board.You.Owns(Duel.Member()));
        debut.Cheers(CardColor.Red);
        var cards = board.You.Deck.Count;
        board.Collab("qSD12-013");

        // One card pays for the collab and two are drawn; two come back.
        Assert.Equal((cards - 3 + 2, 2, 1), (board.You.Deck.Count, board.You.Hand.Count, board.You.Archive.Count));
        Assert.Equal("qSD12-008", board.You.Deck.Cards[0].Definition.CardNumber);
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(4, 0)]
    public void Transient_Blues_is_cheaper_in_danger(int lives, int saved)
    {
        var board = Board.With(center: "qSD12-012");
        board.You.Life.Cards.Clear();
        while (board.You.Life.Count < lives) board.You.Life.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));
        var art = board.Center.TopDefinition.Arts[0];

        Assert.Equal(art.CostSymbols.Count - saved, board.CostOf(art.Name!).Count);
    }
}
