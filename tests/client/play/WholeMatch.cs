using VeskaTcg.Engine.Core;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Play;

/// <summary>A match in the game's own scene, from the deal to the result: a scripted player against the computer.</summary>
sealed class WholeMatch
{
    readonly UnattendedMatch match;

    public WholeMatch(int seed, string set, string rivalSet) : this(seed, Deck(set, seed), Deck(rivalSet, seed)) { }

    public WholeMatch(int seed, SavedDeck deck, SavedDeck rivalDeck)
    {
        UnattendedMatch.ForgetHistory();
        match = UnattendedMatch.Between(deck, rivalDeck, seed);
    }

    public BoardScene Scene => match.Scene;
    public TurnController Turns => match.Turns;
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
