using System.Collections;
using System.Globalization;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Game;

// The player keeps the opening hand, or draws anew.
public sealed partial class GameStartController
{
    IEnumerator RunMulligan()
    {
        var deck = SlotCenter(ZoneId.Deck);
        flow.DrawInitialHand();
        if (!Online && !TutorialRun.Active && (manualPreparation ? TestingRules.ManualOpeningHand : TestingRules.ChooseOpeningHand) is { } chooseHand)
            yield return chooseHand(local);
        presenter.RenderAll();
        yield return mulliganView.AnimateDraw(Hand, deck);
        yield return Tutorial("setup.hand");
        foreach (var hand in aiMulligan?.RevealedHands ?? [])
            yield return mulliganView.ShowRivalReveal(hand, bothInMulligan: true, hideAfter: null);

        // One time for all choices: redrawing gives no new one.
        var deadline = Now + SetupSeconds;
        while (flow.State == MulliganState.AwaitingChoice)
        {
            mulliganView.ShowChoice(flow.CanKeep, flow.CanRedraw);
            keepPressed = redrawPressed = false;
            while (!keepPressed && !redrawPressed && !IsChoiceIdle && (UnlimitedSetupTime || Now < deadline))
            {
                ShowMulliganStatus(deadline - Now);
                yield return null;
            }
            if (state.IsOver)
            {
                mulliganView.HideChoice();
                yield break;
            }
            mulliganView.SetStatus("");
            var timedOut = !keepPressed && !redrawPressed;
            if ((keepPressed || timedOut) && flow.CanKeep) yield return KeepHand();
            else if ((redrawPressed || timedOut) && flow.CanRedraw) yield return RedrawHand(deck);
        }
    }

    IEnumerator KeepHand()
    {
        flow.Keep();
        Send(new() { Kind = IntentKind.Mulligan, Number = 0 });
        TutorialRun.Did(TutorialActKind.Keep, null, null, null);
        yield return mulliganView.AnimateToHand(SlotCenter(ZoneId.Hand));
        presenter.HideLocalHand = false;
        presenter.RenderAll();
    }

    IEnumerator RedrawHand(System.Numerics.Vector2 deck)
    {
        Send(new() { Kind = IntentKind.Mulligan, Number = 1 });
        redrawing = true;
        mulliganView.HideChoice();
        if (flow.WillRevealOnRedraw) yield return mulliganView.AnimateRevealToOpponent([.. Hand]);
        yield return mulliganView.AnimateReturnToDeck(deck);
        flow.Redraw();
        redrawing = false;
        presenter.RenderAll();
        yield return setupAnimator.AnimateShufflePile(deck, local.Deck.Count, cheerBack: false, "pile:Player:Deck", local);
        if (flow.State == MulliganState.Lost)
        {
            mulliganView.SetStatus(Loc.T("setup.mulligan_lost"));
            mulliganView.HideChoice();
            WinFor(state.Opponent(local));
            yield break;
        }
        yield return mulliganView.AnimateDraw(Hand, deck);
    }

    void ShowMulliganStatus(double secondsLeft) =>
        mulliganView.SetStatus(Addressed(StatusFor(flow)) + (UnlimitedSetupTime ? "" : "  " + ClockText(secondsLeft)));

    /// <summary>Says whose decision it is where one person makes those of both players.</summary>
    string Addressed(string text) => TestingRules.ManualOpponent ? $"{local.Name}: {text}" : text;

    internal static string StatusFor(MulliganFlow flow) =>
        !flow.HasDebut ? Loc.T("setup.mulligan_no_debut", MulliganFlow.InitialHandSize)
        : flow.BottomCount > 0 ? Loc.T("setup.mulligan_bottom_after_center", flow.BottomCount)
        : Loc.T(flow.RedrawCount > 0 ? "setup.mulligan_has_debut" : "setup.mulligan_initial");

    /// <summary>Such as 1:00 or 0:05.</summary>
    internal static string ClockText(double seconds)
    {
        var left = Math.Max(0, (int)Math.Ceiling(seconds));
        return string.Create(CultureInfo.InvariantCulture, $"{left / 60}:{left % 60:00}");
    }
}
