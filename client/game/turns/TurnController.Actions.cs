using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Long steps that run side by side, and whether the match is busy.
public sealed partial class TurnController
{
    /// <summary>While anything resolves, the player starts nothing new.</summary>
    public bool IsResolvingAction => busy > 0 || effects is { IsWorking: true } || animator.Sequences.PendingCount > 0;

    bool CanAct()
    {
        if (!finishing && !aborted && !cancellingActions && !IsResolvingAction) return true;
        if (!PendingActionView.Flash()) PendingActionView.Tell(Loc.T("net.wait_action"));
        GameLogView.Prompt(Loc.T("net.wait_action"));
        return false;
    }

    void EnterResolution()
    {
        busy++;
        promptView.SetResolving(true);
    }

    void LeaveResolution()
    {
        busy--;
        promptView.SetResolving(IsResolvingAction);
        if (!cancellingActions && busy == 0 && !finishing && !aborted && mainInputActive
            && state is { IsOver: false, CurrentPhase: Phase.Main } && !turnExpired && !promptPressed)
            ShowMainPrompt(null);
    }

    /// <summary>The match is busy until the routine has ended.</summary>
    IEnumerator Resolving(IEnumerator body)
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

    internal Routine StartAction(IEnumerator body)
    {
        var run = new ActionRun();
        run.Stack.Push(body);
        actionRuns.Add(run);
        return run.Handle = StartRoutine(DriveAction(run));
    }

    /// <summary>Something the local player does: it counts as playing, and both devices compare notes after it.</summary>
    internal IEnumerator LocalAction(IEnumerator body, string label)
    {
        actedThisTurn = true;
        EnterResolution();
        try
        {
            yield return body;
            yield return SyncHash(label);
            // The other device looks at the same moment.
            if (Online) CheckLosses();
        }
        finally
        {
            LeaveResolution();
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
        if (failure is null || finishing || cancellingActions) yield break;
        Log.Error("[TurnController] An action failed and ends the match", failure);
        GameLogView.Log(Loc.T("board.action_failed"));
        aborted = true;
        state.Result = GameResult.Draw;
        EndNow();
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

    /// <summary>Nothing more is played: every run but the caller's own ends here.</summary>
    void CancelActions()
    {
        cancellingActions = true;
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
        mainInputActive = choosingBaton = choosingTarget = false;
        ClearDeclaredArtBonus();
        presenter.SetHighlightedStacks(null);
        presenter.HandDropHandler = null;
        presenter.HandDragEnabled = false;
        presenter.DragFilter = null;
        presenter.FieldDragFilter = null;
        targetArrow?.Hide();
        cardMenu?.Close();
        cardChooser?.Dismiss();
        promptView.ClearPending();
        animator.CancelPresentation();
        promptView.SetResolving(true);
    }
}
