/*
 * Passes requests for small card pictures on to ArtCache, which holds both the pictures and the
 * limit on their number.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.Data;

/// <summary>Small pictures of cards, at once.</summary>
public static class CardThumbnails
{
    public static int Width => GameOptions.ThumbnailMaxDimension;

    public static int Capacity
    {
        get => ArtCache.ThumbnailCapacity;
        // Anything below 1 becomes 1: setting 0 or -5 hands 1 to the cache.
        set => ArtCache.ThumbnailCapacity = Math.Max(1, value);
    }

    public static int CachedCount => ArtCache.Count(thumbnail: true);

    public static Sprite? Get(CardDefinition? card) => ArtCache.Get(CardArtLibrary.PathFor(card), small: true);

    public static void ClearCache() => ArtCache.Clear(small: true);
}
