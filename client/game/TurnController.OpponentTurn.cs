/*
 * Runs the computer's turn as its end phase, and passes its effects to the shared effect routines,
 * marked as the computer's.
 */
using System.Collections;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// The computer's turn.
public sealed partial class TurnController
{
    IEnumerator RunOpponentTurn(Player player)
    {
        yield return RunEndPhase(player);
    }

    IEnumerator RunAiEffect(Task task) => ResolvePresentedEffect(task, ai: true);

    IEnumerator RunAiEffectCore(Task task, Action defer, Action commit) => RunEffectCore(task, defer, commit);
}
