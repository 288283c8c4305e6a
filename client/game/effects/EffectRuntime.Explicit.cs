using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Effects that take their questions one step at a time, on the main thread. Both devices of an online match run them
// alike, so every question has a name and a seat, and an answer that doesn't belong to it is refused.
public sealed partial class EffectRuntime
{
    ExplicitRun? explicitRun;
    int pilotSerial;

    /// <summary>How far the running step-by-step effect has come.</summary>
    public EffectFrame? PendingCheckpoint => explicitRun?.Program?.Checkpoint();

    bool IsExplicitRunning => explicitRun is not null;

    public Task<bool> StartExplicit(GameState state, IGameAction action, CardInstance source, string ability)
    {
        if (IsExplicitRunning) throw new InvalidOperationException("A resolution is already pending");
        if (!action.CanExecute(state)) return Refused;
        // What the cost asks takes its default answer.
        CloseChoices();
        var run = explicitRun = new(state, action, source, ability);
        Guard(run, () =>
        {
            InContext(run, () => Open(run));
            PumpExplicit(run);
        });
        return run.Result.Task;
    }

    /// <summary>Lets time pass for the running effect: answers may be overdue, and what it set off may have ended.</summary>
    public void TickExplicit()
    {
        if (explicitRun is not { } run) return;
        if (run.Roll is { } roll)
        {
            if (!roll.IsDone && !IsOverdue(run, Dice.TimeoutMs)) return;
            DiceRollSource.Done(roll);
            Guard(run, () => PumpExplicit(run));
        }
        if (explicitRun == run && run.Request is { } request && IsOverdue(run, Choices.TimeoutMs))
        {
            request.ExplicitSubmit?.Invoke(run.Program!.DefaultReply());
            Withdraw(request);
        }
        if (explicitRun != run || run.Tail is not { IsCompleted: true } tail) return;
        if (tail.IsCanceled) CancelExplicit();
        else if (tail.Exception is { } failure) FailExplicit(run, failure.GetBaseException());
        else
        {
            RefreshBuffs(run.State);
            PublishStep(run.Step, null);
            EndExplicit();
            run.Result.SetResult(true);
        }
    }

    public void CancelExplicit()
    {
        if (explicitRun is not { } run) return;
        Abandon(run);
        run.Result.SetCanceled();
    }

    void FailExplicit(ExplicitRun run, Exception failure)
    {
        if (explicitRun != run) return;
        Abandon(run);
        run.Result.SetException(failure);
    }

    static bool IsOverdue(ExplicitRun run, int timeoutMs) => timeoutMs >= 0 && Clock.UnscaledTime - run.Asked >= timeoutMs / 1000.0;

    bool Guard(ExplicitRun run, Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception failure)
        {
            FailExplicit(run, failure);
            return false;
        }
    }

    void Open(ExplicitRun run)
    {
        run.Opened = true;
        AbilityContext.Opened?.Invoke(run.Source, run.State);
        if (run.Action is PlaySupportAction support)
        {
            support.Begin();
            support.Ability?.PayCost(run.State);
        }
        else if (run.Action is OshiSkillAction skill)
        {
            skill.PayPower(run.State);
        }
        pilotSerial++;
        run.Program = new(new(run.State, run.Source, $"pilot-{pilotSerial}", pauseForDie: true));
        run.Program.Advance();
    }

    /// <summary>Brings the effect to its next question, its die or its end.</summary>
    void PumpExplicit(ExplicitRun run)
    {
        if (explicitRun != run) return;
        var program = run.Program!;
        if (run.HasRolled && !run.DiePresented)
        {
            run.Roll ??= Dice.PeekPending();
            if (run.Roll is { IsDone: false })
            {
                run.Asked = Clock.UnscaledTime;
                return;
            }
            (run.Roll, run.DiePresented) = (null, true);
            if (program is { Complete: false, Pending: null }) InContext(run, program.Advance);
        }
        if (program.Pending is not null)
        {
            InContext(run, () => run.Request = Choices.PublishExplicit(program, run.State));
            run.Asked = Clock.UnscaledTime;
            var request = run.Request!;
            request.ExplicitSubmit = reply => Take(run, request, reply);
            return;
        }
        if (!program.Complete) throw new InvalidOperationException("Program did not finish or ask a decision");
        FinishProgram(run);
    }

    /// <summary>The answer to the question at which the effect stands.</summary>
    bool Take(ExplicitRun run, PlayerChoiceSource.Request request, DecisionReply? reply)
    {
        if (explicitRun != run || run.Request != request || reply is null
            || reply.Id != request.DecisionId || reply.Seat != request.DecisionSeat || reply.Kind != DecisionKind.Cards) return false;
        var program = run.Program!;
        var accepted = false;
        return Guard(run, () =>
        {
            InContext(run, () => accepted = program.Submit(reply.Cards is null ? program.DefaultReply() : reply));
            if (!accepted) return;
            MatchReplayRecorder.Action($"decision:{reply.Id}:{reply.Seat}:{(reply.Cards is { } cards ? string.Join(',', cards) : "default")}");
            run.Request = null;
            PumpExplicit(run);
        }) && accepted;
    }

    void FinishProgram(ExplicitRun run)
    {
        InContext(run, () =>
        {
            (run.Action as PlaySupportAction)?.Finish();
            Close(run);
        });
        CheerArchiveWatch.Report(run.State, run.CheerBefore, CheerArchiveWatch.StackOf(run.State, run.Source));
        HandArchiveWatch.Report(run.State, run.HandBefore, run.Source);
        OpenChoices();
        var announcement = PlayTimingEngine.BuildEvent(run.Action, null);
        run.Tail = RunBody(run.State, () =>
        {
            checkTiming.Run(run.State, announcement is null ? null : [announcement]);
            return true;
        }, "effect", animateDamage: true, sourceCardId: 0, ability: null, skipDamageHost: 0, publish: false);
        TickExplicit();
    }

    /// <summary>Does something as the card's ability, and lets the board see it.</summary>
    void InContext(ExplicitRun run, Action step)
    {
        using (AbilityContext.Resume(run.Source, run.State, run.Ability))
        using (ObserveDeckOperations(run.State, operation => PublishStep(run.Step, operation)))
            step();
    }

    static void Close(ExplicitRun run)
    {
        if (!run.Opened) return;
        run.Opened = false;
        AbilityContext.Closed?.Invoke(run.Source, run.State);
    }

    void Abandon(ExplicitRun run)
    {
        if (run.Opened) InContext(run, () => Close(run));
        if (run.Request is { } request) Withdraw(request);
        EndExplicit();
    }

    /// <summary>Takes a question back; whoever shows it closes it.</summary>
    void Withdraw(PlayerChoiceSource.Request request)
    {
        request.Expire();
        Choices.ClearPending(request);
    }

    void EndExplicit()
    {
        explicitRun = null;
        CloseChoices();
    }
}
