namespace VeskaTCG.Online;

/// <summary>What is news to the player.</summary>
public static class NoticeRules
{
    /// <summary>The notice that the player has closed.</summary>
    public const string DismissedKey = "QRX.DismissedNotice";

    /// <summary>The version that was played last.</summary>
    public const string LastVersionKey = "QRX.LastVersion";

    public static bool IsNewer(string? latest, string? current)
    {
        if (!Version.TryParse((latest ?? "").Trim(), out var there) || !Version.TryParse((current ?? "").Trim(), out var here)) return false;
        // The numbering began anew once: 0.0 came after 0.1.
        return (here.Major, here.Minor, there.Major, there.Minor) == (0, 1, 0, 0) || there > here;
    }

    public static string StripText(string? announcement, string? updateLine) =>
        string.Join("     ·     ", new[] { announcement, updateLine }.Select(static line => (line ?? "").Trim()).Where(static line => line.Length > 0));

    /// <param name="lastSeen">Empty for whoever plays for the first time; only testers have played before versions were kept.</param>
    public static bool ShouldShowPatchNotes(string? lastSeen, string? current, bool hadCode) =>
        !string.IsNullOrEmpty(current) && (string.IsNullOrEmpty(lastSeen) ? hadCode : lastSeen != current);
}
