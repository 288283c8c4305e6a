using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>The small signs for costs, cheers, levels and kinds of skill.</summary>
public static class CardSymbolAssets
{
    public const string Root = "UI/CardSymbols/";
    const string Shared = "shared/";

    static readonly Dictionary<string, Sprite?> loaded = new(StringComparer.Ordinal);

    /// <summary>A sign by its key, in the player's language where it has words.</summary>
    public static Sprite? Get(string? key) => string.IsNullOrEmpty(key) ? null
        : Load(Shared + key) ?? Load((Loc.Current == Lang.Ja ? "ja/" : "en/") + key);

    public static Sprite? Energy(CardColor color) => Get(EnergyKey(color));

    public static string EnergyKey(CardColor color) => "cost_" + NameOf(color);

    public static string ColorKey(CardColor color) => color == CardColor.Colorless ? EnergyKey(color) : "cheer_orb_" + NameOf(color);

    public static string? Level(BloomLevel level) => level switch
    {
        BloomLevel.Debut => "debut",
        BloomLevel.First => "1st",
        BloomLevel.Second => "2nd",
        BloomLevel.Spot => "spot",
        _ => null,
    };

    public static string Skill(string? kind) => (kind ?? "").Trim().ToLowerInvariant().Replace(' ', '_');

    static string NameOf(CardColor color) => color.ToString().ToLowerInvariant();

    static Sprite? Load(string path)
    {
        if (!loaded.TryGetValue(path, out var sprite))
            loaded[path] = sprite = path.StartsWith(Shared, StringComparison.Ordinal) ? BuiltInAssets.SpriteIfAny(Root + path) : BuiltInAssets.Sprite(Root + path);
        return sprite;
    }
}
