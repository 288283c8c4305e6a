/*
 * Compares three accounts of the cards: the classes found by reflection or through the registry,
 * the printed rows of the catalogue, and the source text of the card classes. Most tests are one
 * query that selects a line for each fault and must come out empty, so a failure lists the faults
 * together. Abilities depend on where a card stands, so InFront and AsOshi first put it on the
 * shared board and then ask the registry. That makes the order of evaluation matter: a later card
 * takes the place of an earlier one.
 */
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>What every card class and its printed row must agree on. A fault names the card.</summary>
public sealed partial class CardContractTests : EngineTest
{
    // Her members are two sisters, each with a name of her own.
    const string TwinsOshi = "AMRISEL";

    /// <summary>
    /// Skills of another kind are passed over when abilities are matched to skills.
    /// </summary>
    static readonly string[] OshiSkills = ["oshi_skill", "sp_oshi_skill"];

    /// <summary>
    /// xUnit creates the class anew for each test, so tests do not share this board, but the cards
    /// within one test do.
    /// </summary>
    readonly Board board = Board.With();
    readonly CardEffectRegistry registry = Catalogue.Effects();

    [Fact]
    public void Every_card_class_has_its_row_and_no_number_two_classes()
    {
        // Each class is created through its parameterless constructor just to read its number, so
        // a card class without one makes this throw.
        var numbers = typeof(ICardEffect).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && typeof(ICardEffect).IsAssignableFrom(type) && type != typeof(DefaultVanillaEffect))
            .Select(type => ((ICardEffect)Activator.CreateInstance(type)!).CardNumber)
            .ToList();

        Assert.Empty(numbers.Except(Catalogue.Cards.Keys));
        // Except ignores duplicates, so the check above cannot see a number used twice. Here it
        // counts twice in the list and is compared with the registry's own count.
        Assert.Equal(numbers.Count, registry.CustomEffectCount);
    }

    /// <summary>
    /// An ability can name an art in three roles: as its effect, as a rule for it or as a bonus for
    /// it. The first name that is not null is looked up on the card, and abilities without one are
    /// skipped.
    /// </summary>
    [Fact]
    public void Every_art_that_a_class_names_is_printed_on_its_card() =>
        Assert.Empty(
            from card in Written(CardType.Veskamem)
            from ability in InFront(card).SelectMany(place => place.Abilities)
            let art = (ability as IArtsEffect)?.ArtName ?? (ability as IArtsRule)?.ArtName ?? (ability as IArtsBonusFor)?.ArtName
            where art is not null && !card.Arts.Any(printed => EffectiveStats.SameArt(printed.Name, art))
            select $"{card.CardNumber}: no art \"{art}\"");

    /// <summary>
    /// Exactly one activated ability must meet the skill: none means that the skill does nothing
    /// when used, and two leave open which one is meant. Texts that Reaction matches are left out.
    /// </summary>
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

        // The function called decides the check: a text in HasTag(card, "…") must be a tag of some
        // card, while one in Is(card, "…") must be a name. This reads source files, so the source
        // tree has to be there when the test runs.
        Assert.Empty(
            from file in Directory.EnumerateFiles(Path.Combine(EngineFolder(), "cards"), "*.cs", SearchOption.AllDirectories)
            from Match asked in Question().Matches(File.ReadAllText(file))
            let text = asked.Groups["text"].Value
            where !cards.Exists(card => asked.Groups["tag"].Success ? Effects.HasTag(card, text) : CardNames.Is(card, text))
            select $"{Path.GetFileNameWithoutExtension(file)}: {text}");
    }

    [Fact]
    public void Every_1st_and_2nd_can_be_bloomed_into()
    {
        var reached = Members.Where(card => card.BloomLevel is BloomLevel.Debut or BloomLevel.Spot).ToList();
        // First has to come before Second, because a Second may bloom from a First that this loop
        // has just added. ToList finishes the search before AddRange changes the list that the
        // search reads.
        foreach (var level in new[] { BloomLevel.First, BloomLevel.Second })
            reached.AddRange(Members.Where(card => card.BloomLevel == level && reached.Exists(under => Blooms(under, card))).ToList());

        Assert.Empty(Members.Except(reached));

        bool Blooms(CardDefinition under, CardDefinition card) => BloomRules.CanBloomWith(board.You, new(board.You.Owns(under)), card, again: false);
    }

    /// <summary>
    /// Each of the three levels is looked for separately, so an oshi who lacks two of them gives
    /// two lines. Spot members do not count towards the line.
    /// </summary>
    [Fact]
    public void Every_oshi_has_a_line_of_members() =>
        Assert.Empty(
            from oshi in Catalogue.Cards.Values
            where oshi.CardType == CardType.OshiVeskamem && oshi.Name != TwinsOshi
            from level in new[] { BloomLevel.Debut, BloomLevel.First, BloomLevel.Second }
            where !Members.Any(card => card.BloomLevel == level && CardNames.ShareName(card, oshi))
            select $"{oshi}: no {level}");

    [Fact]
    public void Every_number_of_cards_that_a_text_asks_for_fits_into_a_legal_deck()
    {
        var thresholds = Printed().SelectMany(line => Threshold().Matches(line.Text), (line, asked) => (line.Card, Asked: asked)).ToList();

        // Guards the pattern itself: if Threshold stopped matching the wording of the texts, the
        // list would be empty and the check below would pass without testing anything.
        Assert.True(thresholds.Count > 30);
        // The most a deck can hold is summed over the matching card numbers. Two ordinary numbers
        // give twice MaxCopiesPerCardNumber, while a debut allowed in any number counts as a whole
        // deck.
        Assert.Empty(
            from threshold in thresholds
            let asked = threshold.Asked.Groups
            let most = Catalogue.Cards.Values.Where(card => card.CardType is CardType.Veskamem or CardType.Support && IsMeant(card, asked))
                .Sum(card => DeckValidation.IsDebutWithAnyNumber(card) ? DeckValidation.DeckSize : DeckValidation.MaxCopiesPerCardNumber)
            where most < int.Parse(asked["count"].Value, CultureInfo.InvariantCulture)
            select $"{threshold.Card}: {threshold.Asked}, but a deck holds {most}");

        // The tag group runs on to the next comma, colon or full stop, so "#A on your stage" is
        // compared by its beginning with the card's tag "#A". The kind "card" admits both types,
        // "veskamem" admits members, and another word, such as "fan", admits supports.
        static bool IsMeant(CardDefinition card, GroupCollection asked) => asked["name"].Success
            ? CardNames.Is(card, asked["name"].Value)
            : card.Tags.Any(tag => asked["tag"].Value.StartsWith(tag, StringComparison.Ordinal))
                && (asked["kind"].Value is "card" or "cards" || asked["kind"].Value == "veskamem" == (card.CardType == CardType.Veskamem));
    }

    [Fact]
    public void Every_name_in_a_text_is_spelled_as_some_card_prints_it()
    {
        // The set compares whole strings, so a different capital or space in a text already counts
        // as a fault.
        var names = Catalogue.Cards.Values.Select(card => card.Name).ToHashSet();

        Assert.Empty(
            from line in Printed()
            from Match name in Name().Matches(line.Text)
            where !names.Contains(name.Groups[1].Value)
            select $"{line.Card}: {name}");
    }

    /// <summary>The rules leave a member's own bonuses out of an art that has an effect, so that effect must add them.</summary>
    [Fact]
    public void A_bonus_that_the_board_shows_on_a_member_is_added_by_each_of_her_arts() =>
        Assert.Empty(
            from card in Written(CardType.Veskamem)
            from place in InFront(card)
            from bonus in place.Abilities.OfType<HostBonus>()
            where Overrides(bonus, "get_Damage", typeof(HostBonus)) && (bool)Method(bonus, "Reaches").Invoke(bonus, [place.Member])!
            from art in place.Abilities.OfType<IArtsEffect>()
            where bonus is not IArtsBonusFor only || EffectiveStats.SameArt(only.ArtName, art.ArtName)
            // The one art class that all of the newest members share knows nothing of gifts.
            where !Overrides(art, nameof(art.KnownBonus), typeof(ArtsEffect)) || art.GetType().DeclaringType is { IsAbstract: true }
            select $"{card.CardNumber}: \"{art.ArtName}\" drops {bonus.GetType().Name}");

    /// <summary>What is kept anywhere else is not taken back when an effect runs again, and is shared between matches.</summary>
    [Fact]
    public void A_card_remembers_nothing_outside_the_match() =>
        Assert.Empty(
            from type in typeof(ICardEffect).Assembly.GetTypes()
            where type.Namespace?.StartsWith("VeskaTcg.Engine.Cards.q", StringComparison.Ordinal) == true && !type.Name.StartsWith('<')
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            where field.IsStatic || typeof(ICardEffect).IsAssignableFrom(type)
            where !field.IsLiteral && !(field is { IsStatic: true, IsInitOnly: true } && field.GetValue(null) is IEnumerable<string> or CardColor[])
            select $"{type.Name}.{field.Name}");

    static IEnumerable<CardDefinition> Members => Catalogue.Cards.Values.Where(card => card.CardType == CardType.Veskamem);

    static IEnumerable<(string? Card, string Text)> Printed() =>
        from card in Catalogue.Cards.Values
        from text in Catalogue.Texts(card)
        select (card.CardNumber, text);

    /// <summary>
    /// Finds methods that are not public too, such as Reaches. The name must belong to a single
    /// overload, since GetMethod throws when it cannot choose, and a missing method gives null, on
    /// which the callers fail.
    /// </summary>
    static MethodInfo Method(object ability, string name) =>
        ability.GetType().GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!;

    /// <summary>
    /// Reflection reports the class that last overrode the method, so any answer other than the
    /// base type means an override. A property is asked for by its getter, as in "get_Damage".
    /// </summary>
    static bool Overrides(object ability, string method, Type basis) => Method(ability, method).DeclaringType != basis;

    IEnumerable<CardDefinition> Written(CardType type) =>
        Catalogue.Cards.Values.Where(card => card.CardType == type && registry.HasCustomEffect(card.CardNumber!));

    /// <summary>What the card can do as the center and as the collab; she stands there until the next place is asked for.</summary>
    IEnumerable<(VeskamemStack Member, List<IAbility> Abilities)> InFront(CardDefinition printed)
    {
        var stage = board.You.Stage;
        var card = board.You.Owns(printed);
        // The board's own center is kept aside, to be put back when the member moves to the collab
        // place.
        var (member, center) = (new VeskamemStack(card), stage.Center);
        stage.Center = member;
        // The abilities are copied into a list while she still stands in the center. The code
        // below runs only when the caller asks for the next place, so a caller has to finish with
        // this one first.
        yield return (member, [.. registry.AbilitiesOf(card, board.State)]);
        (stage.Center, stage.Collab) = (center, member);
        yield return (member, [.. registry.AbilitiesOf(card, board.State)]);
        // Reached only by a caller who goes through both places; stopping earlier leaves the card
        // on the board.
        stage.Collab = null;
    }

    List<IAbility> AsOshi(CardDefinition printed)
    {
        // She stays the board's oshi until the next call replaces her.
        board.You.Oshi = board.You.Owns(printed);
        return registry.AbilitiesOf(board.You.Oshi, board.State).ToList();
    }

    /// <summary>
    /// The compiler fills in the path of this source file. The first ".." removes the file name and
    /// the next three climb out of cards, engine and tests, which leads to the engine folder beside
    /// tests.
    /// </summary>
    static string EngineFolder([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../../engine"));

    /// <summary>How the rules know a skill that answers something; one box may stand before it.</summary>
    [GeneratedRegex(@"^(\[[^\]]+\] )?Usable when ")]
    private static partial Regex Reaction();

    /// <summary>The last text in a call that asks for a name or a tag.</summary>
    [GeneratedRegex("""(?:(?<tag>HasTag|Count\.Names|InTheirColor)|\b(?:YourOshi|Host)?Is|\w+Named)\([^;"()]*"(?<text>[^"]+)"\)""")]
    private static partial Regex Question();

    /// <summary>
    /// "3 or more Debut veskamem with #A" gives count 3, kind "veskamem" and tag "#A"; "less than 2
    /// 〈Ida〉" gives count 2 and the name "Ida".
    /// </summary>
    [GeneratedRegex("(?:(?<count>[0-9]+)(?: or more)?|less than (?<count>[0-9]+)) (?:〈(?<name>[^〉]+)〉|(?:[A-Za-z0-9]+ )?(?<kind>[a-z]+) with (?<tag>#[^,.:]+))")]
    private static partial Regex Threshold();

    [GeneratedRegex("〈([^〉]+)〉")]
    private static partial Regex Name();
}
