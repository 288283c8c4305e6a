using VeskaTcg.Platform;
using VeskaTcg.Tools.CardPress;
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
        Press(content, [.. BoardTable.Cards(BoardTable.MidGame()).Select(card => card.Definition.ImagePath)]);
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
        Show();
    }

    protected void Show() => window.Present();

    public override void Dispose() => window.Dispose();

    /// <summary>Draws the pictures of these cards and of everything else on the board, unless they are there from the last time.</summary>
    internal static void Press(string content, HashSet<string?> cards)
    {
        var source = ContentFolder.Find()!;
        foreach (var (path, text) in PrintList.Lists(source))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(content, path))!);
            File.WriteAllText(Path.Combine(content, path), text);
        }
        new Press(content, (_, _) => { }).Print([.. PrintList.For(source).Where(sheet => !sheet.Path.StartsWith("images/") || cards.Contains(sheet.Path))]);
    }
}
