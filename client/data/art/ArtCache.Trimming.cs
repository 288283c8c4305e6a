/*
 * Keeps full pictures and thumbnails within their separate limits. Trim is tried every frame but
 * held to a slower pace, and runs at once when forced; it takes one snapshot of the textures that
 * picture elements hold and hands it to TrimKind for each kind. Pending, pinned and shown entries
 * stay, even when a limit is passed.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

public static partial class ArtCache
{
    const float SweepPause = 0.5f;

    static float nextSweep;

    /// <summary>Bytes that the last trim had to leave because somebody shows or holds the pictures.</summary>
    public static long ProtectedFullBytes { get; private set; }
    public static long ProtectedThumbnailBytes { get; private set; }

    /// <summary>Lets go of the pictures of one kind that nobody shows.</summary>
    public static void Clear(bool small)
    {
        foreach (var entry in entries.Values.Where(entry => entry.Thumbnail == small))
        {
            entry.Stale = true;
            entry.RetryAt = 0;
        }
        Trim(force: true);
    }

    /// <summary>Throws out what was shown longest ago until the memory suffices.</summary>
    internal static void Trim(bool force)
    {
        // The cheap test comes first, because InUse searches the scenes. Stale entries that are
        // still shown keep it from returning here, and the pause then holds unforced searches to
        // one in half a second.
        if (!entries.Values.Any(entry => entry.Stale) && Bytes(false) <= FullBudget && Bytes(true) <= ThumbnailBudget && Count(true) <= ThumbnailCapacity) return;
        if (!force && Now < nextSweep) return;
        nextSweep = Now + SweepPause;
        var inUse = Device.InUse();
        ProtectedFullBytes = ProtectedBytes(false, inUse);
        ProtectedThumbnailBytes = ProtectedBytes(true, inUse);
        TrimKind(false, FullBudget, int.MaxValue, inUse);
        TrimKind(true, ThumbnailBudget, ThumbnailCapacity, inUse);
    }

    static bool IsShown(Entry entry, HashSet<Texture> inUse) => entry.Sprite is { } sprite && inUse.Contains(sprite.Texture);

    static long ProtectedBytes(bool thumbnail, HashSet<Texture> inUse) =>
        Loaded(thumbnail).Where(entry => entry.Pins > 0 || IsShown(entry, inUse)).Sum(entry => entry.Bytes);

    static void TrimKind(bool thumbnail, long budget, int capacity, HashSet<Texture> inUse)
    {
        long bytes = Bytes(thumbnail);
        var count = Count(thumbnail);
        var candidates = entries.Values.Where(entry => entry.Thumbnail == thumbnail && entry is { Pending: false, Pins: 0 })
            .OrderByDescending(entry => entry.Stale).ThenBy(entry => entry.Touch).ToList();
        foreach (var entry in candidates)
        {
            // Stale entries sort first and go regardless of the budget. After them, at 130 MiB
            // against 128, the entry touched longest ago goes, and the loop stops once both limits
            // hold.
            if (!entry.Stale && bytes <= budget && count <= capacity) break;
            if (IsShown(entry, inUse)) continue;
            if (entry.Sprite is not null)
            {
                bytes -= entry.Bytes;
                count--;
                Release(entry);
            }
            entries.Remove(entry.Key);
        }
    }

    static void OnImageQualityChanged()
    {
        // The quality is part of the key, so the old entries are not found while the new one
        // applies.
        foreach (var entry in entries.Values) entry.Stale = true;
        Trim(force: true);
    }
}
