/*
 * Paints stage gear, clothes, weapons and a few things from the kitchen and dressing table, one
 * method to each entry of the painter's name table. Each method lays shapes from back to front in
 * a space centred on 0,0, often inside a single easel.At that tilts the whole thing. The owner's
 * emblem arrives through Sign or as a jewel, while some drawings ask for a fixed emblem by name.
 * Trio differs in taking its sign and colour from the table entry, so several names share it.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>Things of the stage, the wardrobe and the armoury.</summary>
sealed partial class ThingPainter
{
    void Megaphone() => easel.At(0, 0, 1, -16, () =>
    {
        easel.Shape("-30,20! -4,20! 4,74! -20,74!", Dark);
        // A second paint lighter than 0.9 gives way to accent: 0.95 is replaced, while exactly 0.9
        // is kept.
        easel.Shape("-62,-24! -30,-30! -30,30! -62,24!", second.Lightness() > 0.9f ? accent : second);
        easel.Shape("-30,-30! 60,-74! 60,74! -30,30!", main);
        // The ink oval is 3 wider and 4 taller each way than the one laid on it, which leaves a
        // rim. At 76 it also covers the straight end of the horn, which stops at 74.
        easel.Oval(60, 0, 20, 76, main.Ink());
        easel.Oval(60, 0, 17, 72, main.Light(1.6f));
        easel.Oval(62, 0, 9, 44, main.Shade(1));
        Gleam("-22,-22! 50,-58! 50,-44! -22,-14!");
        Sign(14, 4, 0.2f, White);
    });

    void Harp()
    {
        // Each string stands 15 further right, starts 2 lower and ends 12 higher, so it is 14
        // shorter than the last: the first runs from -44 to 56, 100 long, and the seventh from -32
        // to -16, 16 long.
        for (var i = 0; i < 7; i++)
            easel.Line(FormattableString.Invariant($"{-38 + (i * 15)},{-44 + (i * 2)} {-38 + (i * 15)},{56 - (i * 12)}"), Gold, 2.6f);
        // Each part of the frame is stroked twice, in ink and then 6 narrower in paint, which
        // leaves 3 of ink on either side. The jewel drawn at the end hides the corner where neck
        // and pillar meet.
        easel.Line("-56,-56 -20,-84 22,-66 64,-88", main.Ink(), 22);
        easel.Line("-56,-56 -20,-84 22,-66 64,-88", main, 16);
        easel.Line("64,-84 74,-20 30,50 -40,84", main.Ink(), 22);
        easel.Line("64,-84 74,-20 30,50 -40,84", main, 16);
        easel.Line("-56,-56 -52,20 -42,84", main.Ink(), 20);
        easel.Line("-56,-56 -52,20 -42,84", main.Light(0.7f), 14);
        easel.At(66, -86, 0.24f, 0, () => Emblems.Jewel(easel, emblem, accent));
    }

    void Flute() => easel.At(0, 0, 1, 40, () =>
    {
        easel.Shape("-13,-94! 13,-94! 15,84! 20,96! -20,96! -15,84!", main.Light(1));
        easel.Shape("-15,-50! 15,-50! 15,-38! -15,-38!", accent);
        easel.Shape("-16,58! 16,58! 16,68! -16,68!", accent);
        // The holes fall at -22, -8, 6, 20, 34 and 48, between the bands that end at -38 and begin
        // at 58.
        for (var i = 0; i < 6; i++)
            easel.Dot(0, -22 + (i * 14), 4.4f, Dark);
        Gleam("-8,-88! -3,-88! -3,80! -9,80!");
    });

    void Blaster() => easel.At(0, 0, 1, -14, () =>
    {
        easel.Shape("-30,14! 4,14! -8,78! -40,78!", Dark);
        easel.Shape("-92,-34! 40,-34! 56,-20! 56,16! -60,22! -92,10!", main);
        easel.Shape("52,-22! 98,-16! 98,6! 52,12!", Steel);
        easel.Shape("-60,-60! 10,-60! 18,-34! -68,-34!", accent);
        easel.Line("-70,-6 30,-12", White, 6);
        Sign(-44, -8, 0.16f, White);
        easel.Ring(12, 26, 12, Dark, 5);
    });

    void Key() => easel.At(0, 0, 1, 26, () =>
    {
        easel.Shape("-8,-20! 8,-20! 9,94! -9,94!", Steel);
        easel.Shape("8,54! 36,54! 36,68! 24,68! 24,80! 36,80! 36,92! 8,92!", Steel);
        easel.BothSides(() =>
        {
            // Each loop gets its ink before its steel. With a radius of 28 around x = 30 and a
            // stroke of 13, the loops reach just past the middle and join there.
            easel.Ring(30, -52, 28, Steel.Ink(), 19);
            easel.Ring(30, -52, 28, Steel, 13);
        });
        easel.At(0, -30, 0.2f, 0, () => Emblems.Jewel(easel, "gem", accent));
    });

    void Sword() => easel.At(0, 0, 1, 30, () =>
    {
        easel.Shape("-15,40! -17,-66! 0,-99! 17,-66! 15,40!", Steel);
        easel.Fill("0,-92! 14,-64! 12,38! 0,38!", Steel.Shade(0.9f));
        easel.Shape("-46,36! 46,36! 40,54! -40,54!", Gold);
        easel.Shape("-8,54! 8,54! 8,86! -8,86!", main);
        easel.At(0, 92, 0.13f, 0, () => Emblems.Jewel(easel, "diamond", accent));
        Sign(0, 12, 0.14f, accent);
    });

    void Gloves() => easel.BothSides(() => easel.At(44, 4, 1, 12, () =>
    {
        // The cuff goes first, so the hand, which ends at 38, covers the cuff's top edge at 36.
        easel.Shape("-30,36! 28,36! 34,84! -36,84!", accent);
        easel.Shape("-32,38 -38,-6 -56,-22 -44,-40 -26,-26! -28,-76 -12,-84 -6,-50! 0,-92 16,-92 16,-50! 26,-80 40,-72 34,-20 30,38", main);
        Sign(0, 6, 0.18f, White);
    }));

    void Cap()
    {
        easel.Shape("-76,26 -72,-34 -34,-70 14,-74 58,-50 72,6 70,28 0,14", main);
        easel.Shape("-78,26 -20,6 40,10 96,44 60,58 -10,40", main.Shade(0.9f));
        easel.Dot(-8, -74, 9, accent);
        easel.Line("-8,-72 -20,-20 -22,10", main.Shade(1.6f), 3);
        Sign(22, -24, 0.28f, White);
    }

    void Shield()
    {
        easel.Shape("0,-92! 38,-72 80,-70! 78,10 44,66 0,94! -44,66 -78,10 -80,-70! -38,-72", Gold);
        easel.Shape("0,-76! 34,-58 66,-56! 64,8 36,54 0,78! -36,54 -64,8 -66,-56! -34,-58", main);
        // Lightens the left half, kept about 2 inside the face so that the edge of the shape below
        // stays visible.
        easel.Fill("0,-74! 0,76! -34,52 -62,8 -64,-54! -32,-56", main.Light(0.8f));
        easel.At(0, -2, 0.42f, 0, () => Emblems.Jewel(easel, emblem, accent));
    }

    void Pass()
    {
        // The straps end at -40, below the card's top edge at -44, so the card must be drawn after
        // them to hide their ends.
        easel.Line("-26,-40 -60,-99", accent, 9);
        easel.Line("26,-40 60,-99", accent, 9);
        easel.Shape("-56,-44! 56,-44! 56,92! -56,92!", White);
        easel.Shape("-56,-44! 56,-44! 56,-10! -56,-10!", main);
        easel.Shape("-14,-52! 14,-52! 14,-36! -14,-36!", Steel);
        Sign(0, 24, 0.27f, accent);
        easel.Line("-36,62 36,62", main, 7);
        easel.Line("-24,76 24,76", Steel, 5);
    }

    void Masks()
    {
        void Mask(float x, float turn, SKColor colour, bool happy) => easel.At(x, 0, 0.86f, turn, () =>
        {
            easel.Shape("-58,-70! 0,-60 58,-70! 60,10 34,58 0,74 -34,58 -60,10", colour);
            // Height grows downwards, so the happy eye peaks at -28 above its ends at -14, and the
            // happy mouth sinks to 42 from 20. The sad pair bends the other way.
            easel.BothSides(() => easel.Line(happy ? "14,-14 28,-28 42,-14" : "14,-24 28,-12 42,-24", Dark, 7));
            easel.Line(happy ? "-30,20 0,42 30,20" : "-26,42 0,24 26,42", Dark, 8);
        });
        // The sad mask is painted first and so lies behind the happy one where they overlap.
        Mask(34, 14, accent, happy: false);
        Mask(-34, -12, main.Light(1), happy: true);
    }

    void Dress()
    {
        easel.Line("-26,-70 0,-92 26,-70", Steel, 5);
        easel.Line("0,-92 6,-99", Steel, 5);
        easel.Shape("-34,-64! -14,-50 14,-50 34,-64! 26,-10! 70,80! 0,92 -70,80! -26,-10!", main);
        easel.Fill("-66,70! 0,80 66,70! 70,80! 0,92 -70,80!", White);
        easel.Shape("-27,-14! 27,-14! 29,0! -29,0!", accent);
        Sign(0, 38, 0.2f, White);
    }

    void Cards()
    {
        for (var i = -1; i <= 1; i++)
        {
            // The cards fan out at x -34, 0 and 34, the outer two 8 lower and turned by 17 either
            // way. The action reads i, which a for loop shares between its rounds, so At must run
            // it before returning; run later, it would see 2 and paint the middle card in accent
            // as well.
            easel.At(i * 34, MathF.Abs(i) * 8, 1, i * 17, () =>
            {
                easel.Shape("-40,-62! 40,-62! 40,62! -40,62!", White);
                easel.Fill("-32,-54! 32,-54! 32,54! -32,54!", (i == 0 ? main : accent).Light(0.4f));
                Sign(0, 0, 0.26f, White);
            });
        }
    }

    void Mace() => easel.At(0, 0, 1, 28, () =>
    {
        easel.Shape("-7,-30! 7,-30! 9,96! -9,96!", Wood);
        // The sun's rays serve as spikes. The disc must follow, since it covers the middle and
        // leaves the points showing.
        easel.At(0, -52, 0.5f, 0, () => Emblems.Jewel(easel, "sun", Steel));
        easel.Dot(0, -52, 25, Steel.Shade(0.8f));
        Sign(0, -52, 0.18f, accent);
        easel.Shape("-12,60! 12,60! 12,70! -12,70!", accent);
    });

    void Pot()
    {
        // Steam comes first so that the pot's contents, painted last but for the emblem, cover its
        // feet.
        Steam();
        easel.Shape("-70,-30! 70,-30! 66,50 40,74 -40,74 -66,50", main);
        easel.Shape("-80,-44! 80,-44! 80,-26! -80,-26!", main.Light(0.8f));
        easel.BothSides(() => easel.Line("70,-6 94,-2 92,18 68,18", Dark, 9));
        easel.Oval(0, -46, 62, 9, new SKColor(0xC9, 0x7A, 0x3E));
        Sign(0, 22, 0.26f, White);
    }

    void Cocktail() => easel.At(0, 0, 1, 8, () =>
    {
        easel.Shape("-5,14! 5,14! 5,76! 42,90! -42,90! -5,76!", White);
        easel.Shape("-74,-62! 74,-62! 0,26!", White);
        easel.Shape("-54,-46! 54,-46! 0,16!", main);
        easel.Line("8,-14 40,-92", accent, 6);
        easel.At(-62, -66, 0.3f, 0, () => Emblems.Jewel(easel, "spark", main));
        Gleam("-40,-40! -28,-40! -4,0!");
    });

    void Mirror() => easel.At(0, 0, 1, 18, () =>
    {
        easel.Shape("-9,30! 9,30! 13,88 0,98 -13,88", main);
        // Ink, gold and glass are stacked ovals: 2.5 of ink shows around the gold, and 11.5 of
        // gold around the glass.
        easel.Oval(0, -28, 58, 68, Gold.Ink());
        easel.Oval(0, -28, 55.5f, 65.5f, Gold);
        easel.Oval(0, -28, 44, 54, new SKColor(0xC4, 0xE6, 0xFA));
        Gleam("-34,-22! 8,-72! 22,-64! -28,-4!");
        easel.At(0, 42, 0.18f, 0, () => Emblems.Jewel(easel, emblem, accent));
    });

    /// <summary>One great sign between two small ones.</summary>
    void Trio(string sign, SKColor colour)
    {
        // The small signs take accent and main, and the caller's colour goes to the great one,
        // drawn last so that it lies in front.
        easel.At(-66, 48, 0.36f, -24, () => Emblems.Jewel(easel, sign, accent));
        easel.At(70, -54, 0.3f, 20, () => Emblems.Jewel(easel, sign, main));
        easel.At(4, 2, 0.78f, -8, () => Emblems.Jewel(easel, sign, colour));
    }
}
