using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>The surface that the game is drawn on, whether a window shows it or not.</summary>
public sealed class Screen
{
    public Screen(int width = 1920, int height = 1080) => Take(new(width, height), new(0, 0, width, height));

    /// <summary>In pixels.</summary>
    public Vector2 Size { get; private set; }

    public int Width => (int)Size.X;
    public int Height => (int)Size.Y;
    public bool IsPortrait => Size.Y > Size.X;

    /// <summary>The part that no notch or rounded corner covers, in pixels from the lower-left corner.</summary>
    public Rect SafeArea { get; private set; }

    /// <summary>From the world to what the eye sees.</summary>
    internal Matrix4x4 Perspective { get; private set; }

    /// <summary>Raised after the size or the safe area has changed.</summary>
    public event Action? Changed;

    /// <summary>The window, or a test, says how large the surface is now.</summary>
    public void Resize(int width, int height, Rect? safeArea = null)
    {
        var size = new Vector2(Math.Max(1, width), Math.Max(1, height));
        var safe = safeArea ?? new Rect(Vector2.Zero, size);
        if (size == Size && safe == SafeArea)
            return;
        Take(size, safe);
        Canvases.Rescale();
        Changed.Tell("the screen's size");
    }

    void Take(Vector2 size, Rect safe)
    {
        Size = size;
        SafeArea = safe;
        Perspective = Eye.Perspective(size);
    }
}
