namespace VeskaTCG.Game;

/// <summary>Describes the running match in a report.</summary>
public static class MatchSnapshot
{
    public static Func<string>? Describe { get; set; }
}
