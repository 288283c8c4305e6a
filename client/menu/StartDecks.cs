using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Menu;

/// <summary>Makes a deck that plays well out of one start deck's cards.</summary>
public static class StartDecks
{
    const int CopiesOfACard = 4;

    // Whatever the deck, these help: they draw and look for members.
    static readonly (string Number, int Copies)[] Helpers = [("qSD01-016", 4), ("qSD01-018", 2), ("qSD01-017", 2)];

    /// <summary>The start decks with cards enough of their own.</summary>
    public static readonly IReadOnlyList<string> Sets = ["qSD01", "qSD02", "qSD03", "qSD04", "qSD05", "qSD06", "qSD07", "qSD10", "qSD12", "qSD13"];

    public static SavedDeck Build(string set)
    {
        var oshi = CardCatalog.OfSet(set + "-").First(card => card.CardType == CardType.OshiVeskamem);
        var deck = SavedDeck.NewEmpty();
        (deck.Name, deck.OshiCardNumber) = (oshi.Name, oshi.CardNumber);
        var copies = new Dictionary<string, int>();
        var own = CardPools.Distinct(CardCatalog.OfSet(set + "-")).FindAll(card => card.CardType is CardType.Veskamem or CardType.Support);
        DeckFactory.Fill(deck.Cards, copies, own, SavedDeck.MainDeckSize - Helpers.Sum(helper => helper.Copies), CopiesOfACard);
        foreach (var (number, count) in Helpers)
            for (var i = 0; i < count && copies.GetValueOrDefault(number) < CopiesOfACard; i++)
            {
                deck.Cards.Add(number);
                copies[number] = copies.GetValueOrDefault(number) + 1;
            }
        DeckFactory.Fill(deck.Cards, copies, own, SavedDeck.MainDeckSize, CopiesOfACard);
        deck.CheerCards.AddRange(Cheers(deck.Cards));
        return deck;
    }

    /// <summary>Cheers of the colours that the deck's arts ask for, in their proportion.</summary>
    static IEnumerable<string> Cheers(List<string> cards)
    {
        var asked = cards.Select(CardCatalog.ByNumber).OfType<CardDefinition>().SelectMany(card => card.Arts).SelectMany(art => art.CostSymbols)
            .Where(color => color != CardColor.Colorless).GroupBy(color => color).OrderByDescending(group => group.Count()).ToList();
        var total = asked.Sum(group => group.Count());
        var cheers = CardCatalog.OfType(CardType.Cheer);
        var chosen = asked.SelectMany(group => Enumerable.Repeat(group.Key, group.Count() * SavedDeck.CheerDeckSize / total)).ToList();
        while (chosen.Count < SavedDeck.CheerDeckSize) chosen.Add(asked[0].Key);
        return chosen.Select(color => cheers.First(cheer => cheer.Color == color).CardNumber!);
    }
}
