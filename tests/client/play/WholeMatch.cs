using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Play;

/// <summary>A match in the game's own scene, from the deal to the result: a scripted player against the computer.</summary>
sealed class WholeMatch
{
    // One frame passes each animation and each pause: a turn takes half a minute of the 300 seconds on its clock.
    const double Frame = 1;
    const int FramesATurn = 2000;

    readonly ScriptedPlayer person;

    public WholeMatch(int seed, string set, string rivalSet)
    {
        CardInstance.ResetInstanceIdCounter();
        // Fifty matches of somebody else would be written again after this one.
        File.Delete(MatchHistory.Path);
        MatchHistory.Reload();
        MatchRequest.PlayerDeck = Deck(set, seed);
        MatchRequest.OpponentDeck = Deck(rivalSet, seed);
        MatchRequest.PlayerStarts = seed % 2 == 0;
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        Scenes.Load(BoardScene.Name);
        App.Step(0);
        Scene = Scenes.Find<BoardScene>()!;
        // Nobody reads it here, and setting many lines of text anew for each one takes its time.
        Scene.Log.MaxLines = 5;
        Turns = Scenes.Find<TurnController>()!;
        var start = Scenes.Find<GameStartController>()!;
        start.seed = seed;
        person = new(Scene, Turns, start);
    }

    public BoardScene Scene { get; }
    public TurnController Turns { get; }
    public GameState State => Turns.State;

    /// <summary>Whether a replay is written, which takes longer than the match.</summary>
    public bool Recorded { get; init; }

    public void Play(Action? onNewTurn = null) => PlayUntil(() => Scene.Result.IsShowing, onNewTurn);

    public void PlayUntil(Func<bool> reached, Action? onNewTurn = null)
    {
        for (var (frames, turn) = (0, 0); !reached(); frames++)
        {
            if (Turns.State is { } state && turn != state.TurnNumber)
            {
                (frames, turn) = (0, state.TurnNumber);
                // Nobody is there who could keep an effect waiting.
                (Turns.Effects.Choices.TimeoutMs, Turns.Effects.Veskamems.TimeoutMs) = (-1, -1);
                if (!Recorded) MatchReplayRecorder.Current?.Stop();
                onNewTurn?.Invoke();
            }
            if (frames > FramesATurn)
                throw new TimeoutException($"Turn {turn} stands still in {Turns.State?.CurrentPhase} at \"{Scene.Prompt.Text}\". "
                    + "The game log ends with: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            // While an effect computes, no time may pass.
            App.Step(EffectWorker.WaitForNews() ? Frame : 0);
            person.Act();
        }
    }

    internal static SavedDeck Deck(string set, int seed)
    {
        var deck = DeckFactory.Build(set, new SubtractiveRandom(seed)) ?? throw new ArgumentException($"There is no deck of {set}.");
        return new() { Name = set, OshiCardNumber = deck.OshiCardNumber, Cards = deck.Cards, CheerCards = deck.CheerCards };
    }
}
