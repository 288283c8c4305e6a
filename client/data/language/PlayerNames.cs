namespace VeskaTCG.Localization;

/// <summary>Players who gave no name have a word in its place, in whatever language the match was begun.</summary>
public static class PlayerNames
{
    static readonly string[] Words = ["log.opponent", "net.default_name"];

    /// <summary>The name, or the word for such a player in the reader's language.</summary>
    public static string Shown(string? name) =>
        Array.Find(Words, word => Loc.IsAnyTextOf(word, name ?? "")) is { } unnamed ? Loc.T(unnamed) : name ?? "";
}
