using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class CosmeticsTests
{
    readonly GameFiles files = new(("ui/playmats/playmats.txt", "tide\tHigh Tide\nember\tEmber Hall\n"));
    readonly SavedDeck deck = new() { Id = "1" };
    int changes;

    public CosmeticsTests()
    {
        Playmats.Reset();
        CosmeticsPanel.Open(deck, () => changes++);
        App.Step();
    }

    static Node Panel => Scenes.Find("CosmeticsPanel")!;

    [Fact]
    public void A_choice_goes_into_the_deck_at_once()
    {
        Choose("Ember Hall");
        Assert.Equal("ember", deck.Playmat);
        Assert.Equal("Ember Hall", Marked());
        Open("SleevesTab");
        Choose(Sleeves.All[1].Name);
        Assert.Equal(Sleeves.All[1].Id, deck.Sleeve);
        Assert.StartsWith(Sleeves.All[1].Name, Marked());
        Open("CheerSleevesTab");
        Choose(VeskaTCG.Localization.Loc.T("cosmetics.sleeve_default"));
        Assert.Equal((Sleeves.StandardCheer, 3), (deck.CheerSleeve, changes));

        // A theme paints every tile alike, so the mark is a thing of its own.
        static string Marked() => Assert.Single(Tiles(), tile => tile.Child("Chosen") is not null).Child("Name")!.Get<Label>()!.Text;
    }

    [Fact]
    public void A_search_belongs_to_its_list_and_never_hides_the_usual_choice()
    {
        Search("tide");
        Assert.Equal(2, Tiles().Count);
        Open("SleevesTab");
        Assert.Equal(1 + Sleeves.All.Count, Tiles().Count);
        Open("PlaymatsTab");
        Assert.Equal(2, Tiles().Count);
        Search("nothing like it");
        Assert.Single(Tiles());
    }

    [Fact]
    public void A_picture_is_seen_whole_and_moves_only_as_far_as_its_edges()
    {
        var (area, whole) = (new Vector2(1400, 600), CosmeticPreviewView.Fit(new(1000, 500), new(1400, 600)));
        Assert.Equal(new(1200, 600), whole);
        Assert.Equal(new(500, -300), CosmeticPreviewView.ClampPan(new(900, -900), 2 * whole, area));
        Assert.Equal(default, CosmeticPreviewView.ClampPan(new(9, 9), whole, area));
    }

    static void Open(string tab) => Click(Panel.Find(tab)!);

    static void Choose(string name) => Click(Tiles().First(tile => tile.Child("Name")!.Get<Label>()!.Text.StartsWith(name, StringComparison.Ordinal)));

    static void Search(string text) => Panel.Find("SearchField")!.Get<TextField>()!.Text = text;

    static void Click(Node node)
    {
        node.Get<Button>()!.Click!();
        App.Step();
    }

    static List<Node> Tiles() => [.. Panel.Find("Grid")!.Children.Where(child => child.IsAlive() && child.Name == "CosmeticTile")];
}
