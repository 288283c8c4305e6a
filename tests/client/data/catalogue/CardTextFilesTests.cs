using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client;

/// <summary>What every card says in Spanish and Japanese, made from the phrases of cards.tsv.</summary>
public sealed partial class CardTextFilesTests
{
    public CardTextFilesTests()
    {
        GameFiles.BeginWithAllCards();
        CardTextEs.Reload();
        CardTextJa.Reload();
    }

    public static TheoryData<Lang> Translations => [Lang.Es, Lang.Ja];

    [Theory]
    [MemberData(nameof(Translations))]
    public void Every_rule_is_translated(Lang language) =>
        AllKeep(language, text => text.Said != text.Printed && !LeftInEnglish(language, text.Said));

    /// <summary>Another language may repeat a figure, or count "1" where English says "each", but it leaves out none and makes up none.</summary>
    [Theory]
    [MemberData(nameof(Translations))]
    public void Figures_names_and_tags_are_the_printed_ones(Lang language) =>
        AllKeep(language, text =>
            Figures(text.Printed).All(figure => Figures(text.Said).Count(said => said == figure) >= Figures(text.Printed).Count(printed => printed == figure))
            && Figures(text.Said).All(figure => figure is "0" or "1" || Figures(text.Printed).Contains(figure))
            && Sorted(Tag(), text.Printed).SequenceEqual(Sorted(Tag(), text.Said))
            && Mentions(language, text.Printed).Select(name => NameIn(language, name)).Order(StringComparer.Ordinal).SequenceEqual(Mentions(language, text.Said)));

    [Fact]
    public void Japanese_counts_no_support_card_among_people()
    {
        var texts = Texts(Lang.Ja);
        var supports = CardCatalog.All.Where(card => card.CardType == CardType.Support).Select(CardText.Name).ToHashSet();

        Assert.DoesNotContain(texts, text => Person().Matches(text.Said).Any(name => supports.Contains(name.Groups[1].Value)));
    }

    [Theory]
    [InlineData("qBP08-067", "0枚の場合、代わりにこのアーツ+70。")]     // no cards, not nobody
    [InlineData("qBP08-086", "自分の〈ウルメストラ・セロヴィン〉か、#ENを持つ自分のメンバー1人に付ける。")]     // only the others need the tag
    [InlineData("qBP01-005", "手札からアーカイブされたカードを手札に戻す。")]     // not the veska Power that paid for it
    [InlineData("qBP02-003", "その下に重なっているカード1枚につき、相手のセンターかコラボメンバーに特殊ダメージ50を与える。")]     // the player's own stack
    [InlineData("qBP04-098", "それが#ID Gen 3を持ち、Debut以外の場合、そのメンバーはさらにアーツ+10。")]     // she needs the tag, too
    [InlineData("qBP05-084", "が付いている場合、その2ndメンバーはさらにアーツ+10。")]     // nobody else gets more
    [InlineData("qBP07-081", "対象でなかった相手のコラボメンバーにダメージ30を与える。")]     // whom it hits
    public void Japanese_says_what_the_card_does(string card, string ending) =>
        Assert.Contains(Texts(Lang.Ja), text => text.Card == card && text.Said.EndsWith(ending, StringComparison.Ordinal));

    /// <summary>Only the center and the collab can be "tu veskamem": of the others there can be several.</summary>
    [Fact]
    public void Spanish_takes_none_of_several_veskamem_for_the_only_one() =>
        AllKeep(Lang.Es, text => !AsIfTheOnlyOne().IsMatch(text.Said));

    [Fact]
    public void Spanish_is_written_with_the_games_own_terms() =>
        Assert.DoesNotContain(
            CardCatalog.All.Select(CardTextEs.For).OfType<CardTextFile.Entry>()
                .SelectMany(entry => entry.Skills.Concat(entry.Arts).Select(line => line.Text).Append(entry.AbilityText)),
            text => text is not null && GameTermsEs.Normalize(text) != text);

    [Theory]
    [InlineData("qSD01-001", Lang.Ja, "セルヴァンティ・ファストロヴァ")]
    [InlineData("qSD01-016", Lang.Ja, "マネージャーのロステミ")]
    [InlineData("qSD01-001", Lang.Es, "Celvanti Fastrova")]
    public void Names_are_spelled_in_Japanese_only(string number, Lang language, string name)
    {
        Loc.Use(language, remember: false);
        Assert.Equal(name, CardText.Name(CardCatalog.ByNumber(number)));
    }

    /// <summary>The rules know some arts by a name with the damage behind it, the attack menu without.</summary>
    [Fact]
    public void An_art_has_one_title_wherever_it_is_named()
    {
        foreach (var language in Enum.GetValues<Lang>())
        {
            Loc.Use(language, remember: false);
            foreach (var card in CardCatalog.All)
                for (var i = 0; i < card.Arts.Count; i++)
                {
                    var known = ArtsData.For(card, i)!;
                    var (name, text) = ((string?)known.Name, known.Text);
                    CardText.Art(card, i, card.Arts.Count, ref name, ref text);
                    Assert.Equal(CardText.Title(card.Arts[i].Name), CardText.Title(known.Name));
                    Assert.Equal(CardText.Title(known.Name), name);
                }
        }
    }

    static void AllKeep(Lang language, Func<(string Card, string Printed, string Said), bool> rule)
    {
        var faults = Texts(language).Where(text => !rule(text)).Select(text => $"{text.Card}: {text.Printed}\n    {text.Said}").ToList();
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }

    static List<(string Card, string Printed, string Said)> Texts(Lang language)
    {
        Loc.Use(language, remember: false);
        var texts = new List<(string, string, string)>();
        foreach (var card in CardCatalog.All.Where(card => !CardCatalog.IsUnofficial(card)))
        {
            for (var i = 0; i < card.Skills.Count; i++)
            {
                var (name, text) = (card.Skills[i].Name, card.Skills[i].Text);
                CardText.Skill(card, i, ref name, ref text);
                Add(card.Skills[i].Text, text);
            }
            for (var i = 0; i < card.Arts.Count; i++)
            {
                var (name, text) = ((string?)card.Arts[i].Name, card.Arts[i].Text);
                CardText.Art(card, i, card.Arts.Count, ref name, ref text);
                Add(card.Arts[i].Text, text);
            }
            var ability = card.AbilityText;
            CardText.Ability(card, ref ability);
            Add(card.AbilityText, ability);

            void Add(string? printed, string? said)
            {
                if (!string.IsNullOrEmpty(printed)) texts.Add((card.CardNumber!, printed, said!));
            }
        }
        Assert.True(texts.Count > 1000);
        return texts;
    }

    static bool LeftInEnglish(Lang language, string text)
    {
        text = Quotes().Replace(Tag().Replace(Names().Replace(text, ""), ""), "");
        return language == Lang.Ja
            ? LatinWords().Matches(text).Any(word => word.Value is not ("HP" or "PC" or "SP" or "LIMITED" or "Debut" or "Spot" or "Buzz" or "st" or "nd"))
            : EnglishWords().IsMatch(text);
    }

    static string NameIn(Lang language, string printed)
    {
        var name = printed[1..^1];
        var card = CardCatalog.All.FirstOrDefault(card => card.Name == name) ?? CardCatalog.All.FirstOrDefault(card => CardAliases.NamesOf(card).Contains(name));
        return language == Lang.Ja && card is not null ? $"〈{CardText.Name(card)}〉" : printed;
    }

    static IEnumerable<string> Mentions(Lang language, string text) =>
        Sorted(Names(), language == Lang.Es ? CardAliases.CleanJapaneseMentions(text) : text);

    static List<string> Figures(string text) => [.. Sorted(Numbers(), Tag().Replace(Names().Replace(text, ""), ""))];

    static IEnumerable<string> Sorted(Regex pattern, string text) => pattern.Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex("〈[^〉]*〉")]
    private static partial Regex Names();

    [GeneratedRegex("〈([^〉]*)〉(?:[0-9]人|がい)")]
    private static partial Regex Person();

    [GeneratedRegex("\"[^\"]*\"|「[^」]*」")]
    private static partial Regex Quotes();

    [GeneratedRegex("#(?:(?:ID )?Gen [0-9]|YEDRIMAR LABO|Buzz Merch|[A-Za-z]+'s [A-Z][a-z]+|[A-Za-z]+)")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\btu veskamem\b(?! Center| Collab)|\b(?:[ae]l|del) veskamem (?:(?!Center|Collab)\w+ )?de tu rival")]
    private static partial Regex AsIfTheOnlyOne();

    // "The second art" is 2回目のアーツ, "double" is 2倍.
    [GeneratedRegex("[0-9]+(?!回目|人目|倍)")]
    private static partial Regex Numbers();

    [GeneratedRegex("[A-Za-z]+")]
    private static partial Regex LatinWords();

    [GeneratedRegex(@"\b(?:[Tt]he|[Yy]our?|[Tt]his|cards?|[Ii]f|of|with|from|and|deck|hand|damage|turn)\b")]
    private static partial Regex EnglishWords();
}
