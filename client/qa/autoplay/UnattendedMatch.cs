using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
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

    public BoardScene Scene => scene;
    public TurnController Turns => turns;

    /// <summary>Who sits at the device.</summary>
    internal ScriptedPlayer Person { get; set; } = new(scene, turns, start);

    /// <summary>Removes the matches played so far: the history, with its backup, would be written anew after every match, and longer each time.</summary>
    public static void ForgetHistory()
    {
        foreach (var file in Directory.Exists(App.Folders.Data) ? Directory.GetFiles(App.Folders.Data, Path.GetFileNameWithoutExtension(MatchHistory.Path) + "*") : []) File.Delete(file);
        MatchHistory.Reload();
    }

    /// <summary>Opens the board for two decks. The seed makes the match; with an even one the first deck starts.</summary>
    public static UnattendedMatch Between(SavedDeck deck, SavedDeck rivalDeck, int seed)
    {
        CardInstance.ResetInstanceIdCounter();
        MatchRequest.Set(deck, rivalDeck, null);
        MatchRequest.PlayerStarts = seed % 2 == 0;
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        Scenes.Load(BoardScene.Name);
        App.Step(0);
        var (scene, start) = (Scenes.Find<BoardScene>()!, Scenes.Find<GameStartController>()!);
        // Nobody reads it here, and setting many lines of text anew for each one takes its time.
        scene.Log.MaxLines = 5;
        start.seed = seed;
        return new(scene, Scenes.Find<TurnController>()!, start);
    }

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
            Person.Act();
        }
    }
}
