using VeskaTCG.Data;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

public class StartDecksTests
{
    [Fact]
    public void Every_start_deck_is_legal_and_can_pay_its_arts()
    {
        GameFiles.Begin(new());
        CardCatalog.Reload();
        foreach (var set in StartDecks.Sets)
        {
            var deck = StartDecks.Build(set);
            Assert.Null(deck.PlayProblem());
            var cheers = deck.CheerCards.Select(CardCatalog.ByNumber).Select(cheer => cheer!.Color).ToHashSet();
            Assert.All(deck.Cards.Select(CardCatalog.ByNumber).SelectMany(card => card!.Arts).SelectMany(art => art.CostSymbols).Distinct(),
                color => Assert.True(color == Engine.Core.CardColor.Colorless || cheers.Contains(color), $"{set} has no {color} cheer"));
        }
    }
}
