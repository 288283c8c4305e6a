/*
 * Paints the concert scenes, one method each, straight onto the easel that the whole class shares.
 * Order is depth: Hall lays the dark ground first, and whatever is painted later covers what came
 * before. Colours come from the talent's main and accent through Neon, and from the fixed Lamps.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Scenes;

/// <summary>Nights on a great stage: dark halls and bright lights.</summary>
sealed partial class Backdrop
{
    SKColor Neon(int i) => (i % 2 == 0 ? main : accent).At(0.8f, 1.25f);

    void Hall() => Wash(Dark(0.17f, 0.6f), Dark(0.42f, 1.1f), 0, 0.7f);

    /// <summary>A line of light: white at its core, coloured around.</summary>
    void Tube(string points, SKColor colour, float thickness)
    {
        // Widest and faintest goes first, or it would tint the core: a thickness of 3 gives a glow
        // of 10.8 and a white core of 1.08.
        easel.Line(points, colour.Fade(0.2f), thickness * 3.6f);
        easel.Line(points, colour, thickness);
        easel.Line(points, SKColors.White, thickness * 0.36f);
    }

    void Tunnel()
    {
        Hall();
        // The scales run 1.5, 2.1, 2.9, 3.9, 5.1, 6.5; the widening gaps make the rings seem to
        // come nearer.
        for (var i = 0; i < 6; i++)
            easel.At(width / 2, 280, 1.5f + (i * i * 0.1f) + (i * 0.5f), i * 7, () => Tube("0,-100! 100,0! 0,100! -100,0! 0,-100!", Neon(i), 3));
    }

    void Lasers()
    {
        Hall();
        // Beams come in mirrored pairs, one from each side, at 8, 19 and so on up to 74 degrees.
        for (var i = 0; i < 14; i++)
            easel.At(i % 2 * width, 520, 1, (8 + (i / 2 * 11)) * (i % 2 == 0 ? 1 : -1), () => Tube("0,0 0,-900", Neon(i), 6));
        Crowd();
    }

    void Fireworks()
    {
        Hall();
        Stars(30, 0.6f);
        (float X, float Y, float Size)[] shells = [(100, 170, 1.5f), (540, 210, 1.7f), (330, 30, 1.1f), (60, 440, 0.9f), (580, 470, 0.8f)];
        foreach (var (i, (x, y, size)) in shells.Index())
        {
            for (var degrees = 0; degrees < 360; degrees += 18)
            {
                // Twenty rays to a shell, 18 degrees apart, every other one at 0.7 of the length.
                easel.At(x, y, size * (degrees % 36 == 0 ? 1 : 0.7f), degrees, () =>
                {
                    easel.Fill("0,-16! 3.6,-78 0,-86 -3.6,-78", Lamps[i % Lamps.Length]);
                    easel.Dot(0, -98, 3, SKColors.White);
                });
            }
        }
    }

    void Aurora()
    {
        Hall();
        Stars(50, 0.6f);
        for (var band = 0; band < 2; band++)
        {
            var colour = band == 0 ? Lamps[2] : Lamps[0].Mix(Neon(0), 0.3f);
            for (var x = 0; x < width; x += 5)
            {
                // At x = 0 the first band has its foot at 250 and its top at 60. Both strips below
                // meet at the foot with the same 0.8 opacity, so no seam shows.
                var foot = MathF.Round(250 + (band * 190) + (MathF.Sin((x / 110f) + (band * 2.2f)) * 56) - (x * 0.14f));
                var top = foot - 190 - (MathF.Sin(x / 17f) * 26);
                Fill(new SKRect(x, top, x + 5, foot), colour.Fade(0), colour.Fade(0.8f), top, foot);
                Fill(new SKRect(x, foot, x + 5, foot + 46), colour.Fade(0.8f), colour.Fade(0), foot, foot + 46);
            }
        }
    }

    void Sigil()
    {
        Hall();
        easel.At(width / 2, 280, 1, 0, () =>
        {
            easel.Dot(0, 0, 300, Neon(0).Fade(0.24f));
            foreach (var (radius, thickness) in new[] { (310, 3), (298, 7), (226, 5) })
                easel.Ring(0, 0, radius, Lamps[1], thickness);
            for (var degrees = 0; degrees < 360; degrees += 24)
            {
                easel.At(0, 0, 1, degrees, () =>
                {
                    easel.At(0, -262, 0.25f, 0, () => Emblems.Draw(easel, emblem, Lamps[1].Light(1)));
                    easel.Fill("-14,-320! 0,-470! 14,-320!", Lamps[1].Fade(0.7f));
                    // The line's ends lie about 226 from the centre, so the fifteen turned copies
                    // are chords of the inner ring.
                    easel.Line("-196,-113 196,-113", Lamps[1].Fade(0.5f), 2);
                });
            }
        });
    }

    void Equalizer()
    {
        Hall();
        for (var column = 0; column < 11; column++)
        {
            // Outer columns get up to 8 more lit rows than the middle one, which leaves a dip in
            // the centre.
            var lit = Next(4, 9) + (Math.Abs(column - 5) * 1.6f);
            for (var row = 0; row < 19; row++)
            {
                var colour = Neon(0).Mix(Lamps[0], row / 16f % 1).Fade(row < lit ? 0.9f : 0.1f);
                Fill(SKRect.Create(6 + (column * 57), 580 - (row * 32), 48, 22), colour, colour, 0, height);
            }
        }
    }
}
