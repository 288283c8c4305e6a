using System.Collections;
using System.Text.RegularExpressions;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Decks;

/// <summary>Brings decks over from the deck site.</summary>
public static partial class DeckSiteImport
{
    const int MostCopies = 50;

    /// <summary>Asks the account service for a published deck and hears its reply. It returns none while nobody is signed in.</summary>
    public static Func<string, Action<Reply>, IEnumerator?> Ask { get; set; } = AskAccountService;

    /// <summary>The deck site's code in what the player has pasted: a link, a mention, or the bare code. None when there is none.</summary>
    public static string? Extract(string? text)
    {
        text = text?.Trim() ?? "";
        // One of our own deck codes.
        if (text == "" || text.StartsWith("QRX", StringComparison.OrdinalIgnoreCase)) return null;
        foreach (var pattern in new[] { Mention(), Link(), BareCode() })
            if (pattern.Match(text) is { Success: true } found) return found.Groups[1].Value.ToUpperInvariant();
        return null;
    }

    /// <summary>The player's own copy of a published deck. None when the catalogue lacks a card; those are listed.</summary>
    public static SavedDeck? ToSavedDeck(DeckSiteDeck? source, string fallbackName, out List<string> missing)
    {
        var unknown = missing = [];
        if (source is null) return null;
        var deck = SavedDeck.NewEmpty();
        deck.Name = string.IsNullOrWhiteSpace(source.title) ? fallbackName : ForeignText.Plain(source.title.Trim());
        if (source.oshi?.FirstOrDefault()?.number is { Length: > 0 } oshi)
        {
            deck.OshiCardNumber = oshi;
            Need(oshi);
        }
        Add(source.main, deck.Cards);
        Add(source.cheers, deck.CheerCards);
        if (missing.Count > 0) return null;

        foreach (var rows in Rows(source.oshi).Concat(Rows(source.main)).Concat(Rows(source.cheers)).GroupBy(row => row.number!))
            if (rows.MaxBy(row => row.count)!.rare is { Length: > 0 } rarity
                && CardCatalog.VariantsOf(rows.Key).FirstOrDefault(card => string.Equals(card.Rarity, rarity, StringComparison.OrdinalIgnoreCase)) is { } printing)
                deck.SetArt(rows.Key, printing);
        return deck;

        void Need(string number)
        {
            if (CardCatalog.ByNumber(number) is null && !unknown.Contains(number)) unknown.Add(number);
        }

        void Add(List<DeckSiteCard?>? rows, List<string> cards)
        {
            foreach (var row in Rows(rows).Where(row => row.count > 0))
            {
                Need(row.number!);
                cards.AddRange(Enumerable.Repeat(row.number!, Math.Min(row.count, MostCopies)));
            }
        }
    }

    static IEnumerator? AskAccountService(string code, Action<Reply> done) =>
        AccountStore.Token is { Length: > 0 } token ? AccountClient.DeckSite(token, code, done) : null;

    static IEnumerable<DeckSiteCard> Rows(List<DeckSiteCard?>? rows) =>
        rows?.OfType<DeckSiteCard>().Where(static row => !string.IsNullOrEmpty(row.number)) ?? [];

    [GeneratedRegex(@"decksite-([A-Za-z0-9]{4,8})\b", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Mention();

    [GeneratedRegex(@"/view/([A-Za-z0-9]{4,8})\b", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Link();

    [GeneratedRegex("^([A-Za-z0-9]{4,8})$", RegexOptions.CultureInvariant)]
    private static partial Regex BareCode();

    /// <summary>What the account service says about a published deck.</summary>
    public sealed class Reply
    {
        public bool ok { get; set; }
        public string? reason { get; set; }
        public DeckSiteDeck? deck { get; set; }
    }
}
