using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>The online match that is about to begin or being played; without a link the match is this device's own.</summary>
public static class MatchSession
{
    /// <summary>The line of the hello that says: my answers can carry the names of questions.</summary>
    public const string DecisionCapability = "explicit-decisions:1";

    const int CapabilityLine = 5;

    public static IMatchLink? Link { get; set; }
    public static bool Active => Link is not null;

    /// <summary>The host chooses it; both devices shuffle with it.</summary>
    public static int Seed { get; set; }
    public static SavedDeck? HostDeck { get; set; }
    public static SavedDeck? GuestDeck { get; set; }
    public static string HostName { get; set; } = "Host";
    public static string GuestName { get; set; } = "Guest";

    /// <summary>How the other player looks, and nothing more about them.</summary>
    public static AccountStore.Entry? RivalProfile { get; set; }

    /// <summary>Under which name the other player can be asked to be a friend.</summary>
    public static string? RivalTag { get; set; }

    /// <summary>Both devices can send the answers of effects that run step by step.</summary>
    public static bool ExplicitDecisions { get; set; }
    public static bool HostStarts { get; set; } = true;

    /// <summary>Forgets the match. Close its link before.</summary>
    public static void Clear()
    {
        Link = null;
        HostDeck = GuestDeck = null;
        (RivalProfile, RivalTag) = (null, null);
        Seed = 0;
        ExplicitDecisions = false;
    }

    public static bool SupportsExplicitDecisions(string? hello) =>
        (hello ?? "").Split('\n').ElementAtOrDefault(CapabilityLine)?.Trim() == DecisionCapability;

    /// <summary>A profile as the hello carries it.</summary>
    public static string ProfileWire(AccountStore.Entry? entry) => entry is null ? "" : $"{entry.Oshi}|{entry.Avatar}|{entry.Frame}";

    public static AccountStore.Entry ProfileFromWire(string? name, string? wire)
    {
        var parts = (wire ?? "").Split('|');
        return new() { Name = name, Oshi = Part(0), Avatar = Part(1), Frame = Part(2) };

        string? Part(int index) => parts.ElementAtOrDefault(index) is { Length: > 0 } part ? part : null;
    }
}
