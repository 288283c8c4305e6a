using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>What stands for the game on a desktop: the medal from the back of its cards.</summary>
static class ProgramIcon
{
    static readonly int[] Sizes = [16, 32, 48, 64, 256];

    /// <summary>Writes an icon file: a table of sizes, and a PNG for each.</summary>
    public static void Save(string path)
    {
        const int HeaderBytes = 6, RowBytes = 16;
        var pictures = Array.ConvertAll(Sizes, Draw);
        using var file = new BinaryWriter(File.Create(path));
        file.Write((short)0);
        file.Write((short)1);
        file.Write((short)Sizes.Length);
        var offset = HeaderBytes + RowBytes * Sizes.Length;
        foreach (var (size, picture) in Sizes.Zip(pictures))
        {
            // 256 is written as 0. No palette, one plane, 32 bits a pixel.
            file.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            file.Write(picture.Length);
            file.Write(offset);
            offset += picture.Length;
        }
        foreach (var picture in pictures) file.Write(picture);
    }

    static byte[] Draw(int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using (var easel = new Easel(surface.Canvas)) Backs.Badge(easel, size);
        using var image = surface.Snapshot();
        using var png = image.Encode();
        return png.ToArray();
    }
}
