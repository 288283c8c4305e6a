/*
 * Paints the flat poster patterns in light tones, chiefly Paper and Print, which are both worked
 * out from the main colour. Every pattern but Ripples lays a flat Wash first and then prints on
 * it, often through Grid, which repeats one small drawing over a tilted field. No random numbers
 * are used, so equal colours, emblem and size give an equal picture. InksBehind stands apart: it
 * needs no Backdrop and only filters the fixed inks.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Scenes;

/// <summary>Flat, light patterns, as on the poster that announces a newcomer.</summary>
sealed partial class Backdrop
{
    /// <summary>The paints that posters are printed in; neighbours differ most.</summary>
    static readonly SKColor[] Inks =
        [new(0xF2, 0x5C, 0x8E), new(0x2C, 0xB8, 0xE8), new(0xFF, 0xC4, 0x1E), new(0x9A, 0x6C, 0xF0), new(0x30, 0xC8, 0x8C), new(0xFF, 0x80, 0x3C), new(0x58, 0x86, 0xF8)];

    /// <summary>The inks from which things of these colours stand out.</summary>
    public static SKColor[] InksBehind(params IEnumerable<SKColor> colours) => [.. Inks.Where(ink => colours.All(colour =>
    {
        // Colours under 25% saturation clash with no ink. For the others hue wraps round: an ink
        // at 350 and a colour at 10 differ by 340, which IEEERemainder turns into -20, too near to
        // pass.
        colour.ToHsv(out var hue, out var saturation, out _);
        return saturation < 25 || Math.Abs(Math.IEEERemainder(ink.Hue - hue, 360)) > 28;
    }))];

    SKColor Paper => main.At(0.96f, 0.26f);

    SKColor Print => main.At(Math.Max(0.82f, main.Lightness() + 0.03f), 0.85f);

    void Grid(float step, float degrees, Action<int, int> draw) => easel.At(width / 2, 280, 1, degrees, () =>
    {
        // Rounds up past 460 units each way from the centre: a step of 96 gives 5, so rows and
        // columns run from -5 to 5 and draw is called 121 times.
        var reach = (int)(460 / step) + 1;
        for (var row = -reach; row <= reach; row++)
        {
            for (var column = -reach; column <= reach; column++)
                easel.At(column * step, row * step, 1, 0, () => draw(row, column));
        }
    });

    void Dots()
    {
        Wash(Print, Print);
        Grid(96, 38, (_, _) => easel.Dot(0, 0, 25, Paper));
    }

    void Checks()
    {
        Wash(Paper, Paper);
        Grid(92, -12, (row, column) =>
        {
            // In C# -3 % 2 is -1, so comparing with 0 also holds for the negative rows and
            // columns, where comparing with 1 would not.
            if ((row + column) % 2 == 0)
                easel.Fill("0,0! 92,0! 92,92! 0,92!", Print);
        });
    }

    void Ripples()
    {
        // Largest first, from radius 682 down to 62, as each disc covers the middle of the last.
        for (var i = 11; i > 0; i--)
            easel.Dot(width / 2, 270, i * 62, i % 2 == 0 ? Print : Paper);
    }

    void Zigzag()
    {
        Wash(Paper, Paper);
        // The band runs from -1 to 125 on a step of 124, so neighbours overlap and leave no seam.
        Grid(124, -8, (_, _) => easel.Fill("-1,0! 62,-44! 125,0! 125,58! 62,14! -1,58!", Print));
    }

    void Rainbow()
    {
        Wash(Print, Print);
        uint[] bands = [0xFFFF9FAE, 0xFFFFC98A, 0xFFFFF0A0, 0xFFA8E8B8, 0xFF9FD4FF, 0xFFFFFFFF];
        for (var i = 0; i < bands.Length; i++)
            easel.Dot(width * 0.62f, 560, 520 - (i * 44), new SKColor(bands[i]));
        Cloud(60, 430, 1.4f, SKColors.White);
    }

    void Crests()
    {
        Wash(Print, Print);
        Grid(150, -16, (row, column) => easel.At(0, 0, (row + column) % 2 == 0 ? 0.56f : 0.2f, 0, () => Emblems.Draw(easel, (row + column) % 2 == 0 ? emblem : "spark", Paper)));
    }

    void Bunting()
    {
        Wash(Paper, Paper);
        for (var x = 0; x < width; x += 104)
            Fill(SKRect.Create(x, 0, 52, height), Print, Print, 0, height);
        foreach (var (y, degrees) in new[] { (110, 12), (300, -14) })
        {
            easel.At(width / 2, y, 1, degrees, () =>
            {
                for (var i = -5; i < 5; i++)
                    easel.At(i * 74, 0, 1, 0, () => easel.Shape("0,0! 74,0! 37,78!", i % 2 == 0 ? accent.At(0.74f) : SKColors.White, SKColors.White));
            });
        }
    }

    void Pop()
    {
        Wash(Print, Print);
        Grid(44, 45, (_, _) => easel.Dot(0, 0, 8, Print.Shade(0.6f)));
        easel.Fill(Spikes(14, 380, 260), SKColors.White);
        easel.Fill(Spikes(14, 335, 232), new SKColor(0xFF, 0xE2, 0x6A));

        string Spikes(int count, float outer, float inner) => string.Join(' ', Enumerable.Range(0, count * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
            var radius = i % 2 == 0 ? outer : inner;
            // A decimal comma would be mixed up with the comma between x and y, hence the
            // invariant format.
            return FormattableString.Invariant($"{(width / 2) + (radius * cos)},{290 + (radius * sin)}!");
        }));
    }
}
