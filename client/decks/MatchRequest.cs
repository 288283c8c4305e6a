namespace VeskaTCG.Decks;

/// <summary>The match against the computer that the menus ask for.</summary>
public static class MatchRequest
{
    public static SavedDeck? PlayerDeck { get; set; }
    public static SavedDeck? OpponentDeck { get; set; }
    public static string? OpponentName { get; set; }
    public static bool PlayerStarts { get; set; } = true;

    public static void Clear()
    {
        PlayerDeck = OpponentDeck = null;
        OpponentName = null;
        PlayerStarts = true;
    }
}
