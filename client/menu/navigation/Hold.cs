namespace VeskaTCG.Menu;

/// <summary>What keeps a player where she is.</summary>
/// <param name="QuestionKey">Names the text that tells her what she would lose; without one this way out is closed.</param>
/// <param name="GoKey">Names the text with which she goes all the same.</param>
public sealed record Hold(string? QuestionKey, string? GoKey)
{
    /// <summary>Nothing takes her away on this way, whatever she says.</summary>
    public static Hold Closed { get; } = new(null, null);
}
