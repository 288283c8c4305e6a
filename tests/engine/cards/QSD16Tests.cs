namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD16Tests : EngineTest
{
    const string Ears = "Let Yourself Melt at Zormenda's Ear-Cleaning Skills";

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 10)]
    [InlineData(5, 10)]
    [InlineData(6, 0)]
    public void Only_a_3_and_a_5_are_lucky(int die, int bonus) =>
        Board.With(center: "qSD16-007").Rolling(die).Perform(Ears).ShouldAddDamage(bonus);

    [Theory]
    [InlineData("qSD16-007", null, true)]
    [InlineData("Mia", "qSD16-007", false)]
    public void Nobody_rolls_without_need(string center, string? collab, bool allFives)
    {
        var board = Board.With(center, collab);
        if (allFives) board.You.DieFacesAreFiveOnTurn = board.State.TurnNumber;
        board.Perform(Ears).ShouldAddDamage(allFives ? 10 : 0);

        Assert.Equal(0, board.State.DiceRolledThisTurn);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(4, 0)]
    public void A_fan_joins_her_in_the_first_turn_only(int turn, int fans)
    {
        var fan = Catalogue.Cards.Values.First(card => card.Name == "62J").CardNumber!;
        var board = Board.With(back: ["qSD16-004"]).WithDeck(fan, "for veska Power").InTurn(turn).Collab("qSD16-004");

        Assert.Equal(fans, board.You.Stage.Collab!.Attached.Count);
    }

    [Fact]
    public void Every_fan_on_the_stage_is_thanked()
    {
        var fan = Catalogue.Cards.Values.First(card => card.Name == "62J").CardNumber!;
        var board = Board.With(center: "qSD16-006", back: ["qSD16-003"]).WithAttached(fan).WithAttached(fan, to: "qSD16-003").Bloom("qSD16-009");

        Assert.Equal(20, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }
}
