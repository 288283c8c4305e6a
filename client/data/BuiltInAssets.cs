using System.Collections.Concurrent;
using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>What is compiled into the program itself, by name and without a file extension.</summary>
public static class BuiltInAssets
{
    static readonly ConcurrentDictionary<string, bool> Absent = [];

    /// <summary>Opens an asset; none when the program was built without it.</summary>
    public static Func<string, Stream?> Source { get; set; } = typeof(BuiltInAssets).Assembly.GetManifestResourceStream;

    /// <summary>The names that were asked for in vain.</summary>
    public static IEnumerable<string> Missing => Absent.Keys;

    public static byte[]? Bytes(string name) => Noted(name, Compiled(name));

    public static string? Text(string name) => Decoded(Bytes(name));

    /// <summary>A picture, compiled in or drawn by the card press.</summary>
    public static Sprite? Sprite(string name) => Noted(name, SpriteIfAny(name));

    /// <summary>A picture that need not be there, because another can stand in for it.</summary>
    public static Sprite? SpriteIfAny(string name) => (Compiled(name) ?? Pressed(name + ".png")) is { } picture ? new(Texture.Decode(picture, name)) : null;

    /// <summary>A list that goes with such pictures.</summary>
    public static string? List(string name) => Decoded(Noted(name, Compiled(name) ?? Pressed(name + ".json")));

    /// <summary>A font, compiled in or among the shipped ones.</summary>
    public static Font? Font(string name)
    {
        var shipped = Path.Combine(Fonts.Folder, Path.GetFileName(name) + ".ttf");
        using var asset = Noted(name, Source(name) ?? (File.Exists(shipped) ? File.OpenRead(shipped) : null));
        return asset is null ? null : Fonts.Read(asset);
    }

    /// <summary>A short sound. Sounds lie as files among the content.</summary>
    public static Sound? Sound(string name)
    {
        var path = Path.Combine(App.Folders.Content, name + ".ogg");
        return Noted(name, StreamingFiles.Exists(path) ? VeskaTcg.Platform.Sound.Load(path) : null);
    }

    static byte[]? Compiled(string name)
    {
        using var asset = Source(name);
        if (asset is null)
            return null;
        using var whole = new MemoryStream();
        asset.CopyTo(whole);
        return whole.ToArray();
    }

    /// <summary>What the card press draws lies as files among the content.</summary>
    static byte[]? Pressed(string file)
    {
        var path = Path.Combine(App.Folders.Content, file);
        return StreamingFiles.Exists(path) ? StreamingFiles.ReadAllBytes(path) : null;
    }

    static string? Decoded(byte[]? text) => text is null ? null : Encoding.UTF8.GetString(text).TrimStart('\uFEFF');

    static T? Noted<T>(string name, T? asset) where T : class
    {
        if (asset is null) Absent[name] = true;
        return asset;
    }
}
