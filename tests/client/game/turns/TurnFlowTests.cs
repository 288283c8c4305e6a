using VeskaTcg.Engine.Core;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

public sealed class TurnFlowTests
{
    readonly MatchTable table = new();
    readonly TurnFlow flow = new();

    Player Player => table.Local;

    [Fact]
    public void Nothing_is_reset_on_the_first_turn()
    {
        Player.Stage.Center!.Resting = true;
        Player.CollabUsedThisTurn = true;
        Assert.Empty(flow.ResetPhase(Player, 1).Activated);
        Assert.True(Player.Stage.Center.Resting && Player.CollabUsedThisTurn);
    }

    [Theory]
    [InlineData(4, false, true)]     // free again in turn 5
    [InlineData(5, false, false)]    // held until the end of turn 5
    [InlineData(0, true, false)]     // an effect skips this one reset
    public void A_resting_member_stands_up_unless_something_holds_her(int lockedUntil, bool skips, bool standsUp)
    {
        flow.MarkTurnTaken(Player);
        var member = Player.Stage.Center!;
        (member.Resting, member.RestingLockedUntilTurn, member.SkipNextReset) = (true, lockedUntil, skips);
        Assert.Equal(standsUp, flow.ResetPhase(Player, 5).Activated.Contains(member));
        Assert.Equal((!standsUp, false), (member.Resting, member.SkipNextReset));
    }

    [Fact]
    public void The_collab_member_goes_to_the_back_and_rests()
    {
        flow.MarkTurnTaken(Player);
        var member = Player.Stage.Collab = MatchTable.NewMember(Player);
        member.Resting = true;
        var result = flow.ResetPhase(Player, 3);
        Assert.Equal((member, null), (result.CollabMovedToBack, Player.Stage.Collab));
        Assert.Equal([member], Player.Stage.Back);
        Assert.True(member.Resting);
        Assert.Empty(result.Activated);
    }

    [Theory]
    [InlineData("ra", "1")]     // the rested one stays behind
    [InlineData("rr", "01")]    // nobody is awake: anyone will do
    [InlineData("", "")]
    public void An_empty_center_is_filled_from_the_back(string back, string candidates)
    {
        Player.Stage.Center = null;
        foreach (var c in back)
        {
            var member = MatchTable.NewMember(Player);
            member.Resting = c == 'r';
            Player.Stage.Back.Add(member);
        }
        Assert.Equal(candidates, string.Concat(TurnFlow.RecenterCandidates(Player).Select(member => Player.Stage.Back.IndexOf(member))));
    }
}
