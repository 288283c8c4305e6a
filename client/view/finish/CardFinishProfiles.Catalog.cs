using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

public static partial class CardFinishProfiles
{
    static readonly string[] styles = ["pearl", "rainbow", "gold", "engraved", "mirror"];
    static readonly Dictionary<string, string> normalizedPaths = new(StringComparer.Ordinal);

    /// <summary>The finish that cards of a rarity have.</summary>
    public sealed class RarityDefault
    {
        public string? rarity;
        public string? profile;
    }

    /// <summary>The finish of one single artwork.</summary>
    public sealed class ArtworkOverride
    {
        public int cardId;
        public string? artwork;
        public string? profile;
        public bool artistic;
    }

    /// <summary>All finishes, and which card has which.</summary>
    public sealed class Catalog
    {
        public int schema = 1;
        public Profile?[]? profiles = [];
        public RarityDefault?[]? provisionalRarityDefaults = [];
        public ArtworkOverride?[]? artworkOverrides = [];

        readonly Dictionary<(int, string), Profile> byArtwork = [];
        readonly Dictionary<string, Profile> byRarity = new(StringComparer.OrdinalIgnoreCase);

        public Profile? Resolve(CardDefinition card, string? artwork) =>
            byArtwork.GetValueOrDefault((card.Id, Normalize(artwork))) ?? byRarity.GetValueOrDefault(card.Rarity ?? "");

        internal void Check()
        {
            if (schema != 1 || profiles is null || provisionalRarityDefaults is null || artworkOverrides is null)
                throw new ArgumentException("Unsupported finish catalog");
            var byId = new Dictionary<string, Profile>(StringComparer.Ordinal);
            foreach (var profile in profiles)
            {
                if (profile is null || string.IsNullOrWhiteSpace(profile.id) || !styles.Contains(profile.style) || !byId.TryAdd(profile.id, profile))
                    throw new ArgumentException("Invalid/duplicate profile");
                profile.Settle();
            }
            foreach (var entry in provisionalRarityDefaults)
            {
                if (entry is null || string.IsNullOrWhiteSpace(entry.rarity) || !byId.TryGetValue(entry.profile ?? "", out var profile)
                    || !byRarity.TryAdd(entry.rarity, profile))
                    throw new ArgumentException("Invalid rarity default");
                if (profile.relief > 0 || profile.anisotropy > 0 || !string.IsNullOrWhiteSpace(profile.textureResource))
                    throw new ArgumentException("Relief pattern needs an artwork profile, not a rarity default");
            }
            foreach (var entry in artworkOverrides)
                if (entry is not { cardId: > 0 } || string.IsNullOrWhiteSpace(entry.artwork) || !byId.TryGetValue(entry.profile ?? "", out var profile)
                    || !byArtwork.TryAdd((entry.cardId, Normalize(entry.artwork)), profile))
                    throw new ArgumentException("Invalid/duplicate artwork override");
        }
    }

    static string Normalize(string? path)
    {
        if (path is null) return "";
        if (!normalizedPaths.TryGetValue(path, out var normal)) normalizedPaths[path] = normal = path.Replace('\\', '/').ToLowerInvariant();
        return normal;
    }
}
