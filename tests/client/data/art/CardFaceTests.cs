using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.View;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client.Data;

/// <summary>Rows name a PNG in English; the files are JPEGs, in two languages.</summary>
public sealed class CardFaceTests : CardTable
{
    static readonly CardDefinition Card = new() { Id = 5, CardNumber = "q-1", Name = "Ari", ImagePath = "images/EN_q-1_C.png" };
    static readonly CardDefinition Foreigner = new() { Id = 6, CardNumber = "q-2", Name = "Bel", ImagePath = "images/EN_q-2_C.png" };

    public CardFaceTests()
    {
        foreach (var file in new[] { "images/EN_q-1_C.jpg", "images/EN_q-2_C.jpg", "images_ja/q-1_C.jpg", "ui/products/box.jpg", "images_ja/ui/products/box.jpg" })
            Files.Write(file, Texture.Paint(4, 4, canvas => canvas.Clear()).ToPng());
        Files.Write("cards_ja.json", """{"cards": [{"number": "q-1", "name": "アリ"}]}"""u8.ToArray());
        CardTextJa.Reload();
        Loc.Use(Lang.En, remember: false);
    }

    [Fact]
    public void Another_language_changes_the_faces_on_the_screen_at_once()
    {
        var (one, other) = (Show(Card), Show(Foreigner));
        Assert.Equal(("images/EN_q-1_C.png", "images/EN_q-2_C.png"), Shown());
        Loc.Use(Lang.Ja, remember: false);
        Assert.Equal(("images_ja/q-1_C.png", "images/EN_q-2_C.png"), Shown());
        Loc.Use(Lang.Es, remember: false);
        Assert.Equal(("images/EN_q-1_C.png", "images/EN_q-2_C.png"), Shown());

        Picture Show(CardDefinition card)
        {
            var picture = new Node("Picture", Screen).Add<Picture>();
            CardArtBinding.Bind(picture, card, thumbnail: true, priority: 1);
            return picture;
        }

        (string?, string?) Shown()
        {
            Settle(() => one.Sprite is not null && other.Sprite is not null);
            return (CardArtLibrary.ArtworkPath(one.Sprite), CardArtLibrary.ArtworkPath(other.Sprite));
        }
    }

    [Theory]
    [InlineData(Lang.En, "ui/products/box.jpg")]
    [InlineData(Lang.Ja, "images_ja/ui/products/box.jpg")]
    public void A_product_shows_the_cards_that_its_buyer_reads(Lang language, string path)
    {
        Loc.Use(language, remember: false);
        Assert.Equal(path, CardArtLibrary.ArtworkPath(CardArtLibrary.GetWithCards("ui/products/box.jpg")));
    }
}
