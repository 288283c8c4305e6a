using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Decks;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

public sealed class SingleThreadedMatchTests
{
    /// <summary>Every answer, die and shuffle falls the same whether effects wait for answers or run again after them, and all is told once.</summary>
    [Theory]
    [InlineData(1, "qSD01", "qSD19")]
    [InlineData(2, "qSD14", "qSD16")]
    [InlineData(3, "qBP01", "qBP04")]
    [InlineData(4, "qBP02", "qBP05")]
    [InlineData(5, "qBP03", "qBP06")]
    [InlineData(6, "qBP07", "qEB01")]
    [InlineData(7, "qBP08", "qPR")]
    [InlineData(8, "qBP09", "qYS01")]
    public void A_match_ends_the_same_with_and_without_threads(int seed, string set, string rivalSet)
    {
        var (state, told) = Play(seed, set, rivalSet, inline: false);
        var (again, toldAgain) = Play(seed, set, rivalSet, inline: true);
        Assert.Equal(state, again);
        // Only the order differs: an effect's own lines come when it has ended.
        Assert.Equal(told.Order(StringComparer.Ordinal), toldAgain.Order(StringComparer.Ordinal));
    }

    static (string State, List<string> Told) Play(int seed, string set, string rivalSet, bool inline)
    {
        EffectRuntime.ForceInline = inline;
        try
        {
            GameFiles.BeginWithAllCards();
            var match = new WholeMatch(seed, set, rivalSet);
            match.Play();
            return (StateHash.Describe(match.State), MatchHistory.All[0].Log);
        }
        finally
        {
            EffectRuntime.ForceInline = false;
        }
    }
}
