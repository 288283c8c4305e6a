/*
 * Checks a deck list against a catalogue in a fixed order: Oshi, main deck, copy limit, cheer
 * deck. The first rule that fails ends the check and supplies the message. Whether the copy limit
 * binds a card is left to CopyLimitApplies, whose answer turns on a static switch shared by all
 * validations. GameSetup.SubmitDeck needs the null result before it looks the same numbers up
 * without a check of its own.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Network.Setup;

/// <summary>Says whether a deck may be played, and if not, why.</summary>
public static class DeckValidation
{
    public const int DeckSize = 50;
    public const int CheerDeckSize = 20;
    public const int MaxCopiesPerCardNumber = 4;

    /// <summary>On: only cards whose text allows any number are exempt from the limit. Off: plain Debut members are, too.</summary>
    public static bool HouseRuleFourCopies { get; set; } = true;

    /// <summary>Null for a legal deck, otherwise the first problem in words for the player.</summary>
    public static string? Validate(
        string oshiCardNumber, IReadOnlyList<string> deckCardNumbers, IReadOnlyList<string> cheerDeckCardNumbers,
        IReadOnlyDictionary<string, CardDefinition> catalogue)
    {
        if (!catalogue.TryGetValue(oshiCardNumber, out var oshi)) return $"Unknown card_number for Oshi: {oshiCardNumber}";
        if (oshi.CardType != CardType.OshiVeskamem) return $"{oshiCardNumber} is not an Oshi veskamem card.";

        if (deckCardNumbers.Count != DeckSize) return $"Deck must contain exactly {DeckSize} cards (has {deckCardNumbers.Count}).";
        foreach (var number in deckCardNumbers)
        {
            if (!catalogue.TryGetValue(number, out var card)) return $"Unknown card_number in deck: {number}";
            if (card.CardType is CardType.OshiVeskamem or CardType.Cheer) return $"{number} ({card.CardType}) cannot be included in the deck.";
        }
        if (FindCopyLimitViolation(deckCardNumbers, MaxCopiesPerCardNumber, catalogue) is { } tooMany)
            return $"Deck has more than {MaxCopiesPerCardNumber} copies of {tooMany}.";

        if (cheerDeckCardNumbers.Count != CheerDeckSize)
            return $"Cheer deck must contain exactly {CheerDeckSize} cards (has {cheerDeckCardNumbers.Count}).";
        // Cheers have no copy limit, so twenty of one number pass.
        foreach (var number in cheerDeckCardNumbers)
        {
            if (!catalogue.TryGetValue(number, out var card)) return $"Unknown card_number in cheer deck: {number}";
            if (card.CardType != CardType.Cheer) return $"{number} ({card.CardType}) cannot be included in the cheer deck.";
        }
        return null;
    }

    public static bool SaysAnyNumber(CardDefinition definition) =>
        definition.CardType == CardType.Veskamem
        && definition.AbilityText?.Contains("any number of this veskamem", StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>
    /// The Debut exemption needs a null or empty text; a Debut member with any other text counts as
    /// limited unless that text allows any number.
    /// </summary>
    public static bool IgnoresCopyLimit(CardDefinition? definition) =>
        definition is not null
        && (SaysAnyNumber(definition)
            || (definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut } && string.IsNullOrEmpty(definition.AbilityText)));

    /// <summary>
    /// Five copies of a Debut member without text are refused while the house rule is on and
    /// accepted while it is off.
    /// </summary>
    public static bool CopyLimitApplies(CardDefinition definition) =>
        HouseRuleFourCopies ? !SaysAnyNumber(definition) : !IgnoresCopyLimit(definition);

    public static bool IsDebutWithAnyNumber(CardDefinition definition) =>
        definition.BloomLevel == BloomLevel.Debut && SaysAnyNumber(definition);

    /// <summary>The card whose copy too many comes first in the list.</summary>
    internal static string? FindCopyLimitViolation(
        IReadOnlyList<string> cardNumbers, int maximum, IReadOnlyDictionary<string, CardDefinition> catalogue)
    {
        // Counts as it walks the list, so with a maximum of 4 the fifth copy ends the search. A
        // number missing from the catalogue is held to the limit as well, since there is no card
        // to exempt it.
        var copies = new Dictionary<string, int>();
        foreach (var number in cardNumbers)
        {
            copies[number] = copies.GetValueOrDefault(number) + 1;
            if (copies[number] > maximum && (!catalogue.TryGetValue(number, out var card) || CopyLimitApplies(card))) return number;
        }
        return null;
    }
}
