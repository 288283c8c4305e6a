using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A decoded picture. It goes to the graphics card once, when it is first drawn.</summary>
public sealed class Texture : IDisposable
{
    /// <summary>What a picture may hold at most. The smallest file can claim to be one that fills the memory.</summary>
    public const int MostPixels = 32 * 1024 * 1024;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    SKImage? raster;
    SKImage? uploaded;
    SKShader? rasterShader;
    SKShader? uploadedShader;
    Texture? half;

    Texture(SKImage image, string name)
    {
        raster = GpuResources.Hold(image);
        Name = name;
        Width = image.Width;
        Height = image.Height;
        IsOpaque = image.AlphaType == SKAlphaType.Opaque;
    }

    ~Texture() => Release();

    public static Texture White { get; } = Paint(4, 4, canvas => canvas.Clear(SKColors.White), "white");

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Whether no pixel lets anything through.</summary>
    public bool IsOpaque { get; }

    public bool IsReleased => raster is null && uploaded is null;

    /// <summary>Reads a PNG, JPEG or WebP file. Any thread may do so.</summary>
    /// <exception cref="InvalidDataException">The file is no picture, or too large a one.</exception>
    public static Texture Load(string path) => Decode(File.ReadAllBytes(path), path);

    /// <summary>Decodes a picture's bytes; with a limit, the longer side is made no longer than that.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture, or one of more pixels than it may have.</exception>
    public static Texture Decode(byte[] bytes, string name = "", int longestSide = int.MaxValue, int mostPixels = MostPixels)
    {
        using var encoded = SKImage.FromEncodedData(bytes) ?? throw new InvalidDataException($"\"{name}\" is not a picture that can be read");
        if ((long)encoded.Width * encoded.Height > mostPixels) throw new InvalidDataException($"\"{name}\" is too large: {encoded.Width} × {encoded.Height} pixels");
        var shrink = Math.Min(1f, longestSide / (float)Math.Max(encoded.Width, encoded.Height));
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Round(encoded.Width * shrink)), Math.Max(1, (int)MathF.Round(encoded.Height * shrink)),
            SKImageInfo.PlatformColorType, encoded.AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
        using var pixels = new SKBitmap(info);
        if (!encoded.ScalePixels(pixels.PeekPixels(), Smooth))
            throw new InvalidDataException($"\"{name}\" is a damaged picture");
        pixels.SetImmutable();
        return new(SKImage.FromBitmap(pixels), name);
    }

    /// <summary>Makes a picture by drawing it once, y down from the upper-left corner.</summary>
    public static Texture Paint(int width, int height, Action<SKCanvas> draw, string name = "")
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        draw(surface.Canvas);
        return new(surface.Snapshot(), name);
    }

    /// <summary>A part of the picture, in pixels from the lower-left corner, in another size.</summary>
    public Texture Cut(Rect area, int width, int height) => Paint(width, height, canvas =>
        canvas.DrawImage(Image(null), new SKRect(area.X, Height - area.Max.Y, area.Max.X, Height - area.Y), new SKRect(0, 0, width, height), Smooth, null), Name);

    /// <summary>A picture of one's own, which stays when a shared one is released.</summary>
    public Texture Copy() => Cut(new(0, 0, Width, Height), Width, Height);

    /// <summary>The picture as a PNG file's bytes.</summary>
    public byte[] ToPng()
    {
        using var data = Image(null).Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>The colour of a pixel, counted from the lower-left corner.</summary>
    public Color Pixel(int x, int y)
    {
        using var pixels = Image(null).PeekPixels();
        var color = pixels.GetPixelColor(x, Height - 1 - y);
        return new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);
    }

    /// <summary>Whether both are the same picture, pixel by pixel.</summary>
    public bool Shows(Texture other)
    {
        using var mine = Image(null).PeekPixels();
        using var others = other.Image(null).PeekPixels();
        return Width == other.Width && Height == other.Height && mine.GetPixelSpan().SequenceEqual(others.GetPixelSpan());
    }

    /// <summary>Frees the memory now. Whatever still shows the picture shows nothing from now on.</summary>
    public void Dispose()
    {
        Release();
        GC.SuppressFinalize(this);
    }

    /// <summary>The picture for a canvas of this context (none: one in plain memory).</summary>
    internal SKImage Image(GRContext? gpu)
    {
        ObjectDisposedException.ThrowIf(IsReleased, this);
        if (gpu is null) return raster ??= GpuResources.Hold(uploaded!.ToRasterImage(true));
        if (uploaded is null)
        {
            uploaded = GpuResources.Hold(raster!.ToTextureImage(gpu, mipmapped: true));
            GpuResources.Retire(rasterShader);
            GpuResources.Retire(raster);
            rasterShader = null;
            raster = null;
        }
        return uploaded;
    }

    /// <summary>
    /// The picture made smaller by halves until it suits a surface on which a pixel of it covers so much of the screen.
    /// The graphics card does this by itself; in plain memory nobody does for what is seen in perspective.
    /// </summary>
    internal Texture ForScale(float scale)
    {
        if (scale >= 0.7f || Width < 2 || Height < 2 || Brush.Gpu is not null) return this;
        half ??= Paint(Width / 2, Height / 2, canvas => canvas.DrawImage(Image(null), new SKRect(0, 0, Width / 2, Height / 2), Smooth, null), Name);
        return half.ForScale(scale * 2);
    }

    /// <summary>The picture as paint, over the unit square: (0, 0) is its lower-left corner, (1, 1) its upper-right one.</summary>
    internal SKShader Shader(GRContext? gpu)
    {
        var image = Image(gpu);
        ref var shader = ref gpu is null ? ref rasterShader : ref uploadedShader;
        return shader ??= GpuResources.Hold(image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth,
            new SKMatrix(1f / Width, 0, 0, 0, -1f / Height, 1, 0, 0, 1)));
    }

    void Release()
    {
        GpuResources.Retire(rasterShader);
        GpuResources.Retire(uploadedShader);
        GpuResources.Retire(raster);
        GpuResources.Retire(uploaded);
        raster = uploaded = null;
        half = null;
        rasterShader = uploadedShader = null;
    }
}
