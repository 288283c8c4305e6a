/*
 * Drives DeckShelfView, which lays decks out as tiles on pages of eight. Show hands it the entries
 * and, where decks can be added, an action for the tile that makes a new one. The tests then press
 * its buttons and look at the live tiles, while the actions of the entries write what was set off
 * into done.
 */
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class DeckShelfTests
{
    readonly List<string> done = [];
    readonly DeckShelfView shelf;

    public DeckShelfTests()
    {
        GameFiles.BeginWithAllCards();
        var root = new Node("Screen");
        root.Add<Canvas>();
        shelf = new Node("Shelf", root).Stretch().Add<DeckShelfView>();
    }

    List<string> Tiles => [.. shelf.Area!.Children.Where(tile => tile.IsAlive() && tile.Name.StartsWith("Tile_", StringComparison.Ordinal)).Select(tile => tile.Name[5..])];

    [Theory]
    [InlineData(8, false, 1, 8)]
    [InlineData(9, false, 2, 1)]
    [InlineData(7, true, 1, 8)]
    [InlineData(9, true, 2, 3)]
    [InlineData(0, true, 1, 1)]
    [InlineData(0, false, 1, 0)]
    public void Eight_places_make_a_page_and_a_new_deck_takes_one_of_each(int decks, bool canAdd, int pages, int onTheLast)
    {
        Show(decks, canAdd);
        // There are more turns than pages, so NextPage has to stop at the last one. The tile for a
        // new deck stands on each page and leaves room for seven decks: nine decks make 7 + 2, so
        // the last page shows 3 tiles.
        for (var i = 0; i < 5; i++) shelf.NextPage();
        Assert.Equal((pages, pages - 1, onTheLast), (shelf.PageCount, shelf.Page, Tiles.Count));
        Assert.Equal((pages > 1, false, decks == 0), (shelf.Previous!.Node.Active, shelf.Next!.Node.Active, shelf.EmptyText!.Node.Active));
    }

    [Fact]
    public void Only_a_second_click_on_the_same_deck_deletes_it()
    {
        Show(9, canAdd: false);
        Delete("0");
        Delete("1");
        // The click on deck 1 replaced the one on deck 0, so this is a first click again. Turning
        // the page forgets it as well.
        Delete("0");
        Assert.Empty(done);
        shelf.NextPage();
        shelf.PrevPage();
        Delete("0");
        Assert.Empty(done);
        Delete("0");
        Assert.Equal(["delete 0"], done);
    }

    [Fact]
    public void The_same_decks_keep_their_tiles_and_do_the_newest_thing()
    {
        Show(3, canAdd: false);
        var tile = shelf.Area!.Child("Tile_1")!;
        shelf.Show(Enumerable.Range(0, 3).Select(i => Entry(i, "again")), null, keepPage: true);
        Assert.Same(tile, shelf.Area.Child("Tile_1"));
        // The tile is the old one, but its button has to run the action of the newest entry.
        tile.Get<Button>()!.Click!();
        Assert.Equal(["again 1"], done);
    }

    void Show(int decks, bool canAdd) => shelf.Show(Enumerable.Range(0, decks).Select(i => Entry(i, "choose")), canAdd ? () => done.Add("new") : null, keepPage: false);

    DeckShelfView.Entry Entry(int i, string choosing) => new() { Name = $"{i}", Chosen = () => done.Add($"{choosing} {i}"), Deleted = () => done.Add($"delete {i}") };

    void Delete(string deck) => shelf.Area!.Children.Last(tile => tile.IsAlive() && tile.Name == "Tile_" + deck).Child("Delete")!.Get<Button>()!.Click!();
}
