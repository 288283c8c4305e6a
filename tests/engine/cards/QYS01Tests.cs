namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QYS01Tests : EngineTest
{
    [Theory]
    [InlineData("qSD05-002", 20)]
    [InlineData("qSD06-002", 0)]     // green
    public void A_baton_strengthens_a_collab_of_its_color(string collab, int bonus)
    {
        var board = Board.With(collab: collab, oshi: "qYS01-001").Use("White Baton");

        Assert.Equal(bonus, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
    }
}
