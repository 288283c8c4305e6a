/*
 * Turns decks into text and text into decks. ImportText sorts its input: text that starts with a
 * brace is read as a deck file, a code of the deck site is fetched in a routine, and the rest is
 * read as a deck code. Every deck that gets through ends in Import, which settles its name and
 * stores it.
 */
using System.Collections;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Decks;

// Decks that come and go as text.
public sealed partial class DeckBuilderFlow
{
    // Whatever a deck brings along, its name has to fit below a card.
    const int LongestName = 80;

    /// <summary>
    /// True while a request to the deck site is under way; a second import then ends without a
    /// notice.
    /// </summary>
    bool importingDeckSite;

    /// <summary>The first card that isn't in the catalogue; none when all are.</summary>
    public static string? UnknownCard(SavedDeck deck)
    {
        // The oshi is checked first. If it isn't found and has no number, "Oshi" is returned,
        // since null means that all cards are known.
        if (CardCatalog.ByNumber(deck.OshiCardNumber) is null) return deck.OshiCardNumber ?? "Oshi";
        return deck.Cards.Concat(deck.CheerCards).FirstOrDefault(card => CardCatalog.ByNumber(card) is null);
    }

    public void CopyCode(SavedDeck deck)
    {
        WebBrowserBridge.Copy(DeckCode.Encode(deck));
        Notice(Loc.T("builder.code_copied", string.IsNullOrEmpty(deck.Name) ? "?" : deck.Name));
    }

    public void ImportCode()
    {
        // Text in the field goes first; only an empty field opens the file picker, and the notice
        // comes only when the picker returns false.
        if (!string.IsNullOrWhiteSpace(CodeField?.Text)) ImportText(CodeField.Text);
        else if (!WebBrowserBridge.PickTextFile(ImportFile)) Notice(Loc.T("builder.code_empty"));
    }

    void ImportFile(string? text)
    {
        const int LongestFile = 8 * 1024 * 1024;
        if (string.IsNullOrWhiteSpace(text) || text.Length > LongestFile) Notice(Loc.T("builder.ostrana_bad"));
        else ImportText(text);
    }

    /// <summary>Takes a deck code, a deck file's text, or a code of the deck site.</summary>
    public void ImportText(string? code)
    {
        // Trim doesn't take a byte order mark for white space. Left in place, it would hide the
        // brace and a file would be read as a deck code.
        var text = (code ?? "").Trim().TrimStart('\uFEFF');
        var isFile = text.StartsWith('{');
        if (!isFile && DeckSiteImport.Extract(text) is { } site)
        {
            StartRoutine(ImportDeckSite(site));
            return;
        }
        var deck = isFile ? OstRanaDeckImport.Decode(text, out var error) : DeckCode.Decode(text, out error);
        if (deck is null) Notice(Loc.T(error));
        else if (UnknownCard(deck) is { } unknown) Notice(Loc.T("builder.code_illegal", unknown));
        else Import(deck);
    }

    /// <summary>Fetches a deck that was published on the deck site.</summary>
    public IEnumerator ImportDeckSite(string deckSiteCode)
    {
        if (importingDeckSite) yield break;
        DeckSiteImport.Reply? reply = null;
        if (DeckSiteImport.Ask(deckSiteCode, answer => reply = answer) is not { } request)
        {
            Notice(Loc.T("builder.decksite_need_account"));
            yield break;
        }
        importingDeckSite = true;
        try
        {
            Notice(Loc.T("builder.decksite_loading", deckSiteCode));
            yield return request;
        }
        finally
        {
            // In a finally, so that the flag is also cleared when the routine is disposed during
            // the wait.
            importingDeckSite = false;
        }

        if (reply is { ok: true, deck: { } published })
        {
            var deck = DeckSiteImport.ToSavedDeck(published, $"DeckSite {deckSiteCode}", out var missing);
            if (deck is null) Notice(Loc.T("builder.decksite_missing", string.Join(", ", missing)));
            else Import(deck);
        }
        else Notice(reply?.reason switch
        {
            "not_found" => Loc.T("builder.decksite_not_found", deckSiteCode),
            "no_session" => Loc.T("builder.decksite_need_account"),
            _ => Loc.T("builder.decksite_offline"),
        });
    }

    void Import(SavedDeck deck)
    {
        // A blank name gets the translated default, and one of 100 characters keeps its first 80.
        deck.Name = string.IsNullOrWhiteSpace(deck.Name) ? Loc.T("builder.imported_name") : deck.Name[..Math.Min(deck.Name.Length, LongestName)];
        // When Store returns false, the code stays in the field and the page doesn't change.
        if (!Store(deck, "builder.code_imported")) return;
        CodeField?.SetQuietly("");
        ShowDeckList(keepPage: true);
    }
}
