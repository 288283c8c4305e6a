using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// While an effect runs: what it has done is shown, and whoever must decide is asked.
public sealed partial class TurnController
{
    // Most effects are over sooner than that; waiting here saves them a frame.
    const int QuickEffectMs = 1;

    /// <param name="task">The effect.</param>
    /// <param name="hold">What keeps the board as it was before, until the effect shows what it has done.</param>
    internal IEnumerator RunEffect(Task task, IDisposable? hold = null) => ResolvePresentedEffect(task, ai: false, hold);

    IEnumerator ResolvePresentedEffect(Task task, bool ai, IDisposable? hold = null)
    {
        void Defer() => hold ??= presenter.DeferRendering();
        void Commit()
        {
            hold?.Dispose();
            hold = null;
        }

        Defer();
        try
        {
            yield return RunEffectCore(task, Defer, Commit, ai);
        }
        finally
        {
            Commit();
        }
    }

    IEnumerator RunEffectCore(Task task, Action defer, Action commit, bool ai)
    {
        while (!task.IsCompleted)
        {
            defer();
            effects.TickExplicit();
            if (effects.Dice.TakePending() is { } roll) yield return ShowRoll(roll, defer, commit, ai);
            else if (effects.Veskamems.TakePending() is { } member)
            {
                yield return ai ? DecideAiVeskamem(member, commit) : DecideVeskamem(member, commit);
                TellIfTooLate(member);
            }
            else if (effects.Choices.TakePending() is { } request)
            {
                yield return Decide(request, commit);
                TellIfTooLate(request);
            }
            else if (!WaitsBriefly()) yield return null;
        }
        task.GetAwaiter().GetResult();
        yield return playback.PlayCommittedPresentation();
    }

    /// <summary>No clock has shown the player how long the effect would wait.</summary>
    void TellIfTooLate(EffectRequest request)
    {
        if (request is { Expired: true, Cancelled: false } && !end.Begun) GameLogView.Log(Loc.T("board.choice_auto"));
    }

    /// <summary>True when the effect that was computing has news already.</summary>
    static bool WaitsBriefly() => EffectWorker.IsComputing && EffectWorker.WaitForNews(QuickEffectMs);

    /// <param name="commit">Lets the board be drawn.</param>
    /// <param name="atOnce">The computer decides: where a life card goes on to will be known in a moment.</param>
    IEnumerator PresentBeforeDecision(Action commit, bool atOnce = false)
    {
        effects.FlushPresentationCheckpoint();
        yield return playback.PlayCommittedPresentation(lifeGoesOn: atOnce);
        presenter.RenderAll();
        commit();
        RecordReplay();
    }

    IEnumerator ShowRoll(DiceRollSource.Request roll, Action defer, Action commit, bool ai)
    {
        yield return PresentBeforeDecision(commit);
        if (!roll.InPresentation)
        {
            if (diceView is not null) yield return diceView.Show(roll.Value, roll.Natural);
            EffectPlayback.LogRoll(roll, mine: !ai);
        }
        defer();
        DiceRollSource.Done(roll);
    }

    IEnumerator DecideVeskamem(VeskamemChoiceSource.Request request, Action commit)
    {
        yield return PresentBeforeDecision(commit, atOnce: !Online && request.Chooser is not null && request.Chooser != local);
        if (Online && (request.Chooser ?? state.TurnPlayer) != local)
        {
            var lost = state.Opponent(local) is { LifeDamage: > 0 } rival ? rival.Life.Cards.LastOrDefault(card => card.FaceUp) : null;
            yield return InSight(lost, places.SlotCenter(PlayerSide.Opponent, ZoneId.Life, 0), lockstep.ReceiveVeskamemAnswer(request));
        }
        else if (request.Chooser is { } chooser && chooser != local)
            VeskamemChoiceSource.Answer(request,
                OpponentAi.ChooseVeskamem(chooser, request.Candidates, request.Reason, state, effects.Registry));
        else
            using (TutorialRun.ChoosingVeskamem(request.Details.SelectionRole))
                yield return ChooseVeskamemOnBoard(request);
    }

    /// <summary>In the computer's turn a question that names nobody is the computer's.</summary>
    IEnumerator DecideAiVeskamem(VeskamemChoiceSource.Request request, Action commit)
    {
        yield return PresentBeforeDecision(commit, atOnce: request.Chooser != local);
        if (request.Chooser == local)
        {
            yield return Tutorial("down");
            using (TutorialRun.ChoosingVeskamem(request.Details.SelectionRole))
                yield return ChooseVeskamemOnBoard(request);
        }
        else
            VeskamemChoiceSource.Answer(request,
                OpponentAi.ChooseVeskamem(request.Chooser ?? state.TurnPlayer, request.Candidates, request.Reason, state, effects.Registry));
    }

    Player ChooserOf(PlayerChoiceSource.Request request) => request.Chooser ?? request.Source?.Owner ?? state.TurnPlayer;

    IEnumerator Decide(PlayerChoiceSource.Request request, Action commit)
    {
        var chooser = ChooserOf(request);
        cardChooser?.Configure(request.Details, () => request.Expired || DecisionEnded(chooser), presenter.Information, chooser);
        yield return PresentBeforeDecision(commit);
        if (request.Details.Rps is { Result: true }) yield return PresentEffectRpsResult(request);
        else if (request.Number && request.Details.Rps is not null) yield return ChooseEffectRps(request);
        else if (chooser == local) yield return AskLocalPlayer(request);
        else if (Online) yield return lockstep.ReceiveAnswer(request);
        else LetComputerDecide(chooser, request);
    }

    static void LetComputerDecide(Player chooser, PlayerChoiceSource.Request request)
    {
        if (request.Number) PlayerChoiceSource.AnswerNumber(request, null);
        else if (request.Question) PlayerChoiceSource.AnswerQuestion(request, null);
        else if (request.Many) PlayerChoiceSource.AnswerMany(request, OpponentAi.ChooseCards(chooser, request));
        else PlayerChoiceSource.Answer(request, OpponentAi.ChooseCard(chooser, request));
    }

    IEnumerator AskLocalPlayer(PlayerChoiceSource.Request request)
    {
        // Without a dialog nobody can answer; the effect gives up by itself.
        if (cardChooser is not { } dialog)
        {
            yield return null;
            yield break;
        }
        using var clock = lockstep.TimeOwnAnswer();
        var prompt = ChoiceText.Show(request.Reason);
        if (request.Number)
        {
            yield return dialog.AskNumber(request.Source, request.Min, request.Max, prompt);
            PlayerChoiceSource.AnswerNumber(request, DecisionEnded(local) ? null : dialog.Number);
        }
        else if (request.Question)
        {
            yield return dialog.Ask(request.Source, prompt);
            PlayerChoiceSource.AnswerQuestion(request, DecisionEnded(local) ? null : dialog.Answer);
        }
        else if (request.Many)
        {
            yield return dialog.ChooseMany(request.Candidates, request.Shown, request.Min, request.Max, request.Accept, prompt, request.Reveal);
            PlayerChoiceSource.AnswerMany(request, DecisionEnded(local) ? null : dialog.PickedMany);
        }
        else
        {
            yield return dialog.Choose(request.Candidates, request.Shown, prompt);
            PlayerChoiceSource.Answer(request, DecisionEnded(local) ? null : dialog.Picked);
        }
        lockstep.SendAnswer(request);
    }

    /// <summary>After the local player's clock has run out, his open questions take their default answers.</summary>
    bool DecisionEnded(Player? chooser) =>
        end.Begun || (chooser ?? state.TurnPlayer) == local && (state.TurnPlayer == local ? time.Expired : lockstep.AnswerTimeIsUp);

    /// <summary>After effects that were dealt with at once: shows what they left, and lets go of a die that nothing else shows.</summary>
    void LogUnshownDice()
    {
        if (playback.HasNews) actions.StartAction(actions.Present(playback.PlayCommittedPresentation(), Redraw));
        if (effects.Dice.TakePending() is not { } roll) return;
        if (!roll.InPresentation) EffectPlayback.LogRoll(roll, mine: true);
        DiceRollSource.Done(roll);
    }
}
