/*
 * Defines the practice cards in code and derives from them the 50 main cards and 20 cheers that
 * MatchDeck.Practice uses. The effects live in PracticeMember, PracticeSupport and PracticeOshi
 * and are tied to these definitions by card number, and some abilities also by the printed name of
 * the art or skill, so both sides must change together.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>A small set of cards, one of each kind, with which whole matches can be played.</summary>
static class PracticeSet
{
    /// <summary>
    /// Must stay above the catalogue: static initializers run from top to bottom, and building the
    /// cards reads these names.
    /// </summary>
    static readonly string[] Names = ["Ari", "Bel", "Cia"];

    /// <summary>
    /// Two cards with the same number would make ToDictionary throw, and the class could not be
    /// used at all.
    /// </summary>
    public static IReadOnlyDictionary<string, CardDefinition> Catalogue { get; } = Cards().ToDictionary(card => card.CardNumber!);

    /// <summary>
    /// Three names at three levels, four copies each, make 36; three supports four times and the
    /// fan twice add 14, which gives 50.
    /// </summary>
    public static IReadOnlyList<string> Deck { get; } =
    [
        .. Catalogue.Values.Where(card => card.CardType == CardType.Veskamem).SelectMany(card => Enumerable.Repeat(card.CardNumber!, 4)),
        .. new[] { "practice-item", "practice-event", "practice-tool", "practice-fan" }.SelectMany(number => Enumerable.Repeat(number, number == "practice-fan" ? 2 : 4)),
    ];

    public static IReadOnlyList<string> CheerDeck { get; } = [.. Enumerable.Repeat("practice-red", 10), .. Enumerable.Repeat("practice-blue", 10)];

    static IEnumerable<CardDefinition> Cards()
    {
        yield return new()
        {
            CardNumber = "practice-oshi",
            Name = "Ari",
            CardType = CardType.OshiVeskamem,
            Life = 5,
            Color = CardColor.Red,
            Skills = [new() { Kind = "oshi_skill", Name = "Cheer Up", Cost = "-2" }],
        };
        // Ari and Cia, at 0 and 2, are red and Bel, at 1, is blue, so both halves of the cheer
        // deck find a use.
        foreach (var (name, i) in Names.Select((name, i) => (name, i)))
            for (var level = BloomLevel.Debut; level <= BloomLevel.Second; level++)
                yield return Member(name, $"practice-{name}{(int)level}", level, i % 2 == 0 ? CardColor.Red : CardColor.Blue);
        yield return Support("practice-item", "Tea", SupportSubtype.Item);
        yield return Support("practice-event", "Party", SupportSubtype.Event);
        yield return Support("practice-tool", "Microphone", SupportSubtype.Tool);
        yield return Support("practice-fan", "Fan", SupportSubtype.Fan);
        yield return new() { CardNumber = "practice-red", Name = "Red Cheer", CardType = CardType.Cheer, Color = CardColor.Red };
        yield return new() { CardNumber = "practice-blue", Name = "Blue Cheer", CardType = CardType.Cheer, Color = CardColor.Blue };
    }

    /// <summary>
    /// Strength grows with the number of the level: at level 1 she has 100 HP and arts of 20 and
    /// 50, at level 2 she has 150 HP and arts of 40 and 100.
    /// </summary>
    static CardDefinition Member(string name, string number, BloomLevel level, CardColor color) => new()
    {
        CardNumber = number,
        Name = name,
        CardType = CardType.Veskamem,
        BloomLevel = level,
        Color = color,
        Hp = 50 + 50 * (int)level,
        BatonPassCost = [CardColor.Colorless],
        Tags = ["#Practice"],
        Skills = [new() { Kind = "bloom effect", Name = "Growing Up" }],
        Arts =
        [
            new() { Name = "Hello", Damage = 20 * (int)level, CostSymbols = [CardColor.Colorless] },
            new() { Name = "Big Song", Damage = 50 * (int)level, CostSymbols = [color, CardColor.Colorless] },
        ],
    };

    static CardDefinition Support(string number, string name, SupportSubtype subtype) =>
        new() { CardNumber = number, Name = name, CardType = CardType.Support, SupportSubtype = subtype, IsLimited = subtype == SupportSubtype.Event };
}
