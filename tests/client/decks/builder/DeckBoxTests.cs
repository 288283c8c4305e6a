/*
 * Tests DeckBoxView, the box that shows a chosen deck, and the memory of that choice. Remember
 * stores it in the preferences under a key, and Load looks it up among the stored decks, so a
 * deleted deck loads as null.
 */
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class DeckBoxTests
{
    [Fact]
    public void The_chosen_deck_is_remembered_until_it_is_deleted()
    {
        DeckStorage.SeedRecipes();
        var deck = DeckStorage.All[3];
        DeckBoxView.Remember("box", deck);
        Assert.Same(deck, DeckBoxView.Load("box"));
        DeckStorage.Delete(deck.Id);
        Assert.Null(DeckBoxView.Load("box"));
        DeckBoxView.Remember("box", null);
        // Forgetting writes an empty text. The fallback "?" would appear if the key were missing.
        Assert.Equal("", App.Preferences.GetText("box", "?"));
    }

    [Fact]
    public void The_hubs_box_shows_the_card_as_large_as_it_fits()
    {
        var node = new Node("Btn_HubDeck") { Size = new(300, 500) };
        var art = new Node("Art", node).Add<Picture>();
        var label = new Node("Label", node).Add<Label>();
        var box = node.Add<DeckBoxView>(box => (box.Art, box.Label, box.FullArt) = (art, label, true));
        Assert.Equal((268, 374), ((int)art.Node.Width, (int)art.Node.Height));
        box.Show(null);
        // Without a deck the label asks the player to pick one.
        Assert.Equal(Loc.T("mp.pick_deck"), label.Text);
        box.Show(DeckRecipes.All[0].Build());
        Assert.Equal(DeckRecipes.All[0].Name, label.Text);
    }
}
