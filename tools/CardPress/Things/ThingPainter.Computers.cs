/*
 * Paints a laptop, an old desk machine, a pair of monitors, a tower and a smiling screen, each
 * reached through the name table that Draw looks up. Display and Keys are shared parts, not whole
 * things: they draw around their own origin, and the caller places, scales and tilts them with
 * easel.At. Paint goes on from back to front, so the order of the calls decides what hides what.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>Every deck holds several computers, so they come in shapes that differ at a glance.</summary>
sealed partial class ThingPainter
{
    /// <summary>A lit screen, 140 by 96, in its casing.</summary>
    void Display(SKColor casing)
    {
        // The dark glass is inset 9 from the casing at the top and sides and 11 at the bottom. The
        // slanted sheen starts 1 further in, and the emblem goes on last to lie over both.
        easel.Shape("-70,-48! 70,-48! 70,48! -70,48!", casing);
        easel.Shape("-61,-39! 61,-39! 61,37! -61,37!", Dark);
        easel.Fill("-60,-38! 10,-38! -30,36! -60,36!", casing.At(0.55f).Fade(0.8f));
        Sign(0, 0, 0.27f, White);
    }

    void Keys(SKColor colour)
    {
        for (var row = 0; row < 2; row++)
        {
            // Row 0 steps by 17 and row 1 by 19, so the seven keys run from -51 to 51, then from
            // -57 to 57, widening as the case does.
            for (var key = -3; key <= 3; key++)
                easel.At(key * (17 + (row * 2)), row * 10, 1, 0, () => easel.Line("-4,0 4,0", colour, 6));
        }
    }

    void Laptop() => easel.At(0, 0, 1, -8, () =>
    {
        // Display reaches 48 below its centre, so at -22 its lower edge lands on 26, where the
        // keyboard case begins.
        easel.At(0, -22, 1, 0, () => Display(main));
        easel.Shape("-70,26! 70,26! 94,68! -94,68!", main.Light(1.2f));
        easel.Shape("-94,68! 94,68! 90,77! -90,77!", main.Shade(0.8f));
        easel.At(0, 37, 1, 0, () => Keys(White));
        easel.Line("-14,60 14,60", accent, 7);
    });

    void OldComputer()
    {
        var beige = new SKColor(0xEA, 0xDC, 0xBC);
        var phosphor = new SKColor(0x7C, 0xF2, 0x9A);
        easel.Shape("-62,-86! 62,-86! 66,24! -66,24!", beige);
        easel.Shape("-46,-70 0,-74 46,-70 51,-34 46,2 0,6 -46,2 -51,-34", new SKColor(0x1E, 0x40, 0x38));
        easel.Line("-34,-54! -22,-44! -34,-34!", phosphor, 5);
        easel.Line("-12,-33 6,-33", phosphor, 5);
        easel.Shape("-82,28! 82,28! 82,62! -82,62!", beige.Shade(0.4f));
        easel.Line("16,45 66,45", Dark, 6);
        easel.Dot(-62, 45, 6, accent);
        easel.Shape("-68,68! 68,68! 78,94! -78,94!", beige);
        easel.At(0, 76, 1, 0, () => Keys(Wood));
    }

    void Monitors()
    {
        // The arms go first so that the screens cover their upper ends.
        easel.Line("-52,0! 0,34! 52,0!", Steel.Shade(1), 9);
        easel.Shape("-7,30! 7,30! 9,62! 40,66! 40,74! -40,74! -40,66! -9,62!", Steel);
        easel.At(-54, -18, 0.76f, -6, () => Display(main));
        easel.At(54, -18, 0.76f, 6, () => Display(accent));
    }

    void Tower()
    {
        easel.Shape("-72,-74! 14,-90! 14,92! -72,76!", main);
        easel.Shape("-62,-62! 4,-74! 4,76! -62,64!", Dark);
        easel.Line("-52,40! -52,10! -8,6!", accent, 5);
        Sign(-29, -28, 0.22f, White);
        easel.Shape("14,-90! 74,-80! 74,82! 14,92!", Dark);
        foreach (var (y, colour) in new[] { (-50, 0xFFFF6A9C), (2, 0xFFFFD85C), (54, 0xFF5CE0F2) })
        {
            easel.Ring(44, y, 20, new SKColor(colour), 5);
            // The height y doubles as the turn, so the three flowers are turned by -50, 2 and 54
            // and do not look stamped.
            easel.At(44, y, 0.14f, y, () => Emblems.Draw(easel, "flower", Steel));
        }
    }

    /// <summary>A computer with a face, glad to see you.</summary>
    void Buddy() => easel.At(0, 0, 1, 6, () =>
    {
        easel.Shape("-14,40! 14,40! 18,68! 48,72! 48,84! -48,84! -48,72! -18,68!", Steel);
        easel.Shape("-70,-68 0,-72 70,-68 82,-10 70,46 0,50 -70,46 -82,-10", main);
        easel.Shape("-58,-56 0,-59 58,-56 68,-12 58,30 0,33 -58,30 -68,-12", White);
        easel.BothSides(() =>
        {
            easel.Line("18,-16 29,-28 40,-16", Dark, 6);
            easel.Oval(44, 2, 11, 7, new SKColor(0xFF, 0xA8, 0xB8));
        });
        easel.Shape("-14,-2! 14,-2! 9,13 -9,13", new SKColor(0xE8, 0x5F, 0x74));
        Sign(68, -66, 0.26f, accent);
    });
}
