/*
 * Paints the deck's and the cheer deck's backs, which differ only in colours, emblem and word.
 * Back lays a gold border, the glow and the woven arcs, then draws one half twice, the second time
 * turned by 180 degrees, and sets the medal over the middle. Whatever is drawn outside Half must
 * therefore look the same after half a turn by itself. Badge reuses the medal without the card
 * around it.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The backs of the cards. They look the same upside down, so that nobody can mark a card by turning it.</summary>
static class Backs
{
    const float Width = CardFace.Width;
    const float Height = CardFace.Height;
    /// <summary>
    /// Both the gold rim and Badge's crop use this, so the badge still fits when it changes.
    /// </summary>
    const float MedalRadius = 196;

    static readonly SKColor Night = new(0x1B, 0x1E, 0x4E);
    static readonly SKColor Violet = new(0x4A, 0x3E, 0x9E);
    static readonly SKColor Starlight = new(0x7F, 0xD8, 0xF4);
    static readonly SKColor Dawn = new(0xF4, 0x8F, 0xB4);

    public static void Deck(Easel easel, Letterer letterer) => Back(easel, letterer, Night, Violet, Starlight, "star", "VESKA");

    /// <summary>The deck's medal alone, filling a square.</summary>
    public static void Badge(Easel easel, float side)
    {
        // The scale comes first so that the shift after it counts in card units. With a side of
        // 196 the scale is 0.5, and the medal's 392 units fill the square from 0 to 196. The
        // transform stays on the canvas after the call.
        easel.Canvas.Scale(side / (2 * MedalRadius));
        easel.Canvas.Translate(MedalRadius - (Width / 2), MedalRadius - (Height / 2));
        using var disc = Box((Width / 2) - MedalRadius, (Height / 2) - MedalRadius, (Width / 2) + MedalRadius, (Height / 2) + MedalRadius, MedalRadius);
        // The clip cuts off the medal's outer glow, which reaches 290 and so goes past the rim at
        // 196.
        easel.Within(disc, () => Medal(easel, Night, Violet, Starlight));
    }

    public static void Cheer(Easel easel, Letterer letterer) => Back(easel, letterer, Dawn, new(0xF9, 0xC6, 0x86), new(0xFF, 0xFF, 0xFF), "heart", "CHEER");

    static void Back(Easel easel, Letterer letterer, SKColor edge, SKColor heart, SKColor light, string emblem, string word)
    {
        using var card = Box(0, 0, Width, Height, 0);
        using var gold = Foil.Gold(Width * 0.7f, Height * 0.7f);
        // The gold fills the whole card, and the inner box then covers all but a border 17 wide.
        easel.Fill(card, gold);
        using var inner = Box(17, 17, Width - 17, Height - 17, 24);
        easel.Fill(inner, edge);
        easel.Within(inner, () =>
        {
            easel.Glow(Width / 2, Height / 2, 520, heart);
            Weave(easel, light.Fade(0.16f));
            Half(easel, letterer, edge, light, emblem, word);
            // Save and Restore keep the half turn to the second half, so the medal is drawn in the
            // card's own coordinates.
            easel.Canvas.Save();
            easel.Canvas.RotateDegrees(180, Width / 2, Height / 2);
            Half(easel, letterer, edge, light, emblem, word);
            easel.Canvas.Restore();
            Medal(easel, edge, heart, light);
        });
        easel.Line(inner, SKColors.White.Fade(0.9f), 3);
    }

    /// <summary>Two families of fine arcs that cross all over the card.</summary>
    static void Weave(Easel easel, SKColor line)
    {
        // Radii run from 60 to 978. The centres are opposite corners, so half a turn changes one
        // family into the other and the pattern stays the same.
        for (var radius = 60f; radius < 1000; radius += 34)
        {
            easel.Ring(0, 0, radius, line, 2);
            easel.Ring(Width, Height, radius, line, 2);
        }
    }

    static void Half(Easel easel, Letterer letterer, SKColor edge, SKColor light, string emblem, string word)
    {
        using var gold = Foil.Gold(300, 60);
        letterer.Draw(easel.Canvas, word, Width / 2, 122, Weight.Black, 76, SKColors.White, SKTextAlign.Center, edge.Shade(1), 7);
        // The gold goes over the first pass, which alone is given an edge colour and width.
        letterer.Draw(easel.Canvas, word, Width / 2, 122, Weight.Black, 76, SKColors.White, SKTextAlign.Center, shader: gold);
        foreach (var (x, y, size) in new[] { (60f, 62f, 0.2f), (Width - 60, 62f, 0.2f), (Width / 2, 166f, 0.13f) })
            easel.At(x, y, size, 0, () => Emblems.Draw(easel, "spark", light));
        // Three emblems climb inwards and grow on each side, from (96, 246) at 0.13 to (164, 194)
        // at 0.23, with the right side mirrored in place and tilt.
        for (var i = 0; i < 3; i++)
        {
            easel.At(96 + (i * 34), 246 - (i * 26), 0.13f + (i * 0.05f), -20, () => Emblems.Draw(easel, emblem, light.Fade(0.55f)));
            easel.At(Width - 96 - (i * 34), 246 - (i * 26), 0.13f + (i * 0.05f), 20, () => Emblems.Draw(easel, emblem, light.Fade(0.55f)));
        }
    }

    static void Medal(Easel easel, SKColor edge, SKColor heart, SKColor light)
    {
        const float X = Width / 2;
        const float Y = Height / 2;
        using var gold = Foil.Gold(160, 160);
        using var rim = new SKPathBuilder();
        rim.AddCircle(X, Y, MedalRadius);
        using var disc = rim.Detach();
        easel.Glow(X, Y, 290, light.Fade(0.55f));
        easel.Fill(disc, gold);
        easel.Dot(X, Y, 184, edge);
        easel.Glow(X, Y, 184, heart.Light(1));
        // Eight points: the one star that stands on its head unchanged.
        easel.At(X, Y, 1.72f, 0, () => Emblems.Draw(easel, "spark", light.Fade(0.9f)));
        easel.At(X, Y, 1.16f, 45, () => Emblems.Draw(easel, "spark", light.Fade(0.6f)));
        easel.Dot(X, Y, 50, edge);
        using var core = new SKPathBuilder();
        core.AddCircle(X, Y, 42);
        using var gem = core.Detach();
        easel.Fill(gem, gold);
        easel.At(X, Y, 0.32f, 0, () => Emblems.Draw(easel, "diamond", SKColors.White));
        for (var i = 0; i < 24; i++)
        {
            // The dots stand 15 degrees apart and every third is large. Dot i and its opposite, i
            // + 12, have the same size because 12 is a multiple of 3, so half a turn keeps the
            // ring.
            var angle = i * MathF.Tau / 24;
            easel.Dot(X + (168 * MathF.Cos(angle)), Y + (168 * MathF.Sin(angle)), i % 3 == 0 ? 6 : 3, SKColors.White.Fade(0.9f));
        }
    }

    /// <summary>
    /// A radius of half the side makes a circle, and 0 makes sharp corners. The caller owns the
    /// path and must dispose of it.
    /// </summary>
    public static SKPath Box(float left, float top, float right, float bottom, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(new SKRect(left, top, right, bottom), radius, radius);
        return path.Detach();
    }
}
