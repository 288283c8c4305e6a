using System.Numerics;
using VeskaTcg.Platform;
using VeskaTcg.Tools.CardPress;
using VeskaTcg.Tools.Looks;
using VeskaTCG.Data;

namespace VeskaTcg.Bench;

/// <summary>The board in the middle of a match, settled, at 1920 × 1080 in OpenGL.</summary>
abstract class BoardFrames : Benchmark
{
    /// <summary>Drawing goes on behind the program's back; only many frames together tell what one takes.</summary>
    protected const int Many = 60;

    readonly SdlWindow window;
    readonly bool dragging;

    /// <param name="dragging">Whether the player drags a card over the board meanwhile.</param>
    protected BoardFrames(bool dragging = false)
    {
        this.dragging = dragging;
        window = new SdlWindow("Bench", 1920, 1080, offscreen: true) { VSync = false };
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        App.Begin(new Services { Screen = window.Screen, Window = window, Folders = new(Path.GetTempPath(), content) });
        StreamingFiles.Capture();
        Press(content, [.. BoardTable.Cards(BoardTable.MidGame()).Select(card => card.Definition.ImagePath)]);
        BoardTable.Build();
        // The pictures are read in the background.
        for (var i = 0; i < 300; i++) Frame();
        if (dragging) Input.Press(new(960, 70));
        Frame();
    }

    protected void ManyFrames()
    {
        for (var i = 0; i < Many; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Many);
            if (dragging) Input.Move(new Vector2(960, 540) + 300 * new Vector2(cos, sin));
            Frame();
        }
    }

    protected void Own()
    {
        App.Step();
        window.Draw();
    }

    void Frame()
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
        new Press(content, (_, _) => { }).Print([.. PrintList.For(source).Where(sheet => !sheet.Path.StartsWith("images") || cards.Contains(Path.ChangeExtension(sheet.Path, ".png")))]);
    }
}
