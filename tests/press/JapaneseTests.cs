using System.Text;
using System.Text.Json.Nodes;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tests.Press;

public sealed class JapaneseTests
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");
    static readonly List<PrintedCard> Cards = Print();

    /// <summary>"|" stands where a line may end.</summary>
    [Theory]
    [InlineData("このターンの間、|自分の|〈レブラスコ・|マンドレヴォ〉は|アーツ+100。")]
    [InlineData("[相手の|ターン]|#ID Gen 1を|持つ|自分の|メンバー1人に|付ける。")]
    [InlineData("デッキの上から|4枚を|見る：|その中の|イベント1枚を|手札に|加えてもよい。")]
    [InlineData("お前が|ティーチャー！")]
    [InlineData("センターメンバーを、|相手の|バックメンバー1人と|入れ替える。")]
    public void Lines_end_between_phrases(string text) =>
        Assert.Equal(text, string.Join('|', JapaneseLines.Phrases(text.Replace("|", ""), ["#ID Gen 1"]).Select(phrase => string.Concat(phrase.Select(part => part.Word)))));

    [Fact]
    public void Names_tags_and_bonuses_are_strong() =>
        Assert.Equal(["〈ドルー〉", "#Food", "アーツ+20"], JapaneseLines.Phrases("〈ドルー〉か#Foodを持つメンバーはアーツ+20。", [])
            .SelectMany(phrase => phrase).Where(part => part.Weight == Weight.Strong).Select(part => part.Word));

    [Fact]
    public void Every_card_is_printed_in_Japanese_without_an_empty_box()
    {
        using var letterer = new Letterer();
        Assert.All(Cards, card => Assert.True(JapaneseLines.Are(card.Title) || card.Title.Any(char.IsAsciiLetter), card.Title));
        Assert.Empty(Cards.SelectMany(card => card.Words.SelectMany(words => words.EnumerateRunes()).Where(sign => !Rune.IsControl(sign) && !letterer.Has(sign))
            .Select(sign => $"{card.Definition.CardNumber}: {sign}")));
    }

    [Fact]
    public void No_text_leaves_its_card()
    {
        using var letterer = new Letterer();
        using var easel = new Easel(null!);
        foreach (var card in Cards)
        {
            if (card.Definition.CardType == CardType.Veskamem)
            {
                var rules = new RulesBox(easel, letterer, card, Palette.Of(card.Color), MemberFace.RulesWidth, MemberFace.MostPanel, onGlass: false);
                Assert.True(rules.Height <= MemberFace.MostPanel, $"{card.Definition.CardNumber}: the words need {rules.Height}");
            }
            foreach (var text in card.Skills.Select(skill => skill.Text ?? "").Concat(card.Arts.Select(art => art.Text)).Append(card.Ability))
                Assert.True(new Paragraph(letterer, text, card.LongTags, MemberFace.RulesWidth, 22).Widest <= MemberFace.RulesWidth, $"{card.Definition.CardNumber}: a phrase is too long for a line");
        }
    }

    [Fact]
    public void The_home_and_the_SP_markers_are_printed_in_Japanese_too()
    {
        var printed = PrintList.For(Content).Select(sheet => sheet.Path).ToHashSet();
        Assert.Contains("images_ja/ui/home/decks.jpg", printed);
        var (_, catalogue) = PrintList.Lists(Content).Single(list => list.Path == "UI/SpOshiMarkers/catalog.json");
        Assert.All(JsonNode.Parse(catalogue)!["Entries"]!.AsArray(), entry => Assert.Contains($"{entry!["ResourceJa"]}.png", printed));
    }

    static List<PrintedCard> Print()
    {
        var cards = Catalogue.Load(Content);
        return cards.ConvertAll(new JapaneseEdition(Content, cards).Of);
    }
}
