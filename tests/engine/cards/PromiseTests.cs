using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Every ability is used once on a table that has all it may ask for, and must do what its text has promised. A fault names the card.</summary>
public sealed partial class PromiseTests : EngineTest
{
    readonly CardEffectRegistry registry = Catalogue.Effects();

    [Fact]
    public void An_ability_that_shows_hidden_cards_says_reveal()
    {
        HashSet<CardInstance> shown = [];
        CardChoice.LookObserver = (_, chosen) => shown.UnionWith(chosen);

        Assert.Empty(Breaking(text => !text.Contains("reveal", StringComparison.OrdinalIgnoreCase), declines: false, table =>
        {
            var seen = shown.Any(card => table.You.Hand.Cards.Contains(card) || table.You.Deck.Cards.Contains(card));
            shown.Clear();
            return seen;
        }));
    }

    [Fact]
    public void An_ability_that_can_be_declined_says_so() =>
        Assert.Empty(Breaking(text => !Offer().IsMatch(text), declines: true, table => table.Offers > 0));

    [Fact]
    public void Up_to_some_cards_may_be_none() =>
        Assert.Empty(Breaking(UpTo().IsMatch, declines: true, table => table.CardQuestions + table.MemberQuestions > 0 && table.Offers == 0));

    [Fact]
    public void Whoever_is_promised_a_card_of_the_archive_chooses_it() =>
        Assert.Empty(Breaking(FromArchive().IsMatch, declines: false, table => table.CardQuestions == 0 && table.HasTakenFromArchive));

    SortedSet<string> Breaking(Func<string, bool> promises, bool declines, Func<Plenty, bool> isBroken)
    {
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var card in Catalogue.Cards.Values.Where(card => Catalogue.Texts(card).Any(promises)))
            for (var number = 0; number < Plenty.Tables; number++)
                for (var (i, count) = (0, 1); i < count; i++)
                {
                    var table = new Plenty(registry, number, declines);
                    var abilities = table.Abilities(card);
                    if ((count = abilities.Count) == 0) break;
                    var text = TextOf(card, abilities[i]);
                    if (!promises(text)) continue;
                    table.Use(abilities[i]);
                    if (isBroken(table)) faults.Add($"{card}: {text}");
                }
        return faults;
    }

    static string TextOf(CardDefinition card, IAbility ability) =>
        (ability is IArtsEffect art
            ? card.Arts.FirstOrDefault(printed => EffectiveStats.SameArt(printed.Name, art.ArtName))?.Text
            : card.Skills.FirstOrDefault(skill => Pairing.Meet(skill.Name ?? "", ability))?.Text)
        ?? string.Join(' ', Catalogue.Texts(card));

    /// <summary>Whoever searches a deck may always say that nothing was found.</summary>
    [GeneratedRegex(@"\bmay\b|\bup to\b|any number|\bor archive\b|from your (cheer )?deck|search your|[0-9] (or|to) [0-9]|rock-paper|^(\[[^\]]+\] )?Usable when", RegexOptions.IgnoreCase)]
    private static partial Regex Offer();

    /// <summary>Where nobody chooses, the text says "archived first" or "lowest".</summary>
    [GeneratedRegex(@"\b[0-9]+ [^.:]*(?<!first )from your (opponent's )?archive")]
    private static partial Regex FromArchive();

    [GeneratedRegex("(^|[^,] )[Uu]p to [0-9]+ [a-z〈]")]
    private static partial Regex UpTo();
}
