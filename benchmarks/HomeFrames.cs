/*
 * Starts the whole game on its home scene, with an offscreen window and a data folder of its own,
 * and waits until the scene has settled. Derived benchmarks then either run ManyFrames, without a
 * frame cap, or let the window run its own frames. What they measure they divide by Many or by the
 * time passed.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Desktop;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Bench;

/// <summary>The home as the game starts it for a player who knows it already, at 1920 × 1080 in OpenGL.</summary>
abstract class HomeFrames : Benchmark
{
    protected const int Many = 60;

    /// <summary>
    /// A new folder for each run, so that the language remembered below comes from no earlier run
    /// and stays in none.
    /// </summary>
    readonly DirectoryInfo data = Directory.CreateTempSubdirectory("bench-");

    protected HomeFrames()
    {
        Window = new SdlWindow("Bench", 1920, 1080, offscreen: true);
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        App.Begin(new Services { Screen = Window.Screen, Window = Window, Folders = new(data.FullName, content) });
        StreamingFiles.Capture();
        BoardFrames.Press(content, [.. CardCatalog.All.Where(card => card.Name == ProfileLook.DefaultOshiName).Select(card => card.ImagePath)]);
        Loc.Use(Lang.En, remember: true);
        App.Start(StartHooks.All, StartHooks.FirstScene);
        // The options have just given the window its usual size.
        Window.SetMode(ScreenMode.Windowed, 1920, 1080);
        (Window.VSync, Window.FrameCap) = (false, 0);
        // One frame has to run before the size is checked; a different size would make the figures
        // incomparable, so the constructor throws then.
        Window.RunFrame();
        if (App.Screen.Size != new Vector2(1920, 1080)) throw new InvalidOperationException($"The window measures {App.Screen.Size}.");
        // The pictures are read in the background.
        for (var i = 0; i < 120; i++) Frame();
        // Hidden if it is there at all, so that the guides do not count in the frames.
        Scenes.Find<FirstVisitGuides>()?.Node.Active = false;
    }

    protected SdlWindow Window { get; }

    public override int WarmUp => 1;
    public override int Samples => 5;

    protected void ManyFrames()
    {
        for (var i = 0; i < Many; i++) Frame();
    }

    void Frame()
    {
        App.Step();
        Window.Draw();
        Window.Present();
    }

    public override void Dispose()
    {
        // The window goes first, then the folder with all that was written into it.
        Window.Dispose();
        data.Delete(recursive: true);
    }
}
