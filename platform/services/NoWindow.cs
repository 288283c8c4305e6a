namespace VeskaTcg.Platform;

/// <summary>Stands in for the window where there is none: the screen takes the size that it is given.</summary>
public sealed class NoWindow : IWindow
{
    public (int Width, int Height) Desktop { get; set; } = (1920, 1080);

    public IReadOnlyList<(int Width, int Height)> Resolutions { get; set; } = [(1920, 1080), (1600, 900), (1280, 720)];

    public ScreenMode Mode { get; private set; }

    public int FrameCap { get; set; } = 60;

    public bool VSync { get; set; }

    public string Title { get; set; } = "";

    public string Graphics => "";

    public bool DrawsInSoftware { get; set; }

    public void SetMode(ScreenMode mode, int width, int height)
    {
        Mode = mode;
        App.Screen.Resize(width, height);
    }
}
