using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client.Data;

public sealed class CardCatalogTests
{
    static string Row(string number, int id, string image = "a.jpg", string arts = "") =>
        $$"""{"card_type":"veskamem","card_number":"{{number}}","id":{{id}},"name":"N","image_path":"{{image}}","arts":[{{arts}}]}""";

    static readonly string Official = $"[{Row("qBP10-001", 1)},{Row("qBP10-002", 2)},{Row("qSD01-003", 3)},{Row("qSD01-003", 4, "b.jpg")}]";

    /// <summary>The next test finds the game's own cards again.</summary>
    [Fact]
    public void A_damaged_extra_file_leaves_the_official_cards()
    {
        _ = new GameFiles([("cards.json", Official), ("cards_unofficial.json", "[{\"card_ty")]);
        CardCatalog.Reload();
        Assert.Equal(1, CardCatalog.ByNumber("qBP10-001")!.Id);
        Assert.Contains(Log.Lines, line => line.Level == LogLevel.Error && line.Text.StartsWith("[CardCatalog]"));
    }

    [Theory]
    [InlineData(Lang.Es, "cards_es.json", "[CardTextEs]")]
    [InlineData(Lang.Ja, "cards_ja.json", "[CardTextJa]")]
    public void A_damaged_translation_leaves_the_printed_texts(Lang language, string file, string logged)
    {
        _ = new GameFiles((file, """{"cards":[{"number":"qSD01-003","arts":[{"te"""));
        CardTextEs.Reload();
        Loc.Use(language, remember: false);
        var card = new CardDefinition { CardNumber = "qSD01-003", Arts = [new() { Name = "Hit", Text = "Draw 1 card." }] };
        Assert.Contains("Hit\nDraw 1 card.", CardText.AllShown(card));
        Assert.Contains(Log.Lines, line => line.Level == LogLevel.Error && line.Text.StartsWith(logged));
    }

    [Fact]
    public void Unreleased_cards_wait_and_printings_stay_together()
    {
        _ = new GameFiles([("cards.json", Official), ("cards_unofficial.json", $"[{Row("qBP10-002", 9)},{Row("qSD02-001", 10)}]")]);
        CardCatalog.Reload();
        Assert.Equal(["qBP10-001", "qSD01-003", "qSD01-003", "qSD02-001"], CardCatalog.All.Select(card => card.CardNumber));
        Assert.Equal(1, CardCatalog.Waiting);
        Assert.True(CardCatalog.IsUnofficial("qSD02-001"));
        Assert.Equal([3, 4], CardCatalog.VariantsOf("qSD01-003").Select(card => card.Id));
        Assert.Equal((4, 3), (CardCatalog.Variant("qSD01-003", 4)!.Id, CardCatalog.Variant("qSD01-003", 99)!.Id));
    }

    [Theory]
    [InlineData("""{"name":"Hit 30"}""", "Hit", 30, 0)]
    [InlineData("""{"name":"Hit 30","damage":20}""", "Hit 30", 20, 0)]
    [InlineData("""{"name":"Hit　50+","damage":50}""", "Hit", 50, 0)]
    [InlineData("""{"name":"Hit 99999999999"}""", "Hit", 0, 0)]
    [InlineData("""{"name":"Hit","damage":10,"cost_symbols":["Red","?","赤+50"]}""", "Hit", 10, 50)]
    public void An_art_is_read_from_its_row(string json, string name, int damage, int critical)
    {
        _ = new GameFiles(("cards.json", $"[{Row("qSD01-003", 1, arts: json)}]"));
        ArtsData.Reload();
        var card = new CardDefinition { CardNumber = "qSD01-003", Arts = [new()] };
        var art = ArtsData.For(card).Single();
        Assert.Equal((name, damage, critical, critical > 0), (art.Name, art.Damage, art.CriticalBonus, art.HasCritical));
        if (critical > 0) Assert.Equal([CardColor.Red, CardColor.Colorless], art.Cost);
        Assert.Same(card.Arts[0], ArtsData.EngineArt(card, art));
    }
}
