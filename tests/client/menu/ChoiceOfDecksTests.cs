using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class ChoiceOfDecksTests
{
    public ChoiceOfDecksTests()
    {
        GameFiles.BeginWithAllCards();
        foreach (var guide in FirstVisitGuideCatalog.Guides(false)) App.Preferences.Set($"QRX.Guides.v1.0.{guide}.status", 3);
        MenuScenes.AddAll();
        Scenes.Add(BoardScene.Name, static () => { });
        Scenes.Load(MenuSceneNames.VsAi);
        Reach(MenuScreenId.AiOpponent);
    }

    [Fact]
    public void The_deck_just_built_comes_first_and_the_computer_bears_the_name_of_its_oshi()
    {
        var flow = Scenes.Find<PlayFlow>()!;
        var rival = DeckStorage.All[1];
        Open();
        flow.PlayerDeckShelf!.NextPage();
        foreach (var name in new[] { "First try", "Second try" })
        {
            var deck = DeckStorage.All[2].Clone();
            (deck.Id, deck.Name) = (null, name);
            DeckStorage.Save(deck);
        }
        Open();
        Assert.Equal(["Tile_Second try", "Tile_First try", "Tile_" + DeckStorage.All[0].Name], Tiles().Take(3));

        Input.Click(flow.PlayerDeckShelf.Node.Find("Tile_Second try")!);
        Reach(MenuScreenId.Loading);
        Assert.Equal(("Second try", rival.Oshi!.Name), (MatchRequest.PlayerDeck?.Name, MatchRequest.OpponentName));

        void Open()
        {
            flow.Stack.Root(MenuScreenId.AiOpponent);
            Reach(MenuScreenId.AiOpponent);
            Input.Click(flow.OpponentShelf!.Node.Find("Tile_" + rival.Name)!);
            Reach(MenuScreenId.PlayerDeck);
        }

        IEnumerable<string> Tiles() => flow.PlayerDeckShelf.Area!.Children.Select(static node => node.Name).Where(static name => name.StartsWith("Tile_", StringComparison.Ordinal));
    }

    static void Reach(MenuScreenId screen) => Frames.Until(() => Scenes.Find<ScreenStack>() is { IsTransitioning: false } stack && stack.Current == screen, 0.05);
}
