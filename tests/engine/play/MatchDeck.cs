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
        Add(cards.Where(card => card.CardType == CardType.Support));
        Add(catalogue.Values.Where(IsDebut));

        var cheers = catalogue.Values.Where(card => card.CardType == CardType.Cheer).Select(card => card.CardNumber!).ToList();
        var oshi = cards.First(card => card.CardType == CardType.OshiVeskamem).CardNumber!;
        return new(oshi, main, [.. Enumerable.Range(0, 20).Select(i => cheers[i % cheers.Count])], catalogue);

        void Add(IEnumerable<CardDefinition> some) =>
            main.AddRange(some.SelectMany(card => Enumerable.Repeat(card.CardNumber!, IsDebut(card) ? 4 : 2)).Take(50 - main.Count).ToList());
    }

    static bool IsDebut(CardDefinition card) => card is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
}
