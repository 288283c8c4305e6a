using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>A deck as the player keeps it.</summary>
public sealed class SavedDeck
{
    public const int MainDeckSize = 50;
    public const int CheerDeckSize = 20;

    public string? Id { get; set; }
    public string? Name { get; set; }
    public string? OshiCardNumber { get; set; }

    /// <summary>One entry a copy, in the order in which they were added.</summary>
    public List<string> Cards { get; set; } = [];
    public List<string> CheerCards { get; set; } = [];
    public List<ArtPick>? Arts { get; set; } = [];
    public string? Playmat { get; set; }
    public string? Sleeve { get; set; }
    public string? CheerSleeve { get; set; }

    [System.Text.Json.Serialization.JsonIgnore]
    public CardDefinition? Oshi => CardCatalog.ByNumber(OshiCardNumber);

    [System.Text.Json.Serialization.JsonIgnore]
    public string FormatTag => IsUnofficialFormat() ? "JP" : "EN";

    /// <summary>Whether it came with the game.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public bool IsBuiltIn => Id?.StartsWith(DeckRecipes.IdPrefix, StringComparison.Ordinal) == true;

    public static SavedDeck NewEmpty() => new() { Id = NewId(), Name = "" };

    internal static string NewId() => Guid.NewGuid().ToString("N");

    public SavedDeck Clone() => new()
    {
        Id = Id,
        Name = Name,
        OshiCardNumber = OshiCardNumber,
        Cards = [.. Cards],
        CheerCards = [.. CheerCards],
        Arts = Arts?.Select(pick => new ArtPick { Card = pick.Card, Id = pick.Id }).ToList() ?? [],
        Playmat = Playmat,
        Sleeve = Sleeve,
        CheerSleeve = CheerSleeve,
    };

    /// <summary>Whether nobody could tell the two decks apart. In which order their cards were added doesn't matter.</summary>
    public bool IsLike(SavedDeck other)
    {
        return (Name, OshiCardNumber, Playmat, Sleeve, CheerSleeve) == (other.Name, other.OshiCardNumber, other.Playmat, other.Sleeve, other.CheerSleeve)
            && Same(Cards, other.Cards) && Same(CheerCards, other.CheerCards) && Same(PicksOf(this), PicksOf(other));

        static bool Same(IEnumerable<string> some, IEnumerable<string> others) => some.Order(StringComparer.Ordinal).SequenceEqual(others.Order(StringComparer.Ordinal));

        static IEnumerable<string> PicksOf(SavedDeck deck) => (deck.Arts ?? []).Select(static pick => $"{pick.Card} {pick.Id}");
    }

    public int CopiesOf(string? cardNumber) => Cards.Count(card => card == cardNumber);

    public int CheerCopiesOf(string? cardNumber) => CheerCards.Count(card => card == cardNumber);

    public bool IsUnofficialFormat() => CardCatalog.IsUnofficial(OshiCardNumber) || Cards.Concat(CheerCards).Any(CardCatalog.IsUnofficial);

    /// <summary>The printing whose picture this deck shows for a card.</summary>
    public CardDefinition? ArtOf(string? cardNumber) =>
        Arts?.Find(pick => pick.Card == cardNumber) is { } pick ? CardCatalog.Variant(cardNumber, pick.Id) : CardCatalog.ByNumber(cardNumber);

    /// <summary>The normal printing needs no pick.</summary>
    public void SetArt(string cardNumber, CardDefinition? variant)
    {
        Arts ??= [];
        Arts.RemoveAll(pick => pick.Card == cardNumber);
        if (variant is not null && CardCatalog.ByNumber(cardNumber) is { } normal && variant.Id != normal.Id)
            Arts.Add(new() { Card = cardNumber, Id = variant.Id });
    }

    /// <summary>Why the rules refuse the deck; null when they don't.</summary>
    public string? Validate()
    {
        var catalogue = new Dictionary<string, CardDefinition>();
        foreach (var card in CardCatalog.All)
            if (card.CardNumber is { } number) catalogue[number] = card;
        return string.IsNullOrEmpty(OshiCardNumber) ? "Falta la carta Oshi." : DeckValidation.Validate(OshiCardNumber, Cards, CheerCards, catalogue);
    }

    /// <summary>What to tell the player who wants to play the deck; null when it can be played.</summary>
    public string? PlayProblem() =>
        Cards.Count != MainDeckSize || CheerCards.Count != CheerDeckSize
            ? Loc.T("deck.counts", Cards.Count, MainDeckSize, CheerCards.Count, CheerDeckSize)
            : Validate();

    public string Summary() =>
        $"[{FormatTag}] {Oshi?.Name ?? "sin Oshi"}  |  {Cards.Count}/{MainDeckSize} cartas  |  {CheerCards.Count}/{CheerDeckSize} cheers";

    /// <summary>The printing chosen for a card number.</summary>
    public sealed class ArtPick
    {
        public string? Card { get; set; }
        public int Id { get; set; }
    }
}
