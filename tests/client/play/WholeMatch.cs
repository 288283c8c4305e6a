using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Play;

/// <summary>A match in the game's own scene, from the deal to the result: a scripted player against the computer.</summary>
sealed class WholeMatch
{
    readonly UnattendedMatch match;

    public WholeMatch(int seed, string set, string rivalSet)
    {
        CardInstance.ResetInstanceIdCounter();
        // Fifty matches of somebody else would be written again after this one.
        if (File.Exists(MatchHistory.Path)) File.Delete(MatchHistory.Path);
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
        match = new(Scene, Turns, start);
    }

    public BoardScene Scene { get; }
    public TurnController Turns { get; }
    public GameState State => Turns.State;

    /// <summary>Whether a replay is written, which takes longer than the match.</summary>
    public bool Recorded { get; init; }

    public void Play(Action? onNewTurn = null) => PlayUntil(() => Scene.Result.IsShowing, onNewTurn);

    public void PlayUntil(Func<bool> reached, Action? onNewTurn = null) => match.PlayUntil(reached, _ =>
    {
        if (!Recorded) MatchReplayRecorder.Current?.Stop();
        onNewTurn?.Invoke();
    });

    internal static SavedDeck Deck(string set, int seed)
    {
        var deck = DeckFactory.Build(set, new SubtractiveRandom(seed)) ?? throw new ArgumentException($"There is no deck of {set}.");
        return new() { Name = set, OshiCardNumber = deck.OshiCardNumber, Cards = deck.Cards, CheerCards = deck.CheerCards };
    }
}
