/*
 * Keeps the picture quality level and derives the largest texture and thumbnail sizes from it,
 * after converting a level stored on the older, reversed scale.
 */
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

public static partial class GameOptions
{
    public const string ImageQualityKey = "qrx.mobileAssetQuality";
    public const string ImageQualityMigrationKey = "qrx.imageQualityMigrationV1";

    public static event Action? ImageQualityChanged;

    public static int DefaultImageQuality => StreamingFiles.OnAndroid ? 2 : 3;

    /// <summary>From 0, the lowest, to 3, the best.</summary>
    public static int ImageQuality
    {
        get
        {
            EnsureImageQualityMigrated();
            return Math.Clamp(Kept.GetInt(ImageQualityKey, DefaultImageQuality), 0, 3);
        }
        set
        {
            var level = Math.Clamp(value, 0, 3);
            // Reading ImageQuality also runs the migration, so it must come before the write;
            // otherwise the new level would later be turned round as if it were an old one.
            if (level == ImageQuality) return;
            Keep(() => Kept.Set(ImageQualityKey, level));
            ImageQualityChanged?.Invoke();
        }
    }

    public static int TextureMaxDimension => ImageQuality switch { 0 => 768, 1 => 1024, 2 => 1536, _ => 2048 };

    /// <summary>
    /// A quarter of the texture size, but at least 192: level 0 gives 768 / 4 = 192, level 3 gives
    /// 2048 / 4 = 512.
    /// </summary>
    public static int ThumbnailMaxDimension => Math.Min(TextureMaxDimension, Math.Max(192, TextureMaxDimension / 4));

    /// <summary>Earlier versions counted the levels the other way round.</summary>
    static void EnsureImageQualityMigrated()
    {
        if (Kept.GetInt(ImageQualityMigrationKey) == 1) return;
        var old = Kept.Has(ImageQualityKey) ? Kept.GetInt(ImageQualityKey, 1) : -1;
        Keep(() =>
        {
            // Old 0, 1 and 2 become 3, 2 and 1; a missing or other value takes the default. The
            // marker is written in the same step, so this happens once.
            Kept.Set(ImageQualityKey, old is >= 0 and <= 2 ? 3 - old : DefaultImageQuality);
            Kept.Set(ImageQualityMigrationKey, 1);
        });
    }
}
