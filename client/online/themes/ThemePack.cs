using System.IO.Compression;
using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>
/// A downloaded theme: pictures and lists in one ZIP archive. They are read out of it one by one and never written
/// anywhere, so nothing in it can reach a folder or be run.
/// </summary>
sealed class ThemePack : IDisposable
{
    const int MostAssets = 4000;
    const int LargestAsset = 64 * 1024 * 1024;

    readonly ZipArchive archive;
    readonly Dictionary<string, ZipArchiveEntry> assets = new(StringComparer.Ordinal);
    readonly Dictionary<string, Sprite?> sprites = new(StringComparer.Ordinal);

    /// <summary>How many more its pictures may have, all together.</summary>
    int pixels = Texture.MostPixels;

    ThemePack(ZipArchive archive)
    {
        this.archive = archive;
        foreach (var entry in archive.Entries)
            if (entry.Name.Length > 0) assets[NameOf(entry.FullName)] = entry;
    }

    /// <summary>Opens a pack, on any thread; none when the file is no pack.</summary>
    public static ThemePack? Open(string path)
    {
        ZipArchive? archive = null;
        try
        {
            archive = ZipFile.OpenRead(path);
            if (archive.Entries.Count is > 0 and <= MostAssets) return new(archive);
            Log.Warning($"[ThemePacks] {Path.GetFileName(path)} is no theme");
        }
        catch (Exception damage) when (damage is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ThemePacks] {Path.GetFileName(path)} can't be read: {damage.Message}");
        }
        archive?.Dispose();
        return null;
    }

    public Sprite? Sprite(string asset)
    {
        if (sprites.TryGetValue(asset, out var known)) return known;
        return sprites[asset] = Read(asset, picture =>
        {
            var texture = Texture.Decode(picture, asset, mostPixels: pixels);
            pixels -= texture.Width * texture.Height;
            return new Sprite(texture);
        });
    }

    public string? Text(string asset) => Read(asset, Encoding.UTF8.GetString);

    public void Dispose() => archive.Dispose();

    /// <summary>None for what isn't there or is damaged: the disk may have changed the file since it was checked.</summary>
    T? Read<T>(string asset, Func<byte[], T> from) where T : class
    {
        try
        {
            return Bytes(asset) is { } whole ? from(whole) : null;
        }
        catch (Exception damage) when (damage is InvalidDataException or IOException)
        {
            Log.Warning($"[ThemePacks] {asset}: {damage.Message}");
            return null;
        }
    }

    byte[]? Bytes(string asset)
    {
        if (!assets.TryGetValue(NameOf(asset), out var entry)) return null;
        // The size that a pack claims for a file may be a lie, so the bytes themselves are counted.
        var whole = new MemoryStream();
        using var packed = entry.Open();
        var block = new byte[81920];
        for (int count; (count = packed.Read(block)) > 0;)
        {
            if (whole.Length + count > LargestAsset)
            {
                Log.Warning($"[ThemePacks] {asset} is too large");
                return null;
            }
            whole.Write(block, 0, count);
        }
        return whole.ToArray();
    }

    static string NameOf(string asset) => asset.Replace('\\', '/').ToLowerInvariant();
}
