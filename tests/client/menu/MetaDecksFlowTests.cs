using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>From the tournaments to a deck of the player's own.</summary>
public sealed class MetaDecksFlowTests
{
    readonly SavedDeck winner = DeckRecipes.All[0].Build();
    readonly MenuScene scene;

    public MetaDecksFlowTests()
    {
        // What was fetched counts only when it is newer than what ships.
        GameFiles.Begin(new() { Folders = App.Folders, Time = new FrameTime(new(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc)) });
        File.WriteAllText(Path.Combine(App.Folders.Data, "meta_remote_v2.json"), JsonSerializer.Serialize(Tournaments()));
        MetaDecks.Reload();
        scene = MenuScene.Create("Menu");
        scene.Menu.NoticeText = new Node("Notice", scene.Node).Add<Label>();
        MetaDecksFlow.AddTo(scene, null).Open();
        App.Step();
    }

    [Fact]
    public void A_tournament_deck_becomes_the_players_own()
    {
        var oshi = DeckRecipes.All[0].Build().Oshi!.Name!;
        Assert.Contains(Loc.T("meta.match_rate", 67, 6, 3, 0, 1, 2), Texts(MenuScreenId.MetaDecks).Single(static text => text.StartsWith("EN · ", StringComparison.Ordinal)));
        Click(MenuScreenId.MetaDecks, "Tile_" + oshi);
        Assert.Equal(oshi, scene.Stack.ScreenRect(MenuScreenId.MetaRecipes)!.Child("Title")!.Get<Label>()!.Text);
        Assert.Contains("1st · Ane", Texts(MenuScreenId.MetaRecipes));

        var add = scene.Stack.ScreenRect(MenuScreenId.MetaRecipes)!.GetAllInChildren<Button>().Where(static button => button.Node.GetInChildren<Label>()?.Text == Loc.T("meta.add")).ToList();
        var before = DeckStorage.All.Count;
        add[0].Click!();
        var own = DeckStorage.All[^1];
        Assert.Equal((null, $"{oshi} · 1st · 2025-03-01"), (own.PlayProblem(), own.Name));
        // The second deck has a card that this game doesn't know.
        add[1].Click!();
        Assert.Equal(before + 1, DeckStorage.All.Count);
        Assert.Equal(Loc.T("builder.decksite_missing", "qZZ99-001"), scene.Menu.NoticeText!.Text);
    }

    IEnumerable<string> Texts(MenuScreenId screen) => scene.Stack.ScreenRect(screen)!.GetAllInChildren<Label>().Select(static label => label.Text);

    void Click(MenuScreenId screen, string name)
    {
        Input.Click(scene.Stack.ScreenRect(screen)!.Find(name)!);
        App.Step();
        App.Step();
    }

    MetaDecks.Data Tournaments()
    {
        return new()
        {
            schema = 2,
            checkedAt = "2099-03-02",
            events = [.. new[] { "a", "b", "c" }.Select(static id => new MetaDecks.Tournament { id = id, format = "EN", name = id })],
            oshis =
            [
                new()
                {
                    oshi = winner.OshiCardNumber, format = "EN", decks = 2, coveredDecks = 1, matchWins = 6, matchLosses = 3, matchResultsAvailable = true,
                    recipes = [Recipe("1st", "Ane", winner.Cards), Recipe("2nd", null, [.. winner.Cards.Skip(1), "qZZ99-001"])],
                },
            ],
        };

        MetaDecks.Recipe Recipe(string place, string? name, IEnumerable<string> cards) => new()
        {
            place = place,
            player = name,
            date = "2025-03-01",
            eventId = "a",
            format = "EN",
            @event = "Cup",
            oshi = Rows([winner.OshiCardNumber!]),
            main = Rows(cards),
            cheers = Rows(winner.CheerCards),
        };

        static List<DeckSiteCard?> Rows(IEnumerable<string> cards) => [.. cards.CountBy(static card => card).Select(static row => new DeckSiteCard { number = row.Key, count = row.Value })];
    }
}
