using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Data;

namespace VeskaTcg.Bench;

/// <summary>Matches one after the other in the same program, drawn in OpenGL as the player sees them.</summary>
abstract class MatchesInMemory : Benchmark
{
    protected const int Matches = 10;

    static readonly string[] Sets = ["qSD01", "qSD02", "qSD03", "qSD04"];

    readonly SdlWindow window = new("Bench", 1920, 1080, offscreen: true) { VSync = false };

    protected MatchesInMemory()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        App.Begin(new Services { Screen = window.Screen, Window = window, Folders = new(Path.GetTempPath(), content) });
        StreamingFiles.Capture();
        BoardFrames.Press(content, [.. CardCatalog.All.Where(card => Sets.Any(set => card.CardNumber?.StartsWith(set, StringComparison.Ordinal) == true)).Select(card => card.ImagePath)]);
    }

    public override int WarmUp => 0;
    public override int Samples => 1;

    /// <summary>Plays the next match and returns what the program takes then, in megabytes.</summary>
    protected double Play(int seed)
    {
        new WholeMatch(seed, Sets[seed % Sets.Length], Sets[(seed + 1) % Sets.Length]).Play(() =>
        {
            // Pictures are read in the background, and go to the graphics card when they are first drawn.
            for (var i = 0; i < 10; i++)
            {
                App.Step(0);
                window.Draw();
                window.Present();
            }
        });
        return Environment.WorkingSet / 1e6;
    }

    public override void Dispose() => window.Dispose();
}
