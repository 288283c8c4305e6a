using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>What every card class and its printed row must agree on. A fault names the card.</summary>
public sealed partial class CardContractTests : EngineTest
{
    static readonly string[] OshiSkills = ["oshi_skill", "sp_oshi_skill"];

    readonly Board board = Board.With();
    readonly CardEffectRegistry registry = Catalogue.Effects();

    [Fact]
    public void Every_card_class_has_its_row_and_no_number_two_classes()
    {
        var numbers = typeof(ICardEffect).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && typeof(ICardEffect).IsAssignableFrom(type) && type != typeof(DefaultVanillaEffect))
            .Select(type => ((ICardEffect)Activator.CreateInstance(type)!).CardNumber)
            .ToList();

        Assert.Empty(numbers.Except(Catalogue.Cards.Keys));
        Assert.Equal(numbers.Count, registry.CustomEffectCount);
    }

    [Fact]
    public void Every_art_that_a_class_names_is_printed_on_its_card() =>
        Assert.Empty(
            from card in Written(CardType.Veskamem)
            from ability in OnStage(card)
            let art = (ability as IArtsEffect)?.ArtName ?? (ability as IArtsRule)?.ArtName ?? (ability as IArtsBonusFor)?.ArtName
            where art is not null && !card.Arts.Any(printed => EffectiveStats.SameArt(printed.Name, art))
            select $"{card.CardNumber}: no art \"{art}\"");

    [Fact]
    public void Every_oshi_skill_finds_its_ability_or_is_a_reaction() =>
        Assert.Empty(
            from card in Written(CardType.OshiVeskamem)
            let abilities = AsOshi(card)
            from skill in card.Skills
            where OshiSkills.Contains(skill.Kind) && !Reaction().IsMatch(skill.Text ?? "")
            where abilities.OfType<IActivatedAbility>().Count(ability => Pairing.Meet(skill.Name!, ability)) != 1
            select $"{card.CardNumber}: \"{skill.Name}\"");

    [Fact]
    public void Every_name_and_tag_that_a_card_asks_for_is_on_some_card()
    {
        var cards = Catalogue.Cards.Values.ToList();

        Assert.Empty(
            from file in Directory.EnumerateFiles(Path.Combine(EngineFolder(), "cards"), "*.cs", SearchOption.AllDirectories)
            from Match asked in Question().Matches(File.ReadAllText(file))
            let text = asked.Groups["text"].Value
            where !cards.Exists(card => asked.Groups["tag"].Success ? Effects.HasTag(card, text) : CardNames.Is(card, text))
            select $"{Path.GetFileNameWithoutExtension(file)}: {text}");
    }

    IEnumerable<CardDefinition> Written(CardType type) =>
        Catalogue.Cards.Values.Where(card => card.CardType == type && registry.HasCustomEffect(card.CardNumber!));

    /// <summary>What the card can do in any position of the stage.</summary>
    List<IAbility> OnStage(CardDefinition printed)
    {
        var stage = board.You.Stage;
        var card = board.You.Owns(printed);
        var member = new VeskamemStack(card);
        var center = stage.Center;
        stage.Center = member;
        var abilities = registry.AbilitiesOf(card, board.State).ToList();
        stage.Center = center;
        stage.Collab = member;
        abilities.AddRange(registry.AbilitiesOf(card, board.State));
        stage.Collab = null;
        return abilities;
    }

    List<IAbility> AsOshi(CardDefinition printed)
    {
        board.You.Oshi = board.You.Owns(printed);
        return registry.AbilitiesOf(board.You.Oshi, board.State).ToList();
    }

    static string EngineFolder([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../../engine"));

    /// <summary>How the rules know a skill that answers something; one box may stand before it.</summary>
    [GeneratedRegex(@"^(\[[^\]]+\] )?Usable when ")]
    private static partial Regex Reaction();

    /// <summary>The last text in a call that asks for a name or a tag.</summary>
    [GeneratedRegex("""(?:(?<tag>HasTag|Count\.Names|InTheirColor)|\b(?:YourOshi|Host)?Is|\w+Named)\([^;"()]*"(?<text>[^"]+)"\)""")]
    private static partial Regex Question();
}
