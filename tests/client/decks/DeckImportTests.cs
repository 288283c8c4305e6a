using System.Text;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

/// <summary>Decks that arrive as text. Whoever wrote it, the answer is a deck or a plain no.</summary>
public sealed class DeckImportTests
{
    public DeckImportTests() => GameFiles.BeginWithAllCards();

    [Fact]
    public void A_code_carries_the_cards_and_the_name_and_nothing_else()
    {
        var deck = new SavedDeck { Id = "1", Name = "Mi mazo, 推し | #1", OshiCardNumber = "qSD01-001", Cards = ["qSD01-003", "qSD01-004", "qSD01-003"], CheerCards = ["qY01-001"], Sleeve = "x" };
        var code = DeckCode.Encode(deck);
        Assert.Matches("^QRX1-[A-Za-z0-9_-]+$", code);

        var copy = DeckCode.Decode($" {code[..9]}\r\n\t{code[9..]} ", out var error)!;
        Assert.Null(error);
        Assert.Equal((deck.Name, deck.OshiCardNumber, null), (copy.Name, copy.OshiCardNumber, copy.Sleeve));
        Assert.Equal(["qSD01-003", "qSD01-003", "qSD01-004"], copy.Cards);
        Assert.Equal(deck.CheerCards, copy.CheerCards);
        Assert.NotEqual(deck.Id, copy.Id);
    }

    [Theory]
    [InlineData("qSD01-001||", 0)]
    [InlineData("qSD01-001|60*qSD01-003|", 60)]
    [InlineData("qSD01-001|2*qSD01-003,2*qSD01-003|", 4)]
    [InlineData("qSD01-001|61*qSD01-003|", null)]
    [InlineData("qSD01-001|0*qSD01-003|", null)]
    [InlineData("qSD01-001|4*qSD01-003,|", null)]
    [InlineData("qSD01-001|*qSD01-003|", null)]
    [InlineData("qSD01-001|4*|", null)]
    [InlineData("qSD01-001|4", null)]
    [InlineData("|4*qSD01-003|", null)]
    public void A_code_is_read_whole_or_not_at_all(string text, int? cards)
    {
        var deck = DeckCode.Decode(CodeOf(text), out var error);
        Assert.Equal(cards, deck?.Cards.Count);
        Assert.Equal(cards is null ? "builder.code_bad" : null, error);
    }

    [Fact]
    public void What_is_no_code_or_asks_for_too_much_is_refused()
    {
        var flood = string.Join(',', Enumerable.Repeat("60*x", 1000));
        foreach (var text in new[] { null, "", "qrx1-abcd", "QRX1-%%%", "QRX1-a", CodeOf($"x|{flood}|"), "QRX1-" + new string('A', 1_000_000) })
            Assert.Null(DeckCode.Decode(text, out _));
    }

    [Theory]
    [InlineData("""{"oshi":["qsd01-001",0],"deck":[["QSD01-003",4,0],["nowhere",1,2]],"cheerDeck":[["qY01-001",20,0]],"deckName":"A","more":1}""", 5)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[["qSD01-003",60,0]],"cheerDeck":[]}""", 60)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[["qSD01-003",60,0],["qSD01-004",1,0]],"cheerDeck":[]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[["qSD01-003",0,0]],"cheerDeck":[]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[["qSD01-003",1,-1]],"cheerDeck":[]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[["qSD01-003",1.5,0]],"cheerDeck":[]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[],"cheerDeck":[["qY01-001",31,0]]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[],"cheerDeck":[],"deckName":null}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[],"cheerDeck":[],"deckName":"\ud800"}""", null)]
    [InlineData("""{"oshi":["  ",0],"deck":[],"cheerDeck":[]}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[],"cheerDeck":[],}""", null)]
    [InlineData("""{"oshi":["qSD01-001",0],"deck":[]}""", null)]
    [InlineData("[]", null)]
    public void A_simulators_file_is_read_whole_or_not_at_all(string json, int? cards)
    {
        var deck = OstRanaDeckImport.Decode(json, out var error);
        Assert.Equal(cards, deck?.Cards.Count);
        Assert.Equal(cards is null ? "builder.ostrana_bad" : null, error);
        if (deck is not null) Assert.Equal(("qSD01-001", "qSD01-003"), (deck.OshiCardNumber, deck.Cards[0]));
    }

    [Theory]
    [InlineData("https://example.com/deck/view/ab12CD", "AB12CD")]
    [InlineData(" my decksite-xyz9 ", "XYZ9")]
    [InlineData("ab12", "AB12")]
    [InlineData("abc", null)]
    [InlineData("abcd12345", null)]
    [InlineData("qrx1-view", null)]
    [InlineData(null, null)]
    public void The_deck_sites_code_is_found_in_what_was_pasted(string? text, string? code) => Assert.Equal(code, DeckSiteImport.Extract(text));

    [Fact]
    public void A_published_deck_keeps_the_printing_of_which_there_were_most()
    {
        var card = CardCatalog.All.Select(card => card.CardNumber!).First(number => CardCatalog.VariantsOf(number).DistinctBy(variant => variant.Rarity).Count() > 1);
        var printings = CardCatalog.VariantsOf(card).DistinctBy(variant => variant.Rarity).ToList();
        var deck = DeckSiteImport.ToSavedDeck(new()
        {
            title = " ",
            oshi = [new() { number = "qSD01-001", count = 1 }],
            main = [new() { number = card, count = 1, rare = printings[0].Rarity }, null, new() { number = card, count = 60, rare = printings[1].Rarity!.ToLowerInvariant() }, new() { number = "none", count = 0 }],
        }, "DeckSite AB12", out var missing)!;

        Assert.Empty(missing);
        Assert.Equal(("DeckSite AB12", "qSD01-001", 51), (deck.Name, deck.OshiCardNumber, deck.Cards.Count));
        Assert.Equal(printings[1].Id, deck.ArtOf(card)!.Id);
    }

    [Fact]
    public void A_published_deck_with_unknown_cards_lists_each_once()
    {
        var rows = new[] { "x-1", "x-2", "x-1" }.Select(number => new DeckSiteCard { number = number, count = 2 });
        Assert.Null(DeckSiteImport.ToSavedDeck(new() { main = [.. rows] }, "", out var missing));
        Assert.Equal(["x-1", "x-2"], missing);
    }

    static string CodeOf(string text) => DeckCode.Prefix + Convert.ToBase64String(Encoding.UTF8.GetBytes(text)).TrimEnd('=').Replace('+', '-').Replace('/', '_');
}
