using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>The card backs that both players of this match have chosen.</summary>
public static class MatchSleeves
{
    static readonly Dictionary<Player, Loaded> loaded = [];
    static readonly Dictionary<Player, Loaded> loadedCheer = [];
    static readonly Dictionary<Player, string> cheerChoices = [];
    static Player? first;
    static Player? second;
    static string firstId = "";
    static string secondId = "";
    static string firstCheerId = "";
    static string secondCheerId = "";
    static int generation;
    static bool subscribed;

    /// <summary>Counts up whenever a back may look different.</summary>
    public static int Revision { get; private set; }

    public static void Configure(Player? a, string? sleeveA, Player? b, string? sleeveB, string? cheerA = "", string? cheerB = "")
    {
        Clear();
        (first, second) = (a, b);
        (firstId, secondId) = (Sleeves.Normalize(sleeveA), Sleeves.Normalize(sleeveB));
        (firstCheerId, secondCheerId) = (Sleeves.NormalizeCheer(cheerA), Sleeves.NormalizeCheer(cheerB));
        if (a is not null) cheerChoices[a] = firstCheerId;
        if (b is not null) cheerChoices[b] = secondCheerId;
        GameOptions.ImageQualityChanged += Reload;
        subscribed = true;
        Load(a, firstId, loaded);
        Load(b, secondId, loaded);
        Load(a, firstCheerId, loadedCheer);
        Load(b, secondCheerId, loadedCheer);
    }

    /// <summary>The back of this player's cards; the standard one while hers is still on its way.</summary>
    public static Sprite? For(Player? owner, bool cheerBack)
    {
        if (owner is not null)
        {
            var backs = cheerBack && cheerChoices.GetValueOrDefault(owner, "") != "" ? loadedCheer : loaded;
            if (backs.GetValueOrDefault(owner)?.Sprite is { } own) return own;
        }
        return cheerBack ? CardArtLibrary.CheerBack : CardArtLibrary.CardBack;
    }

    public static void Clear()
    {
        generation++;
        if (subscribed) GameOptions.ImageQualityChanged -= Reload;
        subscribed = false;
        foreach (var back in loaded.Values.Concat(loadedCheer.Values)) back.Lease?.Dispose();
        loaded.Clear();
        loadedCheer.Clear();
        cheerChoices.Clear();
        first = second = null;
        firstId = secondId = firstCheerId = secondCheerId = "";
        Revision++;
    }

    static void Reload() => Configure(first, firstId, second, secondId, firstCheerId, secondCheerId);

    static void Load(Player? owner, string id, Dictionary<Player, Loaded> target)
    {
        if (owner is null || Sleeves.Find(id) is not { } sleeve) return;
        var record = target[owner] = new();
        var ticket = generation;
        record.Lease = ArtCache.Request(sleeve.ImagePath, small: false, 3, sprite =>
        {
            if (ticket != generation || target.GetValueOrDefault(owner) != record) return;
            record.Sprite = sprite;
            Revision++;
        });
    }

    sealed class Loaded
    {
        public Sprite? Sprite { get; set; }
        public IDisposable? Lease { get; set; }
    }
}
