using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The local player points at a member on the board.
public sealed partial class TurnController
{
    IEnumerator ChooseVeskamemOnBoard(VeskamemChoiceSource.Request request)
    {
        yield return playback.PlayReveals();
        using var clock = lockstep.TimeOwnAnswer();
        VeskamemStack? picked = null;
        (CardInstance Cheer, Vector2 To)? flight = null;
        bool Expired() => request.Expired || DecisionEnded(request.Chooser);
        if (playback.TakeLifeCheer() is { } lifeCard && AsksForLife(request, lifeCard))
        {
            lifeChoice = null;
            presenter.SetHighlightedStacks(TutorialRun.Filter(request.Candidates));
            Redraw();
            promptView.Show(Loc.T("board.life_pick"), withContinue: false);
            yield return PickLifeTarget(lifeCard, Expired);
            picked = lifeChoice;
            if (picked is not null) flight = (lifeCard, places.CenterOf(local, picked));
        }
        else
            yield return PickVeskamem(request.Candidates, ChoiceText.Show(request.Reason) + ChoiceContextSuffix(request.Details),
                allowTimeout: false, choice => picked = choice, Expired);
        if (request.Expired || IsStopping) yield break;

        picked ??= request.Candidates.FirstOrDefault();
        lockstep.SendIntent(IntentKind.AnswerVeskamem, PlayerIntent.VeskamemId(picked));
        if (picked is not null) GameLogView.Log($"{ChoiceText.Show(request.Reason)}: {GameLogView.CardName(picked.TopDefinition)}");
        // Last of all: from now on the effect changes the match, and perhaps this very member.
        VeskamemChoiceSource.Answer(request, picked);
        clock?.Dispose();
        if (flight is { } way) yield return animator.AnimateCheerTo(way.Cheer, lifeCheerPlace, way.To);
    }

    /// <summary>A life card may have found its place without a question, or have only been looked at.</summary>
    bool AsksForLife(VeskamemChoiceSource.Request request, CardInstance lifeCard) =>
        request.Chooser == local && lifeCard.FaceUp && local.Life.Cards.Contains(lifeCard) && request.Candidates.SequenceEqual(AllStage(local));

    IEnumerator PickVeskamem(
        IReadOnlyList<VeskamemStack> candidates, string reason, bool allowTimeout, Action<VeskamemStack?> chosen, Func<bool>? expired = null)
    {
        var allowed = TutorialRun.Filter(candidates);
        VeskamemStack? pick = null;
        presenter.SetHighlightedStacks(allowed);
        Redraw();
        promptView.Show(reason, withContinue: false);
        promptView.SetPending(reason);
        presenter.CardClicked += OnClicked;
        try
        {
            while (pick is null && !end.Begun && !(allowTimeout && time.Expired) && expired?.Invoke() != true)
                yield return null;
        }
        finally
        {
            presenter.CardClicked -= OnClicked;
            promptView.ClearPending();
            presenter.SetHighlightedStacks(null);
            if (!actions.Cancelling) Redraw();
        }
        promptView.Answered(reason);
        if (pick is not null) TutorialRun.Did(TutorialActKind.PickVeskamem, null, pick, null);
        chosen(pick);

        void OnClicked(CardView view, CardSlot? slot)
        {
            if (slot is null) return;
            var stack = BoardPlaces.StackAt(slot.Owner == PlayerSide.Opponent ? state.Opponent(local) : local, slot);
            if (stack is not null && allowed.Contains(stack))
            {
                pick = stack;
                promptView.ClearPending();
                return;
            }
            var refusal = stack is null ? Loc.T("board.pick_not_here")
                : Loc.T(stack.Resting ? "board.pick_resting" : "board.pick_not_valid", GameLogView.CardName(stack.TopDefinition));
            PendingActionView.Tell(refusal);
            GameLogView.Log(refusal);
        }
    }

    /// <summary>Below the question: for which card it is, who decides, and where the card comes from and goes.</summary>
    static string ChoiceContextSuffix(ChoiceMetadata? details)
    {
        if (details is null) return "";
        var text = "";
        if (details.SourceName.Length > 0) text += "\n" + Loc.T("chooser.source", CardText.Title(details.SourceName));
        if (TestingRules.ManualOpponent && details.Decider.Length > 0) text += " · " + Loc.T("chooser.decider", details.Decider);
        if (details.Origin.Length > 0) text += "\n" + Loc.T("chooser.origin", CardChooserView.ZoneLabel(details.Origin));
        if (details.Destination.Length > 0) text += " · " + Loc.T("chooser.destination", CardChooserView.ZoneLabel(details.Destination));
        return text + "\n" + Loc.T("chooser.board_help");
    }
}
