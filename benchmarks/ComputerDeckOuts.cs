using VeskaTcg.Engine.Core;

namespace VeskaTcg.Bench;

/// <summary>The matches of the computer against itself that end because a seat has no card to draw.</summary>
[Figure("computer.deckouts", "%")]
sealed class ComputerDeckOuts : RecipeMatches
{
    protected override bool Counts(GameState ended) => ended is { CurrentPhase: Phase.Draw, TurnPlayer.Deck.Count: 0 };
}
