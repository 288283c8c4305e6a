using VeskaTCG.Game;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Client.Play;

namespace VeskaTcg.Tests.Client.Game;

public sealed class SingleThreadedMatchTests
{
    /// <summary>Every answer, die and shuffle falls the same whether effects wait for answers or run again after them.</summary>
    [Theory]
    [InlineData("qSD01", "qSD02")]
    [InlineData("qSD03", "qSD04")]
    [InlineData("qSD05", "qSD06")]
    [InlineData("qSD07", "qSD08")]
    [InlineData("qSD09", "qSD10")]
    [InlineData("qSD11", "qSD13")]
    public void A_match_ends_the_same_with_and_without_threads(string set, string rivalSet)
    {
        for (var seed = 1; seed <= 3; seed++) Assert.Equal(Play(seed, set, rivalSet, inline: false), Play(seed, set, rivalSet, inline: true));
    }

    static string Play(int seed, string set, string rivalSet, bool inline)
    {
        EffectRuntime.ForceInline = inline;
        try
        {
            GameFiles.BeginWithAllCards();
            var match = new WholeMatch(seed, set, rivalSet);
            match.Play();
            return StateHash.Describe(match.State);
        }
        finally
        {
            EffectRuntime.ForceInline = false;
        }
    }
}
