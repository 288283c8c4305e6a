/*
 * Turns file bytes into sprites, estimates their memory, frees them and lists the textures that
 * picture elements hold, which the cache must not throw out.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Decodes pictures into textures of the platform.</summary>
sealed class ArtDevice : IArtDevice
{
    /// <summary>
    /// At 1024 by 1024 this gives 4194304 bytes, and 5592405 with the smaller copies.
    /// </summary>
    const int BytesPerPixel = 4;

    public Sprite? Decode(byte[] bytes, string name, int longestSide)
    {
        try
        {
            return new(Texture.Decode(bytes, name, longestSide));
        }
        catch (InvalidDataException problem)
        {
            Log.Warning($"[Arte] {problem.Message}");
            return null;
        }
    }

    // The chain of smaller copies adds a third.
    public long MemoryOf(Sprite sprite) => (long)sprite.Texture.Width * sprite.Texture.Height * BytesPerPixel * 4 / 3;

    public void Release(Sprite sprite) => sprite.Texture.Dispose();

    /// <summary>
    /// Inactive pictures count too, so the texture of a hidden element isn't freed under it.
    /// </summary>
    public HashSet<Texture> InUse() =>
        Scenes.FindAll<Picture>(includeInactive: true).Select(picture => picture.Sprite?.Texture).OfType<Texture>().ToHashSet();
}
