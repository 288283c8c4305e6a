/*
 * Runs iterator methods as routines and checks when their steps happen, how they end and how long
 * they wait. `StartRoutine` runs the body up to its first wait, and `App.Step()` carries it on
 * from there. The bodies write to `steps`, often from `finally` blocks, so the list shows both
 * progress and clean-up in order. A yielded iterator is run as a nested routine, and the outer one
 * goes on when it has ended.
 */
using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class RoutineTests : Fresh
{
    /// <summary>
    /// Grows through a whole test, so later assertions repeat the earlier entries; xUnit gives each
    /// case a new instance and thus an empty list.
    /// </summary>
    readonly List<string> steps = [];

    [Fact]
    public void The_first_step_is_done_when_the_start_returns()
    {
        Screen.StartRoutine(Outer());
        Assert.Equal(["outer", "inner"], steps);
        App.Step();
        // What was nested ends and the outer routine goes on in the same frame.
        Assert.Equal(["outer", "inner", "inner over", "inner clean", "outer goes on"], steps);
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("deactivate")]
    [InlineData("deactivate above")]
    [InlineData("destroy")]
    public void However_a_routine_ends_the_clean_up_runs_from_the_inside_out(string how)
    {
        var owner = new Node("Owner", new Node("Above", Screen));
        var probe = owner.Add<Probe>();
        var routine = probe.StartRoutine(Outer());
        switch (how)
        {
            case "stop": routine.Stop(); break;
            case "deactivate": owner.Active = false; break;
            case "deactivate above": owner.Parent!.Active = false; break;
            // Destroying takes effect in the step, while the other three ways end the routine at
            // once.
            case "destroy": probe.Destroy(); App.Step(); break;
        }
        // Both iterators are suspended at a yield, where their `finally` blocks run on disposal.
        // So the inner one has to be disposed before the outer one.
        Assert.Equal(["outer", "inner", "inner clean", "outer clean"], steps);
        Assert.False(routine.IsRunning);
        App.Step();
        // A further step must neither resume the routine nor clean up a second time.
        Assert.Equal(4, steps.Count);
    }

    [Fact]
    public void A_failure_ends_the_routine_cleans_up_and_is_logged()
    {
        var routine = Screen.StartRoutine(Failing());
        App.Step();
        Assert.False(routine.IsRunning);
        Assert.Equal(["clean"], steps);
        Assert.Contains("Screen", Assert.Single(Errors));

        IEnumerator Failing()
        {
            try
            {
                // Hands over the iterator without running it, so the exception does not pass
                // through this `try` by itself; the clean-up depends on the failure ending the
                // outer routine too.
                yield return Inner(new InvalidOperationException("broken"));
            }
            finally
            {
                steps.Add("clean");
            }
        }

        static IEnumerator Inner(Exception failure)
        {
            yield return null;
            throw failure;
        }
    }

    // Ten frames a second: the frame in which each wait is over.
    [Theory]
    [InlineData("next frame", 1)]
    [InlineData("seconds", 10)]
    [InlineData("real seconds", 5)]
    [InlineData("condition", 7)]
    [InlineData("routine", 3)]
    [InlineData("task", 4)]
    public void A_routine_waits(string what, int frames)
    {
        var finished = new TaskCompletionSource();
        // Started before the waiting routine. It ends in the third step, and whoever waits for it
        // goes on in that same frame.
        var other = Screen.StartRoutine(Frames(3));
        Clock.Scale = 0.5f;
        var routine = Screen.StartRoutine(Waiting());
        var count = 0;
        while (routine.IsRunning)
        {
            App.Step(0.1);
            // The task completes after the third step has run, so the routine notices it in the
            // fourth.
            if (++count == 3)
                finished.SetResult();
        }
        Assert.Equal(frames, count);

        IEnumerator Waiting()
        {
            yield return what switch
            {
                "seconds" => Wait.Seconds(0.5),
                "real seconds" => Wait.RealSeconds(0.5),
                "condition" => Wait.Until(() => Clock.Frame == 7),
                "routine" => other,
                "task" => finished.Task,
                _ => null,
            };
        }
    }

    [Fact]
    public void A_routine_may_stop_itself_and_others()
    {
        Routine? self = null;
        self = Screen.StartRoutine(Body());
        App.Step();
        Assert.Equal(["clean"], steps);

        IEnumerator Body()
        {
            try
            {
                // Needed before `self` is used: the first part of the body runs inside
                // `StartRoutine`, when the variable is still null.
                yield return null;
                // The body is running at this moment, so it carries on to the next yield. There it
                // ends: "clean" is noted in the same step and "never" is not reached.
                self!.Stop();
                yield return null;
                steps.Add("never");
            }
            finally
            {
                steps.Add("clean");
            }
        }
    }

    [Fact]
    public void Ten_minutes_of_game_time_pass_in_a_moment()
    {
        var seconds = 0;
        for (var i = 0; i < 100; i++)
            new Node("Card", Screen).StartRoutine(Ticking());
        // Processor time, so that a busy machine does not count.
        var before = Environment.CpuUsage.TotalTime;
        // 36,000 frames at 60 a second make 600 seconds.
        for (var frame = 0; frame < 600 * 60; frame++)
            App.Step();
        Assert.InRange((Environment.CpuUsage.TotalTime - before).TotalSeconds, 0, 1);
        // Shows that waits do not lose frames: if each second took 61 frames instead of 60, a
        // routine would count 590 and not 600.
        Assert.Equal(100 * 600, seconds);
        Assert.Equal(new DateTime(2026, 1, 1, 12, 10, 0, DateTimeKind.Utc), Clock.UtcNow, TimeSpan.FromMilliseconds(1));

        IEnumerator Ticking()
        {
            while (true)
            {
                yield return Wait.Seconds(1);
                seconds++;
            }
        }
    }

    /// <summary>
    /// Yields once for the nested routine and once for a frame, so a test can end it while it waits
    /// for `Inner` or let it go on.
    /// </summary>
    IEnumerator Outer()
    {
        try
        {
            steps.Add("outer");
            yield return Inner();
            steps.Add("outer goes on");
            yield return null;
        }
        finally
        {
            steps.Add("outer clean");
        }
    }

    /// <summary>
    /// Its `finally` runs both when it finishes and when it is cut short, but "inner over" appears
    /// in the first case alone.
    /// </summary>
    IEnumerator Inner()
    {
        try
        {
            steps.Add("inner");
            yield return null;
            steps.Add("inner over");
        }
        finally
        {
            steps.Add("inner clean");
        }
    }

    /// <summary>
    /// The first yield is reached at the start, so it ends in step number `count`.
    /// </summary>
    static IEnumerator Frames(int count)
    {
        for (var i = 0; i < count; i++)
            yield return null;
    }
}
