using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD06Tests : EngineTest
{
    [Fact]
    public void Well_Do_Our_Best_heals_all_green_members()
    {
        var board = Board.With(center: "qSD06-002", back: ["qSD06-003", "Ida"], oshi: "qSD06-001");
        foreach (var member in board.You.Stage.All()) member.DamageTaken = 30;
        board.Use("We'll Do Our Best");

        Assert.Equal([10, 10, 30], board.You.Stage.All().Select(member => member.DamageTaken));
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 50)]
    public void A_genius_needs_five_cheers(int cheers, int bonus) =>
        Assert.Equal(bonus, Board.With(center: "qSD06-007").WithCheers(Enumerable.Repeat(CardColor.Green, cheers).ToArray()).ArtsBonus(art: "A genius, aren't I?"));

    [Theory]
    [InlineData(5, 50)]
    [InlineData(3, 0)]
    public void Banquet_of_Madness_follows_an_SP_skill_of_the_turn(int usedOnTurn, int bonus)
    {
        var board = Board.With(collab: "qSD06-010");
        board.You.SpOshiSkillUsedOnTurn = usedOnTurn;

        board.Perform("Banquet of Madness").ShouldAddDamage(bonus);
    }

    [Fact]
    public void An_SP_skill_that_answered_something_counts_for_the_banquet()
    {
        var board = Board.With("qBP09-063", "qSD06-010", oshi: "qBP01-007").Against("Eva", back: ["Ada"]).Perform("Appointment with Fate");

        Assert.True(board.You.SpOshiSkillUsedThisGame);
        board.Perform("Banquet of Madness").ShouldAddDamage(50);
    }
}
