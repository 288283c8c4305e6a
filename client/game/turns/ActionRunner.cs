using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>Runs the long steps of a match, knows whether one of them is resolving, and ends them all when the match does.</summary>
/// <param name="owner">They end with it.</param>
sealed class ActionRunner(Component owner)
{
    readonly HashSet<ActionRun> actionRuns = [];
    ActionRun? steppingAction;
    int busy;
    int synchronousPresentations;

    public event Action? Entered;
    public event Action? Left;

    /// <summary>An action has thrown, and has been cleaned up.</summary>
    public event Action<Exception>? Failed;

    /// <summary>While anything resolves, the player starts nothing new.</summary>
    public bool Busy => busy > 0;

    /// <summary>Something that was dealt with at once is still being shown.</summary>
    public bool Presenting => synchronousPresentations > 0;

    /// <summary>The actions have been called off, for good.</summary>
    public bool Cancelling { get; private set; }

    public Routine StartAction(IEnumerator body)
    {
        var run = new ActionRun();
        run.Stack.Push(body);
        actionRuns.Add(run);
        return run.Handle = owner.StartRoutine(DriveAction(run));
    }

    public void EnterResolution()
    {
        busy++;
        Entered?.Invoke();
    }

    public void LeaveResolution()
    {
        busy--;
        Left?.Invoke();
    }

    /// <summary>The match is busy until the routine has ended.</summary>
    public IEnumerator Resolving(IEnumerator body)
    {
        EnterResolution();
        try
        {
            yield return body;
        }
        finally
        {
            LeaveResolution();
        }
    }

    /// <summary>The same for showing what has happened already; its phase waits for it.</summary>
    /// <param name="after">Runs however it ends.</param>
    public IEnumerator Present(IEnumerator body, Action after)
    {
        synchronousPresentations++;
        EnterResolution();
        try
        {
            yield return body;
        }
        finally
        {
            synchronousPresentations--;
            LeaveResolution();
            after();
        }
    }

    /// <summary>Every run but the caller's own ends here.</summary>
    public void CancelAll()
    {
        Cancelling = true;
        foreach (var run in actionRuns.ToArray())
        {
            if (run == steppingAction) continue;
            run.Cancelled = true;
            // A run that started the caller is in mid-step; it cleans up as soon as that step is over.
            if (run.IsStepping) continue;
            run.Handle?.Stop();
            run.Dispose();
            actionRuns.Remove(run);
        }
    }

    IEnumerator DriveAction(ActionRun run)
    {
        Exception? failure = null;
        try
        {
            while (!run.Cancelled && run.Stack.TryPeek(out var top))
            {
                var goesOn = Advance(run, top, out failure);
                if (failure is not null || run.Cancelled) break;
                if (!goesOn)
                {
                    run.Stack.Pop();
                    (top as IDisposable)?.Dispose();
                }
                else if (top.Current is IEnumerator inner)
                    run.Stack.Push(inner);
                else
                    yield return top.Current;
            }
        }
        finally
        {
            run.Dispose();
            actionRuns.Remove(run);
        }
        if (failure is not null && !Cancelling) Failed?.Invoke(failure);
    }

    bool Advance(ActionRun run, IEnumerator routine, out Exception? failure)
    {
        var outer = steppingAction;
        steppingAction = run;
        run.IsStepping = true;
        failure = null;
        try
        {
            return routine.MoveNext();
        }
        catch (Exception thrown)
        {
            failure = thrown;
            return false;
        }
        finally
        {
            run.IsStepping = false;
            steppingAction = outer;
        }
    }
}
