using System.Collections.Concurrent;
using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>The pictures that come with the game, by their names below the content folder: "UI/Menu/Frame".</summary>
public static class Assets
{
    static readonly string[] Endings = [".png", ".webp", ".jpg"];
    static readonly ConcurrentDictionary<(string Folder, string Name, Vector4 Border), Sprite?> Known = new();

    /// <summary>The names that were asked for in vain.</summary>
    public static IEnumerable<string> Missing => Known.Where(asset => asset.Value is null).Select(asset => asset.Key.Name);

    /// <summary>The picture, loaded once and kept for the run; none when there is no such file.</summary>
    /// <param name="name">With or without its ending.</param>
    /// <param name="border">What a nine-slice picture keeps unstretched: left, bottom, right and top, in pixels.</param>
    public static Sprite? Sprite(string name, Vector4 border = default) =>
        Known.GetOrAdd((App.Folders.Content, name, border), static key => Load(key.Folder, key.Name, key.Border));

    static Sprite? Load(string folder, string name, Vector4 border)
    {
        var path = Path.Combine(folder, name);
        if (!File.Exists(path)) path = Endings.Select(ending => path + ending).FirstOrDefault(File.Exists);
        if (path is null) return null;
        try
        {
            var texture = Texture.Load(path);
            return new(texture, new(0, 0, texture.Width, texture.Height), border);
        }
        catch (Exception failure) when (failure is InvalidDataException or IOException)
        {
            Log.Warning($"The picture \"{name}\" can't be shown", failure);
            return null;
        }
    }
}
