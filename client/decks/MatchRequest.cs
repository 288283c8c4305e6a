namespace VeskaTCG.Decks;

/// <summary>The match against the computer that the menus ask for.</summary>
public static class MatchRequest
{
    public static SavedDeck? PlayerDeck { get; set; }
    public static SavedDeck? OpponentDeck { get; set; }
    public static string? OpponentName { get; set; }
    public static bool PlayerStarts { get; set; } = true;

    /// <summary>Both decks are chosen.</summary>
    public static bool Pending => PlayerDeck is not null && OpponentDeck is not null;

    /// <summary>Who starts is decided apart from this, by a game of rock, paper, scissors.</summary>
    public static void Set(SavedDeck? player, SavedDeck? opponent, string? opponentName) =>
        (PlayerDeck, OpponentDeck, OpponentName) = (player, opponent, opponentName);

    public static void Clear()
    {
        Set(null, null, null);
        PlayerStarts = true;
    }
}
