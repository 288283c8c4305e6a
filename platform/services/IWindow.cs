namespace VeskaTcg.Platform;

/// <summary>The window that shows the screen, with what the player can choose about it.</summary>
public interface IWindow
{
    /// <summary>Width and height of the whole desktop in pixels; 0 when nobody knows.</summary>
    (int Width, int Height) Desktop { get; }

    /// <summary>The resolutions that the display offers.</summary>
    IReadOnlyList<(int Width, int Height)> Resolutions { get; }

    ScreenMode Mode { get; }

    void SetMode(ScreenMode mode, int width, int height);

    /// <summary>The most frames a second; 0 is no limit.</summary>
    int FrameCap { get; set; }

    /// <summary>Whether each frame waits for the display.</summary>
    bool VSync { get; set; }

    string Title { get; set; }

    /// <summary>What the graphics card calls itself; empty without one.</summary>
    string Graphics { get; }

    /// <summary>Whether the processor stands in for a graphics card, and pays for every pixel.</summary>
    bool DrawsInSoftware { get; }
}
