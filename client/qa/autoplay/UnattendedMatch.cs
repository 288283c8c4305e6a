using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Plays the match that the board shows to its result, with nobody there: the computer sits on both sides.</summary>
/// <remarks>Needs a clock that it may step, and takes its time from there.</remarks>
public sealed class UnattendedMatch(BoardScene scene, TurnController turns, GameStartController start)
{
    // One frame passes each animation and each pause: a turn takes half a minute of the 300 seconds on its clock.
    const double Frame = 1;
    const int FramesATurn = 2000;

    readonly ScriptedPlayer person = new(scene, turns, start);

    /// <exception cref="TimeoutException">A turn doesn't end; the message says where it stands.</exception>
    public void Play(Action<int>? onNewTurn = null) => PlayUntil(() => scene.Result.IsShowing, onNewTurn);

    /// <exception cref="TimeoutException">A turn doesn't end; the message says where it stands.</exception>
    public void PlayUntil(Func<bool> reached, Action<int>? onNewTurn = null)
    {
        for (var (frames, turn) = (0, 0); !reached(); frames++)
        {
            if (turns.State is { } state && turn != state.TurnNumber)
            {
                (frames, turn) = (0, state.TurnNumber);
                // Nobody is there who could keep an effect waiting.
                (turns.Effects.Choices.TimeoutMs, turns.Effects.Veskamems.TimeoutMs) = (-1, -1);
                onNewTurn?.Invoke(turn);
            }
            if (frames > FramesATurn)
                throw new TimeoutException($"Turn {turn} stands still in {turns.State?.CurrentPhase} at \"{scene.Prompt.Text}\". "
                    + "The game log ends with: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            // While an effect computes, no time may pass.
            App.Step(EffectWorker.WaitForNews() ? Frame : 0);
            person.Act();
        }
    }
}
