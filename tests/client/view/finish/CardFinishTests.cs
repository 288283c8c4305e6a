/*
 * Checks which finish a card gets and how its artwork reaches a Picture. The first tests ask
 * CardFinishProfiles, either through the static Resolve or through a small catalogue given to
 * Parse. The others bind artwork with CardArtBinding, which may answer later, so they wait with
 * the inherited Settle. A Picture has one current binding: a newer one replaces it, switching the
 * node off and on suspends and restores it, and Clear ends it.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class CardFinishTests : CardTable
{
    const string Rest = "\"provisionalRarityDefaults\":[],\"artworkOverrides\":[]";

    /// <summary>
    /// Rarity is compared without regard to case, as "rr" shows, and a missing one gives neutral
    /// instead of an error.
    /// </summary>
    [Theory]
    [InlineData("R", "silver")]
    [InlineData("rr", "aurora")]
    [InlineData("OSR", "engraving")]
    [InlineData("UR", "prism")]
    [InlineData("SEC", "rose-gold")]
    [InlineData("OUR", "corona")]
    [InlineData("OC", "nacre")]
    [InlineData("C", "neutral")]
    [InlineData(null, "neutral")]
    public void A_card_is_finished_by_its_rarity(string? rarity, string finish)
    {
        var card = new CardDefinition { Id = 1, Rarity = rarity };
        Assert.Equal(finish, CardFinishProfiles.Resolve(card, "images/a.png", hidden: false).id);
        // A hidden card is neutral whatever its rarity, so its finish gives nothing away.
        Assert.Equal("neutral", CardFinishProfiles.Resolve(card, "images/a.png", hidden: true).id);
        Assert.DoesNotContain(Log.Lines, line => line.Text.StartsWith("[CardFinish]"));
    }

    /// <summary>
    /// Each text breaks one rule. The texture rectangle, for example, starts at 0.5 and is 0.6
    /// wide, so it ends at 1.1, past the atlas edge at 1. Messages are compared whole, so an
    /// ArgumentException with a parameter name would fail here, because .NET appends that name to
    /// the message.
    /// </summary>
    [Theory]
    [InlineData("""{"schema":2,"profiles":[],REST}""", "Unsupported finish catalog")]
    [InlineData("""{"schema":1,"profiles":null,REST}""", "Unsupported finish catalog")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a","style":"neutral"}],REST}""", "Invalid/duplicate profile")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a"},{"id":"a"}],REST}""", "Invalid/duplicate profile")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a","strength":"NaN"}],REST}""", "Non-finite finish parameter")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a","textureRect":{"x":0.5,"y":0,"z":0.6,"w":1}}],REST}""", "Finish texture rectangle exceeds the atlas")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a","metalStrength":1}],REST}""", "Metal needs an exact packed artwork mask")]
    [InlineData("""{"schema":1,"profiles":[],"provisionalRarityDefaults":[{"rarity":"R","profile":"a"}],"artworkOverrides":[]}""", "Invalid rarity default")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a","relief":0.1}],"provisionalRarityDefaults":[{"rarity":"R","profile":"a"}],"artworkOverrides":[]}""", "Relief pattern needs an artwork profile, not a rarity default")]
    [InlineData("""{"schema":1,"profiles":[{"id":"a"}],"provisionalRarityDefaults":[],"artworkOverrides":[{"cardId":0,"artwork":"a","profile":"a"}]}""", "Invalid/duplicate artwork override")]
    public void A_catalogue_with_a_mistake_is_refused_as_a_whole(string text, string message) =>
        Assert.Equal(message, Assert.Throws<ArgumentException>(() => CardFinishProfiles.Parse(text.Replace("REST", Rest))).Message);

    [Fact]
    public void One_artwork_can_have_a_finish_of_its_own()
    {
        var catalogue = CardFinishProfiles.Parse("""
            {"schema":1,"profiles":[{"id":"own","style":"rainbow","speed":3},{"id":"all"}],
             "provisionalRarityDefaults":[{"rarity":"R","profile":"all"}],
             "artworkOverrides":[{"cardId":7,"artwork":"Images\\A.png","profile":"own"}]}
            """);
        // The override for card 7 wins over the default for R, and its path matches despite
        // capitals and a backslash. Speed 3 is cut to 0.5. Card 8 with the same picture falls back
        // to its rarity, and without one it gets null, not neutral.
        var own = catalogue.Resolve(new() { Id = 7, Rarity = "R" }, "images/a.png")!;
        Assert.Equal(("own", 0.5f, 0), (own.id, own.speed, own.Style));
        Assert.Equal("all", catalogue.Resolve(new() { Id = 8, Rarity = "R" }, "images/a.png")!.id);
        Assert.Null(catalogue.Resolve(new() { Id = 8 }, "images/a.png"));
    }

    [Fact]
    public void A_flat_picture_shines_only_for_cards_that_do()
    {
        var image = new Node("Image", Screen).Add<Picture>();
        CardArtBinding.WithFoil(image, Ari, thumbnail: true, priority: 1);
        Settle(() => image.Sprite is not null);
        Assert.NotNull(image.Material);
        using var drawn = Renderer.Capture();
        Assert.True(drawn.Pixel(960, 540).R > 0.5f);
        // The foil material must go as soon as a plain card is bound, before any wait for its
        // picture.
        CardArtBinding.WithFoil(image, Bel, thumbnail: true, priority: 1);
        Assert.Null(image.Material);
    }

    [Fact]
    public void A_late_picture_of_another_card_is_not_shown()
    {
        var image = new Node("Image", Screen).Add<Picture>();
        var answers = new List<string?>();
        CardArtBinding.Bind(image, Ari, thumbnail: false, priority: 2, _ => answers.Add("Ari"));
        Assert.True(CardArtBinding.CriticalPendingIn(Screen));
        // Bound before the first request has settled. The callback for Ari must never run, which
        // the complete list of answers below confirms.
        CardArtBinding.Bind(image, Bel, thumbnail: false, priority: 2, _ => answers.Add("Bel"));
        Settle(() => answers.Count > 0);
        Assert.Equal(("images/bel.png", false), (CardArtLibrary.ArtworkPath(image.Sprite), CardArtBinding.CriticalPendingIn(Screen)));

        // The same card again costs no request and answers at once.
        var reads = ArtCache.ReadCount;
        CardArtBinding.Bind(image, Bel, thumbnail: false, priority: 2, _ => answers.Add("again"));
        Assert.Equal(["Bel", "again"], answers);
        Assert.Equal(reads, ArtCache.ReadCount);

        // Switching the node off releases both the sprite and its pinned bytes. Switching it on
        // brings the picture back at once from the remembered binding; after Clear nothing is
        // remembered, so the same toggle leaves it empty.
        image.Node.Active = false;
        Assert.Equal((null, 0), (image.Sprite, ArtCache.PinnedBytes));
        image.Node.Active = true;
        Assert.Equal("images/bel.png", CardArtLibrary.ArtworkPath(image.Sprite));
        CardArtBinding.Clear(image);
        image.Node.Active = false;
        image.Node.Active = true;
        Assert.Null(image.Sprite);
    }
}
