using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD17Tests : EngineTest
{
    [Theory]
    [InlineData("qSD17-003", 50)]
    [InlineData("qSD16-003", 0)]
    public void The_Shooting_Star_needs_Molsmund_in_the_center(string center, int damage)
    {
        var board = Board.With(center, oshi: "qSD17-001").Against(back: ["Ida"]).Use("The Shooting Star");

        Assert.Equal(damage, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 0)]
    public void A_message_comes_from_the_back_only(bool inTheBack, int damage)
    {
        var board = Board.With(center: inTheBack ? "Mia" : "qSD17-003", back: inTheBack ? ["qSD17-003"] : []).Against(back: ["Ida"]);
        board.Bloom("qSD17-007", "qSD17-003");

        Assert.Equal(damage, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Fact]
    public void A_second_Stellar_Stage_waits_for_the_next_turn()
    {
        var board = Board.With(hand: ["qSD17-010"]).Against(back: ["qSD17-003", "qSD17-006"]).Play("qSD17-010");
        var second = (IActivatedAbility)Catalogue.Effects().AbilitiesOf(board.You.Hand.Cards[0], board.State).Single();

        Assert.Equal([0, 20], board.Rival.Stage.Back.Select(member => member.DamageTaken));
        Assert.False(second.CanPay(board.State));
    }
}
