/*
 * Shows one die on an otherwise empty canvas and gives it a new pose before each frame. Only the
 * step and the drawing are timed, not the posing or the presenting.
 */
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Bench;

/// <summary>The program's own time for a frame in which a die tumbles, 1920 × 1080, in OpenGL.</summary>
[Figure("frame.die", "ms")]
sealed class DieFrame : Benchmark
{
    readonly SdlWindow window = new("Bench", 1920, 1080, offscreen: true) { VSync = false };
    readonly DiceVolumeGraphic die;

    public DieFrame()
    {
        App.Begin(new Services { Screen = window.Screen, Window = window });
        var root = new Node("Root");
        root.Add<Canvas>();
        die = new Node("Die", root).Place(Anchor.Center, default, new(230, 230)).Add<DiceVolumeGraphic>();
    }

    public override double Measure()
    {
        // The pose follows the frame number, not the time: frame 10 gives 90 and 50, however fast
        // the machine is.
        die.Pose(Rotation.Euler(Clock.Frame * 9, Clock.Frame * 5, 0), Color.White);
        var own = Milliseconds(() =>
        {
            App.Step();
            window.Draw();
        });
        window.Present();
        return own;
    }

    public override void Dispose() => window.Dispose();
}
