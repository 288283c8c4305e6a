/*
 * Tests the card list of the deck builder and the bar that filters it. CardGridView has tiles only
 * for the rows near its viewport and reuses them as the content moves; the fixture gives it 400
 * cards and room for four columns and two rows. FilterBarView puts its chips into a row and
 * changes its Filter when one is pressed, and the cards passed to Offer decide which sets can be
 * chosen.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class CardGridTests
{
    readonly CardGridView grid;
    readonly List<CardDefinition> cards = [.. Enumerable.Range(0, 400).Select(i => new CardDefinition { CardNumber = $"x-{i:000}", Name = $"{i}" })];

    public CardGridTests()
    {
        GameFiles.BeginWithAllCards();
        var root = new Node("Screen");
        root.Add<Canvas>();
        var viewport = new Node("Viewport", root).Place(Anchor.Center, default, new(4 * 144, 2 * 198));
        var content = new Node("Content", viewport);
        var scroll = viewport.Add<ScrollView>(view => view.Content = content);
        grid = root.Add<CardGridView>(grid => (grid.Scroll, grid.Viewport, grid.Content) = (scroll, viewport, content));
    }

    List<Node> Tiles => [.. grid.Content!.Children.Where(tile => tile.Active)];

    [Fact]
    public void Only_what_can_be_seen_is_there_wherever_the_player_scrolls()
    {
        grid.SetItems(cards, resetScroll: true);
        // Four rows of four tiles serve 400 cards, two rows more than fit in view. The content is
        // still as high as all 100 rows, plus 12, so that scrolling covers the whole list.
        Assert.Equal((16, 100 * 198 + 12), (Tiles.Count, grid.Content!.Height));
        var before = Tiles.ToDictionary(Name, tile => tile);

        grid.Content.Position = new(0, 12 + 2 * 198);
        grid.Refresh(force: false);
        // Two rows further down, the tiles hold cards 8 to 23. Y grows upwards, so sorting by
        // falling Y and then by X gives reading order. Cards 8 to 15 were there before.
        Assert.Equal(Enumerable.Range(8, 16).Select(i => $"{i}"), Tiles.OrderByDescending(tile => tile.Position.Y).ThenBy(tile => tile.Position.X).Select(Name));
        // Cards that stay in view stay where they are, with their pictures.
        Assert.Equal(8, Tiles.Count(tile => before.TryGetValue(Name(tile), out var same) && same == tile));

        // Position 0 is the bottom of the list, and the tiles follow without a call to Refresh.
        grid.Scroll!.VerticalPosition = 0;
        Assert.Contains("399", Tiles.Select(Name));
        grid.SetItems(cards.GetRange(0, 3), resetScroll: true);
        Assert.Equal(["0", "1", "2"], Tiles.Select(Name).Order());
        grid.SetItems(null, resetScroll: true);
        Assert.Empty(Tiles);
    }

    [Fact]
    public void Sets_lie_in_a_ring_and_only_one_format_can_be_asked_for()
    {
        var row = new Node("Row", grid.Node) { Size = new(700, 0) };
        var bar = grid.Node.Add<FilterBarView>(bar => (bar.Row, bar.GroupsShown) = (row, FilterBarView.Groups.Sets));
        bar.Offer([.. new[] { "qSD01-001", "qBP01-001", "qBP02-001" }.Select(number => new CardDefinition { CardNumber = number })]);
        // The ring is no set, qBP01, qBP02, qSD01: sorted, not as offered. Going back from no set
        // reaches the last one, and going on from there leads to no set again.
        Assert.Equal("qSD01", Set("<"));
        Assert.Null(Set(">"));
        Assert.Equal("qBP01", Set(">"));
        Assert.Null(Set("<"));

        Press("EN");
        Press("JP");
        Assert.Equal((false, true), (bar.Filter.FormatENOnly, bar.Filter.FormatJPOnly));
        Set(">");
        bar.Offer([]);
        // The chosen set is dropped once no offered card belongs to it.
        Assert.Null(bar.Filter.Set);

        string? Set(string chip)
        {
            Press(chip);
            return bar.Filter.Set;
        }

        void Press(string chip) => row.Child($"Chip_{chip}")!.Get<Button>()!.Click!();
    }

    static string Name(Node tile) => tile.Child("Name")!.Get<Label>()!.Text;
}
