using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A part of a texture that is shown as one picture.</summary>
public sealed class Sprite
{
    public Sprite(Texture texture) : this(texture, new(0, 0, texture.Width, texture.Height)) { }

    /// <param name="texture">The picture it is cut from.</param>
    /// <param name="area">In pixels from the texture's lower-left corner.</param>
    /// <param name="border">What a nine-slice picture keeps unstretched: left, bottom, right and top, in pixels.</param>
    /// <param name="pixelsPerUnit">100 shows one pixel as one unit.</param>
    public Sprite(Texture texture, Rect area, Vector4 border = default, float pixelsPerUnit = 100)
    {
        Texture = texture;
        Area = area;
        Border = border;
        PixelsPerUnit = pixelsPerUnit;
        OuterUv = new(area.X / texture.Width, area.Y / texture.Height, area.Max.X / texture.Width, area.Max.Y / texture.Height);
        Source = new(area.X, texture.Height - area.Max.Y, area.Max.X, texture.Height - area.Y);
        IsWhole = area == new Rect(0, 0, texture.Width, texture.Height);
    }

    public Texture Texture { get; }
    public Rect Area { get; }
    public Vector4 Border { get; }
    public float PixelsPerUnit { get; }
    public float Width => Area.Width;
    public float Height => Area.Height;
    public string Name => Texture.Name;

    /// <summary>The part of the texture as shares of it: left, bottom, right and top.</summary>
    public Vector4 OuterUv { get; }

    /// <summary>The area as the drawing library counts, from the upper-left corner.</summary>
    internal SKRect Source { get; }

    internal bool IsWhole { get; }

    /// <summary>Whether everything inside the border is white, and need not be looked up in the picture.</summary>
    internal bool IsWhiteInside { get; init; }
}
