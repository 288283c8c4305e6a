/*
 * Draws a gesture as a hand on a round medal that fills a 512 by 512 square. Draw puts the origin
 * in the medal's middle, paints the gold rim and the coloured disc, and clips the rays and the
 * hand to that disc. Hand builds the gesture from stretched fingers, which share an outline with
 * the palm, and curled ones, which lie on top of it, and then covers the wrist with sleeve and
 * cuff.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>Rock, paper and scissors: a hand on a medal, seen from its palm, its thumb on the left.</summary>
static class HandSigns
{
    const float Line = 7;

    static readonly SKColor Skin = new(0xFF, 0xE6, 0xD8);
    static readonly SKColor Shade = new(0xF6, 0xC2, 0xB4);
    static readonly SKColor Ink = new(0x6E, 0x34, 0x40);

    public static void Draw(Easel easel, Gesture gesture, SKColor colour) => easel.At(256, 256, 1, 0, () =>
    {
        using var gold = Foil.Gold(300, 300);
        // A corner radius of half the side turns the box into a circle.
        using var rim = Backs.Box(-246, -246, 246, 246, 246);
        easel.Fill(rim, gold);
        using var disc = Backs.Box(-232, -232, 232, 232, 232);
        easel.Fill(disc, colour.Light(0.8f), colour.Shade(1.4f), -232, 232);
        easel.Within(disc, () =>
        {
            // Each wedge is about 14 degrees wide in a step of 30, so rays and gaps are nearly
            // equal. They reach past the disc's 232 and are cut off by the clip.
            for (var i = 0; i < 12; i++)
                easel.At(0, 0, 1, i * 30, () => easel.Fill("0,0! 260,-32! 260,32!", SKColors.White.Fade(0.1f)));
            easel.Glow(0, -20, 220, SKColors.White.Fade(0.35f));
            // A fist has no stretched fingers, so it is drawn larger and higher to fill the disc.
            easel.At(0, gesture == Gesture.Fist ? -14 : 32, gesture == Gesture.Fist ? 1.2f : 0.98f, -6, () => Hand(easel, gesture));
        });
        easel.Line(disc, colour.Ink(), 5);
    });

    static void Hand(Easel easel, Gesture gesture)
    {
        switch (gesture)
        {
            case Gesture.Wave:
                // The last stroke is the thumb, stretched out here and so part of the common
                // outline.
                Palm(easel, (-56, -30, -86, -158, 43), (-16, -40, -24, -190, 45), (24, -38, 40, -176, 43), (60, -20, 98, -126, 38), (-48, 66, -140, -8, 48));
                easel.Line("-52,6 -22,40 -18,84", Shade, 6);
                easel.Line("-24,-4 20,8 62,4", Shade, 6);
                break;
            case Gesture.Peace:
                Palm(easel, (-52, -30, -92, -172, 45), (-10, -36, 14, -190, 46));
                Finger(easel, 66, -26, 58, 24, 37);
                Finger(easel, 28, -42, 24, 22, 42);
                Thumb(easel, 16);
                break;
            // Any gesture other than the two above is drawn as a fist.
            default:
                Palm(easel);
                Finger(easel, 68, -48, 62, 8, 39);
                Finger(easel, 28, -64, 25, 16, 44);
                Finger(easel, -16, -72, -15, 10, 46);
                Finger(easel, -60, -62, -56, 0, 45);
                // The thumb comes after the fingers, because it has to cover them.
                Thumb(easel, 0);
                break;
        }
        using var sleeve = Curve.Closed("-58,150! 58,150! 70,280! -70,280!");
        easel.Fill(sleeve, new SKColor(0x2A, 0x2C, 0x62));
        easel.Line(sleeve, Ink.Shade(1), Line);
        // The cuff comes last, since it hides both the palm's lower end at 140 and the sleeve's
        // upper end at 150.
        using var cuff = Backs.Box(-66, 124, 66, 166, 12);
        easel.Fill(cuff, SKColors.White, new(0xD4, 0xDA, 0xF4), 124, 166);
        easel.Line(cuff, Ink, Line);
        easel.At(34, 145, 0.13f, 0, () => Emblems.Draw(easel, "star", new SKColor(0xE8, 0xA8, 0x30)));
    }

    /// <summary>The palm and the fingers that are stretched out, in one outline.</summary>
    static void Palm(Easel easel, params (float X1, float Y1, float X2, float Y2, float Width)[] fingers)
    {
        using var palm = Curve.Closed("-74,-44 0,-56 76,-32 82,36 54,104 46,140! -46,140! -54,106 -82,44");
        // All the ink goes down before any skin. The skin then covers the ink where fingers meet
        // the palm, and only a contour of 7 remains around the whole hand.
        easel.Line(palm, Ink, 2 * Line);
        foreach (var (x1, y1, x2, y2, width) in fingers) Stroke(easel, x1, y1, x2, y2, Ink, width + (2 * Line));
        easel.Fill(palm, Skin, Shade, 60, 150);
        foreach (var (x1, y1, x2, y2, width) in fingers) Stroke(easel, x1, y1, x2, y2, Skin, width);
    }

    /// <summary>A finger curled into the palm, from its knuckle down.</summary>
    static void Finger(Easel easel, float x1, float y1, float x2, float y2, float width)
    {
        // Three strokes of falling width lie on each other: for a width of 46 they are 57.2, 44
        // and 39. The skin is also moved left and ends 12 higher, which leaves shade along the
        // right side and at the tip.
        Stroke(easel, x1, y1, x2, y2, Ink, width + (1.6f * Line));
        Stroke(easel, x1, y1, x2, y2, Shade, width - 2);
        Stroke(easel, x1 - 2, y1, x2 - 2, y2 - 12, Skin, width - 7);
    }

    /// <summary>It lies across the curled fingers and holds them.</summary>
    static void Thumb(Easel easel, float reach)
    {
        // The line stays open at the thumb's root, and only the fill gets the extra point, so no
        // ink parts the thumb from the palm. A reach of 0 puts the tip at x 18, and 16 puts it at
        // 34.
        var edge = FormattableString.Invariant($"-62,96 -94,44 -92,4 -62,-10 {reach},2 {reach + 18},24 {reach - 2},44 -40,44 -30,70");
        easel.Fill(edge + " -34,98", Skin);
        easel.Line(edge, Ink, Line);
    }

    /// <summary>
    /// Invariant formatting keeps the decimal point. A culture that writes a decimal comma would
    /// break up the coordinates.
    /// </summary>
    static void Stroke(Easel easel, float x1, float y1, float x2, float y2, SKColor colour, float width) =>
        easel.Line(FormattableString.Invariant($"{x1},{y1}! {x2},{y2}!"), colour, width);
}
