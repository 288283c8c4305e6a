using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD11Tests : EngineTest
{
    [Fact]
    public void Spent_cheers_hit_harder_and_her_name_is_said()
    {
        var board = Board.With(center: "qSD11-006", oshi: "qSD11-001").WithCheers(CardColor.Yellow, CardColor.Yellow);
        board.Perform("Tigers Roar and the Wind Rises");

        Assert.Empty(board.Center.Attached);
        Assert.True(board.You.SpOshiSkillUsedThisGame);
    }

    [Fact]
    public void Lying_in_Wait_arms_a_bare_member()
    {
        var board = Board.With(center: "qSD11-002", oshi: "qSD11-001");
        for (var i = 0; i < 3; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Yellow)));

        Assert.Equal(2, board.Use("Lying in Wait").Center.Attached.Count);
    }

    [Fact]
    public void Tromelva_makes_a_baton_pass_dearer_until_the_next_turn()
    {
        var board = Board.With(center: "qSD11-007").Perform("Tromelva");

        Assert.Equal(6, board.RivalCenter.BatonPassExtraColorlessUntilTurn);
    }

    [Fact]
    public void Tromelva_costs_one_more_whatever_ran_out_before()
    {
        var board = Board.With("qSD11-007").Against("qSD13-007");
        (board.RivalCenter.BatonPassExtraColorlessUntilTurn, board.RivalCenter.BatonPassExtraColorlessCount) = (board.State.TurnNumber - 1, -2);

        board.Perform("Tromelva");

        Assert.Equal(board.RivalCenter.TopDefinition.BatonPassCost.Count + 1, BatonPassAction.ExtraCost(board.RivalCenter, board.State).Count);
    }
}
