/*
 * Holds the player's choices and tests cards against them. Apply runs Matches over a list, and
 * Matches demands that every kind of choice agrees, while within one set of values any chosen one
 * will do. The search is tried last, so its text is built only for cards that passed the rest. A
 * new criterion has to be added to Matches, IsEmpty and Clear alike.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

/// <summary>What the player looks for in a pool of cards. An empty choice asks for nothing.</summary>
public sealed partial class CardFilter
{
    public string? Search { get; set; } = "";
    public HashSet<CardColor> Colors { get; } = [];
    public HashSet<CardType> Types { get; } = [];
    public HashSet<BloomLevel> Levels { get; } = [];
    public HashSet<SupportSubtype> Subtypes { get; } = [];
    public HashSet<string> Sets { get; } = [];
    public bool LimitedOnly { get; set; }
    public bool BuzzOnly { get; set; }
    public bool ExtraOnly { get; set; }
    /// <summary>
    /// This and FormatJPOnly test opposite answers of the same question, so with both on no card
    /// passes.
    /// </summary>
    public bool FormatENOnly { get; set; }
    public bool FormatJPOnly { get; set; }
    /// <summary>
    /// NewOnly and NextOnly widen each other: with both on, a card of either status passes, unlike
    /// the other switches, which narrow.
    /// </summary>
    public bool NewOnly { get; set; }
    public bool NextOnly { get; set; }

    /// <summary>The one chosen set, or null when none or several are chosen.</summary>
    public string? Set
    {
        // Null does not mean that the filter is open: with two sets chosen, Matches still narrows
        // by both.
        get => Sets.Count == 1 ? Sets.First() : null;
        set
        {
            // Assigning drops earlier choices first, so null or an empty text leaves no set
            // chosen.
            Sets.Clear();
            if (!string.IsNullOrEmpty(value)) Sets.Add(value);
        }
    }

    /// <summary>
    /// Agrees with Matches on the search: one of blanks only asks for nothing.
    /// </summary>
    public bool IsEmpty =>
        string.IsNullOrWhiteSpace(Search) && Colors.Count + Types.Count + Levels.Count + Subtypes.Count + Sets.Count == 0
        && !(LimitedOnly || BuzzOnly || ExtraOnly || FormatENOnly || FormatJPOnly || NewOnly || NextOnly);

    public void Clear()
    {
        Search = "";
        Colors.Clear();
        Types.Clear();
        Levels.Clear();
        Subtypes.Clear();
        Sets.Clear();
        LimitedOnly = BuzzOnly = ExtraOnly = FormatENOnly = FormatJPOnly = NewOnly = NextOnly = false;
    }

    /// <summary>
    /// Gives a new list in the source's order; a null source gives an empty one.
    /// </summary>
    public List<CardDefinition> Apply(IReadOnlyList<CardDefinition>? source) => source?.Where(Matches).ToList() ?? [];

    /// <summary>
    /// A card without a colour is matched as colourless. The search is trimmed and sought as one
    /// phrase regardless of case, so "red blue" needs those words side by side.
    /// </summary>
    public bool Matches(CardDefinition? card) =>
        card is not null
        && (!LimitedOnly || card.IsLimited)
        && (!BuzzOnly || card.IsBuzz)
        && (!ExtraOnly || HasExtra(card))
        && (!FormatENOnly || !CardCatalog.IsUnofficial(card))
        && (!FormatJPOnly || CardCatalog.IsUnofficial(card))
        && ((!NewOnly && !NextOnly) || (NewOnly && IsNew(card)) || (NextOnly && IsNext(card)))
        && Allows(Sets, SetOf(card))
        && Allows(Types, card.CardType)
        && Allows(Levels, card.BloomLevel)
        && Allows(Subtypes, card.SupportSubtype)
        && Allows(Colors, card.Color ?? CardColor.Colorless)
        && (string.IsNullOrWhiteSpace(Search) || SearchableText(card).Contains(Search.Trim(), StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// An empty set lets everything through, which is why no choice at all means no restriction.
    /// </summary>
    static bool Allows<T>(HashSet<T> chosen, T value) => chosen.Count == 0 || chosen.Contains(value);

    public static bool IsNew(CardDefinition? card) => card is not null && CardProductReleases.StatusOf(card) == CardReleaseStatus.New;

    public static bool IsNext(CardDefinition? card) => card is not null && CardProductReleases.StatusOf(card) == CardReleaseStatus.Next;

    public static bool HasExtra(CardDefinition? card) => card?.CardType == CardType.Veskamem && !string.IsNullOrEmpty(card.AbilityText);

    /// <summary>Chooses the value, or takes the choice back; says whether it is chosen now.</summary>
    public static bool Toggle<T>(HashSet<T> chosen, T value) => !chosen.Remove(value) && chosen.Add(value);
}
