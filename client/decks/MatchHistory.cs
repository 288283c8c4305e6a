namespace VeskaTCG.Decks;

/// <summary>The matches played on this device.</summary>
public static class MatchHistory
{
    public static int TurnsSoFar { get; set; }

    public static void Begin(SavedDeck? player, SavedDeck? opponent, string? opponentName, bool online) => TurnsSoFar = 0;

    public static void Finish(string result) { }
}
