using VeskaTcg.Engine.Network.Setup;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

// Decks from before a rule, and what a hand or a fault has done to the file.
public static partial class DeckStorage
{
    /// <summary>Brings decks with too many copies of a card back within the rules; says how many there were.</summary>
    public static int FixCopyLimits(IEnumerable<SavedDeck?> decks)
    {
        // Without a catalogue no card can say that it may be there any number of times.
        if (CardCatalog.All.Count == 0) return 0;
        var broken = decks.OfType<SavedDeck>().Where(HasTooManyCopies).ToList();
        foreach (var deck in broken)
            if (DeckRecipes.All.FirstOrDefault(recipe => DeckRecipes.IdPrefix + recipe.Id == deck.Id) is { } recipe) Restore(deck, recipe.Build());
            else Trim(deck);
        return broken.Count;
    }

    static bool HasTooManyCopies(SavedDeck deck) =>
        deck.Cards.GroupBy(static card => card).Any(static copies => copies.Count() > DeckValidation.MaxCopiesPerCardNumber && IsLimited(copies.Key));

    static bool IsLimited(string cardNumber) => CardCatalog.ByNumber(cardNumber) is not { } card || DeckValidation.CopyLimitApplies(card);

    static void Restore(SavedDeck deck, SavedDeck original)
    {
        (deck.Cards, deck.CheerCards) = (original.Cards, original.CheerCards);
        if (deck.Arts is not { Count: > 0 } && original.Arts is { Count: > 0 }) deck.Arts = original.Arts;
        Log.Info($"[DeckStorage] {deck.Name}: rehecho con la receta (mas de 4 copias).");
    }

    static void Trim(SavedDeck deck)
    {
        var copies = new Dictionary<string, int>();
        deck.Cards = deck.Cards.FindAll(card =>
        {
            if (copies.GetValueOrDefault(card) >= DeckValidation.MaxCopiesPerCardNumber && IsLimited(card)) return false;
            copies[card] = copies.GetValueOrDefault(card) + 1;
            return true;
        });
        Log.Info($"[DeckStorage] {deck.Name}: recortado a 4 copias, queda con {deck.Cards.Count} cartas.");
    }

    /// <summary>A deck whose lists are all there, with no gaps in them.</summary>
    static void FillGaps(SavedDeck deck)
    {
        deck.Cards = [.. deck.Cards?.Where(static card => card is not null) ?? []];
        deck.CheerCards = [.. deck.CheerCards?.Where(static card => card is not null) ?? []];
        deck.Arts?.RemoveAll(static pick => pick is null);
    }
}
