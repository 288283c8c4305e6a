using System.Text;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;
using VeskaTcg.Tools.CardPress;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Things;

namespace VeskaTcg.Tests.Press;

/// <summary>The rows and recipes as they lie in the content folder.</summary>
public sealed class ContentTests
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");
    static readonly Cast Cast = Cast.Load(Content);
    static readonly List<PrintedCard> Cards = Catalogue.Load(Content);

    [Fact]
    public void Every_talent_has_a_portrait_on_each_of_her_cards()
    {
        Assert.Empty(Cast.Unknown);
        var faceless = Cards.Where(card => card.Definition.CardType is CardType.OshiVeskamem or CardType.Veskamem && Cast.On(card.Name).Count == 0);
        Assert.Empty(faceless.Select(card => $"{card.Definition.CardNumber} {card.Name}"));
    }

    [Fact]
    public void Recipes_and_things_use_only_words_that_can_be_drawn()
    {
        foreach (var talent in Cast.All.Where(talent => talent.Pair.Length == 0))
        {
            Assert.Contains(talent.Hair.Back, PortraitPainter.KnownBacks);
            Assert.Contains(talent.Hair.Fringe, PortraitPainter.KnownFringes);
            Assert.Contains(talent.Ears, PortraitPainter.KnownEars);
            Assert.Contains(talent.Horns, PortraitPainter.KnownHorns);
            Assert.Contains(talent.Outfit.Cut, PortraitPainter.Cuts);
            Assert.All(talent.Wears, wear => Assert.Contains(wear.Split(' ')[0], PortraitPainter.KnownWears));
            Assert.True(Emblems.Knows(talent.Emblem), $"{talent.Name}: {talent.Emblem}");
        }

        Assert.All(Cast.Things, thing => Assert.Contains(thing, ThingPainter.Known));
    }

    [Fact]
    public void No_two_cards_of_a_talent_show_her_in_the_same_shot_and_scene()
    {
        var twins = Cards.Where(card => card.Definition.CardType is CardType.OshiVeskamem or CardType.Veskamem)
            .GroupBy(card => (card.Name, Staging.ShotFor(card), Staging.SceneFor(card)))
            .Where(alike => alike.Count() > 1);
        Assert.Empty(twins.Select(alike => string.Join(" = ", alike.Select(card => card.Definition.CardNumber))));
    }

    [Theory]
    [InlineData("#ID Gen 1")]
    [InlineData("#Gen 3")]
    [InlineData("#Cabrinth's Alcohol")]
    [InlineData("#Promise")]
    public void A_tag_is_strong_as_a_whole_and_no_further(string tag)
    {
        var card = Cards.First(card => card.Row.Contains($"with {tag}"));
        var strong = Paragraph.Words($"Find 1 with {tag}. Then draw 1.", card.LongTags).Where(word => word.Weight == Weight.Strong);
        Assert.Equal([$"{tag}."], strong.Select(word => word.Word));
    }

    [Fact]
    public void A_thing_has_the_colour_that_its_name_says() =>
        Assert.InRange(new Picture(null!, Cast, Cards.First(card => card.Name == "Green Test Tube"), default).Main.Hue, 90, 150);

    [Fact]
    public void Every_row_is_printed_under_the_name_it_gives()
    {
        var printed = PrintList.For(Content).Select(sheet => sheet.Path).ToHashSet();
        var rows = Directory.GetFiles(Path.Combine(Content, "cards")).Append(Path.Combine(Content, "cards_unofficial.json")).SelectMany(CardDatabase.LoadFromFile);
        // The game looks for a JPEG of the name, too, and for a Japanese one without the mark of the English.
        Assert.All(rows, row => Assert.Contains(Path.ChangeExtension(row.ImagePath!, ".jpg"), printed));
        Assert.All(rows, row => Assert.Contains($"images_ja/{Path.GetFileNameWithoutExtension(row.ImagePath!)[3..]}.jpg", printed));
        Assert.Equal(Cards.Count, Cards.Select(card => card.Definition.ImagePath).Distinct().Count());
    }

    [Fact]
    public void No_sign_is_printed_as_an_empty_box()
    {
        using var letterer = new Letterer();
        Assert.Empty(Cards.SelectMany(card => card.Row.EnumerateRunes().Where(sign => !Rune.IsControl(sign) && !letterer.Has(sign))
            .Select(sign => $"{card.Definition.CardNumber}: {sign}")));
    }

    [Fact]
    public void Skills_and_arts_are_printed_in_English() =>
        Assert.DoesNotContain(
            Cards.SelectMany(card => card.Skills.Select(skill => skill.Name).Concat(card.Arts.Select(art => art.Name))),
            title => Regex.IsMatch(title ?? "", "[ぁ-ヺ一-鿿]"));

    [Fact]
    public void No_text_leaves_its_card()
    {
        using var letterer = new Letterer();
        using var easel = new Easel(null!);
        foreach (var card in Cards.Where(card => card.Definition.CardType == CardType.Veskamem))
        {
            var rules = new RulesBox(easel, letterer, card, Palette.Of(card.Color), MemberFace.RulesWidth, MemberFace.MostPanel, onGlass: false);
            Assert.True(rules.Height <= MemberFace.MostPanel, $"{card.Definition.CardNumber}: the words need {rules.Height}");
        }
    }
}
