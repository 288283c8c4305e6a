namespace VeskaTCG.Game;

/// <summary>Puts the running match into words, for reports.</summary>
public static class MatchSnapshot
{
    /// <summary>Set by the match; after it, the words are about how it ended.</summary>
    public static Func<string?>? Describe { get; set; }

    public static string? Take() => Describe?.Invoke();
}
