namespace VeskaTCG.Localization;

/// <summary>Words that somebody else has written, on their way to this player's screen.</summary>
public static class ForeignText
{
    /// <summary>The same to the eye, but no tag in it can paint over the rest.</summary>
    public static string Plain(string? text) => (text ?? "").Replace('<', '‹');
}
