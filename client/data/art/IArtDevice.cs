using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>What the art cache needs of the machine: pictures made of bytes, and which of them are on the screen.</summary>
interface IArtDevice
{
    /// <summary>Null when the bytes are no picture.</summary>
    Sprite? Decode(byte[] bytes, string name, int longestSide);

    long MemoryOf(Sprite sprite);

    void Release(Sprite sprite);

    /// <summary>The textures that anything of the interface refers to, shown or hidden.</summary>
    HashSet<Texture> InUse();
}
