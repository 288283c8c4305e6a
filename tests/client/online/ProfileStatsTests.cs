using VeskaTCG.Decks;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class ProfileStatsTests
{
    // Matches as "deck:result", the latest first; then played, won, favorite, best and last deck.
    [Theory]
    [InlineData("", 0, 0, null, null, null)]
    [InlineData("A:draw B:win A:left", 2, 1, "B", null, "B")]
    [InlineData("A:win A:win B:lose", 3, 2, "A", null, "A")]
    [InlineData("A:win A:win A:lose B:lose", 4, 2, "A", "A", "A")]
    [InlineData("A:win A:win A:lose B:win B:win B:win B:win B:lose B:lose", 9, 6, "B", "B", "A")]
    [InlineData("A:win A:win A:lose B:win B:win B:win B:lose", 7, 5, "B", "B", "A")]
    public void A_player_at_a_glance(string matches, int played, int wins, string? favorite, string? best, string? last)
    {
        var summary = ProfileStats.Compute(matches.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static match => match.Split(':')).Select(static match => new ProfileStats.Record { deck = match[0], result = match[1] }));
        Assert.Equal((played, wins, played - wins), (summary.Played, summary.Wins, summary.Losses));
        Assert.Equal((favorite, best, last), (summary.Favorite?.Deck, summary.Best?.Deck, summary.Last?.Deck));
    }

    [Fact]
    public void Decks_of_one_name_with_other_oshis_are_two()
    {
        var summary = ProfileStats.Compute([Won("qSD01-001"), Won("qSD01-002"), Won("qSD01-002"), null]);
        Assert.Equal(("qSD01-002", 2, "qSD01-001"), (summary.Favorite!.Oshi, summary.Favorite.Played, summary.Last!.Oshi));

        static ProfileStats.Record Won(string oshi) => new() { deck = "Same", oshi = oshi, result = MatchHistory.Win };
    }

    [Theory]
    [InlineData(5, 8, 62)]   // 62.5: a half goes to the even neighbour
    [InlineData(7, 8, 88)]
    [InlineData(2, 3, 67)]
    [InlineData(0, 0, 0)]
    public void Rates_are_whole_percents(int wins, int played, int percent) =>
        Assert.Equal(percent, new ProfileStats.DeckLine { Wins = wins, Played = played }.Percent);
}
