using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTcg.Bench;

/// <summary>How long the computer thinks about one turn, on the boards of a whole match: of twenty turns, nineteen take less.</summary>
[Figure("match.plan95", "ms")]
sealed class PlannedTurn : Benchmark
{
    int seed;

    public PlannedTurn() => StreamingFiles.Capture();

    public override int WarmUp => 10;

    public override int Samples => 20;

    public override double Measure()
    {
        App.Begin();
        var match = new WholeMatch(++seed, "qSD01", "qSD01");
        var times = new List<double>();
        match.Play(() => times.Add(Milliseconds(() => Plan(match.State, match.Turns.Effects))));
        times.Sort();
        return times[times.Count * 95 / 100];
    }

    static void Plan(GameState state, EffectRuntime effects)
    {
        var (player, opponent, registry) = (state.TurnPlayer, state.NonTurnPlayer, effects.Registry);
        OpponentAi.CheerTarget(player, player.CheerDeck.Cards.LastOrDefault(), state, registry);
        // Most turns have no more moves than this.
        for (var move = 0; move < 8; move++)
        {
            OpponentAi.NextOshiSkill(player, opponent, skill => effects.FindOshiAbility(state, player, skill) is not null, [], preparationOnly: false);
            OpponentAi.NextBloom(player, isPlayerFirstTurn: false);
            OpponentAi.NextPlacement(player);
            OpponentAi.NextSupport(player, isFirstTurnOfFirstPlayer: false, null, null);
            OpponentAi.NextBatonPass(player, state, registry);
            OpponentAi.NextCollab(player, state, registry);
        }
        for (var attack = 0; attack < 2; attack++) OpponentAi.NextAttack(player, opponent, false, state, registry, null);
    }
}
