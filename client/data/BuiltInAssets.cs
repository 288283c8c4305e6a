using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>What is compiled into the program itself, by name and without a file extension.</summary>
public static class BuiltInAssets
{
    /// <summary>Opens an asset; none when the program was built without it.</summary>
    public static Func<string, Stream?> Source { get; set; } = typeof(BuiltInAssets).Assembly.GetManifestResourceStream;

    public static byte[]? Bytes(string name)
    {
        using var asset = Source(name);
        if (asset is null)
            return null;
        using var whole = new MemoryStream();
        asset.CopyTo(whole);
        return whole.ToArray();
    }

    public static string? Text(string name)
    {
        using var asset = Source(name);
        if (asset is null)
            return null;
        using var reader = new StreamReader(asset, Encoding.UTF8);
        return reader.ReadToEnd();
    }

    public static Font? Font(string name)
    {
        using var asset = Source(name);
        return asset is null ? null : Fonts.Read(asset);
    }
}
