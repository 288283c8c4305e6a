using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD10Tests : EngineTest
{
    [Fact]
    public void A_member_with_horsepower_blooms_twice_in_a_turn()
    {
        var board = Board.With(center: "qSD10-002", oshi: "qSD10-001", hand: ["qSD10-006"]).Against("qSD02-006").Bloom("qSD10-004").UseOnStage("qSD10-004");

        Assert.Equal("qSD10-006", board.Center.TopDefinition.CardNumber);
        Assert.Empty(board.You.Hand.Cards);
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(2, 0)]
    public void Three_returned_members_earn_a_cheer(int archived, int cheers)
    {
        var board = Board.With(back: ["qSD10-005"]).WithArchive(Enumerable.Repeat("qSD10-002", archived).ToArray());
        board.Answering(Enumerable.Repeat("qSD10-002", archived).ToArray(), true, "Mia").Collab("qSD10-005");

        Assert.Equal((0, cheers), (board.You.Archive.Count, board.Center.Attached.Count));
    }

    [Fact]
    public void Too_much_damage_becomes_cheers()
    {
        var board = Board.With(center: "qSD10-006", back: ["Ida"]).Against("qSD02-002", back: ["Eva"]);
        board.Weakened(30);
        board.Perform("Accele-BeatBlaze");

        Assert.Equal((100 - 30) / 30, board.You.Stage.Back[0].Attached.Count);
    }

    [Fact]
    public void Growing_gives_nobody_more_than_two_cheers()
    {
        var board = Board.With(center: "qSD10-002", collab: "qSD10-007");
        for (var i = 0; i < 4; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Green)));
        board.Play("qSD10-011");

        Assert.Equal([2, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }
}
