using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>The online match that is being played; without a link the match is this device's own.</summary>
public static class MatchSession
{
    public static IMatchLink? Link { get; set; }
    public static bool Active => Link is not null;
    public static int Seed { get; set; }
    public static SavedDeck? HostDeck { get; set; }
    public static SavedDeck? GuestDeck { get; set; }
    public static string? HostName { get; set; }
    public static string? GuestName { get; set; }
    public static bool HostStarts { get; set; }

    /// <summary>Both devices can send the answers of effects that run step by step.</summary>
    public static bool ExplicitDecisions { get; set; }

    public static void Clear()
    {
        Link = null;
        HostDeck = GuestDeck = null;
        HostName = GuestName = null;
        ExplicitDecisions = false;
    }
}
