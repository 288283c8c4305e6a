using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD15Tests : EngineTest
{
    [Theory]
    [InlineData(2, 10)]
    [InlineData(3, 20)]
    public void Matsutake_Dance_counts_cheers(int cheers, int bonus)
    {
        var board = Board.With(center: "qSD15-003").WithCheers([.. Enumerable.Repeat(CardColor.Green, cheers)]).Play("qSD15-010");

        Assert.Equal(bonus, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }

    [Fact]
    public void Mushroom_Picking_remembers_the_dance() =>
        Board.With(center: "qSD15-008", back: ["qSD15-003"]).Answering("qSD15-003").Play("qSD15-010").Perform("Mushroom Picking").ShouldAddDamage(10);

    [Fact]
    public void Her_last_cheer_goes_to_a_friend()
    {
        var board = Board.With(center: "qSD15-005", back: ["Ida"]).WithCheers(CardColor.Green).Suffer(500);

        // The red one is the lost life.
        Assert.Equal([CardColor.Green, CardColor.Red], board.You.Stage.All().Single().Attached.Select(cheer => cheer.Definition.Color!.Value).Order());
        Assert.Equal("qSD15-005", Assert.Single(board.You.Archive.Cards).Definition.CardNumber);
    }

    [Fact]
    public void The_archived_Debut_may_step_on_the_stage()
    {
        var board = Board.With(back: ["qSD15-007"]).WithDeck("qSD15-003", "for veska Power").Collab("qSD15-007");

        Assert.Equal("qSD15-003", Assert.Single(board.You.Stage.Back).TopDefinition.CardNumber);
    }

    [Fact]
    public void A_full_stage_still_archives_the_card()
    {
        var board = Board.With(back: ["qSD15-007", "1", "2", "3", "4"]).WithDeck("qSD15-003", "for veska Power").Collab("qSD15-007");

        Assert.Equal((4, 1), (board.You.Stage.Back.Count, board.You.Archive.Count));
    }

    [Fact]
    public void Twilight_restores_her_for_a_fall()
    {
        var board = Board.With(center: "qSD15-008").Against("Eva", back: ["Ida"]).Weakened(10);
        board.Center.DamageTaken = 50;

        Assert.Equal(30, board.Perform("Mushroom Picking").Center.DamageTaken);
    }
}
