using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD19Tests : EngineTest
{
    [Theory]
    [InlineData(1, new[] { 1, 0 })]
    [InlineData(2, new[] { 1, 1 })]
    public void Walking_Varvonel_gives_each_of_her_one_cheer(int herselves, int[] cheers)
    {
        var board = Board.With(center: "qSD19-003", back: [herselves == 2 ? "qSD19-002" : "Mia"], oshi: "qSD19-001");
        for (var i = 0; i < 3; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Yellow)));
        board.Use("Walking Varvonel");

        Assert.Equal(cheers, board.You.Stage.All().Select(member => member.Attached.Count));
        Assert.Equal(3 - cheers.Sum(), board.You.Archive.Cards.Count(Effects.IsCheer));
    }

    [Theory]
    [InlineData(10, 0)]
    [InlineData(30, 20)]
    public void A_dance_lesson_softens_the_center(int dealt, int taken) =>
        Assert.Equal(taken, Board.With(center: "qSD19-005").Suffer(dealt).Center.DamageTaken);

    [Theory]
    [InlineData("qSD19-008", null, "qSD19-009", 0)]
    [InlineData("Mia", "qSD19-008", "qSD19-006", 0)]
    [InlineData("Mia", "qSD19-008", "qSD19-009", 20)]
    public void Moe_Moe_Gyun_aims_at_a_2nd_from_the_collab(string center, string? collab, string rival, int bonus) =>
        Board.With(center, collab).Against(back: [rival]).Perform("Moe Moe Gyun").ShouldAddDamage(bonus);

    [Fact]
    public void A_full_stage_shuffles_without_a_search()
    {
        var board = Board.With(back: ["qSD19-004", "1", "2", "3", "4"]).WithDeck("qSD19-003", "for veska Power").InTurn(2);
        var draws = ((DiceRandom)board.State.Rng).Calls;
        board.Collab("qSD19-004");

        Assert.Equal(4, board.You.Stage.Back.Count);
        Assert.NotEqual(draws, ((DiceRandom)board.State.Rng).Calls);
    }
}
