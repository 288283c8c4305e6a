using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Draws every canvas in order, onto a window's surface or into a picture.</summary>
public static class Renderer
{
    /// <summary>What is seen where nothing is drawn.</summary>
    public static Color Background { get; set; } = Color.Black;

    static readonly Scenery Now = new();

    /// <summary>Draws the whole tree as it stands after the last step.</summary>
    /// <param name="target">As large as the screen.</param>
    public static void Draw(SKCanvas target)
    {
        GpuResources.Collect();
        Now.Look();
        Now.Paint(target, new(0, 0, App.Screen.Width, App.Screen.Height));
    }

    /// <summary>The screen as it is now, drawn without any window.</summary>
    public static Texture Capture() => Texture.Paint(App.Screen.Width, App.Screen.Height, Draw, "screen");

    /// <summary>The screen once nothing moves any more, or after a few seconds of game time if something always does.</summary>
    public static Texture CaptureSettled()
    {
        const int Frames = 15, Attempts = 20;
        Texture? last = null;
        for (var attempt = 0; ; attempt++)
        {
            for (var i = 0; i < Frames; i++) App.Step();
            var now = Capture();
            if (attempt == Attempts || last is not null && now.Shows(last)) return now;
            last?.Dispose();
            last = now;
        }
    }
}
