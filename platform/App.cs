using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>The running program: its services, and the frame that drives everything.</summary>
public static partial class App
{
    public static Screen Screen { get; private set; } = new();

    /// <summary>One frame: events, updates, routines, late updates, layout. Drawing comes next, whenever the window asks for it.</summary>
    public static void Step(double seconds = 1 / 60d)
    {
        Clock.Advance(seconds);
        Tree.Update();
        Routines.Run();
        Tree.LateUpdate();
        Tree.Bury();
        Tree.CheckSizes();
        Canvases.AnnounceDrawing();
    }
}
