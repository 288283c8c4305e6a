using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class PrintedTextTests
{
    public PrintedTextTests() => _ = new PanelTable();

    [Fact]
    public void A_limited_support_begins_with_its_banner()
    {
        var card = CardCatalog.All.First(card => card is { IsLimited: true, AbilityText.Length: > 0 });
        var rows = CardInfoDocument.Build(card, null).Rows;
        Assert.True(rows[0] is { CenteredBanner: true, Symbols: [{ Key: "limited" }] });
        Assert.Contains(rows, row => row.Heading && row.Text == $"<b>{Loc.T("card.effect")}</b>");
    }

    [Fact]
    public void Cheers_stand_ten_in_a_row_and_a_support_between_them_does_not_part_them()
    {
        var stack = new VeskamemStack(PanelTable.Card());
        var cheer = CardCatalog.All.First(card => card.CardType == CardType.Cheer).CardNumber!;
        stack.Attached.AddRange(PanelTable.Cards(4, cheer));
        stack.Attached.Add(PanelTable.Card("qSD01-018"));
        stack.Attached.AddRange(PanelTable.Cards(7, cheer));
        var rows = CardInfoDocument.Build(stack.TopDefinition, stack).Rows.Where(row => row.Text == Loc.T("card.equipped"));
        Assert.Equal([10, 1], rows.Select(row => row.Symbols.Count));
    }

    [Fact]
    public void A_member_of_the_match_shows_how_she_stands_now()
    {
        var stack = new VeskamemStack(PanelTable.Card()) { DamageTaken = 30, HpBonus = 20, Resting = true };
        var hp = stack.TopDefinition.Hp;
        Assert.Equal($"HP {hp - 10}/{hp + 20}", CardInfoDocument.Build(stack.TopDefinition, stack).Health);
        var text = CardPreviewView.BuildInfo(stack.TopDefinition, stack);
        Assert.Contains($"HP {hp - 10} / {hp + 20} <color=#EDC96B>({hp}+20)</color>  {Loc.T("card.damage")} 30", text);
        Assert.Contains(Loc.T("card.resting"), text);
    }

    [Theory]
    [InlineData(Lang.Es, "Arts")]
    [InlineData(Lang.Ja, "アーツ")]
    public void A_panel_uses_the_words_that_are_printed_on_the_card(Lang language, string arts)
    {
        Loc.Use(language, remember: false);
        var stack = new VeskamemStack(PanelTable.Card("qSD01-004"));
        stack.Cards.Add(PanelTable.Card("qSD01-005"));
        var rows = CardInfoDocument.Build(stack.TopDefinition, stack).Rows;
        Assert.Contains(rows, row => row.Text.Contains($">{arts}</color>"));
        Assert.Contains(rows, row => row.Text.Contains("1st <color") && row.Text.Contains("Debut <color"));
    }

    [Theory]
    [InlineData(Lang.Es)]
    [InlineData(Lang.En)]
    [InlineData(Lang.Ja)]
    public void A_card_also_counts_only_as_somebody_who_is_on_a_card(Lang language)
    {
        Loc.Use(language, remember: false);
        var names = CardCatalog.All.Select(CardText.Name).ToHashSet();
        var others = new List<string>();
        foreach (var card in CardCatalog.All.Where(card => !CardCatalog.IsUnofficial(card)))
        {
            var text = new StringBuilder();
            CardPreviewView.AppendAliasesAndWarning(text, card);
            if (text.Length > 0) others.AddRange(text.ToString().TrimEnd()[(Loc.T("card.also_named").Length + 2)..].Split(", "));
        }
        Assert.NotEmpty(others);
        Assert.Empty(others.Except(names));
    }

    [Theory]
    [InlineData(Lang.En, "Nalvinox Zelvanto")]
    [InlineData(Lang.Ja, "ナルヴィノクス・ゼルヴァント")]
    public void A_playmat_bears_its_talents_name_in_the_players_language(Lang language, string title)
    {
        Loc.Use(language, remember: false);
        Assert.Equal(title, new Playmats.Entry("nalvinox_zelvanto", "Nalvinox Zelvanto").Title);
    }

    [Fact]
    public void Every_card_can_be_read_in_every_language()
    {
        foreach (var lang in Enum.GetValues<Lang>())
        {
            Loc.Use(lang, remember: false);
            foreach (var card in CardCatalog.All)
            {
                Assert.NotEmpty(CardPreviewView.BuildInfo(card, null));
                Assert.All(CardInfoDocument.Build(card, null).Rows, row =>
                {
                    Assert.False(row is { Text: "", Symbols.Count: 0 });
                    if (lang == Lang.Ja) Assert.DoesNotContain("Arts", row.Text);
                });
            }
        }
    }
}
