/*
 * Lays out 60 painted cards once, then turns them all a little before each frame and times the
 * step and the drawing. Presenting follows outside the measured time. The painted pictures also
 * serve CardTableFrame.
 */
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTcg.Bench;

/// <summary>The program's own time for a frame of 60 cards in perspective with a line of text on each, 1920 × 1080, in OpenGL.</summary>
[Figure("frame.cards60", "ms")]
sealed class CardFrame : Benchmark
{
    readonly SdlWindow window;
    readonly List<Node> cards = [];

    public CardFrame()
    {
        window = new SdlWindow("Bench", 1920, 1080, offscreen: true) { VSync = false };
        App.Begin(new Services { Screen = window.Screen, Window = window });
        var root = new Node("Root");
        root.Add<Canvas>();
        for (var i = 0; i < 60; i++)
        {
            // Twelve columns 160 apart and five rows 200 apart: card 0 lies at (-880, 400), card
            // 59 at (880, -400).
            var card = new Node("Card", root).Place(Anchor.Center, new(-880 + i % 12 * 160, 400 - i / 12 * 200), new(126, 176));
            card.Add<Picture>(picture => picture.Sprite = new(Art(i)));
            new Node("Name", card).Place(Anchor.Bottom, new(0, 10), new(120, 24)).Add<Label>(label =>
                (label.Text, label.FontSize, label.Alignment) = ($"Card カード {i}", 16, TextAlignment.MiddleCenter));
            cards.Add(card);
        }
    }

    public override double Measure()
    {
        // The angles come from the frame number, and adding i shifts the phase, so neighbouring
        // cards lean differently within the same frame.
        for (var i = 0; i < cards.Count; i++)
            cards[i].Rotation = Rotation.Euler(8 * MathF.Sin(Clock.Frame * 0.05f + i), 12 * MathF.Cos(Clock.Frame * 0.04f + i), 0);
        var own = Milliseconds(() =>
        {
            App.Step();
            window.Draw();
        });
        window.Present();
        return own;
    }

    public override void Dispose() => window.Dispose();

    /// <summary>
    /// For numbers 0 to 59 the hue runs from 0 to 354 and the radius from 100 to 218, so no two
    /// cards look the same.
    /// </summary>
    internal static Texture Art(int number) => Texture.Paint(630, 880, canvas =>
    {
        canvas.Clear(SKColor.FromHsv(number * 6, 60, 80));
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawCircle(315, 300, 100 + number * 2, paint);
    });
}
