/*
 * Paints the face with the eyes, mouth and brows that the pose's look asks for. Face draws ears,
 * skin and blush, then shifts the canvas by the turn of the head and places nose line, Mouth and
 * Eyes. Each eye is drawn by the same code, mirrored for one side: Eye sets the canvas and chooses
 * ClosedEye or OpenEye, and OpenEye clips Iris and Pupil to the white. Brows is separate, because
 * it has to follow the fringe, and repeats the shift and scale of the eyes to stay above them.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    static readonly SKColor Lash = new(0x3A, 0x22, 0x33);

    /// <summary>
    /// Enlarges eyes and brows about their own centres, without changing the 45 units from the
    /// middle of the face to each eye.
    /// </summary>
    const float EyeSize = 1.2f;

    /// <summary>
    /// Features move 13 units at a turn of 1, while the outline's chin moves 9, its cheeks 4 and
    /// its top not at all. That difference makes the head seem to turn; a negative turn goes the
    /// other way.
    /// </summary>
    float Turned => pose.Turn * 13;

    /// <summary>
    /// Only the lower face bends with the turn; the brow and crown stay put, so they keep their
    /// place under the hair. The caller disposes of the path.
    /// </summary>
    SKPath FaceOutline()
    {
        var chin = pose.Turn * 9;
        var cheek = pose.Turn * 4;
        return Curve.Closed(FormattableString.Invariant(
            $"-92,-30 {-93 + cheek},14 {-84 + cheek},52 {-56 + chin},82 {-20 + chin},103 {chin},108 {20 + chin},103 {56 + chin},82 {84 + cheek},52 {93 + cheek},14 92,-30 70,-110 0,-140 -70,-110"));
    }

    void Face()
    {
        // Ears go first, so that the face covers their roots.
        HumanEars();
        using var face = FaceOutline();
        easel.Shape(face, skin, SkinInk);
        // The blush needs the clip: its glow reaches x = 86 at y = 62, where the cheek has already
        // curved further in.
        easel.Within(face, () =>
        {
            easel.Canvas.Save();
            easel.Canvas.Translate(Turned, 0);
            easel.Glow(-62, 62, 24, new SKColor(0xFF, 0x7F, 0x7F, 0x70));
            easel.Glow(62, 62, 24, new SKColor(0xFF, 0x7F, 0x7F, 0x70));
            // The shift ends here because the shadow of the fringe belongs to the hair, which
            // doesn't move with the features.
            easel.Canvas.Restore();
            FringeShadow();
        });

        easel.Canvas.Save();
        easel.Canvas.Translate(Turned, 0);
        easel.Line("-1.5,60 2,62.5", SkinInk.Fade(0.75f), 3);
        easel.At(0, 2, 0.94f, 0, Mouth);
        Eyes();
        easel.Canvas.Restore();
    }

    void HumanEars()
    {
        // Only "elf" and an empty string draw anything here; any other value leaves the sides of
        // the head bare.
        if (recipe.Ears is "elf")
        {
            easel.BothSides(() =>
            {
                easel.Shape("82,-6 110,-26 152,-52! 138,-8 108,30 84,40", skin, SkinInk);
                easel.Fill("94,0 114,-16 136,-34 124,-4 102,20", SkinShade.Fade(0.7f));
            });
        }
        else if (recipe.Ears is "")
        {
            easel.BothSides(() => easel.Shape("84,-8 100,-16 106,2 98,30 84,36", skin, SkinInk));
        }
    }

    void Eyes()
    {
        // The eye on the side she turns to is narrowed, to 0.9 at a full turn of 1. Looking
        // straight ahead gives 1 for both.
        var far = 1 - (0.1f * MathF.Abs(pose.Turn));
        var (left, right) = pose.Turn > 0 ? (1f, far) : (far, 1f);
        // A wink closes this eye only, which is why the two conditions differ.
        Eye(45, right, recipe.Eyes.Color, closed: pose.Look is Look.Bliss or Look.Wink or Look.Laugh, mirrored: false);
        // Falls back to the common colour unless the recipe names another for this eye.
        Eye(-45, left, recipe.Eyes.Other ?? recipe.Eyes.Color, closed: pose.Look is Look.Bliss or Look.Laugh, mirrored: true);
    }

    void Eye(float x, float width, SKColor colour, bool closed, bool mirrored)
    {
        easel.Canvas.Save();
        easel.Canvas.Translate(x, 20);
        // A negative width flips the drawing, so the outer corner points outwards on both sides.
        // Since the tilt below is applied inside the flip, "sharp" raises both outer corners.
        easel.Canvas.Scale(mirrored ? -width * EyeSize : width * EyeSize, EyeSize);
        easel.Canvas.RotateDegrees(recipe.Eyes.Shape switch { "sharp" => -7, "soft" => 7, _ => 0 });
        if (closed)
            ClosedEye();
        else
            OpenEye(colour, mirrored);
        easel.Canvas.Restore();
    }

    /// <summary>Brows are drawn last and show faintly through the fringe, or her mood would be lost under it.</summary>
    void Brows()
    {
        easel.Canvas.Save();
        easel.Canvas.Translate(Turned, 20);
        easel.Canvas.Scale(EyeSize);
        // The canvas is already scaled, so 45 is divided by EyeSize: 37.5 * 1.2 puts the brow back
        // above the eye.
        easel.BothSides(() => easel.At(45 / EyeSize, 0, 1, 0, Brow));
        easel.Canvas.Restore();
    }

    void Brow()
    {
        var ink = hair.Ink().Mix(hair, 0.25f).Fade(0.62f);
        var points = pose.Look switch
        {
            Look.Proud or Look.Grin => "-20,-38 2,-48 26,-46",
            Look.Pout => "-20,-36 2,-44 24,-40",
            Look.Surprise or Look.Sing => "-17,-50 4,-57 25,-49",
            _ => "-19,-43 4,-50 26,-42",
        };
        easel.Line(points, ink, 3.6f);
    }

    void ClosedEye()
    {
        // The middle at y = -7 is higher than the ends at 12, which makes the shut lid arch like a
        // smile.
        var arc = pose.Look is Look.Bliss or Look.Laugh or Look.Wink ? "-23,12 -12,-3 2,-7 16,-2 27,12" : "-23,2 0,14 27,2";
        easel.Line(arc, Lash, 6);
        easel.Line("22,6 33,4", Lash, 3.4f);
    }

    void OpenEye(SKColor colour, bool mirrored)
    {
        // Lowers the upper edge by 5 and the corners by half that, while the bottom stays, so the
        // eye looks half shut.
        var lid = pose.Look is Look.Calm or Look.Proud ? 5f : 0f;
        using var white = Curve.Closed(FormattableString.Invariant(
            $"-22,{4 + (lid / 2)} -14,{-15 + lid} 2,{-23 + lid} 18,{-17 + lid} 26,{0 + (lid / 2)} 22,18 8,27 -8,26 -18,18"));
        easel.Fill(white, new SKColor(0xFF, 0xFB, 0xFA));
        easel.Within(white, () =>
        {
            // The lid's shade lies on the white and has to come before the iris.
            easel.Fill("-30,-30! 34,-30! 30,-4 2,-14 -28,0", new SKColor(0xD9, 0xCB, 0xE6));
            Iris(colour, mirrored);
        });

        // The upper lashes follow the same lid offset and are drawn outside the clip, covering the
        // cut edge of white and iris.
        easel.Fill(FormattableString.Invariant(
            $"-26,{8 + (lid / 2)}! -17,{-16 + lid} 1,{-27 + lid} 20,{-21 + lid} 30,{-6 + lid} 38,-9! 33,6 25,8! 23,{-4 + lid} 15,{-14 + lid} 1,{-19 + lid} -13,{-11 + lid}"), Lash);
        easel.Line("20,20 11,27 0,28", Lash.Mix(skin, 0.35f), 2.6f);
        easel.Line(FormattableString.Invariant($"-12,{-31 + lid} 4,{-35 + lid} 19,{-31 + lid}"), SkinInk.Fade(0.6f), 2.2f);
    }

    void Iris(SKColor colour, bool mirrored)
    {
        var small = pose.Look == Look.Surprise ? 0.84f : 1;
        var (cx, cy) = (1f, 3f);
        easel.Canvas.Save();
        easel.Canvas.Translate(cx, cy);
        // Scales iris, pupil and highlights together, so a surprised eye shows more white around
        // them.
        easel.Canvas.Scale(small, small);
        using (var iris = new SKPathBuilder())
        {
            iris.AddOval(new SKRect(-18, -25, 18, 25));
            using var round = iris.Detach();
            easel.Fill(round, colour.At(0.36f, 1.0f), colour.At(0.80f, 1.05f), -16, 24);
            easel.Line(round, colour.At(0.28f, 0.9f), 3);
        }

        easel.Oval(0, 14, 11, 7, colour.At(0.90f, 0.9f).Fade(0.75f));
        // Comes before the dark band of the upper lid, which therefore dims the pupil too; the
        // highlights go on last and stay bright.
        Pupil(colour);
        easel.Fill("-30,-30 30,-30 30,-8 0,-15 -30,-8", colour.At(0.20f, 0.8f).Fade(0.45f));
        // The light falls from one side, whichever way the eye is drawn.
        var side = mirrored ? 1 : -1;
        // Mirroring turns 7 into -7, so the large highlight lies left of the centre in both eyes.
        easel.Oval(side * 7, -9, 6.5f, 8, SKColors.White);
        easel.Dot(side * -8, 11, 3.4f, SKColors.White.Fade(0.9f));
        easel.Canvas.Restore();
    }

    void Pupil(SKColor colour)
    {
        var deep = colour.At(0.20f, 0.8f);
        // The eye shape serves two ends: these three change the pupil, while "sharp" and "soft"
        // only tilt the eye and get the plain oval.
        switch (recipe.Eyes.Shape)
        {
            case "star":
                easel.At(0, 1, 0.115f, 0, () => Emblems.Draw(easel, "star", colour.At(0.95f, 0.6f)));
                break;
            case "heart":
                easel.At(0, 2, 0.11f, 0, () => Emblems.Draw(easel, "heart", colour.At(0.93f, 0.7f)));
                break;
            case "slit":
                easel.Fill("0,-15! 4.5,0 0,15! -4.5,0", deep);
                break;
            default:
                easel.Oval(0, 0, 7.5f, 11, deep);
                break;
        }
    }

    void Mouth()
    {
        var inside = new SKColor(0xB4, 0x3B, 0x4A);
        var tongue = new SKColor(0xF5, 0x8A, 0x8C);
        var line = SkinInk.Mix(Lash, 0.35f);
        switch (pose.Look)
        {
            case Look.Laugh or Look.Sing or Look.Bliss or Look.Surprise:
                // Colour and tongue go in first, with the tongue clipped to the lips, and the line
                // comes last to cover the edges.
                using (var mouth = Curve.Closed(pose.Look switch
                {
                    Look.Surprise => "-8,80 0,76 8,80 9,90 0,97 -9,90",
                    Look.Sing => "-14,78 0,75 14,78 12,94 0,102 -12,94",
                    _ => "-20,76! 0,79 20,76! 14,94 0,101 -14,94",
                }))
                {
                    easel.Fill(mouth, inside);
                    easel.Within(mouth, () =>
                    {
                        easel.Oval(0, 101, 13, 9, tongue);
                        // A strip of upper teeth, clipped to the mouth; the small round mouth of
                        // surprise has none.
                        if (pose.Look is not Look.Surprise)
                            easel.Fill("-20,70! 20,70! 17,82! -17,82!", SKColors.White);
                    });
                    easel.Line(mouth, line, 2.6f);
                }

                break;
            case Look.Grin:
                using (var mouth = Curve.Closed("-17,78! 0,82 20,74! 14,89 0,94 -11,89"))
                {
                    easel.Fill(mouth, inside);
                    easel.Within(mouth, () => easel.Oval(2, 95, 11, 7, tongue));
                    // A single pointed tooth on one side, drawn before the lip line so that the
                    // line runs over its root.
                    easel.Fill("7,79! 15,76! 12,87!", SKColors.White);
                    easel.Line(mouth, line, 2.6f);
                }

                break;
            case Look.Pout:
                easel.Line("-9,86 0,81 9,86", line, 3.2f);
                break;
            case Look.Calm:
                easel.Line("-9,82 0,85 9,82", line, 3);
                break;
            case Look.Proud:
                easel.Line("-12,82 0,86 15,78", line, 3.2f);
                break;
            // Looks without a case, Wink among them, get a plain closed smile.
            default:
                easel.Line("-15,79 0,87 15,79", line, 3.2f);
                break;
        }
    }
}
