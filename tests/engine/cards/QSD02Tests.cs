namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD02Tests : EngineTest
{
    [Theory]
    [InlineData("qSD02-002", 20)]
    [InlineData("qSD03-002", 0)]     // blue
    public void Red_Microphone_needs_a_red_center(string center, int bonus)
    {
        var board = Board.With(center: center, oshi: "qSD02-001").Use("Red Microphone");

        Assert.Equal(bonus, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }

    [Theory]
    [InlineData("Sastrova", 20)]
    [InlineData("Teddy", 0)]
    public void Her_mascot_strengthens_the_center_when_she_collabs(string mascot, int bonus)
    {
        var board = Board.With(back: ["qSD02-004"]).WithAttached(mascot, to: "qSD02-004").Collab("qSD02-004");

        Assert.Equal(bonus, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }

    [Fact]
    public void Which_One_takes_one_of_two_cards_after_a_Debut()
    {
        var board = Board.With(center: "qSD02-002").WithDeck("Ida", "Ada").Bloom("qSD02-007");

        Assert.Equal("Ada", Assert.Single(board.You.Hand.Cards).Definition.Name);
        Assert.Equal("Ida", Assert.Single(board.You.Archive.Cards).Definition.Name);
    }

    [Theory]
    [InlineData(2, 80)]
    [InlineData(5, 120)]
    public void Tis_I_archives_up_to_three_cards(int hand, int damage)
    {
        var board = Board.With(center: "qSD02-009", hand: Enumerable.Repeat("Ida", hand).ToArray()).Perform("Tis I!");

        Assert.Equal(damage, board.RivalCenter.DamageTaken - board.Center.TopDefinition.Arts[0].Damage);
        Assert.Equal(Math.Max(0, hand - 3), board.You.Hand.Count);
    }

    [Fact]
    public void Demon_Beast_Gathering_trades_a_member_for_a_cheer()
    {
        var board = Board.With(center: "qSD02-002", back: ["qSD02-011"], hand: ["Ida"]).Collab("qSD02-011");

        Assert.Equal((1, 0), (board.Center.Attached.Count, board.You.Hand.Count));
    }

    [Theory]
    [InlineData("qSD02-002", 10)]
    [InlineData("qSD02-006", 20)]
    public void Asura_and_Rakshasa_prefer_a_bloomed_Dormatha(string center, int bonus) =>
        Assert.Equal(bonus, Board.With(center: center).WithAttached("qSD02-013").ArtsBonus());
}
