using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Desktop;

namespace VeskaTcg.Bench;

/// <summary>The board in the middle of a match, settled, at 1920 × 1080 in OpenGL.</summary>
abstract class BoardFrames : Benchmark
{
    readonly SdlWindow window;

    protected BoardFrames()
    {
        window = new SdlWindow("Bench", 1920, 1080, offscreen: true) { VSync = false };
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        App.Begin(new Services { Screen = window.Screen, Window = window, Folders = new(Path.GetTempPath(), content) });
        StreamingFiles.Capture();
        BoardTable.Build();
        // The pictures are read in the background.
        for (var i = 0; i < 300; i++) Frame();
    }

    protected void Own()
    {
        App.Step();
        window.Draw();
    }

    protected void Frame()
    {
        Own();
        window.Present();
    }

    protected void Show() => window.Present();

    public override void Dispose() => window.Dispose();
}
