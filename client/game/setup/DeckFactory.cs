/*
 * Puts together an oshi, a main deck and a cheer deck from the card catalog, preferring one set
 * and widening to all cards where it falls short. Build picks the oshi at random, then calls Fill
 * repeatedly on one list with one table of copy counts, so that each call tops up what the last
 * one left. Only the oshi depends on the generator; the rest follows catalog order.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Game;

/// <summary>Makes up a deck that the rules allow, for a seat that comes without one.</summary>
public static class DeckFactory
{
    /// <summary>
    /// Debuts get the first 25 places, so that the other cards can't crowd them out.
    /// </summary>
    const int DebutsFirst = 25;
    const int MaxCopies = DeckValidation.MaxCopiesPerCardNumber;

    /// <summary>Takes one number from the generator: the same seed makes the same deck. None when the cards don't suffice.</summary>
    public static Deck? Build(string? setPrefix, SubtractiveRandom rng)
    {
        CardCatalog.EnsureLoaded();
        var oshis = Pool(CardType.OshiVeskamem, setPrefix);
        if (oshis.Count == 0) return null;
        var deck = new Deck { OshiCardNumber = oshis[rng.Next(oshis.Count)].CardNumber! };

        var copies = new Dictionary<string, int>();
        var (debuts, others) = MainCards(setPrefix);
        Fill(deck.Cards, copies, debuts, DebutsFirst, MaxCopies);
        Fill(deck.Cards, copies, others, SavedDeck.MainDeckSize, MaxCopies);
        // Debuts come round again only for places that the others couldn't fill; the shared counts
        // still hold each number to MaxCopies.
        Fill(deck.Cards, copies, debuts, SavedDeck.MainDeckSize, MaxCopies);
        if (deck.Cards.Count < SavedDeck.MainDeckSize)
        {
            (debuts, others) = MainCards(null);
            Fill(deck.Cards, copies, debuts, SavedDeck.MainDeckSize, MaxCopies);
            Fill(deck.Cards, copies, others, SavedDeck.MainDeckSize, MaxCopies);
        }

        var cheers = Pool(CardType.Cheer, setPrefix).FindAll(IsCommonCheer);
        // Pool itself falls back when the set has no cheers at all; this catches a set whose
        // cheers are all of other colors.
        if (cheers.Count == 0) cheers = Pool(CardType.Cheer, null).FindAll(IsCommonCheer);
        // With maxCopies as large as the deck, even a single cheer card can fill it.
        Fill(deck.CheerCards, [], cheers, SavedDeck.CheerDeckSize, SavedDeck.CheerDeckSize);
        return deck.Cards.Count == SavedDeck.MainDeckSize && deck.CheerCards.Count == SavedDeck.CheerDeckSize ? deck : null;
    }

    /// <summary>The cards of a set; all cards when the set has none of the type.</summary>
    public static List<CardDefinition> Pool(CardType type, string? setPrefix)
    {
        var all = CardCatalog.OfType(type);
        if (string.IsNullOrEmpty(setPrefix)) return all;
        var set = all.FindAll(card => card.CardNumber?.StartsWith(setPrefix, StringComparison.Ordinal) == true);
        return set.Count > 0 ? set : all;
    }

    public static void Split(IEnumerable<CardDefinition> source, List<CardDefinition> debuts, List<CardDefinition> others)
    {
        foreach (var card in source) (card.BloomLevel == BloomLevel.Debut ? debuts : others).Add(card);
    }

    /// <summary>Goes through the pool again and again, one copy of each card at a time.</summary>
    public static void Fill(List<string> target, Dictionary<string, int> copies, IReadOnlyList<CardDefinition> pool, int limit, int maxCopies)
    {
        // The limit is the size the target may reach, not how many to add. Ten different debuts, a
        // limit of 25 and at least three copies allowed give 10, 20, then 25 cards: five numbers
        // three times, five twice.
        for (var pass = 0; pass < maxCopies; pass++)
        {
            var before = target.Count;
            foreach (var card in pool)
            {
                var number = card.CardNumber!;
                if (target.Count >= limit || copies.GetValueOrDefault(number) >= maxCopies) continue;
                target.Add(number);
                copies[number] = copies.GetValueOrDefault(number) + 1;
            }
            if (target.Count == before || target.Count >= limit) return;
        }
    }

    static (List<CardDefinition> Debuts, List<CardDefinition> Others) MainCards(string? setPrefix)
    {
        List<CardDefinition> debuts = [], others = [];
        Split(Pool(CardType.Veskamem, setPrefix), debuts, others);
        // Supports stand behind the members, so each pass offers them only the places that the
        // members left.
        others.AddRange(Pool(CardType.Support, setPrefix));
        return (debuts, others);
    }

    static bool IsCommonCheer(CardDefinition card) => card.Color is CardColor.White or CardColor.Green;

    /// <summary>Card numbers, one entry a copy.</summary>
    public sealed class Deck
    {
        public string OshiCardNumber { get; init; } = "";
        public List<string> Cards { get; } = [];
        public List<string> CheerCards { get; } = [];
    }
}
