using VeskaTcg.Engine.Core;
using VeskaTCG.Qa;

namespace VeskaTcg.Bench;

/// <summary>The matches that the computer wins against somebody who moves at random.</summary>
[Figure("computer.random", "%")]
sealed class ComputerAgainstChance : RecipeMatches
{
    protected override void Prepare(UnattendedMatch match, int seed) => match.Person = new RandomPlayer(match, new Random(seed));

    protected override bool Counts(GameState ended) => ended.Result == GameResult.Player2Wins;
}
