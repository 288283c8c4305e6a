namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD14Tests : EngineTest
{
    const string Mascot = "qSD14-011";

    [Fact]
    public void A_mascot_comes_back_without_being_played()
    {
        var board = Board.With(back: ["qSD14-008"]).WithArchive(Mascot, Mascot).Collab("qSD14-008");

        Assert.Equal((1, 1, 0), (board.You.Stage.Collab!.Attached.Count, board.You.Archive.Count, board.You.SupportsUsedThisTurn));
    }

    [Fact]
    public void A_member_with_a_mascot_takes_no_other()
    {
        var board = Board.With(back: ["qSD14-008"]).WithAttached(Mascot, to: "qSD14-008").WithArchive(Mascot).Collab("qSD14-008");

        Assert.Equal((1, 1), (board.You.Stage.Collab!.Attached.Count, board.You.Archive.Count));
    }

    [Theory]
    [InlineData("qSD14-008", null, 0)]
    [InlineData("Mia", "qSD14-008", 20)]
    public void Together_is_stronger_as_collab(string center, string? collab, int bonus) =>
        Board.With(center, collab).WithAttached(Mascot, to: "qSD14-008").Perform("Let's Go Together (๑•̀ㅂ•́)و✧").ShouldAddDamage(bonus);

    [Theory]
    [InlineData("qSD14-006", 1)]
    [InlineData("qSD15-006", 0)]
    public void Sir_Snapsworth_rewards_Yolsmund_for_a_fall(string member, int cheers)
    {
        var board = Board.With(member).Against("Eva", back: ["Ida"]).Weakened(10).WithAttached(Mascot);
        board.Perform(board.Center.TopDefinition.Arts[0].Name!);

        Assert.Equal(5 - cheers, board.You.CheerDeck.Count);
    }

    [Fact]
    public void Two_mascots_assemble()
    {
        var board = Board.With(oshi: "qSD14-001").WithDeck(Mascot, Mascot, Mascot).Use("Mascots, Assemble!!");

        Assert.Equal([Mascot, Mascot], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
    }
}
