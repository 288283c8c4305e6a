/*
 * Builds two decks from fixed plans, with a new SavedDeck for each call. Assemble adds the plan's
 * core cards first, then lets Fill top up the main deck from one pool after another, and deals out
 * the cheers last. The local Add enforces the deck size and the copy limit for every main deck
 * card, so the order of these steps decides which cards get the slots. The result depends on the
 * catalogue: core cards that it lacks are skipped, and too few suitable cards leave the deck
 * short.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

/// <summary>Two decks around cards whose effects are worth trying, filled up from a few sets.</summary>
public static class TestDecks
{
    const int MinDebuts = 16;
    const int MaxCopies = DeckValidation.MaxCopiesPerCardNumber;

    /// <summary>
    /// The core asks for 25 of the 50 slots, that of plan b for 36; Fill has to find the rest.
    /// </summary>
    static readonly Plan a = new("a", "qBP03-004", ["qBP03", "qSD12"], [CardColor.Blue, CardColor.Red, CardColor.Purple], "#Advent",
    [
        new("qBP03-038", 3, "Bloom: buscar en el mazo"),
        new("qBP03-039", 2, "Gift: volver sin descansar"),
        new("qBP03-050", 3, "Arts: enviar un cheer"),
        new("qBP03-037", 4, "Arts: coste rebajado"),
        new("qBP03-040", 4, "Debut sin efecto"),
        new("qBP03-042", 3, "Bloom: daño especial"),
        new("qBP03-043", 2, "Arts: mover un cheer"),
        new("qSD12-014", 3, "Collab: devolver un Debut"),
        new("qSD12-013", 1, "Collab: devolver un Debut"),
    ]);

    /// <summary>
    /// Without a tag, Suits goes by colour alone.
    /// </summary>
    static readonly Plan b = new("b", "qSD01-002", ["qSD01", "qBP01"], [CardColor.White, CardColor.Green, CardColor.Red], null,
    [
        new("qSD01-013", 3, "Arts: dado par o impar"),
        new("qSD01-015", 2, "Collab: según el Center"),
        new("qSD01-007", 3, "Collab: cambiar con veska Power"),
        new("qSD01-018", 2, "Support: objeto"),
        new("qSD01-004", 4, "Collab: Arts+20"),
        new("qSD01-009", 4, "Collab: dado y cheer"),
        new("qSD01-005", 3, "Dos Arts"),
        new("qSD01-010", 3, "Dos Arts"),
        new("qSD01-011", 2, "Arts: dado y daño"),
        new("qBP03-025", 3, "Debut sin efecto"),
        new("qBP03-029", 3, "Bloom: buscar un fan"),
        new("qBP03-107", 4, "Support: fan"),
    ]);

    public static SavedDeck BuildA() => Assemble(a);

    public static SavedDeck BuildB() => Assemble(b);

    static SavedDeck Assemble(Plan plan)
    {
        // Gives "test-a" for plan a, the same Id as its preset has in StarterDecks.
        var deck = new SavedDeck { Id = "test-" + plan.Name, Name = plan.Name, OshiCardNumber = plan.Oshi };
        foreach (var core in plan.Core)
            if (CardCatalog.ByNumber(core.CardNumber) is not null)
                for (var i = 0; i < core.Copies; i++) Add(core.CardNumber);

        List<CardDefinition> debuts = [], others = [];
        foreach (var card in plan.Sets.SelectMany(CardCatalog.OfSet))
            if (card.CardType is CardType.Veskamem or CardType.Support && plan.Suits(card)) (IsDebut(card) ? debuts : others).Add(card);

        // Debuts go first so that other cards can't take their slots. Those of the core count as
        // well: if it brought 12, this would add 4 more.
        Fill(debuts, () => deck.Cards.Count(number => IsDebut(CardCatalog.ByNumber(number))) >= MinDebuts);
        Fill(others);
        // Adds something only when the other cards ran out before 50, and may then go beyond
        // MinDebuts.
        Fill(debuts);
        // The last resort is the whole catalogue, where Support cards of any colour are let in.
        Fill([.. CardCatalog.OfType(CardType.Veskamem).Where(plan.Suits), .. CardCatalog.OfType(CardType.Support)]);

        var cheers = plan.Cheers.Select(color => CardCatalog.OfType(CardType.Cheer).Find(cheer => cheer.Color == color)?.CardNumber).OfType<string>().ToList();
        // Deals the colours in turn: with three of them, the 20 cheers split into 7, 7 and 6. The
        // check on the count also keeps the remainder from dividing by zero.
        for (var i = 0; i < SavedDeck.CheerDeckSize && cheers.Count > 0; i++) deck.CheerCards.Add(cheers[i % cheers.Count]);
        return deck;

        bool Add(string number)
        {
            if (deck.Cards.Count >= SavedDeck.MainDeckSize || deck.CopiesOf(number) >= MaxCopies) return false;
            deck.Cards.Add(number);
            return true;
        }

        void Fill(List<CardDefinition> pool, Func<bool>? enough = null)
        {
            // Takes each card up to its copy limit before the next one. Without enough the call
            // gives null, which isn't true, so only a refusal by Add ends the inner loop.
            foreach (var card in pool)
                while (enough?.Invoke() != true && Add(card.CardNumber!)) { }
        }
    }

    /// <summary>
    /// Null gives false, so a number that the catalogue lacks doesn't count as a Debut.
    /// </summary>
    static bool IsDebut(CardDefinition? card) => card is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };

    /// <summary>A card that such a deck is about.</summary>
    public sealed record Core(string CardNumber, int Copies, string Tests);

    sealed record Plan(string Name, string Oshi, string[] Sets, CardColor[] Cheers, string? Tag, Core[] Core)
    {
        /// <summary>The deck's cheers can pay for the card, and it belongs to the deck's company.</summary>
        public bool Suits(CardDefinition card) =>
            (card.Color is not { } color || Cheers.Contains(color))
            && (Tag is null || card.CardType != CardType.Veskamem || card.Tags.Contains(Tag));
    }
}
