/*
 * Decides by its number whether a card may enter the catalogue. EnsureLoaded asks IsPlayableSet
 * about each card through TakeOrHoldBack, and a refused card is counted in Waiting. SetOf cuts the
 * set from the number and also serves the release calendar.
 */
namespace VeskaTCG.Data;

public static partial class CardCatalog
{
    /// <summary>
    /// Compared with case, so "qbp01" is not found. A set missing here keeps all of its cards out.
    /// </summary>
    static readonly HashSet<string> PlayableSets =
    [
        "qBP01", "qBP02", "qBP03", "qBP04", "qBP05", "qBP06", "qBP07", "qBP08", "qBP09",
        "qSD01", "qSD02", "qSD03", "qSD04", "qSD05", "qSD06", "qSD07", "qSD08", "qSD09", "qSD10", "qSD11", "qSD12", "qSD13",
        "qY01", "qY02", "qY03", "qY04", "qY05", "qY06", "qYS01", "qPR", "qEB01", "qBD24",
        "qSD14", "qSD15", "qSD16", "qSD17", "qSD18", "qSD19", "qSD20", "qSD21", "qBP10",
    ];

    /// <summary>The newest sets are not out yet; these of their cards are.</summary>
    static readonly HashSet<string> revealedPreReleaseCards =
    [
        "qBP10-001", "qBP10-003", "qBP10-004", "qBP10-005", "qBP10-006", "qBP10-007", "qBP10-018", "qBP10-021", "qBP10-024", "qBP10-029", "qBP10-030",
        "qBP10-032", "qBP10-035", "qBP10-037", "qBP10-050", "qBP10-053", "qBP10-060", "qBP10-061", "qBP10-075", "qBP10-080", "qBP10-087", "qBP10-095",
        "qSD20-001", "qSD20-002", "qSD20-003", "qSD20-004", "qSD20-005", "qSD20-006", "qSD20-007",
        "qSD20-008", "qSD20-009", "qSD20-010", "qSD20-011", "qSD20-012", "qSD20-013", "qSD20-014",
        "qSD21-001", "qSD21-002", "qSD21-003", "qSD21-004", "qSD21-005", "qSD21-006", "qSD21-007", "qSD21-008",
    ];

    public static bool IsPlayableSet(string? cardNumber)
    {
        if (string.IsNullOrEmpty(cardNumber)) return false;
        var set = SetOf(cardNumber);
        // Three sets need the single card to be listed as well: "qBP10-001" passes, "qBP10-002"
        // does not, and "qBP09-002" passes by its set alone. Listing a card of another set changes
        // nothing.
        return PlayableSets.Contains(set) && (set is not ("qBP10" or "qSD20" or "qSD21") || revealedPreReleaseCards.Contains(cardNumber));
    }

    /// <summary>The set that a card number begins with.</summary>
    public static string SetOf(string cardNumber)
    {
        // "qBP08-001" gives "qBP08"; a number without a dash, or with one in front, comes back
        // whole.
        var dash = cardNumber.IndexOf('-');
        return dash > 0 ? cardNumber[..dash] : cardNumber;
    }
}
