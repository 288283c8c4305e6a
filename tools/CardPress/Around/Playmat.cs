/*
 * Paints a mat of 2048 by 1024 from back to front: ground and stripes, a large emblem in rings,
 * scattered small signs, one or two portraits, and a shade over the lower half. The card colour
 * chooses the ground, while the first talent gives the accent and the seed of the scatter. The
 * caller supplies the emblem and at least one talent, since the first is read at once.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>A talent's playmat: calm where cards lie, with her at the side, near the upper edge that touches the middle of the table.</summary>
static class Playmat
{
    public const int Width = 2048;
    public const int Height = 1024;

    public static void Draw(Easel easel, IReadOnlyList<Recipe> talents, string emblem, CardColor color)
    {
        var lead = talents[0];
        var ground = Ground(color);
        var accent = lead.Outfit.Accent;
        using var mat = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(mat, ground.At(0.44f, 1), ground.At(0.60f, 1), 0, Height);
        for (var i = 0; i < 9; i++)
        {
            // Stripes are 130 wide, start every 270 and lean 500 to the right on their way up. The
            // first starts at -200 and the last at 1960, so they run past both sides.
            var x = (i * 270) - 200;
            easel.Fill(FormattableString.Invariant($"{x},{Height}! {x + 130},{Height}! {x + 630},0! {x + 500},0!"), ground.At(0.62f, 1).Fade(0.13f));
        }

        easel.Glow(1560, 330, 820, ground.At(0.78f, 0.9f).Fade(0.7f));
        easel.At(1180, 400, 3.6f, -10, () => Emblems.Draw(easel, emblem, SKColors.White.Fade(0.10f)));
        easel.Ring(1180, 400, 430, SKColors.White.Fade(0.22f), 5);
        easel.Ring(1180, 400, 454, SKColors.White.Fade(0.14f), 2);
        // A seed taken from the name repeats the same scatter on every run: ten letters give 310.
        // Adding or reordering random calls moves all the signs that follow.
        var random = new Random(lead.Name.Length * 31);
        for (var i = 0; i < 40; i++)
        {
            easel.At(random.Next(Width), random.Next(Height), 0.06f + (random.NextSingle() * 0.22f), random.Next(360), () =>
                Emblems.Draw(easel, i % 3 == 0 ? emblem : "spark", (i % 2 == 0 ? accent.At(0.85f, 0.8f) : SKColors.White).Fade(0.35f)));
        }

        // She stands in the corner that piles and panels leave free.
        if (talents.Count > 1)
        {
            easel.At(1925, 330, 1.12f, 0, () => new PortraitPainter(easel, talents[1], new Pose(-0.6f, -5, Look.Wink)).Draw());
            // The lead is painted second, so she stands in front where the two overlap.
            easel.At(1712, 345, 1.16f, 0, () => new PortraitPainter(easel, lead, new Pose(0.6f, 5, Look.Smile)).Draw());
        }
        else
        {
            easel.At(1826, 345, 1.36f, 0, () => new PortraitPainter(easel, lead, new Pose(-0.7f, -4, Look.Smile)).Draw());
        }

        // Laid after the portraits so that they sink into it too. It is clear down to 470 and
        // reaches its full colour at 900.
        using var shade = SKShader.CreateLinearGradient(new SKPoint(0, 470), new SKPoint(0, 900), [ground.At(0.36f, 0.9f).WithAlpha(0), ground.At(0.34f, 0.9f)], SKShaderTileMode.Clamp);
        easel.Fill(mat, shade);
    }

    static SKColor Ground(CardColor color) => color switch
    {
        CardColor.Green => new(0x24, 0x9A, 0x74),
        CardColor.Red => new(0xD8, 0x3C, 0x58),
        CardColor.Blue => new(0x2E, 0x78, 0xD8),
        CardColor.Purple => new(0x88, 0x4E, 0xCC),
        CardColor.Yellow => new(0xF0, 0x9A, 0x2C),
        _ => new(0x6C, 0x86, 0xC8),
    };
}
