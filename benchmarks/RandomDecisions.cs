using VeskaTcg.Engine.Cards;
using VeskaTcg.Tests.Engine.Play;

namespace VeskaTcg.Bench;

/// <summary>Whole matches of two players who choose at random among everything that they may do.</summary>
[Figure("engine.decisions", "decisions/s")]
sealed class RandomDecisions : Benchmark
{
    readonly CardEffectRegistry registry = CardEffectRegistry.BuildFromAssemblies(typeof(PracticeSet).Assembly);
    int seed;

    // By then the runtime has compiled every rule for good.
    public override int WarmUp => 200;

    public override int Samples => 60;

    public override double Measure()
    {
        var decisions = 0;
        var time = Milliseconds(() =>
        {
            for (var i = 0; i < 10; i++)
            {
                var match = new RandomMatch(registry, seed++);
                match.Play();
                decisions += match.Decisions;
            }
        });
        return decisions / time * 1000;
    }
}
