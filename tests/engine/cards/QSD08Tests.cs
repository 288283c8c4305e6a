namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD08Tests : EngineTest
{
    [Fact]
    public void Quick_Guard_takes_20_off_in_the_opponents_turn()
    {
        var board = Board.With(center: "qSD08-003", oshi: "qSD08-001");

        Assert.Equal(30, board.Suffer(50).Center.DamageTaken);
        Assert.Equal(3, board.You.VeskaPower.Count);
    }

    [Theory]
    [InlineData("qSD08-002", 40)]
    [InlineData("Ida", 0)]
    public void Angel_Wind_carries_a_Debut_of_Gen_4(string collab, int bonus) =>
        Assert.Equal(bonus, Board.With(center: "qSD08-004", collab: collab).ArtsBonus(collab));

    [Fact]
    public void The_fireworks_are_larger_in_the_first_turn()
    {
        var board = Board.With(back: ["qSD08-006"]).InTurn(2).Collab("qSD08-006");

        Assert.Equal(20, board.RivalCenter.DamageTaken);
    }
}
