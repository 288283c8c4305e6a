using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// From the first turn to the result, and back to the menus.
public sealed partial class TurnController
{
    // An effect that asks nothing ends within moments; one that never ends must not keep the player here.
    const double LastEffectSeconds = 5;

    /// <summary>Takes over a match that is set up, or one that the setup has already decided.</summary>
    public void BeginGame(GameState gameState, Player localPlayer)
    {
        state = gameState;
        local = originalLocal = localPlayer;
        CardPlayLog.Begin(player => player == local);
        startingPlayer = state.TurnPlayer;
        flow = new();
        effects = new();
        if (TestingRules.ClockStopped) effects.Choices.TimeoutMs = effects.Veskamems.TimeoutMs = -1;
        animator.Presenter = presenter;
        presenter.PlayableHandEnabled = CanShowPlayableHand;
        presenter.IsHandCardPlayable = IsHandCardPlayable;
        presenter.IsStageActionAvailable = IsStageActionAvailable;
        presenter.IsOshiSkillAvailable = IsOshiSkillAvailable;
        SetupOnline();
        effects.ExplicitPilots = !Online || MatchSession.ExplicitDecisions;
        EffectNarrator.Install(effects.Registry, local);
        StageBuffs.Query = stack => effects.BuffsOf(state, stack);
        effects.RefreshBuffs(state);
        MatchSnapshot.Describe = DescribeMatch;
        if (playerHud is not null) playerHud.TimedOut += OnTurnTimedOut;
        presenter.CardClicked += OnAnyCardClicked;
        TutorialRun.Idle = TutorialIdle;
        SetupPlayback();
        BuildBoardProfiles();
        Log.Info($"[TurnController] Efectos de carta cargados: {effects.CustomEffectCount}");
        BeginReplay();
        actions.StartAction(RunGame());
    }

    void SetupPlayback()
    {
        places = new(presenter, () => local);
        playback = new(effects, presenter, animator, places, end) { CardPrefab = cardPrefab, FloatLayer = floatLayer, DiceView = diceView };
        playback.Hit += id =>
        {
            if (chosenTarget?.TopCard.InstanceId == id) ClearDeclaredArtBonus();
        };
        playback.Downed += AnnounceDown;
        playback.Revealed += RecordReplay;
        playback.InstallRevealObserver();
    }

    IEnumerator RunGame()
    {
        if (Online && !state.IsOver) yield return SyncHash("inicio");
        while (!state.IsOver)
        {
            var player = state.TurnPlayer;
            SetTesterPerspective(TestingRules.ManualOpponent ? player : originalLocal);
            BeginTurnClock();
            yield return player == local ? RunPlayerTurn(player)
                : Online ? RunRemoteTurn(player)
                : RunOpponentTurn(player);
            if (Online && !state.IsOver) yield return SyncHash($"turno {state.TurnNumber - 1}");
        }
        SetTesterPerspective(originalLocal);
        yield return Finish();
    }

    IEnumerator RunPlayerTurn(Player player)
    {
        yield return RunResetPhase(player);
        if (state.IsOver) yield break;
        yield return RunDrawPhase(player);
        if (state.IsOver) yield break;
        // Online the other device follows every phase; there the phases end themselves at once.
        if (!time.Expired || Online)
        {
            yield return RunCheerPhase(player);
            if (state.IsOver) yield break;
            yield return RunMainPhase();
            if (state.IsOver) yield break;
            yield return RunPerformancePhase(player);
            if (state.IsOver) yield break;
        }
        yield return RunEndPhase(player);
        if (!state.IsOver) CountIdleTurn();
    }

    void SetPhase(Phase phase, bool announce)
    {
        state.CurrentPhase = phase;
        MatchHistory.TurnsSoFar = state.TurnNumber;
        playerHud?.Set(phase, state.TurnPlayer == local, state.TurnNumber);
        if (!end.Finishing)
        {
            GameLogView.Log($"{NameOf(state.TurnPlayer)} - {Loc.T("log.phase_" + phase.ToString().ToLowerInvariant())}");
            phaseBanner?.Announce(PhaseHudView.LabelFor(phase), phase);
        }
        if (announce) effects.Raise(state, EffectRuntime.PhaseStarted(state.TurnPlayer, phase));
        RecordReplay();
    }

    /// <summary>A phase at whose start a card may ask something.</summary>
    IEnumerator StartPhase(Player player, Phase phase)
    {
        SetPhase(phase, announce: false);
        yield return RunEffectOf(player, effects.RaiseAsync(state, EffectRuntime.PhaseStarted(state.TurnPlayer, phase)));
        Redraw();
        CheckLosses();
    }

    void BeginTurnClock()
    {
        time.BeginTurn();
        playerHud?.BeginTurn();
        lockstep.BeginPatience();
    }

    void OnTurnTimedOut()
    {
        // Each device times its own player only.
        if (state is null || state.IsOver || time.Expired || Online && state.TurnPlayer != local) return;
        promptPressed = true;
        time.Expire();
        promptView.Show(Loc.T("board.time_up"), withContinue: false);
    }

    /// <summary>Whoever lets the clock run out twice in a row without doing anything has left.</summary>
    void CountIdleTurn()
    {
        if (state.IsOver || !time.CountIdleTurn()) return;
        var message = end.Reason = Loc.T("board.idle_lost", TurnTime.IdleTurnsToLose);
        promptView.Show(message, withContinue: false);
        if (Online)
        {
            lockstep.SendIntent(IntentKind.Concede);
            end.Abort();
        }
        state.Result = WinOf(state.Opponent(local));
    }

    GameResult WinOf(Player winner) => winner == state.Player1 ? GameResult.Player1Wins : GameResult.Player2Wins;

    string WinnerText()
    {
        var rival = state.Opponent(local);
        if (state.Result == WinOf(local)) return Loc.T("board.winner_you");
        if (state.Result != WinOf(rival)) return ChoiceText.Show(state.Result == GameResult.Draw ? "Empate" : "Partida terminada");
        return rival.Name is "Rival" or "Jugador" ? Loc.T("board.winner_rival") : Loc.T("board.winner_named", rival.Name);
    }

    /// <summary>Which rule has decided the match; none when it was broken off.</summary>
    string? DecidingRule()
    {
        if (end.Aborted) return null;
        var rival = state.Opponent(local);
        if (state.Result == GameResult.Draw) return PerformanceActions.HasLost(local) && PerformanceActions.HasLost(rival) ? Loc.T("board.why_both") : null;
        if (!state.IsOver) return null;
        var won = state.Result == WinOf(local);
        var (winner, loser) = won ? (local, rival) : (rival, local);
        // Life is dealt after the opening hands, so only then can a winner be without it.
        if (winner.Life.Count == 0) return Loc.T(won ? "board.why_their_hand" : "board.why_your_hand");
        if (loser.Life.Count == 0) return Loc.T(won ? "board.why_their_life" : "board.why_your_life");
        if (loser.Stage.Count == 0) return Loc.T(won ? "board.why_their_stage" : "board.why_your_stage");
        return loser.Deck.Count == 0 ? Loc.T(won ? "board.why_their_deck" : "board.why_your_deck") : null;
    }

    IEnumerator Finish()
    {
        if (end.Finishing) yield break;
        end.Finish();
        effects.CancelPending(state);
        CancelActions();
        playerHud?.StopClock();
        for (var limit = Clock.UnscaledTime + LastEffectSeconds; effects.IsWorking && Clock.UnscaledTime < limit;)
            yield return null;
        yield return lockstep.ListenForFlood();

        // What the last phase start sets off can't change who won.
        var result = state.Result;
        SetPhase(state.CurrentPhase, announce: EffectWorker.StateIsReadable);
        state.Result = result;
        var message = WinnerText();
        var reported = result == WinOf(local) ? MatchHistory.Win : result == GameResult.Draw ? MatchHistory.Draw : MatchHistory.Lose;
        // Nobody has answered for a minute: the other player has won, or sits before a dead service as well.
        var outcome = reported == MatchHistory.Lose && link is { Connected: false, Problem: ServiceRequest.Offline } ? MatchHistory.Left : reported;
        if (outcome != MatchHistory.Left) GameLogView.Log(message);
        if (!TutorialRun.Active) MatchHistory.Finish(outcome);
        link?.SendResult(reported, state.TurnNumber);
        var why = end.Reason ?? DecidingRule();
        // Only the heading of a defeat leaves open who won.
        yield return ShowResult(why is null ? message : outcome == MatchHistory.Lose ? $"{message}\n{why}" : why, outcome);

        if (TutorialRun.Active) yield return FinishTutorial();
        // The menus don't say again what the player has just read.
        else pauseMenu?.ReturnToMenu(matchResult is null ? message : null);
    }

    IEnumerator ShowResult(string message, string outcome)
    {
        if (matchResult is null) yield break;
        var won = outcome == MatchHistory.Win;
        var closed = false;
        void OnClosed() => closed = true;
        matchResult.Closed += OnClosed;
        try
        {
            matchResult.Show(Loc.T(won ? "board.result_win" : outcome == MatchHistory.Draw ? "board.result_draw" : "board.result_lose"), message, won);
            var rival = state.Opponent(local);
            var beaten = outcome == MatchHistory.Lose && state.Result == WinOf(rival);
            matchResult.ShowOshis(local.Oshi?.Definition, rival.Oshi?.Definition, won ? PlayerSide.Player : beaten ? PlayerSide.Opponent : null);
            while (!closed && matchResult.IsShowing) yield return null;
        }
        finally
        {
            matchResult.Closed -= OnClosed;
        }
        matchResult.Hide();
    }

    /// <summary>Stops everything where it is and shows the result.</summary>
    internal void EndNow()
    {
        if (end.Finishing) return;
        effects.CancelPending(state);
        CancelActions();
        cardMenu?.Close();
        cardChooser?.Dismiss();
        targetArrow?.Hide();
        StartRoutine(Finish());
    }

    protected override void OnUpdate()
    {
        if (effects is null) return;
        effects.TickExplicit();
        promptView.SetResolving(IsResolvingAction);
        // Whoever hears of a play looks at the match, so it has to stand still.
        if (EffectWorker.StateIsReadable) CardPlayLog.Pump();
        ReceiveEmotes();
        lockstep.WatchLink(asked: IsAskedToMove);
    }

    protected override void OnLateUpdate()
    {
        if (lastClickSlot is not { } slot) return;
        var view = lastClickView;
        (lastClickView, lastClickSlot) = (null, null);
        // An open menu means that a phase has answered this very click.
        if (cardMenu is null || cardMenu.IsOpen || presenter.IsSelecting || end.Finishing || !view.IsAlive()) return;
        OpenMenu(view, slot, []);
    }

    protected override void OnDestroyed()
    {
        if (state is null) return;
        promptView.ClearPending();
        replay?.Stop();
        effects.CancelPending(state);
        CancelActions();
        EffectNarrator.Uninstall();
        if (playerHud is not null) playerHud.TimedOut -= OnTurnTimedOut;
        presenter.CardClicked -= OnAnyCardClicked;
        presenter.PlayableHandEnabled = null;
        presenter.IsHandCardPlayable = null;
        presenter.IsStageActionAvailable = null;
        presenter.IsOshiSkillAvailable = null;
        EffectPlayback.UninstallRevealObserver();
        if (TutorialRun.Idle == TutorialIdle) TutorialRun.Idle = null;
        animator.CancelPresentation();
    }
}
