namespace VeskaTCG.Data;

/// <summary>The sleeves that a deck can wear.</summary>
public static class Sleeves
{
    /// <summary>The plain cheer back, chosen on purpose; an empty cheer sleeve follows the main deck's.</summary>
    public const string StandardCheer = "-";

    static readonly Entry[] entries =
    [
        new("poscavel-vol8", "Vol. 8 — Arkenvo Poscavel", "ui/sleeves/poscavel-vol8.jpg", ArtworkCredits.OwnPress, ""),
        new("rulquinel-vol29", "Vol. 29 — Rulquinel Fiskaren", "ui/sleeves/rulquinel-vol29.png", ArtworkCredits.OwnPress, ""),
        new("dolu-vol35", "Vol. 35 — DOLu", "ui/sleeves/dolu-vol35.png", ArtworkCredits.OwnPress, ""),
    ];

    public static IReadOnlyList<Entry> All => entries;

    public static Entry? Find(string? id) => entries.FirstOrDefault(entry => entry.Id == id);

    /// <summary>The id of a known sleeve, or an empty text for the standard back.</summary>
    public static string Normalize(string? id) => Find(id)?.Id ?? "";

    public static string NormalizeCheer(string? id) => string.IsNullOrEmpty(id) ? "" : Find(id)?.Id ?? StandardCheer;

    public static string ForZone(string? main, string? cheer, bool isCheer)
    {
        var own = isCheer ? NormalizeCheer(cheer) : "";
        return Normalize(own != "" ? own : main);
    }

    public static string FromHello(string? hello) => Normalize(HelloLine(hello, 6));

    public static string CheerFromHello(string? hello) => NormalizeCheer(HelloLine(hello, 7));

    static string HelloLine(string? hello, int index) => (hello ?? "").Split('\n').ElementAtOrDefault(index)?.Trim() ?? "";

    public sealed record Entry(string Id, string Name, string ImagePath, string Artist, string Source);
}
