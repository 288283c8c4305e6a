using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// When the local player may act, and what the board does when an action ends.
public sealed partial class TurnController
{
    /// <summary>While anything resolves, the player starts nothing new.</summary>
    public bool IsResolvingAction => actions.Busy || effects is { IsWorking: true } || animator.Sequences.PendingCount > 0;

    /// <summary>The match waits for the local player: for an answer, or in the own turn for a cheer or a play. The hands that both have thrown are no question.</summary>
    bool IsAskedToMove => cardChooser is { DialogGroup.Interactable: true, AskedFor: not "" } || presenter.IsSelecting
        || !IsResolvingAction && (mainInputActive || artsInputActive || pendingCheer is not null && cheerTarget is null);

    bool IsStopping => end.Begun || actions.Cancelling;

    bool CanAct()
    {
        if (!IsStopping && !IsResolvingAction) return true;
        if (!PendingActionView.Flash()) PendingActionView.Tell(Loc.T("net.wait_action"));
        GameLogView.Prompt(Loc.T("net.wait_action"));
        return false;
    }

    /// <summary>Something the local player does: it counts as playing, and both devices compare notes after it.</summary>
    internal IEnumerator LocalAction(IEnumerator body, string label)
    {
        time.NoteAction();
        yield return actions.Resolving(PlayAndCompare());

        IEnumerator PlayAndCompare()
        {
            yield return body;
            yield return SyncHash(label);
            // The other device looks at the same moment.
            if (Online) CheckLosses();
        }
    }

    void OnResolutionLeft()
    {
        promptView.SetResolving(IsResolvingAction);
        if (!IsStopping && !actions.Busy && mainInputActive && state is { IsOver: false, CurrentPhase: Phase.Main } && !time.Expired && !promptPressed)
            ShowMainPrompt(null);
    }

    void OnActionFailed(Exception failure)
    {
        Log.Error("[TurnController] An action failed and ends the match", failure);
        GameLogView.Log(Loc.T("board.action_failed"));
        end.Abort();
        state.Result = GameResult.Draw;
        EndNow();
    }

    /// <summary>Nothing more is played: every run but the caller's own ends here.</summary>
    void CancelActions()
    {
        actions.CancelAll();
        mainInputActive = artsInputActive = choosingBaton = choosingTarget = false;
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
