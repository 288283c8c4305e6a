/*
 * Starts the board scene in an offscreen window and draws frame after frame until its keep button
 * is active, then compares the wall clock with the start time of the process. Such a start happens
 * once in a process, hence no warm-up and a single sample.
 */
using System.Diagnostics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Bench;

/// <summary>From the start of the process until the opening hand lies there and can be kept.</summary>
[Figure("board.start", "s")]
sealed class BoardStart : Benchmark
{
    SdlWindow? window;

    public override int WarmUp => 0;
    public override int Samples => 1;

    public override double Measure()
    {
        window = new("Bench", 1920, 1080, offscreen: true) { VSync = false };
        App.Begin(new Services { Time = new SystemTime(), Screen = window.Screen, Window = window, Folders = new(Path.GetTempPath(), Path.Combine(AppContext.BaseDirectory, "content")) });
        StreamingFiles.Capture();
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        Scenes.Load(BoardScene.Name);
        // The scene may not be found yet, or its button not active; both count as not ready, and
        // the loop has no limit of its own.
        while (Scenes.Find<BoardScene>()?.Mulligan.KeepButton is not { IsActive: true })
        {
            App.Step();
            window.Draw();
            window.Present();
        }
        return (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
    }

    public override void Dispose() => window?.Dispose();
}
