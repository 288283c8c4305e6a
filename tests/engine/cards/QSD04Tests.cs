using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD04Tests : EngineTest
{
    [Fact]
    public void Forbidden_Kiss_drinks_back_its_damage()
    {
        var board = Board.With(center: "qSD04-006");
        board.Center.DamageTaken = 50;
        board.Perform("Forbidden Kiss");

        Assert.Equal(10, board.Center.DamageTaken);
    }

    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 0)]
    public void Bon_Appetit_takes_a_meal_back(bool accepted, int bonus) =>
        Board.With(center: "qSD04-008").WithArchive("qSD04-013").Answering(accepted).Perform("Bon Appétit").ShouldAddDamage(bonus);

    [Fact]
    public void Act_counts_the_events_of_the_turn()
    {
        var board = Board.With(center: "qSD04-009").Play("qSD01-020").Play("qSD01-020").Play("qSD01-018");
        board.State.CurrentPhase = Phase.Performance;

        board.Perform("Act-").ShouldAddDamage(80);
    }

    [Fact]
    public void The_teacher_swaps_a_power_card()
    {
        var board = Board.With(back: ["qSD04-011"], hand: ["Ida"]).Collab("qSD04-011");

        Assert.Equal("Ida", board.You.VeskaPower.Cards[^1].Definition.Name);
        Assert.NotEqual("Ida", Assert.Single(board.You.Hand.Cards).Definition.Name);
    }

    [Theory]
    [InlineData("Ida", 0)]
    [InlineData("qSD04-004", 20)]     // she can cook
    public void Omurice_strengthens_beside_a_cook(string other, int bonus)
    {
        var board = Board.With(back: [other]).Answering("Mia");
        board.Center.DamageTaken = 10;
        board.Play("qSD04-013");

        Assert.Equal((0, bonus), (board.Center.DamageTaken, board.State.GetArtsBonusUntilEndOfTurn(board.Center)));
    }

    [Fact]
    public void Brimsel_cares_for_Rurdessa()
    {
        var board = Board.With(center: "qSD04-002", hand: ["qSD04-006"]).WithAttached("qSD04-014");
        board.Center.DamageTaken = 30;

        Assert.Equal(10, board.Bloom("qSD04-006").Center.DamageTaken);
    }
}
