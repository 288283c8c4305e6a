using VeskaTCG.Decks;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

public sealed class DeckSiteTests
{
    [Fact]
    public void A_code_finds_a_deck_of_the_data_folder_and_nothing_beside_it()
    {
        using var service = new RunningService();
        var token = service.SignUp("Reader").Token;
        service.Write("decks/mine1.json", """{"title": "Mine", "oshi": [{"number": "qSD01-001", "count": 1}]}""");
        service.Write("decks/torn.json", """{"title": """);
        service.Write("secret.json", """{"title": "Not for players"}""");
        service.Write("meta.json", """{"oshis": [{"recipes": [{"code": "CLUB01", "event": "Club night", "place": "#1"}]}]}""");

        Assert.Equal(["Mine", "Club night · #1", "Computer League · #1", "not_found", "not_found", "not_found", "not_found"],
            new[] { "MINE1", "CLUB01", "LEAGUE01", "NONE", "TORN", "../secret", "*" }.Select(code => Answer(token, code)));
        Assert.Equal("no_session", Answer("nobody's", "MINE1"));

        static string? Answer(string? token, string code)
        {
            var reply = RunningService.Ask<DeckSiteImport.Reply>(done => AccountClient.DeckSite(token!, code, done));
            return reply.ok ? reply.deck!.title : reply.reason;
        }
    }
}
