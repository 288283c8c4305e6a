using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

public sealed class ActionRunTests
{
    readonly MatchTable table = new();
    readonly List<string> steps = [];

    public ActionRunTests() => table.Controller.BeginGame(table.State, table.Local);

    [Fact]
    public void Routines_inside_routines_begin_at_once_and_only_waits_take_frames()
    {
        table.Controller.Actions.StartAction(Nested(3));
        Assert.Equal(["begin 3", "begin 2", "begin 1", "begin 0"], steps);
        App.Step(0.4);
        Assert.Equal(4, steps.Count);
        App.Step(0.2);
        Assert.Equal(["end 0", "end 1", "end 2", "end 3"], steps.Skip(4));
    }

    [Fact]
    public void A_failure_at_any_depth_ends_the_match_as_a_draw()
    {
        table.Controller.Actions.StartAction(table.Controller.LocalAction(FailsInside(), "Place"));
        App.Step();
        Assert.Equal(["cleaned up"], steps);
        Assert.Equal(GameResult.Draw, table.State.Result);
        Assert.Contains(Loc.T("board.action_failed"), GameLogView.Lines);
        Assert.Contains(Log.Lines, line => line.Failure is { Message: "out of ink" });
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.False(table.Controller.IsResolvingAction);
    }

    [Fact]
    public void The_end_of_the_match_stops_every_other_run_and_lets_it_clean_up()
    {
        table.Controller.Actions.StartAction(CleansUp("waiting", Wait.Seconds(100)));
        table.Controller.Actions.StartAction(StartsTheEnd());
        Assert.Equal(["waiting", "ended", "outer"], steps);
        MatchTable.Until(() => table.Result.IsShowing);
    }

    IEnumerator Nested(int depth)
    {
        steps.Add($"begin {depth}");
        yield return depth == 0 ? Wait.Seconds(0.5) : Nested(depth - 1);
        steps.Add($"end {depth}");
    }

    IEnumerator FailsInside()
    {
        try
        {
            yield return Fails();
        }
        finally
        {
            steps.Add("cleaned up");
        }
    }

    static IEnumerator Fails()
    {
        yield return null;
        throw new InvalidOperationException("out of ink");
    }

    IEnumerator CleansUp(string name, object wait)
    {
        try
        {
            yield return wait;
        }
        finally
        {
            steps.Add(name);
        }
    }

    // The run that ends the match was started by another one, which is in the middle of its step.
    IEnumerator StartsTheEnd()
    {
        try
        {
            table.Controller.Actions.StartAction(Ends());
            yield return Wait.Seconds(100);
        }
        finally
        {
            steps.Add("outer");
        }
    }

    IEnumerator Ends()
    {
        table.State.Result = GameResult.Player1Wins;
        table.Controller.EndNow();
        steps.Add("ended");
        yield break;
    }
}
