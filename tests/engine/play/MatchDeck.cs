/*
 * Lists by number what a seat brings to a random match: an oshi, at most 50 main cards and 20
 * cheers. The two factories shuffle an array made from the catalogue with the caller's Random, so
 * the caller's seed settles the deck. They only pick numbers; the deck is judged when RandomMatch
 * submits it.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>What a player brings to a match.</summary>
sealed record MatchDeck(string Oshi, IReadOnlyList<string> Main, IReadOnlyList<string> Cheers, IReadOnlyDictionary<string, CardDefinition> Catalogue)
{
    public static MatchDeck Practice { get; } = new("practice-oshi", PracticeSet.Deck, PracticeSet.CheerDeck, PracticeSet.Catalogue);

    /// <summary>Talents and supports of one set, at random, with cheers of every color.</summary>
    public static MatchDeck Of(string set, IReadOnlyDictionary<string, CardDefinition> catalogue, Random chance)
    {
        var cards = catalogue.Values.Where(card => card.CardNumber!.StartsWith(set, StringComparison.Ordinal)).ToArray();
        chance.Shuffle(cards);
        var talents = cards.Where(card => card.CardType == CardType.Veskamem).GroupBy(card => card.Name).ToList();
        List<string> main = [];
        // A few who can start the match, and anybody else.
        foreach (var talent in talents.Where(talent => talent.Any(IsDebut)).Take(2).Union(talents))
            if (main.Count < 36) Add(talent.OrderBy(card => card.BloomLevel));
        // Talents stop being added once 36 cards are in, which leaves room for supports; debuts of
        // the whole catalogue fill what a small set leaves open.
        Add(cards.Where(card => card.CardType == CardType.Support));
        Add(catalogue.Values.Where(IsDebut));

        // With 6 cheers the remainder runs 0 to 5 again and again, so the first two are taken four
        // times and the others three times.
        var cheers = catalogue.Values.Where(card => card.CardType == CardType.Cheer).Select(card => card.CardNumber!).ToList();
        var oshi = cards.First(card => card.CardType == CardType.OshiVeskamem).CardNumber!;
        return new(oshi, main, [.. Enumerable.Range(0, 20).Select(i => cheers[i % cheers.Count])], catalogue);

        // The limit is worked out at each call: with 47 cards in, a debut adds 3 copies instead of
        // 4, and at 50 nothing more is added.
        void Add(IEnumerable<CardDefinition> some) =>
            main.AddRange(some.SelectMany(card => Enumerable.Repeat(card.CardNumber!, IsDebut(card) ? 4 : 2)).Take(50 - main.Count).ToList());
    }

    /// <summary>One card with her talent's line, the supports that she names, and tools, mascots and fans at random.</summary>
    public static MatchDeck Around(CardDefinition star, IReadOnlyDictionary<string, CardDefinition> catalogue, Random chance)
    {
        var cards = catalogue.Values.ToArray();
        chance.Shuffle(cards);
        // False sorts before true, so the star comes first and survives the cuts below, as a
        // member of her level or as the oshi.
        var talent = cards.Where(card => card.Name == star.Name).OrderBy(card => card != star).ToList();
        var line = talent.Where(card => card.CardType == CardType.Veskamem).GroupBy(card => card.BloomLevel).SelectMany(level => level.Take(level.Key == BloomLevel.Debut ? 3 : 1));
        var supports = cards.Where(card => card.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan)
            .OrderBy(card => !Cards.Catalogue.Texts(star).Any(text => text.Contains($"〈{card.Name}〉", StringComparison.Ordinal)));
        var cheer = cards.First(card => card.CardType == CardType.Cheer && card.Color == star.Color);
        // Five cards of the line and another debut take 24 places, leaving 26: six supports four
        // times and a seventh twice.
        return new(
            talent.Concat(cards).First(card => card.CardType == CardType.OshiVeskamem).CardNumber!,
            [.. line.Union(cards.Where(IsDebut).Take(1)).Concat(supports).SelectMany(card => Enumerable.Repeat(card.CardNumber!, 4)).Take(50)],
            [.. Enumerable.Repeat(cheer.CardNumber!, 20)],
            catalogue);
    }

    static bool IsDebut(CardDefinition card) => card is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
}
