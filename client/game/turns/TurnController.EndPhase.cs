using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// How every turn ends, and who has lost.
public sealed partial class TurnController
{
    IEnumerator RunEndPhase(Player player)
    {
        SetPhase(Phase.End, announce: false);
        promptView.Echo(Loc.T("board.end"));
        yield return Tutorial("end");
        var started = effects.RaiseAsync(state, EffectRuntime.PhaseStarted(state.TurnPlayer, Phase.End));
        yield return player == local || Online ? RunEffect(started) : RunAiEffect(started);
        Redraw();
        CheckLosses();
        if (state.IsOver) yield break;

        foreach (var seat in new[] { state.TurnPlayer, state.NonTurnPlayer })
        {
            var candidates = TurnFlow.RecenterCandidates(seat);
            if (candidates.Count == 0) continue;
            if (seat == local)
            {
                var result = new ResetResult();
                result.RecenterCandidates.AddRange(candidates);
                yield return RunRecenter(seat, result);
            }
            else if (Online)
                yield return RemoteRecenter(seat, candidates);
            else if (PerformanceActions.RecenterIfEmpty(seat) is { } moved)
            {
                GameLogView.Log(Loc.T("board.recenter_did", GameLogView.CardName(moved.TopDefinition)));
                yield return ShowNewPlaces(seat);
            }
        }
        Redraw();
        CheckLosses();
        if (state.IsOver) yield break;

        flow.MarkTurnTaken(player);
        TurnEngine.AdvanceTurn(state);
        yield return Wait.Seconds(0.6);
    }

    /// <summary>The local player fills the empty center, also when it was emptied in the opponent's turn.</summary>
    IEnumerator RunRecenter(Player player, ResetResult result)
    {
        var candidates = result.RecenterCandidates;
        var chosen = candidates[0];
        if (candidates.Count > 1)
        {
            if (!time.Expired || player != state.TurnPlayer)
            {
                yield return Tutorial("recenter");
                using var clock = lockstep.TimeOwnAnswer();
                yield return PickVeskamem(candidates, Loc.T("board.recenter_pick"), allowTimeout: player == state.TurnPlayer,
                    picked => chosen = picked ?? chosen, () => DecisionEnded(local));
            }
            lockstep.SendIntent(IntentKind.Recenter, PlayerIntent.VeskamemId(chosen));
        }
        if (!TurnFlow.Recenter(player, chosen)) yield break;
        result.Recentered = chosen;
        yield return ShowNewPlaces(player);
        GameLogView.Log(Loc.T("board.recenter_did", GameLogView.CardName(chosen.TopDefinition)));
        Redraw();
    }

    /// <summary>No life or nobody on the stage loses. When that befalls both at once, nobody has won.</summary>
    internal void CheckLosses()
    {
        if (state.IsOver) return;
        var rival = state.Opponent(local);
        var (localLost, rivalLost) = (PerformanceActions.HasLost(local), PerformanceActions.HasLost(rival));
        if (localLost && rivalLost) state.Result = GameResult.Draw;
        else if (localLost) Lose(local, null);
        else if (rivalLost) Lose(rival, null);
    }

    void Lose(Player loser, string? message)
    {
        state.Result = WinOf(state.Opponent(loser));
        if (!string.IsNullOrEmpty(message)) promptView.Show(ChoiceText.Show(message), withContinue: false);
    }
}
