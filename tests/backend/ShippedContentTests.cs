using System.Text.Json;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>A fresh installation: only what ships, held to the game's own checks. No test here brings data of its own.</summary>
public sealed partial class ShippedContentTests : IDisposable
{
    readonly RunningService service = new();

    public ShippedContentTests()
    {
        GameFiles.BeginWithAllCards();
        GateConfig.BaseUrl = service.Address;
        MetaDecks.Reload();
        ProductCatalog.Reset();
    }

    static IEnumerable<MetaDecks.Recipe> TournamentDecks => MetaDecks.Oshis.SelectMany(group => group.recipes!)!;

    [Fact]
    public void The_tournament_data_is_valid_and_the_service_tells_the_same()
    {
        var text = File.ReadAllText(Path.Combine(App.Folders.Content, "meta_decks.json"));
        Assert.Equal(text, Get("/v1/meta"));
        var data = JsonSerializer.Deserialize<MetaDecks.Data>(text)!;
        // Nothing is valid before it was written.
        App.Begin(new() { Time = new FrameTime(MetaDecks.Revision(data)) });
        Assert.True(MetaDecks.Valid(data));
        Assert.All(TournamentDecks.GroupBy(recipe => recipe.eventId), decks => Assert.Equal(decks.Sum(deck => deck.matchWins), decks.Sum(deck => deck.matchLosses)));
    }

    /// <summary>Fails when the version is raised and content/patch-notes says nothing about it.</summary>
    [Fact]
    public void This_version_tells_what_is_new_in_every_language()
    {
        var notes = Enum.GetValues<Lang>().Select(language =>
        {
            Loc.Use(language, remember: false);
            return NoticeOverlay.ReadPatchNotes(GateConfig.Version);
        }).ToList();
        Assert.DoesNotContain("", notes);
        Assert.Distinct(notes);
    }

    [Fact]
    public void Every_bot_has_a_deck_of_its_own_oshi() => Assert.All(QueueBots.All, bot =>
        Assert.True(CardNames.Is(CardCatalog.ByNumber(QueueBots.DeckFor(bot, new Random(1))?.OshiCardNumber), bot.Oshi)));

    [Fact]
    public void Every_tournament_deck_comes_by_its_code_and_is_a_built_in_deck_that_can_be_played()
    {
        var token = service.SignUp("Reader").Token;
        var builtIn = DeckRecipes.BuildAll().Select(Cards).ToList();
        Assert.NotEmpty(TournamentDecks);
        Assert.All(TournamentDecks, recipe =>
        {
            var reply = RunningService.Ask<DeckSiteImport.Reply>(done => AccountClient.DeckSite(token, DeckSiteImport.Extract(recipe.code)!, done));
            var deck = DeckSiteImport.ToSavedDeck(reply.deck, "", out _)!;
            Assert.Equal((recipe.oshi![0]!.number, null), (deck.OshiCardNumber, deck.PlayProblem()));
            Assert.Contains(Cards(deck), builtIn);
        });

        static string Cards(SavedDeck deck) => string.Join(' ', deck.Cards.Concat(deck.CheerCards).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void The_progress_record_is_valid_and_the_service_tells_the_same()
    {
        var text = BuiltInAssets.Text("Community/effect-progress")!;
        Assert.True(CommunityProgressView.Valid(JsonSerializer.Deserialize<CommunityProgressView.Data>(text)));
        Assert.Equal(text, Get("/v1/public/progress"));
    }

    [Fact]
    public void Every_card_comes_in_the_product_of_its_expansion_and_every_product_has_a_picture_of_its_own()
    {
        Assert.All(CardCatalog.All, card => Assert.Contains(card.Expansion, ProductCatalog.For(card.CardNumber).Select(product => product.title)));
        Assert.Equal(["qSD01", "qSD20", "qSD21"], ProductCatalog.For("qSD01-017").Select(product => product.code));
        Assert.Distinct(ProductCatalog.All.Select(product => product.image));
    }

    public void Dispose() => service.Dispose();

    string Get(string path)
    {
        using var http = new HttpClient();
        return http.GetStringAsync(service.Address + path).GetAwaiter().GetResult();
    }
}
