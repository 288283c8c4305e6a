using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD07Tests : EngineTest
{
    [Fact]
    public void The_center_hands_over_to_a_fresh_member()
    {
        var board = Board.With(back: ["Ida", "Ada"], oshi: "qSD07-001");
        board.Center.DamageTaken = 40;
        board.You.Stage.Back[0].Resting = true;
        board.Use("Leave the Rest to Me");

        Assert.Equal(["Ada", "Ida", "Mia"], board.You.Stage.All().Select(member => member.TopDefinition.Name));
        Assert.Equal(10, board.You.Stage.Back[1].DamageTaken);
    }

    [Fact]
    public void A_companion_comes_to_the_stage()
    {
        var board = Board.With(back: ["qSD07-003"]).WithDeck("qSD07-012", "for veska Power").Answering("qSD07-012").Collab("qSD07-003");

        Assert.Equal("Jervisca Golsmund", Assert.Single(board.You.Stage.Back).TopDefinition.Name);
    }

    [Theory]
    [InlineData(930, "qSD07-007")]
    [InlineData(920, "Ida")]
    public void She_takes_the_place_of_a_collab_with_70_HP(int damage, string collab)
    {
        var board = Board.With(collab: "Ida", back: ["qSD07-002"]);
        board.You.Stage.Collab!.DamageTaken = damage;
        var top = board.Bloom("qSD07-007", "qSD07-002").You.Stage.Collab!.TopDefinition;

        Assert.Contains(collab, new[] { top.Name, top.CardNumber });
    }

    [Theory]
    [InlineData(3, 70)]
    [InlineData(4, 0)]
    public void Passionate_Stage_needs_danger(int lives, int bonus)
    {
        var board = Board.With(center: "qSD07-009");
        board.You.Life.Cards.Clear();
        while (board.You.Life.Count < lives) board.You.Life.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));

        board.Perform("Passionate Stage").ShouldAddDamage(bonus);
    }

    [Fact]
    public void Rice_is_for_the_others()
    {
        var board = Board.With(center: "qSD07-002", back: ["qSD07-013"]);
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));
        board.Collab("qSD07-013");

        Assert.Equal((1, 0), (board.Center.Attached.Count, board.You.Stage.Collab!.Attached.Count));
    }
}
