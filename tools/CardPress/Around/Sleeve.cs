/*
 * Paints one sleeve onto the easel's canvas, back to front, so the order of the calls decides what
 * covers what. A ground in the talent's main colour comes first and a staggered pattern of her
 * emblem goes over it. A gold oval follows, and the scene with her portrait is painted inside a
 * slightly smaller oval on top. The white line, corner jewels and border come last, so the clipped
 * scene can't hide them.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>A sleeve with a talent's portrait in an oval, among her emblems.</summary>
static class Sleeve
{
    public static void Draw(Easel easel, Recipe talent, string scene)
    {
        const float Width = CardFace.Width;
        const float Height = CardFace.Height;
        var (main, accent) = (talent.Outfit.Main, talent.Outfit.Accent);
        using var card = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(card, main.At(0.34f, 1), main.At(0.24f, 0.9f), 0, Height);
        for (var row = 0; row < 12; row++)
        {
            // Odd rows move right by 46, half of the 92 between columns, so the emblems interlock
            // like bricks.
            for (var column = 0; column < 8; column++)
                easel.At((column * 92) + (row % 2 * 46), row * 80, 0.2f, 0, () => Emblems.Draw(easel, talent.Emblem, accent.At(0.7f, 0.9f).Fade(0.28f)));
        }

        using var oval = new SKPathBuilder();
        oval.AddOval(new SKRect(62, 92, Width - 62, Height - 92));
        using var window = oval.Detach();
        using var gold = Foil.Gold(400, 500);
        using var rim = new SKPathBuilder();
        rim.AddOval(new SKRect(48, 78, Width - 48, Height - 78));
        using var ring = rim.Detach();
        // The gold fills the whole oval. Only the 14 units by which it is larger than the window
        // on each side stay visible once the scene covers the middle.
        easel.Fill(ring, gold);
        easel.Within(window, () =>
        {
            new Backdrop(easel, Width, Height, main.Mix(accent, 0.3f), accent, talent.Emblem, 7).Draw(scene);
            easel.At(Width / 2, 380, 1.42f, 0, () => new PortraitPainter(easel, talent, new Pose(0.4f, -4, Look.Smile, Gesture.Wave)).Draw());
        });
        easel.Line(window, SKColors.White, 4);
        foreach (var (x, y) in new[] { (66f, 66f), (Width - 66, 66f), (66f, Height - 66), (Width - 66, Height - 66) })
            easel.At(x, y, 0.42f, 0, () => Emblems.Jewel(easel, talent.Emblem, accent));
        using var edge = Backs.Box(9, 9, Width - 9, Height - 9, 24);
        easel.Line(edge, accent.Light(0.5f), 6);
    }
}
