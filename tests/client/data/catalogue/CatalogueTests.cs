using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tests.Client;

/// <summary>What every card row must keep to, and what other parts of the game take for granted about single cards.</summary>
public sealed partial class CatalogueTests
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");
    static readonly IReadOnlyList<CardDefinition> Official = CardDatabase.LoadFromFile(Path.Combine(Content, "cards.json"));
    static readonly IReadOnlyList<CardDefinition> Cards = [.. Official, .. CardDatabase.LoadFromFile(Path.Combine(Content, "cards_unofficial.json"))];
    static readonly Dictionary<string, string[]> TalentTags = ReadTalents();

    static readonly string[] Rarities = ["C", "U", "R", "RR", "SR", "UR", "SY", "S", "P", "HR", "SEC", "OC", "OSR", "OUR"];
    static readonly string[] OshiSkills = ["oshi_skill", "sp_oshi_skill", "oshi_stage_skill"];
    static readonly string[] MemberSkills = ["bloom effect", "collab effect", "gift"];

    [Fact]
    public void Every_row_is_complete() => AllKeep(card =>
    [
        (!string.IsNullOrWhiteSpace(card.Name), "name"),
        (Rarities.Contains(card.Rarity), "rarity"),
        (!string.IsNullOrEmpty(card.Illustrator), "illustrator"),
        (!string.IsNullOrEmpty(card.Expansion), "expansion"),
        (DateOnly.TryParseExact(card.ReleaseDate, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out _), "release_date"),
        (Regex.IsMatch(card.ImagePath ?? "", $@"^images/EN_{card.CardNumber}_{card.Rarity}(_\d\d)?\.png$"), "image_path"),
        .. card.CardType switch
        {
            CardType.OshiVeskamem => (IEnumerable<(bool, string)>)
            [
                (card.Colors.Count > 0, "color"),
                (card.Life is >= 3 and <= 6, "life"),
                (card.Skills.Count > 0 && card.Skills.All(skill => OshiSkills.Contains(skill.Kind)), "skills: kind"),
                (card.Skills.All(skill => skill.Kind == "oshi_stage_skill" || skill.Cost == "X" || int.TryParse(skill.Cost, out _)), "skills: cost as text"),
            ],
            CardType.Veskamem =>
            [
                (card.Colors.Count > 0, "color"),
                (card.BloomLevel != BloomLevel.None, "bloom_level"),
                (card.Hp is >= 30 and <= 300 && card.Hp % 10 == 0, "hp"),
                (card.Arts.Count > 0 && card.Arts.All(art => art.Name != "" && art.Damage is not null), "arts"),
                (card.Skills.All(skill => MemberSkills.Contains(skill.Kind)), "skills: kind"),
                (card.Skills.All(skill => !string.IsNullOrEmpty(skill.Name) && skill.Text != ""), "skills: name and text"),
                (!card.IsBuzz || card.AbilityText?.Contains("Life-2") == true, "extra: a Buzz member costs two lives"),
            ],
            CardType.Support => [(card.SupportSubtype != SupportSubtype.None, "card_type"), (!string.IsNullOrEmpty(card.AbilityText), "extra: ability_text")],
            _ => [(card.Color is not null, "color")],
        },
    ]);

    [Fact]
    public void Ids_and_pictures_belong_to_one_printing()
    {
        Assert.Empty(Cards.GroupBy(card => card.Id).Where(same => same.Count() > 1).Select(same => same.Key));
        Assert.Empty(Cards.GroupBy(card => card.ImagePath).Where(same => same.Count() > 1).Select(same => same.Key));
    }

    [Fact]
    public void Printings_of_one_card_play_alike() => AllKeep(card =>
    {
        var normal = Cards.First(other => other.CardNumber == card.CardNumber);
        return [(Play(card) == Play(normal), "differs from the normal printing in more than its picture")];

        static string Play(CardDefinition card) => JsonSerializer.Serialize(new { card.Name, card.CardType, card.Colors, card.Hp, card.Life, card.Tags, card.Skills, card.Arts, card.AbilityText });
    });

    [Fact]
    public void Tags_have_one_spelling()
    {
        var tags = Cards.SelectMany(card => card.Tags).Distinct().ToList();
        Assert.All(tags, tag => Assert.Matches("^#[^ #]", tag));
        Assert.Empty(tags.GroupBy(tag => tag.Replace(" ", "").ToLowerInvariant()).Where(same => same.Count() > 1).SelectMany(same => same));
    }

    [Fact]
    public void A_talent_has_her_tags_on_every_card() => AllKeep(card =>
    {
        if (card.CardType is not (CardType.OshiVeskamem or CardType.Veskamem)) return [];
        var talents = TalentTags.Keys.Where(talent => CardNames.Is(card, talent)).ToList();
        return
        [
            (talents.Count > 0, $"\"{card.Name}\" is not in talents.json"),
            (card.Tags.Where(tag => tag != "#Summer").ToHashSet().SetEquals(talents.SelectMany(talent => TalentTags[talent])), "tags"),
        ];
    });

    [Fact]
    public void Texts_speak_of_names_and_tags_that_exist()
    {
        var tags = Cards.SelectMany(card => card.Tags).Concat(TalentTags.Values.SelectMany(tags => tags)).Distinct().ToList();
        AllKeep(card => TextsOf(card).SelectMany(text => NameInText().Matches(text).Select(name => name.Groups[1].Value)
                .Select(name => (TalentTags.ContainsKey(name) || Cards.Any(other => CardNames.Is(other, name)), $"no card is called {name}"))
            .Concat(TagInText().Matches(text).Select(tag => tag.Index)
                .Select(at => (tags.Any(tag => text.AsSpan(at).StartsWith(tag)), $"no card has the tag at \"{text[at..]}\"")))));
    }

    [Fact]
    public void Costs_are_colors_or_a_bonus_against_one()
    {
        using var rows = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(Content, "cards.json")));
        var symbols = rows.RootElement.EnumerateArray()
            .SelectMany(row => row.TryGetProperty("arts", out var arts) ? arts.EnumerateArray() : [])
            .SelectMany(art => art.GetProperty("cost_symbols").EnumerateArray()).Select(symbol => symbol.GetString()!);
        Assert.All(symbols, symbol => Assert.Matches(@"^(White|Green|Red|Blue|Purple|Yellow|Colorless|[白緑赤青紫黄]\+\d+)$", symbol));
    }

    /// <summary>The tutorial's match is told step by step; with other figures a member survives who must fall, or an art cannot be paid.</summary>
    [Theory]
    [InlineData("qSD01-004", 50, "First Step", "Colorless", 20)]
    [InlineData("qSD02-004", 60, "Scarlet Greeting", "Red", 30)]
    [InlineData("qSD01-006", 240, "DavEK Sympathy", "White, Green, Colorless", 60)]
    public void The_tutorial_counts_on_these_members(string number, int hp, string art, string cost, int damage)
    {
        var card = Normal(number);
        var only = Assert.Single(card.Arts);
        Assert.Equal((hp, art, cost, damage), (card.Hp, only.Name, string.Join(", ", only.CostSymbols), only.Damage));
    }

    /// <summary>On its first turn the player looks at five cards and must find one LIMITED support among them, no more.</summary>
    [Fact]
    public void The_tutorial_finds_one_limited_support() =>
        Assert.Equal(["qSD01-016"], Official.Where(card => card.CardNumber is "qSD01-005" or "qSD01-010" or "qSD01-016" or "qSD01-018" or "qSD01-019" or "qSD01-020")
            .Where(card => card.IsLimited).Select(card => card.CardNumber));

    [Fact]
    public void The_tutorial_passes_the_baton_for_one_cheer_and_blooms_by_name()
    {
        var (first, bloomed, tool) = (Normal("qBP01-021"), Normal("qBP01-022"), Normal("qBP02-086"));
        Assert.Equal([CardColor.Colorless], bloomed.BatonPassCost);
        Assert.True(CardNames.ShareName(first, bloomed));
        Assert.Equal((BloomLevel.Debut, BloomLevel.First), (first.BloomLevel, bloomed.BloomLevel));
        Assert.Equal(SupportSubtype.Tool, tool.SupportSubtype);
        Assert.Contains("Arts +20", tool.AbilityText);
    }

    /// <summary>Ready-made decks choose these printings by their id.</summary>
    [Theory]
    [InlineData("qSD14-010", 1002554)]
    [InlineData("qBP06-018", 1543)]
    [InlineData("qBP05-080", 1361)]
    [InlineData("qBP05-074", 1834)]
    public void Decks_find_the_printing_they_chose(string number, int id)
    {
        Assert.Contains(Official, card => card.CardNumber == number && card.Id == id);
        Assert.NotEqual(id, Normal(number).Id);
    }

    /// <summary>The cards that float over the main menu, each in one printing.</summary>
    [Theory]
    [InlineData("images/EN_qBP01-001_OSR.png")]
    [InlineData("images/EN_qBP01-006_SEC.png")]
    [InlineData("images/EN_qBP01-007_OUR.png")]
    [InlineData("images/EN_qBP01-014_UR.png")]
    [InlineData("images/EN_qBP01-043_UR_02.png")]
    [InlineData("images/EN_qBP01-051_UR_02.png")]
    public void The_menu_finds_its_pictures(string picture) => Assert.Contains(Official, card => card.ImagePath == picture);

    [Theory]
    [InlineData("qSD10-008")]
    [InlineData("qSD20-002")]
    [InlineData("qSD20-008")]
    [InlineData("qSD21-002")]
    public void Any_number_may_be_in_a_deck(string number) =>
        Assert.Contains("any number of this veskamem", Normal(number).AbilityText);

    static CardDefinition Normal(string number) => Official.First(card => card.CardNumber == number);

    static void AllKeep(Func<CardDefinition, IEnumerable<(bool Kept, string Rule)>> rules)
    {
        var broken = Cards.SelectMany(card => rules(card).Where(rule => !rule.Kept).Select(rule => $"{card.CardNumber}: {rule.Rule}")).ToList();
        Assert.True(broken.Count == 0, string.Join('\n', broken));
    }

    static IEnumerable<string> TextsOf(CardDefinition card) =>
        card.Skills.Select(skill => skill.Text).Concat(card.Arts.Select(art => art.Text)).Append(card.AbilityText).OfType<string>();

    static Dictionary<string, string[]> ReadTalents()
    {
        using var talents = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(Content, "talents.json")));
        return talents.RootElement.EnumerateArray().ToDictionary(
            talent => talent.GetProperty("name").GetString()!,
            talent => talent.GetProperty("tags").EnumerateArray().Select(tag => tag.GetString()!).ToArray());
    }

    [GeneratedRegex("〈(.+?)〉")]
    private static partial Regex NameInText();

    [GeneratedRegex("#")]
    private static partial Regex TagInText();
}
