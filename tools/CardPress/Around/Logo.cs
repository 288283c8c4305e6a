/*
 * Paints the title picture and a smaller "VS" mark from hand-made letter outlines. Both pass
 * through one routine that joins the chosen letters into a single path and lays shadow, gold, ink
 * and gradient over it in turn. The title goes from back to front: glow, three cards, word,
 * ribbon, sparks. Nothing is kept between calls, but the word and ribbon routines slant the canvas
 * and leave it so, and are therefore called inside a placed block.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The game's name: letters of its own, cut like jewels and set in gold, before a fan of cards.</summary>
static class Logo
{
    public const int Width = 1120;
    public const int Height = 600;
    public const int VersusSize = 560;

    static readonly SKColor Ink = new(0x17, 0x12, 0x4A);
    static readonly SKColor Rose = new(0xFF, 0x5F, 0xA8);
    static readonly SKColor Sky = new(0x5C, 0xD2, 0xFF);

    // Each letter is 100 high, with its upper left corner at the origin.
    static readonly (float X, string Outline)[] Letters =
    [
        (0, "-14,-26! 22,-26! 50,64! 73,0! 102,0! 62,112! 36,112!"),
        (104, "0,0! 72,0! 65,23! 27,23! 27,39! 61,39! 55,61! 27,61! 27,77! 70,77! 63,100! 0,100!"),
        (181, "17,0! 78,0! 71,23! 28,23! 28,38! 61,38! 78,55! 78,83! 61,100! -3,100! 4,77! 50,77! 50,62! 17,62! 0,45! 0,17!"),
        (268, "0,0! 27,0! 27,36! 56,0! 88,0! 51,47! 84,100! 53,100! 27,60! 27,100! 0,100!"),
        (356, "37,0! 65,0! 108,112! 78,112! 51,36! 30,100! 1,100!"),
    ];

    public static void Draw(Easel easel, Letterer letterer)
    {
        easel.Glow(Width / 2f, Height / 2f, Height / 2f, Rose.Fade(0.3f));
        // The upright card comes last so that it covers the inner edges of the two tilted ones.
        // All three turn around the point (560, 500).
        foreach (var (degrees, colour, emblem) in new[] { (-24f, Sky, "note"), (24f, Rose, "heart"), (0f, new SKColor(0x8E, 0x62, 0xF0), "star") })
            easel.At(Width / 2f, 500, 1, degrees, () => Card(easel, colour, emblem));
        easel.At(124, 240, 1.98f, -4, () =>
        {
            // Word leaves its slant on the canvas, so the star drawn after it in the same block
            // leans with the letters.
            Word(easel, Letters);
            // A star is the bar of the A.
            easel.At(408, 86, 0.27f, 0, () => Emblems.Jewel(easel, "spark", new SKColor(0xFF, 0xD2, 0x5A)));
        });
        easel.At(570, 506, 0.92f, -4, () => Ribbon(easel, letterer));
        foreach (var (x, y, size) in new[] { (1030f, 178f, 0.5f), (1076, 252, 0.22f), (92, 420, 0.36f), (52, 352, 0.17f), (268, 120, 0.2f), (872, 96, 0.16f) })
        {
            easel.Glow(x, y, 90 * size, SKColors.White.Fade(0.45f));
            easel.At(x, y, size, 0, () => Emblems.Draw(easel, "spark", new SKColor(0xFF, 0xF4, 0xC8)));
        }
    }

    /// <summary>"VS" in the same letters, for the screens on which two players face each other.</summary>
    public static void Versus(Easel easel)
    {
        easel.Glow(VersusSize / 2f, VersusSize / 2f, VersusSize / 2f, Rose.Fade(0.35f));
        easel.At(VersusSize / 2f, VersusSize / 2f, 2.6f, 18, () => Emblems.Draw(easel, "spark", new SKColor(0xFF, 0xE9, 0xA8, 0xB0)));
        // Takes the first and third letters by index, so the order of the table matters. The S
        // moves from 181 to 104, the place of the letter that follows the V.
        easel.At(126, 190, 1.9f, -4, () => Word(easel, [Letters[0], (104, Letters[2].Outline)]));
    }

    /// <summary>
    /// The card lies wholly above the origin, from -462 to -170, so turning the canvas swings it
    /// around a point beneath it, like a hand of cards. Upright on a pivot at 500, it covers 38 to
    /// 330.
    /// </summary>
    static void Card(Easel easel, SKColor colour, string emblem)
    {
        using var card = Backs.Box(-104, -462, 104, -170, 18);
        using var gold = Foil.Gold(200, 200);
        // Half of this line, 6 units, stays visible outside the edge; the gold covers the inner
        // half.
        easel.Line(card, Ink, 12);
        easel.Fill(card, gold);
        using var field = Backs.Box(-95, -453, 95, -179, 11);
        easel.Fill(field, colour.Light(0.6f), colour.Shade(2), -453, -220);
        easel.At(0, -372, 0.52f, 0, () => Emblems.Draw(easel, emblem, SKColors.White.Fade(0.92f)));
    }

    static void Ribbon(Easel easel, Letterer letterer)
    {
        using var gold = Foil.Gold(420, 120);
        using var band = Curve.Closed("-250,-46! 270,-46! 236,56! -284,56!");
        easel.Line(band, Ink, 16);
        easel.Fill(band, gold);
        using var field = Curve.Closed("-244,-38! 259,-38! 230,48! -273,48!");
        easel.Fill(field, Rose.Shade(0.6f), new SKColor(0x6A, 0x24, 0xB0), -38, 48);
        // The slant starts only here, because the band has its own in its outline. Moved up, it
        // would tilt the band twice.
        easel.Canvas.Skew(-0.2f, 0);
        foreach (var (x, letter) in new[] { (-84f, "T"), (-4f, "C"), (78f, "G") })
            letterer.Draw(easel.Canvas, letter, x, 36, Weight.Black, 80, SKColors.White, SKTextAlign.Center, Ink, 4);
        easel.BothSides(() => easel.At(180, 8, 0.24f, 0, () => Emblems.Draw(easel, "spark", new SKColor(0xFF, 0xE9, 0xA8))));
    }

    static void Word(Easel easel, (float X, string Outline)[] letters)
    {
        easel.Canvas.Skew(-0.2f, 0);
        // One path for the whole word lets each layer finish for all letters before the next
        // begins, so no letter's dark edge falls on its neighbour.
        using var builder = new SKPathBuilder();
        foreach (var (x, outline) in letters)
        {
            using var letter = Curve.Closed(outline);
            builder.AddPath(letter, x, 0);
        }
        using var word = builder.Detach();

        // Runs from the deepest copy to the nearest, so that each covers the one behind. Depth 8
        // lies 3.2 to the right and 8 down; depths 8 to 6 take the shaded ink.
        for (var depth = 8; depth >= 0; depth--)
            easel.At(0.4f * depth, depth, 1, 0, () => easel.Line(word, depth > 5 ? Ink.Shade(0.6f) : Ink, 25));
        using var gold = Foil.Gold(150, 130);
        using var setting = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 16, StrokeJoin = SKStrokeJoin.Round, Shader = gold };
        easel.Canvas.DrawPath(word, setting);
        // The strokes of 25, 16 and 8 share one centre line and reach 12.5, 8 and 4 outwards. Once
        // the fill hides their inner halves, 4 of ink, 4 of gold and 4.5 of ink remain.
        easel.Line(word, Ink, 8);
        // The stops at 0.42 and 0.52 lie only about 10 units apart, which makes the turn look like
        // a reflected horizon. Clamping gives the parts above 0 and below 104 the end colours.
        using var jewel = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, 104), [SKColors.White, new(0xE4, 0xF6, 0xFF), Sky.Light(0.8f), new(0xC9, 0xB0, 0xFF), Rose.Light(1.6f)], [0, 0.42f, 0.52f, 0.78f, 1], SKShaderTileMode.Clamp);
        easel.Fill(word, jewel);
        // Kept within the letters, the slanted gleams end at their edges, and of the white line
        // only the inner 1.5 shows.
        easel.Within(word, () =>
        {
            foreach (var x in new[] { 40, 212, 330 })
                easel.At(x, 0, 1, 0, () => easel.Fill("20,-30! 38,-30! -8,120! -26,120!", SKColors.White.Fade(0.35f)));
            easel.Line(word, SKColors.White, 3);
        });
    }
}
