namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD09Tests : EngineTest
{
    [Fact]
    public void Two_names_of_Gen_3_hit_center_and_collab()
    {
        var board = Board.With(center: "qSD09-004", back: ["qSD09-005", "qSD09-005"]).Against("Eva", collab: "Ida").Perform("Beyond the Horizon with You");

        Assert.Equal(20, board.Rival.Stage.Collab!.DamageTaken);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(4, 0)]
    public void Get_to_Work_sends_a_cheer_in_the_first_turn_only(int turn, int cheers)
    {
        var board = Board.With(center: "qSD09-002", back: ["qSD09-006"]).InTurn(turn).Answering("qSD09-002");

        Assert.Equal(cheers, board.Collab("qSD09-006").Center.Attached.Count);
    }
}
