using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The player places the first members, and pays for the redraws in between.
public sealed partial class GameStartController
{
    const double WarningSeconds = 15;

    double placementDeadline;
    bool placementWarned;

    IEnumerator RunPlacement()
    {
        BeginPlacementAura();
        presenter.HideLocalHand = false;
        presenter.RenderAll();
        presenter.HandDropHandler = TryPlaceFromHand;
        presenter.HandDragEnabled = true;
        yield return Tutorial("setup.place");

        (placementDeadline, placementWarned) = (Now + SetupSeconds, false);
        AskToPlace(Loc.T("setup.place_center"), withContinue: false, UnlimitedSetupTime ? "" : " " + Loc.T("setup.place_minute"));
        while (placement.Step == PlacementStep.Center && !TimeUp()) yield return null;
        while (placementFlights > 0) yield return null;
        if (placement.Step == PlacementStep.Center)
        {
            _ = Hand.ToList().Exists(placement.PlaceCenter);
            placement.FinishBack();
        }
        yield return PayForRedraws();
        if (state.IsOver) yield break;

        if (!placement.HasBackCandidates) placement.FinishBack();
        if (placement.Step == PlacementStep.Back)
        {
            continuePressed = false;
            AskToPlace(Loc.T("setup.place_back"), withContinue: true);
            while (!continuePressed && placement.Step != PlacementStep.Done && !TimeUp()) yield return null;
            while (placementFlights > 0) yield return null;
            placement.FinishBack();
        }
        promptView.Hide();
        promptView.Echo("");
        presenter.HandDropHandler = null;
        presenter.HandDragEnabled = false;
        EndPlacementAura();
        presenter.RenderAll();
        Send(PlacementIntent(local, flow));
    }

    /// <param name="text">What to do.</param>
    /// <param name="withContinue">Whether the player may go on without it.</param>
    /// <param name="time">For the game log; the hint counts down.</param>
    void AskToPlace(string text, bool withContinue, string time = "")
    {
        GameLogView.Prompt(Addressed(text + time));
        promptView.Echo(Addressed(text), withContinue);
        promptView.SetPending(Loc.T("board.pending_debut"));
    }

    IEnumerator PayForRedraws()
    {
        if (flow.PendingBottomCount == 0)
        {
            flow.ApplyBottom([]);
            yield break;
        }
        presenter.HandDragEnabled = false;
        promptView.Echo("");
        if (Scenes.Find<CardChooserView>(includeInactive: true) is not { } chooser)
        {
            Abort(Loc.T("setup.mulligan_missing_chooser"));
            yield break;
        }
        if (!TimeUp())
        {
            var question = Loc.T("setup.mulligan_bottom", flow.BottomCount);
            promptView.Show(question, withContinue: false);
            chooser.Configure(null, TimeUp, presenter.Information, local);
            yield return chooser.ChooseMany([.. Hand], [], flow.BottomCount, flow.BottomCount, flow.CanBottom, question, reveal: false);
            promptView.Answered(question);
            flow.ApplyBottom([.. chooser.PickedMany]);
        }
        // Whoever takes too long pays with the first cards of the hand.
        if (TimeUp()) flow.ApplyDefaultPenalty();
        if (!flow.BottomApplied)
        {
            Abort(Loc.T("setup.mulligan_invalid_bottom"));
            yield break;
        }
        var deck = SlotCenter(ZoneId.Deck);
        foreach (var card in flow.BottomCards)
        {
            var from = setupAnimator.AnimationLayer is { } layer && presenter.TryCardPosition(card, layer, out var seen) ? seen : SlotCenter(ZoneId.Hand);
            yield return setupAnimator.AnimateDeckInsertion(card, from, deck, bottom: true, visible: true, alreadyLanded: false);
        }
        presenter.RenderAll();
        presenter.HandDragEnabled = true;
    }

    /// <summary>One time for the center, the payment and the back. The player is warned once.</summary>
    bool TimeUp()
    {
        if (IsChoiceIdle) return true;
        if (UnlimitedSetupTime) return false;
        var left = placementDeadline - Now;
        promptView.CountDown(ClockText(left), hurry: left <= WarningSeconds);
        if (left <= WarningSeconds && !placementWarned)
        {
            placementWarned = true;
            GameLogView.Prompt(Loc.T("setup.place_time_left", Math.Max(0, (int)Math.Ceiling(left))));
        }
        return left <= 0;
    }
}
