/*
 * Loads the card definitions at first use and answers questions about them by number, type, set
 * and printing. EnsureLoaded reads the official file, adds unofficial cards whose numbers are new,
 * drops those of sets not yet playable and has BuildIndex fill the lookups. The queries go through
 * EnsureLoaded, directly or by All, so callers need not load first. The state is static and
 * shared, and Reload refills the same list in place.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Every card that can be played and collected.</summary>
public static partial class CardCatalog
{
    public const string FileName = "cards.json";
    public const string UnofficialFileName = "cards_unofficial.json";

    static readonly List<CardDefinition> all = [];
    /// <summary>
    /// Holds the first card of each number, which is the official one where there is one.
    /// </summary>
    static readonly Dictionary<string, CardDefinition> byNumber = [];
    static readonly Dictionary<string, List<CardDefinition>> variants = [];
    static readonly HashSet<string> unofficial = [];
    /// <summary>
    /// Worked out at first use from the text of both files and kept until Reload.
    /// </summary>
    static string? hash;

    public static string Path => System.IO.Path.Combine(App.Folders.Content, FileName);
    public static string UnofficialPath => System.IO.Path.Combine(App.Folders.Content, UnofficialFileName);

    public static bool IsLoaded => all.Count > 0;

    /// <summary>Tells this catalogue from every other.</summary>
    public static string Hash => hash ??= ReplayHash.Text(
        StreamingFiles.ReadAllText(Path) + (StreamingFiles.Exists(UnofficialPath) ? StreamingFiles.ReadAllText(UnofficialPath) : ""));

    /// <summary>Cards held back because their set cannot be played yet.</summary>
    public static int Waiting { get; set; }

    /// <summary>
    /// Hands out the live list, not a copy: Reload empties and refills it under anyone who still
    /// holds or walks it.
    /// </summary>
    public static IReadOnlyList<CardDefinition> All
    {
        get
        {
            EnsureLoaded();
            return all;
        }
    }

    public static IReadOnlySet<string> Unofficial
    {
        get
        {
            EnsureLoaded();
            return unofficial;
        }
    }

    public static bool IsUnofficial(string? cardNumber) => cardNumber is not null && Unofficial.Contains(cardNumber);

    public static bool IsUnofficial(CardDefinition? definition) => IsUnofficial(definition?.CardNumber);

    public static CardDefinition? ByNumber(string? cardNumber)
    {
        if (string.IsNullOrEmpty(cardNumber)) return null;
        EnsureLoaded();
        return byNumber.GetValueOrDefault(cardNumber);
    }

    /// <summary>The printings of a card with pictures of their own; the first is the normal one.</summary>
    public static IReadOnlyList<CardDefinition> VariantsOf(string? cardNumber)
    {
        if (string.IsNullOrEmpty(cardNumber)) return [];
        EnsureLoaded();
        return variants.TryGetValue(cardNumber, out var printings) ? printings : [];
    }

    /// <summary>
    /// An id that is not among the printings, such as one whose picture repeats another's, falls
    /// back to the first card of that number.
    /// </summary>
    public static CardDefinition? Variant(string? cardNumber, int id) =>
        VariantsOf(cardNumber).FirstOrDefault(printing => printing.Id == id) ?? ByNumber(cardNumber);

    public static List<CardDefinition> OfType(CardType type) => All.Where(card => card.CardType == type).ToList();

    /// <summary>
    /// Compares the start of the number, so "qBP0" takes in qBP01 to qBP09; add the dash to mean
    /// one set.
    /// </summary>
    public static List<CardDefinition> OfSet(string prefix) =>
        All.Where(card => card.CardNumber?.StartsWith(prefix, StringComparison.Ordinal) == true).ToList();

    /// <summary>
    /// Emptying the list is what makes EnsureLoaded read again. Waiting must go back to 0 because
    /// loading adds to it.
    /// </summary>
    public static void Reload()
    {
        Waiting = 0;
        hash = null;
        all.Clear();
        byNumber.Clear();
        EnsureLoaded();
    }

    public static void EnsureLoaded()
    {
        // An empty list stands for "not loaded". After a missing file each query therefore looks
        // for it again, and finds it once it is there.
        if (all.Count > 0) return;
        if (!StreamingFiles.Exists(Path))
        {
            Log.Error("[CardCatalog] No encuentro " + Path);
            return;
        }
        var official = Read(Path);
        // Taken before any card is held back: when the official file has an unreleased card, an
        // unofficial one with its number stays out too.
        var officialNumbers = official.Select(card => card.CardNumber).ToHashSet();
        // TakeOrHoldBack counts as it filters, so this lazy query must be walked just once, as
        // AddRange does.
        all.AddRange(official.Where(TakeOrHoldBack));
        unofficial.Clear();
        // The number test comes first, so that unofficial doubles are not counted in Waiting.
        foreach (var card in ReadUnofficial().Where(card => !officialNumbers.Contains(card.CardNumber)).Where(TakeOrHoldBack))
        {
            all.Add(card);
            // The number can't be null here, since IsPlayableSet refuses cards without one.
            unofficial.Add(card.CardNumber!);
        }
        BuildIndex();
    }

    static bool TakeOrHoldBack(CardDefinition card)
    {
        if (IsPlayableSet(card.CardNumber)) return true;
        Waiting++;
        return false;
    }

    static IReadOnlyList<CardDefinition> Read(string path)
    {
        using var stream = StreamingFiles.OpenRead(path);
        return CardDatabase.LoadFromStream(stream);
    }

    /// <summary>The game goes on with the official cards when the other file is missing or damaged.</summary>
    static IReadOnlyList<CardDefinition> ReadUnofficial()
    {
        if (!StreamingFiles.Exists(UnofficialPath)) return [];
        try
        {
            return Read(UnofficialPath);
        }
        catch (Exception error)
        {
            Log.Error($"[CardCatalog] No se pudo leer {UnofficialPath}: {error.Message}");
            return [];
        }
    }

    static void BuildIndex()
    {
        byNumber.Clear();
        variants.Clear();
        foreach (var card in all)
        {
            if (card.CardNumber is not { } number) continue;
            // Keeps the first card of a number; the official cards stand first in the list.
            byNumber.TryAdd(number, card);
            if (!variants.TryGetValue(number, out var printings)) variants[number] = printings = [];
            // Printings are told apart by picture: three cards of one number with pictures a, b
            // and a leave two printings, and the third card's id is not among them.
            if (printings.All(printing => printing.ImagePath != card.ImagePath)) printings.Add(card);
        }
    }
}
