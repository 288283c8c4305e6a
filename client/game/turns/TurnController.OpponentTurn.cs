using System.Collections;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The computer's turn.
public sealed partial class TurnController
{
    const int MaxAttackTries = 12;

    IEnumerator RunOpponentTurn(Player player)
    {
        promptView.Show(Loc.T("board.opponent_turn"), withContinue: false);
        SetPhase(Phase.Reset, announce: true);
        yield return Tutorial("reset");
        yield return ResetStage(player);
        yield return Wait.Seconds(0.45);

        SetPhase(Phase.Draw, announce: true);
        if (TurnFlow.DrawPhase(player) is not { } card)
        {
            Lose(player, "El rival no puede robar");
            yield break;
        }
        yield return animator.AnimateDraw(card, places.SlotCenter(PlayerSide.Opponent, ZoneId.Deck, 0), places.SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0), reveal: false);
        Redraw();

        SetPhase(Phase.Cheer, announce: true);
        yield return RunOpponentCheer(player);
        yield return RunOpponentMain(player);
        if (state.IsOver) yield break;
        yield return RunOpponentPerformance(player);
        if (state.IsOver) yield break;
        yield return RunEndPhase(player);
    }

    IEnumerator RunOpponentCheer(Player player)
    {
        if (TurnFlow.RevealCheer(player) is { } cheer)
        {
            yield return BotThink();
            var target = OpponentAi.CheerTarget(player, cheer, state, effects.Registry) ?? FirstStageVeskamem(player);
            if (TurnFlow.AttachCheer(player, cheer, target))
            {
                GameLogView.Log(Loc.T("log.opp_cheer", GameLogView.CardName(cheer.Definition), GameLogView.CardName(target!.TopDefinition)));
                yield return animator.AnimateCheerTo(cheer, places.SlotCenter(PlayerSide.Opponent, ZoneId.CheerDeck, 0), places.CenterOf(player, target));
                Redraw();
                yield return RunAiEffect(effects.RaiseAsync(state, EffectRuntime.CheerAttached(player, target, cheer)));
            }
            else
                TurnFlow.ReturnCheer(player, cheer);
            Redraw();
        }
        yield return Wait.Seconds(0.4);
    }

    IEnumerator RunOpponentPerformance(Player player)
    {
        yield return StartPhase(player, Phase.Performance);
        if (state.IsOver) yield break;
        if (IsOpeningTurnOf(player))
        {
            promptView.Show(Loc.T("board.opponent_no_attack_first"), withContinue: false);
            yield return Wait.Seconds(0.7);
            yield break;
        }
        var defender = state.Opponent(player);
        yield return Tutorial("attack");
        player.ResetPerformancePhaseFlags();
        var attacks = 0;
        var rejected = new HashSet<string>();
        for (var tries = 0; tries < MaxAttackTries && !state.IsOver; tries++)
        {
            yield return BotThink();
            var move = OpponentAi.NextAttack(player, defender, false, state, effects.Registry, rejected);
            if (move is null) break;
            FollowTutorial(player, defender, move);
            aiAttackResolved = false;
            yield return actions.Resolving(ResolveOpponentAttack(player, move));
            if (aiAttackResolved)
            {
                attacks++;
                continue;
            }
            rejected.Add(OpponentAi.AttackKey(move));
            if (!QueueBots.Active) GameLogView.Log(Loc.T("ai.attack_rejected", GameLogView.CardName(move.Attacker.TopDefinition), CardText.Title(move.Art.Name)));
        }
        if (attacks == 0 && !state.IsOver && !QueueBots.Active)
            GameLogView.Log(Loc.T("ai.log_no_attack", OpponentAi.WhyNoAttack(player, defender, state, effects.Registry)));
    }

    /// <summary>The tutorial has something to say about the member that the computer attacks in its first turn.</summary>
    void FollowTutorial(Player player, Player defender, OpponentAi.AttackMove move)
    {
        if (TutorialRun.Active && state.TurnNumber == 2 && defender.Stage.Center is { } center
            && TutorialRun.Script!.Role("A") is { } role && center.Cards.Contains(role) && TargetsOf(player, move.Attacker, move.Art).Contains(center))
            move.Target = center;
    }

    IEnumerator ResolveOpponentAttack(Player player, OpponentAi.AttackMove move)
    {
        if (PerformanceActions.UseArtsError(player, move.Attacker, isFirstTurnOfFirstPlayer: false, move.Art) is not null) yield break;
        if (!PerformanceActions.CanPay(move.Attacker, move.Art, state, effects.Registry)) yield break;
        yield return ExecuteAttackCore(player, move.Attacker, move.Art, move.Target, alreadyDeclared: false);
    }

    /// <summary>A computer that plays as somebody from the queue takes its time.</summary>
    static IEnumerator BotThink()
    {
        if (QueueBots.Active) yield return Wait.Seconds(QueueBots.ThinkSeconds());
    }

    IEnumerator RaiseAndLogAi(Player player, CardDefinition card, string label, GameEvent evt) => RaiseAndLog(card, label, evt, player);

    IEnumerator RunAiEffect(Task task) => ResolvePresentedEffect(task, ai: true);
}
