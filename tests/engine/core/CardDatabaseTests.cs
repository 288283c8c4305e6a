using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tests.Engine.Core;

public class CardDatabaseTests
{
    static CardDefinition Read(string fields) =>
        CardDatabase.LoadFromStream(new MemoryStream(Encoding.UTF8.GetBytes(
            $$"""[{"card_type":"veskamem","card_number":"X-1","id":7,"name":"A",{{fields}}}]"""))).Single();

    static CardDefinition ReadType(string type) =>
        CardDatabase.LoadFromStream(new MemoryStream(Encoding.UTF8.GetBytes(
            $$"""[{"card_type":"{{type}}","card_number":null,"id":7,"name":null}]"""))).Single();

    [Theory]
    [InlineData("Oshi", CardType.OshiVeskamem, SupportSubtype.None, false, false)]
    [InlineData("Cheer", CardType.Cheer, SupportSubtype.None, false, false)]
    [InlineData("buzz veskamem", CardType.Veskamem, SupportSubtype.None, false, true)]
    [InlineData("Support・Item・Limited", CardType.Support, SupportSubtype.Item, true, false)]
    [InlineData("Support・Event", CardType.Support, SupportSubtype.Event, false, false)]
    [InlineData("Support", CardType.Support, SupportSubtype.None, false, false)]
    public void The_type_line_says_what_a_card_is(string text, CardType type, SupportSubtype subtype, bool limited, bool buzz)
    {
        var card = ReadType(text);
        Assert.Equal((type, subtype, limited, buzz), (card.CardType, card.SupportSubtype, card.IsLimited, card.IsBuzz));
    }

    [Theory]
    [InlineData("White", CardColor.White, new[] { CardColor.White })]
    [InlineData("白", null, new[] { CardColor.White })]
    [InlineData("白/緑", null, new[] { CardColor.White, CardColor.Green })]
    [InlineData("White・White", null, new[] { CardColor.White })]
    [InlineData("◇", CardColor.Colorless, new[] { CardColor.Colorless })]
    [InlineData(" ", null, new CardColor[0])]
    public void Colors_are_read_from_the_printed_text(string text, CardColor? color, CardColor[] colors)
    {
        var card = Read($"\"color\":\"{text}\"");
        Assert.Equal(color, card.Color);
        Assert.Equal(colors, card.Colors);
    }

    [Theory]
    [InlineData("\"50+\"", 50)]
    [InlineData("\" 30 ＋\"", 30)]
    [InlineData("60", 60)]
    [InlineData("60.5", null)]
    [InlineData("\"30×\"", null)]
    [InlineData("\"-5\"", null)]
    [InlineData("\"99999999999\"", null)]
    public void Damage_may_be_a_number_or_a_text(string json, int? damage) =>
        Assert.Equal(damage, Read($$"""
            "arts":[{"name":"Hit","cost_symbols":["Red","赤+50","Colorless"],"damage":{{json}}}]
            """).Arts.Single().Damage);

    [Fact]
    public void Optional_keys_of_the_wrong_type_are_empty_and_required_ones_fail()
    {
        var card = Read("""
            "hp":"120","life":null,"bloom_level":"debut","batonpass_cost":["Colorless","Colorless","赤+50"],"skills":[{"kind":"gift","cost":2}],"extra":{"ability_text":"Life-2"}
            """);
        Assert.Equal((null, null, BloomLevel.None, "Life-2"), (card.Hp, card.Life, card.BloomLevel, card.AbilityText));
        Assert.Equal([CardColor.Colorless, CardColor.Colorless], card.BatonPassCost);
        Assert.Equal((null, ""), (card.Skills[0].Cost, card.Skills[0].Text));
        Assert.ThrowsAny<Exception>(() => Read("\"hp\":120.5"));
        Assert.ThrowsAny<Exception>(() => Read("\"extra\":null"));
    }

    [Theory]
    [InlineData("""{"cards":[]}""")]
    [InlineData("""[{"card_type":"Oshi","card_number":"X-1","name":"A"}]""")]
    [InlineData("""[{"card_type":"Oshi","card_number":"X-1","id":7,"name":"A","tags":[1]}]""")]
    [InlineData("""[{"card_type":"Oshi","card_number":"X-1","id":7,"name":"A","arts":["Hit"]}]""")]
    public void A_file_of_another_shape_is_no_catalogue(string json) =>
        Assert.ThrowsAny<Exception>(() => CardDatabase.LoadFromStream(new MemoryStream(Encoding.UTF8.GetBytes(json))));
}
