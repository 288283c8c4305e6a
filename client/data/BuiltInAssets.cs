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

    /// <summary>A picture, compiled in or drawn by the card press.</summary>
    public static Sprite? Sprite(string name) => (Bytes(name) ?? Pressed(name + ".png")) is { } picture ? new(Texture.Decode(picture, name)) : null;

    /// <summary>A list that goes with such pictures.</summary>
    public static string? List(string name) => Text(name) ?? (Pressed(name + ".json") is { } text ? Encoding.UTF8.GetString(text) : null);

    /// <summary>A font, compiled in or among the shipped ones.</summary>
    public static Font? Font(string name)
    {
        var shipped = Path.Combine(Fonts.Folder, Path.GetFileName(name) + ".ttf");
        using var asset = Source(name) ?? (File.Exists(shipped) ? File.OpenRead(shipped) : null);
        return asset is null ? null : Fonts.Read(asset);
    }

    /// <summary>A short sound. Sounds lie as files among the content.</summary>
    public static Sound? Sound(string name)
    {
        var path = Path.Combine(App.Folders.Content, name + ".ogg");
        return StreamingFiles.Exists(path) ? VeskaTcg.Platform.Sound.Load(path) : null;
    }

    /// <summary>What the card press draws lies as files among the content.</summary>
    static byte[]? Pressed(string file)
    {
        var path = Path.Combine(App.Folders.Content, file);
        return StreamingFiles.Exists(path) ? StreamingFiles.ReadAllBytes(path) : null;
    }
}
