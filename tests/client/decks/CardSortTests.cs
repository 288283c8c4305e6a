using VeskaTcg.Engine.Core;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

public class CardSortTests
{
    static CardDefinition Card(string number, string? date = null, string? rarity = null, string name = "N") =>
        new() { CardNumber = number, ReleaseDate = date, Rarity = rarity, Name = name };

    static string Order(CardSortKey key, bool descending, params CardDefinition[] cards)
    {
        var list = cards.ToList();
        CardSort.Apply(list, key, descending);
        return string.Join(' ', list.Select(card => card.CardNumber));
    }

    [Fact]
    public void Every_key_has_its_order()
    {
        Assert.Equal("qSD01-2 qBP01-1 qBD24-1 qY01-1 qPR-1",
            Order(CardSortKey.ReleaseDate, false, Card("qPR-1"), Card("qY01-1"), Card("qBD24-1"), Card("qBP01-1"), Card("qSD01-2")));
        Assert.Equal("A-2 A-1 A-3", Order(CardSortKey.Rarity, false, Card("A-1", rarity: "SR"), Card("A-2", rarity: " rr "), Card("A-3", rarity: "??")));
        Assert.Equal("A-3 A-1 A-2", Order(CardSortKey.Name, true, Card("A-2"), Card("A-1"), Card("A-3", name: "z")));
        Assert.Equal("A-2 A-1", Order(CardSortKey.ReleaseDate, true, Card("A-1"), Card("A-2")));
    }

    [Fact]
    public void Missing_dates_that_run_in_a_circle_lose_no_card()
    {
        var cards = Enumerable.Range(0, 300).Select(i => Card($"qSD01-{i:000}", i % 3 == 0 ? null : $"2026-{(i * 7 % 12) + 1:00}-01")).ToArray();
        Assert.Equal(300, Order(CardSortKey.ReleaseDate, false, cards).Split(' ').Distinct().Count());
    }

    [Fact]
    public void Sets_are_offered_boosters_first() =>
        Assert.Equal(["qBP01", "qBP10", "qSD02", "qYS01", "qY01", "qPR"],
            CardFilter.SetsIn(new[] { "qSD02-1", "qPR-1", "qBP10-1", "qY01-1", "qYS01-1", "qBP01-1" }.Select(number => Card(number))));

    [Fact]
    public void A_filter_looks_at_text_and_choices()
    {
        CardFilter.ForgetSearchText();
        var card = Card("qSD01-005", name: "Celvanti Fastrova");
        var filter = new CardFilter { Search = "  FASTROVA " };
        Assert.True(filter.Matches(card));
        Assert.True(CardFilter.Toggle(filter.Colors, CardColor.Colorless));
        Assert.True(filter.Matches(card));
        filter.Set = "qBP01";
        Assert.False(filter.Matches(card));
        filter.Clear();
        Assert.True(filter.IsEmpty);
    }
}
