/*
 * Draws the corner ornaments of a livery and the pieces built from the same motifs: buttons, hand
 * signs, a wipe tile and the new deck card. Corners mirrors one Flourish into all four corners and
 * along both edges of each, then seats a Mascot or a seal there. The manner field picks the
 * ornament, and the colours come from paints. Mascot and Tentacle draw in their own small
 * coordinates, and callers place them. Later strokes cover earlier ones, so the drawing order
 * matters throughout.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Around;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Themes;

// What grows out of the corners. It keeps close to the edges, because texts and cards begin right behind them.
sealed partial class Livery
{
    /// <summary>
    /// Swaps x and y: a point at (94, 2) lands on (2, 94), which turns an ornament along the upper
    /// edge into one down the left edge.
    /// </summary>
    static readonly SKMatrix Diagonal = new(0, 1, 0, 1, 0, 0, 0, 0, 1);

    /// <summary>The little creature that sleeps on one talent's panels; its head is 100 wide.</summary>
    public void Mascot(float x, float y, float size) => easel.At(x, y, size, 0, () =>
    {
        var (body, ink) = (paints.Glow, paints.Night);
        // Legs come before the head, which hides their upper ends.
        foreach (var leg in new[] { "-30,14 -44,38 -58,34", "-12,20 -16,46 -28,50", "12,20 16,46 28,50", "30,14 44,38 58,34" })
        {
            // The wide ink line under the narrower body line leaves a rim of 3 on each side, (22 -
            // 16) / 2.
            easel.Line(leg, ink, 22);
            easel.Line(leg, body.Shade(0.5f), 16);
        }

        using var head = Curve.Closed("0,-50 38,-36 50,0 34,28 0,34 -34,28 -50,0 -38,-36");
        // The shading runs between -50 and 34, the top and bottom of the outline above; change
        // them together.
        easel.Fill(head, body.Light(1.3f), body, -50, 34);
        easel.Line(head, ink, 3.4f);
        easel.BothSides(() =>
        {
            easel.Line("11,0 19,6 27,0", ink, 3.6f);
            easel.Oval(33, 13, 7, 4, paints.Trim.Fade(0.85f));
        });
        easel.Oval(0, 15, 3.4f, 4, ink);
        // Kept out of BothSides, so the gloss sits on one side of the head only.
        easel.Oval(-20, -33, 10, 5, SKColors.White.Fade(0.55f));
    });

    /// <summary>Tapers along a row of points, with suckers all the way.</summary>
    public void Tentacle(string points, float width)
    {
        using var path = Curve.Open(points);
        using var measure = new SKPathMeasure(path);
        // Rim, flesh and suckers are three separate passes. Drawn dot by dot in one pass, each new
        // rim would cover the flesh before it. Steps of 0.2 radii overlap into a smooth band,
        // while steps of 3 keep the suckers apart.
        Along(0.2f, (at, radius) => easel.Dot(at.X, at.Y, radius + (0.13f * width), paints.Night));
        Along(0.2f, (at, radius) => easel.Dot(at.X, at.Y, radius, paints.Glow.Shade(0.7f)));
        Along(3, (at, radius) => easel.Dot(at.X, at.Y, 0.5f * radius, paints.Trim));

        // Calls mark from the thick end to the tip, with steps that shrink as the radius does.
        void Along(float radii, Action<SKPoint, float> mark)
        {
            // The radius is set while mark is being called, and the loop then steps by that same
            // value. It falls from half the width to 28 percent of that: for width 46, from 23
            // towards 6.44. The width must be above zero, or the loop would never advance.
            for (float way = 0, radius; way < measure.Length; way += radii * radius)
                mark(measure.GetPosition(way), radius = width / 2 * (1 - (0.72f * way / measure.Length)));
        }
    }

    /// <summary>The game stretches this one in height too, so its tentacles keep to the upper and the lower edge.</summary>
    public void TentacleButton(float width, float height, bool main)
    {
        var colour = main ? paints.Button.Light(0.7f) : paints.Button.Shade(0.7f);
        using var body = Body(1.5f, 2.5f, width - 1.5f, height - 2.5f, 0.3f * height);
        easel.Fill(body, colour, colour.Shade(0.8f), 0, height);
        easel.Line(body, paints.Night, 3);
        easel.Line(body, main ? paints.Trim : paints.Glow, main ? 2 : 1.3f);
        // The second tentacle is the first turned by 180 degrees about the lower right corner, so
        // it runs along the lower edge. Both scale with the height alone: a main button 104 high
        // draws them at 2.
        foreach (var (x, y, turn) in new[] { (0f, 0f, 0f), (width, height, 180f) })
            easel.At(x, y, height / (main ? 52 : 36), turn, () => Tentacle("3.5,10.5 9,4.5 18,4.5 26,3 30,6 27,8", 5));
        if (main)
            Mascot(10, 10, 0.18f);
    }

    /// <summary>Rock, paper or scissors in a wreath of tentacles, 512 wide.</summary>
    public void Sign(Gesture gesture)
    {
        // Shrinks 512 to 452 and shifts it by 30, which leaves a margin of 30 all round.
        easel.At(30, 30, 452 / 512f, 0, () => HandSigns.Draw(easel, gesture, paints.Button.Light(0.8f)));
        // The origin moves to the centre, so both halves of the wreath start near the bottom
        // middle, where the mascot then covers much of their thick ends.
        easel.At(256, 256, 1, 0, () => easel.BothSides(() => Tentacle("10,222 110,196 186,130 226,30 218,-70 180,-120 150,-100 166,-76", 46)));
        Mascot(256, 446, 1.05f);
    }

    /// <summary>A tile of 256 that closes the screen with its neighbours.</summary>
    public void WipeTile()
    {
        using var tile = Backs.Box(2, 2, 254, 254, 72);
        easel.Fill(tile, paints.Button, paints.Panel, 0, 256);
        Mascot(128, 128, 1.1f);
    }

    /// <summary>The card that begins a new deck.</summary>
    public void NewDeck(float width, float height)
    {
        Panel(width, height, OrnamentReach, () => Pattern(width, height));
        // Places follow the card's size, but the jewel and the mascot keep theirs: at a height of
        // 400 they sit at 160 and 304.
        easel.At(width / 2, 0.4f * height, 0.55f, 0, () => Emblems.Jewel(easel, "plus", paints.Trim));
        Mascot(width / 2, 0.76f * height, 0.8f);
    }

    void Corners(float left, float top, float right, float bottom, float size)
    {
        // The signs point inwards from each corner: across is -1 on the right, down is -1 at the
        // bottom.
        foreach (var (x, y, across, down) in new[] { (left, top, 1, 1), (right, top, -1, 1), (left, bottom, 1, -1), (right, bottom, -1, -1) })
        {
            easel.At(x, y, size, 0, () =>
            {
                easel.Canvas.Scale(across, down);
                Flourish();
                // Comes after the mirroring, so points are swapped first and mirrored second; the
                // second flourish then follows the side edge of whichever corner this is.
                easel.Canvas.Concat(in Diagonal);
                Flourish();
            });
            // Worked out in the caller's coordinates, outside the mirrored drawing, so the mascot
            // stays upright in the lower corners. With size 2, an upper right corner at (300, 0)
            // gives (270, 30).
            var (seatX, seatY) = (x + (across * 15 * size), y + (down * 15 * size));
            if (manner == Manner.Tentacles)
                Mascot(seatX + (across * size), seatY, 0.25f * size);
            else
                Seal(seatX, seatY, 13 * size);
        }
    }

    /// <summary>From the upper left corner along the upper edge.</summary>
    void Flourish()
    {
        var (trim, glow, ink) = (paints.Trim, paints.Glow, paints.Night);
        easel.Outline = 0.9f;
        // Each path starts at x 18 or further along, which leaves the corner itself to the mascot
        // or seal.
        switch (manner)
        {
            case Manner.Pearls:
                // The gaps shrink with the pearls so that the rims just miss each other: the first
                // ends at 41.6, the second begins at 42.4.
                foreach (var (x, radius, colour) in new[] { (35f, 5.6f, trim), (48f, 4.6f, glow), (59f, 3.8f, trim), (68.5f, 3f, glow), (76f, 2.2f, trim) })
                {
                    easel.Dot(x, 7, radius + 1, ink);
                    easel.Dot(x, 7, radius, colour);
                    // Shifted towards the corner, and mirroring keeps it so in all four.
                    easel.Dot(x - (0.3f * radius), 7 - (0.3f * radius), 0.32f * radius, SKColors.White.Fade(0.8f));
                }

                easel.At(87, 7, 0.065f, 0, () => Emblems.Draw(easel, "spark", SKColors.White));
                break;
            case Manner.Vines:
                easel.Line("24,10 40,5 58,10 76,5 88,8 87,14 81,12", trim, 1.8f);
                foreach (var (x, y, turn) in new[] { (30f, 8f, 28f), (46f, 7f, -16f), (56f, 9f, 22f), (68f, 7f, -18f) })
                    easel.At(x, y, 1, turn, () => easel.Shape("0,0! 7,-3.8 15,0! 7,3.8", glow, ink));
                break;
            case Manner.Blades:
                easel.Shape("24,7! 72,7! 30,16!", glow, ink);
                easel.Shape("22,1! 94,2! 50,7! 46,11! 40,8! 24,11!", trim, ink);
                break;
            case Manner.Regalia:
                easel.Line("26,14! 44,14! 44,10.5! 60,10.5! 60,7! 92,7!", trim, 1.8f);
                foreach (var (x, radius, colour) in new[] { (36f, 0.07f, glow), (70f, 0.06f, trim), (82f, 0.04f, glow) })
                    easel.At(x, 7, radius, 90, () => Emblems.Jewel(easel, "diamond", colour));
                break;
            case Manner.Plumes:
                // The feathers go from the innermost to the one nearest the edge, each overlapping
                // the last.
                easel.Shape("22,12! 40,10 60,16! 38,17", glow.Shade(), ink);
                easel.Shape("22,9! 48,5 76,12! 46,12", glow, ink);
                easel.Shape("20,5! 54,1.5 94,6! 52,7.5", trim, ink);
                break;
            default:
                // Serves Manner.Tentacles and any manner without a case of its own.
                Tentacle("18,9 38,6 56,10 76,5 90,8 89,15 82,13", 9);
                break;
        }
    }
}
