/*
 * Paints the outdoor and café scenes, one method each, from the back to the front on the class's
 * shared easel. A Wash lays the ground, and nearer things then cover the feet or edges of farther
 * ones, so moving a step changes what hides what. Next supplies the scatter in positions, sizes
 * and opacity.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Scenes;

/// <summary>Places for a day off, through the seasons.</summary>
sealed partial class Backdrop
{
    /// <summary>
    /// The concert scenes pick from these by index as well, so changing the order recolours them
    /// too.
    /// </summary>
    static readonly SKColor[] Lamps = [new(0xFF, 0x7A, 0x9C), new(0xFF, 0xD8, 0x6A), new(0x7A, 0xE4, 0xF2)];

    /// <summary>Trunks that fade into the distance, under a roof of leaves.</summary>
    void Wood(SKColor air, SKColor leaves, SKColor bark)
    {
        Wash(air.Light(1), air, 0, 0.6f);
        for (var i = 0; i < 13; i++)
        {
            // Steps of 197, wrapped at the width, spread successive trunks across the picture
            // instead of lining them up from left to right.
            var x = (i * 197 % (int)width) + Next(-14, 14);
            // Whole-number division makes three depths, far to near: i / 5 is 0, 1 or 2, for
            // widths of 14, 27 and 40 and ever more bark colour. Invariant formatting matters
            // because a decimal comma would be read as part of the point list.
            easel.Line(FormattableString.Invariant($"{x},0 {x + Next(-16, 16)},{height}"), air.Mix(bark, 0.2f + (i / 5 * 0.3f)), 14 + (i / 5 * 13));
        }

        Hills(leaves.Light(0.8f), 0.52f);
        for (var i = 0; i < 36; i++)
        {
            var x = Next(0, width);
            // Leaves hang lower towards both sides, forming an arch, in three layers of twelve
            // from dark to light.
            easel.Dot(x, Next(-30, 40) + (MathF.Abs(x - (width / 2)) * 0.36f), Next(34, 62), leaves.Light((i / 12 * 0.7f) - 0.6f));
        }
    }

    void Snow()
    {
        Wash(new(0x7C, 0x9C, 0xDC), new(0xE6, 0xF0, 0xFF), 0, 0.5f);
        Hills(new(0xD2, 0xE0, 0xF8), 0.42f);
        for (var i = 0; i < 7; i++)
        {
            easel.At((i * 104) + Next(-20, 20), Next(370, 440), Next(0.8f, 1.4f), 0, () =>
            {
                for (var tier = 0; tier < 3; tier++)
                {
                    // Each tier sits 52 higher and is 0.22 smaller than the last, at 1, 0.78 and
                    // 0.56, and overlaps the one below.
                    easel.At(0, tier * -52, 1 - (tier * 0.22f), 0, () =>
                    {
                        easel.Fill("-62,20! 0,-80! 62,20!", new(0x3E, 0x72, 0x8C));
                        easel.Fill("-40,-14! 0,-82! 40,-14! 16,-22! 0,-8! -16,-22!", SKColors.White);
                    });
                }
            });
        }

        // The near hill comes after the trees to cover their feet, and the flakes come last to
        // fall in front of everything.
        Hills(SKColors.White, 0.54f);
        for (var i = 0; i < 60; i++)
            easel.Dot(Next(0, width), Next(0, height * 0.66f), Next(3, 8), SKColors.White);
    }

    void Festival()
    {
        Wash(new(0x3A, 0x34, 0x88), new(0xF2, 0x8C, 0x7A), 0, 0.62f);
        Hills(new(0x5A, 0x32, 0x6E), 0.54f);
        for (var row = 0; row < 2; row++)
        {
            // The first string hangs at 110, full size and tilted 9 degrees; the second at 280, at
            // 0.8 and tilted 11 degrees the other way.
            easel.At(width / 2, 110 + (row * 170), 1 - (row * 0.2f), 9 - (row * 20), () =>
            {
                easel.Line("-440,-44 440,-44", new(0x2A, 0x20, 0x48), 4);
                for (var x = -380; x < 420; x += 108)
                {
                    easel.Dot(x, 0, 50, new(0xFF, 0xC8, 0x78, 0x40));
                    easel.Line(FormattableString.Invariant($"{x},-32 {x},32"), new(0x4A, 0x22, 0x30), 22);
                    easel.Oval(x, 0, 32, 37, new(0xF2, 0x5A, 0x48));
                    easel.Oval(x, 0, 20, 35, new(0xFF, 0x9C, 0x5C));
                    easel.Oval(x, 0, 8, 32, new(0xFF, 0xE4, 0xA0));
                }
            });
        }
    }

    void Reef()
    {
        Wash(new(0x6A, 0xE0, 0xE4), new(0x16, 0x6C, 0xB8), 0, 0.62f);
        // Rays lean left by up to 200 on their way down, so the loop runs that far past the right
        // edge to fill the lower corner.
        for (var x = 60; x < width + 200; x += 170)
            easel.Fill(FormattableString.Invariant($"{x},0! {x + 60},0! {x - 60},{height}! {x - 200},{height}!"), SKColors.White.Fade(0.13f));
        for (var i = 0; i < 12; i++)
        {
            var (x, top) = (Next(0, width), Next(300, 460));
            easel.Line(FormattableString.Invariant($"{x},{top} {x + 16},{top + 60} {x - 10},{top + 130} {x + 12},{top + 320}"), i % 3 == 0 ? Lamps[0] : new(0x2A, 0xB0, 0x9A), 17);
        }

        for (var i = 0; i < 16; i++)
            easel.At(Next(0, width), Next(70, 420), Next(0.16f, 0.4f), Next(-16, 10), () => Emblems.Draw(easel, "fish", i % 2 == 0 ? Lamps[1] : SKColors.White.Fade(0.7f)));
    }

    void Cafe()
    {
        Wash(new(0xF6, 0xDC, 0xB8), new(0xE8, 0xBC, 0x94));
        for (var y = 130; y < 400; y += 44)
        {
            // Every other row starts 48 further left, half a brick's step of 96: y = 130 gives 0,
            // y = 174 gives -48.
            for (var x = y / 44 % 2 * -48; x < width; x += 96)
                easel.Line(FormattableString.Invariant($"{x + 18},{y} {x + 78},{y}"), new SKColor(0xD8, 0x94, 0x6C).Fade(Next(0.2f, 0.6f)), 30);
        }

        Fill(new SKRect(0, 400, width, height), new(0x8A, 0x56, 0x3C), new(0x6A, 0x3E, 0x30), 400, 600);
        for (var i = 0; i < 9; i++)
            easel.At(i * 78, 0, 1, 0, () => easel.Fill("-39,0! 39,0! 39,104! 0,140 -39,104!", i % 2 == 0 ? new(0x3A, 0x9C, 0x84) : SKColors.White));
        foreach (var x in new[] { 70, width - 70 })
        {
            // The plant is drawn before its pot, so that the pot covers the foot of the stem.
            easel.At(x, 344, 0.62f, 0, () => Emblems.Draw(easel, "sprout", new(0x4C, 0xA8, 0x5A)));
            easel.At(x, 384, 1, 0, () => easel.Fill("-34,0! 34,0! 24,52! -24,52!", new(0xF6, 0xF0, 0xE4)));
        }
    }
}
