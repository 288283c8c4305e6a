using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The menu's background: a concert hall before the show, calm enough to read on.</summary>
static class Hall
{
    public const int Width = 1920;
    public const int Height = 1080;

    static readonly SKColor[] Lights = [new(0x7F, 0xD8, 0xF4), new(0xFF, 0xA6, 0xCB), new(0xFF, 0xE0, 0x8A), new(0xB9, 0xA2, 0xF7), new(0x9C, 0xEB, 0xBE)];

    public static void Draw(Easel easel)
    {
        using var hall = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(hall, new(0x14, 0x17, 0x3E), new(0x4A, 0x3C, 0x94), 0, 820);
        easel.Glow(Width / 2f, 700, 900, new(0x8A, 0x6A, 0xD8, 0x90));
        for (var i = 0; i < 8; i++)
        {
            var x = 120 + (i * 240);
            var lean = (i - 3.5f) * -130;
            using var beam = Curve.Closed(FormattableString.Invariant($"{x - 12},-20! {x + 12},-20! {x + 160 + lean},860! {x - 160 + lean},860!"));
            easel.Fill(beam, Lights[i % 5].Fade(0.30f), Lights[i % 5].Fade(0), 0, 800);
        }

        var random = new Random(5);
        for (var i = 0; i < 70; i++)
            easel.Dot(random.Next(Width), random.Next(760), 3 + (random.NextSingle() * 22), Lights[i % 5].Fade(0.05f + (random.NextSingle() * 0.1f)));
        for (var i = 0; i < 46; i++)
            easel.At(random.Next(Width), random.Next(640), 0.04f + (random.NextSingle() * 0.12f), 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.6f)));

        easel.Fill("-20,800 480,744 960,730 1440,744 1940,800 1940,1100! -20,1100!", new(0x2A, 0x26, 0x66));
        easel.Line("-20,800 480,744 960,730 1440,744 1940,800", new(0xC9, 0xB4, 0xFF, 0xC0), 5);
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 46; i++)
            {
                var x = (i * 44) + (row % 2 * 22) + random.Next(-8, 8);
                var y = 846 + (row * 66) + random.Next(-12, 12);
                var colour = Lights[random.Next(5)];
                easel.Glow(x, y - 22, 34, colour.Fade(0.45f));
                easel.At(x, y, 1, random.Next(-18, 18), () => easel.Line("0,0 0,-44", colour.Light(1), 8));
                easel.Dot(x, y + 34, 26, new SKColor(0x18, 0x16, 0x42));
            }
        }
    }
}
