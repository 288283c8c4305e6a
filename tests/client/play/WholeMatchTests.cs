using VeskaTCG.Data;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Play;

public sealed class WholeMatchTests
{
    const int CardsASeat = 71;

    public WholeMatchTests()
    {
        GameFiles.Begin(new());
        if (CardCatalog.ByNumber("qSD01-001") is null) CardCatalog.Reload();
    }

    [Theory]
    [InlineData("qSD01", "qSD01")]
    public void A_match_comes_to_a_result_and_loses_no_card(string set, string rivalSet)
    {
        var match = new WholeMatch(1, set, rivalSet);
        match.Play(() => CountCards(match.State));
        Assert.NotEqual(GameResult.Ongoing, match.State.Result);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }

    static void CountCards(GameState state)
    {
        var cards = new[] { state.Player1, state.Player2 }.SelectMany(CardsOf).Concat(state.ResolutionZone.Cards).ToList();
        Assert.Equal(cards.Count, cards.Distinct().Count());
        Assert.All(new[] { state.Player1, state.Player2 }, player => Assert.Equal(CardsASeat, cards.Count(card => card.Owner == player)));
    }

    static IEnumerable<CardInstance> CardsOf(Player player) => new[] { player.Hand, player.Deck, player.CheerDeck, player.Life, player.Archive, player.VeskaPower }
        .SelectMany(zone => zone.Cards)
        .Concat(player.Stage.All().SelectMany(stack => stack.Cards.Concat(stack.Attached)))
        .Append(player.Oshi);
}
