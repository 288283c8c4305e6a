/*
 * Paints the hall from back to front: a dark gradient with wide glows, the rows of lightsticks,
 * scattered blurred lights and sparks, and at last the floor, which covers whatever reaches below
 * its edge. One random generator is passed through the scattered parts, so their order belongs to
 * the picture.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The menu's background: a concert hall before the show, dark and out of focus, so that texts can stand on it as it is.</summary>
static class Hall
{
    public const int Width = 1920;
    public const int Height = 1080;

    const float Middle = Width / 2f;
    const float Horizon = 800;

    static readonly SKColor[] Lights = [new(0x5C, 0xC8, 0xFF), new(0xFF, 0x7C, 0xC0), new(0xFF, 0xD8, 0x8A), new(0xA8, 0x8C, 0xFF)];

    public static void Draw(Easel easel)
    {
        using var hall = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(hall, new(0x08, 0x09, 0x1E), new(0x1C, 0x16, 0x48), 0, Horizon);
        easel.Glow(Middle, 560, 1000, new(0x58, 0x34, 0xB8, 0x70));
        easel.Glow(60, 720, 640, new(0x18, 0x6C, 0xD0, 0x48));
        easel.Glow(Width - 60, 720, 640, new(0xD0, 0x30, 0x90, 0x40));

        // The fixed seed gives the same hall on every run. One more or one fewer random call moves
        // everything scattered after it.
        var random = new Random(5);
        Tiers(easel, random);
        for (var i = 0; i < 44; i++)
            easel.Glow(random.Next(Width), random.Next(760), 14 + (random.NextSingle() * 46), Lights[i % 4].Fade(0.05f + (random.NextSingle() * 0.09f)));
        for (var i = 0; i < 40; i++)
            easel.At(random.Next(Width), random.Next(420), 0.025f + (random.NextSingle() * 0.06f), 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.3f)));
        Floor(easel);
    }

    /// <summary>Far rows of lightsticks, rising towards both sides and lost in the light between, where the menus write.</summary>
    static void Tiers(Easel easel, Random random)
    {
        for (var row = 0; row < 12; row++)
        {
            for (var x = random.Next(20); x < Width; x += 12 + random.Next(22))
            {
                // Runs from -1 at the left edge through 0 in the middle to almost 1 at the right.
                var side = (x - Middle) / Middle;
                // Before the jitter of -5 to 4, row 0 stands at 784 in the middle and at 744 at
                // the left edge. The whole-number division row / 4 adds a gap of 26 after every
                // four rows, so row 4 stands at 682 in the middle.
                var y = Horizon - 16 - (row * 19) - (row / 4 * 26) - (side * side * (40 + (row * 13))) + random.Next(-5, 5);
                // Farther rows are fainter. The last factor is 0.1 in the middle and reaches 1 at
                // about two thirds of the way to either side.
                easel.Glow(x, y, 4 + (random.NextSingle() * 5), Lights[random.Next(4)].Fade((0.34f - (row * 0.02f)) * (0.4f + random.NextSingle()) * Math.Min(1, 0.1f + (2 * side * side))));
            }
        }
    }

    static void Floor(Easel easel)
    {
        const string Edge = "-40,790! 480,812 960,820 1440,812 1960,790!";
        using var floor = Curve.Closed(Edge + " 1960,1100! -40,1100!");
        easel.Fill(floor, new(0x20, 0x19, 0x52), new(0x07, 0x07, 0x18), Horizon, Height);
        easel.Within(floor, () =>
        {
            easel.Canvas.Translate(Middle, 850);
            // Flattens the round glow of radius 900 into a pool of light 900 by 180.
            easel.Canvas.Scale(1, 0.2f);
            easel.Glow(0, 0, 900, new(0x8A, 0x5C, 0xF0, 0x58));
        });
        // The three lines share one course, so their alphas add up to a bright core with a soft
        // rim.
        foreach (var (width, alpha) in new[] { (22f, 0.03f), (10f, 0.05f), (2f, 0.16f) })
            easel.Line(Edge, Lights[3].Fade(alpha), width);
    }
}
