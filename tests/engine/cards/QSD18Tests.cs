namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD18Tests : EngineTest
{
    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(2, 2, 0)]
    [InlineData(3, 2, 1)]
    public void Rhyming_takes_what_the_deck_holds(int cards, int archived, int drawn)
    {
        var board = Board.With(oshi: "qSD18-001");
        board.You.Deck.Cards.RemoveRange(cards, board.You.Deck.Count - cards);
        var paid = Catalogue.Card("qSD18-001").Skills[0].Cost!.Length;
        board.Use("Rhyming");

        Assert.Equal((paid + archived, drawn), (board.You.Archive.Count, board.You.Hand.Count));
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 20)]
    public void Pale_Rider_rides_from_a_full_archive(int members, int damage)
    {
        var board = Board.With(back: ["qSD18-009"]).WithArchive("qSD17-010").WithArchive([.. Enumerable.Repeat("Mia", members)]).Collab("qSD18-009");

        Assert.Equal(damage, board.RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData("qSD18-008", null, 1)]
    [InlineData("Mia", "qSD18-008", 0)]
    public void One_more_song_needs_the_center(string center, string? collab, int returned) =>
        Assert.Equal(returned, Board.With(center, collab).WithArchive("qEB01-033", "qSD14-011").Perform("OK, One More Song!").You.Hand.Count);
}
