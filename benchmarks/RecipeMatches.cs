using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.Tournaments;
using VeskaTCG.Decks;
using VeskaTCG.Qa;

namespace VeskaTcg.Bench;

/// <summary>Every built-in deck against every other, from both seats: in how many of the matches something is so.</summary>
abstract class RecipeMatches : Benchmark
{
    readonly Venue venue = new();

    public override int WarmUp => 0;
    public override int Samples => 1;

    public override double Measure()
    {
        var decks = DeckRecipes.BuildAll().Take(Briefly ? 2 : int.MaxValue).ToList();
        return decks.SelectMany(deck => decks.Where(rival => rival != deck), (deck, rival) => (deck, rival))
            .Select((pair, index) => venue.Play(pair.deck, pair.rival, seed: index + 1, match => Prepare(match, index + 1)))
            .Average(ended => Counts(ended) ? 100d : 0);
    }

    public override void Dispose() => venue.Dispose();

    protected virtual void Prepare(UnattendedMatch match, int seed) { }

    protected abstract bool Counts(GameState ended);
}
