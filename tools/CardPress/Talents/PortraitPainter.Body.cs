/*
 * Paints trunk, neck, hanging arms and clothes from back to front, so the order of calls decides
 * what hides what. Body lays down the hood or high collar, then skin, and ends with Dress, which
 * picks the garment by the outfit's cut and builds it from shared pieces such as Bodice, Sleeves,
 * Frill and Bow. x = 0 is the middle of the body and y grows downwards; one-sided pieces are
 * written for positive x and mirrored. Arms that do something are drawn by the limb methods, so
 * sleeves here either skip them or turn with them.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    /// <summary>
    /// Serves both for the bare trunk and for Bodice, so cloth covers the skin up to the same edge.
    /// A change here moves both.
    /// </summary>
    const string Chest = "-22,138 -54,158 -98,171 -97,250 -80,340 -88,460! 88,460! 80,340 97,250 98,171 54,158 22,138";
    /// <summary>
    /// A sleeve has to reach past this outline, or skin shows beside the cloth.
    /// </summary>
    const string Arm = "92,168 122,186 138,250 148,340 146,460! 106,460! 108,340 94,250";

    /// <summary>
    /// Slightly off pure white; shirts, collars and aprons use it, while highlights in the eyes use
    /// SKColors.White.
    /// </summary>
    static readonly SKColor White = new(0xFB, 0xFA, 0xFF);

    SKColor Main => recipe.Outfit.Main;

    SKColor Second => recipe.Outfit.Second;

    SKColor Accent => recipe.Outfit.Accent;

    /// <summary>The cuts of clothes the press can sew.</summary>
    public static readonly string[] Cuts =
    [
        "sailor", "blazer", "idol", "hoodie", "kimono", "jacket", "gothic", "cape", "coat", "knit", "maid", "vest", "sport", "armour", "overall", "sundress",
    ];

    void Body()
    {
        // Hood and high collar come before the trunk and neck, so that those cover their lower
        // middle and they appear to stand behind.
        if (recipe.Outfit.Cut is "hoodie")
            easel.Shape("-100,168 -96,112 -52,84 0,78 52,84 96,112 100,168 0,200", Main.Shade(0.7f));
        if (recipe.Outfit.Cut is "coat" or "cape")
            easel.Shape("-58,166 -66,108 -40,96! 0,120 40,96! 66,108 58,166", Main.Shade(0.9f));

        // The trunk has to fall between these two arm passes: it hides the root of the inked arm,
        // then ShoulderJoint repaints the upper arm over the trunk's outline.
        BusyArms(WholeArm);
        easel.Shape(Chest, skin, SkinInk);
        BusyArms(ShoulderJoint);
        HangingArms(() =>
        {
            // Filled without an outline and inked by two open lines. The inner one starts only at
            // y = 232, below the armpit, so no line cuts the arm from the shoulder.
            easel.Fill(Arm, skin);
            easel.Line("78,163 104,171 124,190 138,250 148,340 146,460", SkinInk, easel.Outline);
            easel.Line("90,232 100,262 108,340 106,460", SkinInk, easel.Outline);
        });
        // Covers the top of the trunk's outline, and only the sides get ink, so neck and chest run
        // together.
        easel.Fill("-20,60 20,60 22,126 30,150 -30,150 -22,126", skin);
        easel.Line("-23,100 -22,128 -34,152", SkinInk, 2.4f);
        easel.Line("23,100 22,128 34,152", SkinInk, 2.4f);
        // Shade below the head, laid over the neck before any collar.
        easel.Fill("-22,84! 22,84! 22,118 8,136 -21,124", SkinShade);
        easel.BothSides(() => easel.Line("8,176 30,168 56,170", SkinInk.Fade(0.5f), 2.2f));
        // Clothes come after the skin and leave necks and bare shoulders open by shape or by
        // repainting skin.
        Dress();
    }

    /// <summary>
    /// Each case works from the lowest layer up. Most of them start with Bodice; those that don't
    /// leave the skin of the shoulders showing.
    /// </summary>
    void Dress()
    {
        switch (recipe.Outfit.Cut)
        {
            case "sailor":
                Bodice(Main);
                Sleeves(Main);
                // The skin opening comes before the collar, whose two halves then cover its edges,
                // and the bow hides where they meet.
                Neckline("-30,154! 0,212! 30,154! 0,150", skin);
                easel.BothSides(() =>
                {
                    easel.Shape("26,142! 58,154 102,170! 92,214! 44,226 0,238! 16,196", Second);
                    easel.Line("88,176 80,204 42,214 12,222", Accent, 4);
                });
                Bow(0, 234, 0.9f, Accent);
                break;
            case "blazer":
                Bodice(White);
                // The tie lies on the shirt and under the jacket, so the lapels that follow can
                // overlap it.
                Tie();
                easel.BothSides(() =>
                {
                    easel.Shape("54,156 98,170 97,250 80,340 88,460! 8,460! 16,330! 30,236", Main);
                    easel.Shape("30,146! 58,156 66,206! 50,214! 56,232! 16,324! 20,220", Main.Light(0.5f));
                });
                Sleeves(Main);
                // The shirt collar comes after jacket and sleeves, to lie on top of both.
                easel.BothSides(() => easel.Shape("20,138! 36,150 34,176! 2,170!", White));
                easel.At(62, 266, 0.13f, 0, () => Emblems.Draw(easel, recipe.Emblem, Accent));
                break;
            case "idol":
                // With no Bodice here, the skin painted by Body stays visible above the top.
                Choker();
                easel.Shape("-100,216 -50,226 0,212! 50,226 100,216 96,262 80,340 96,460! -96,460! -80,340 -96,262", Main);
                easel.Fill("-26,226 0,216 26,226 20,460 -20,460", Second);
                OffShoulderFrill();
                easel.At(0, 236, 0.24f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Accent));
                // The loose sleeve starts at y = 286, leaving the upper arm bare; UpperArmPaint
                // does the same for raised arms.
                HangingArms(() => easel.Shape("92,300 124,286 152,300 160,460! 98,460!", Main));
                break;
            case "hoodie":
                Bodice(Main);
                Sleeves(Main);
                easel.Shape("-66,150 -34,150 0,196! 34,150 66,150 62,186 0,226 -62,186", Second);
                // Cuts the skin opening into the band just drawn, which leaves the band as the
                // hood's rim.
                Neckline("-28,148 0,184! 28,148", skin);
                easel.Line("0,226 0,460", Main.Ink(), 3);
                easel.BothSides(() =>
                {
                    easel.Line("26,206 30,250 26,284", Accent, 5);
                    easel.Dot(26, 288, 6, Accent);
                });
                easel.At(56, 268, 0.16f, 0, () => Emblems.Draw(easel, recipe.Emblem, Accent));
                break;
            case "kimono":
                Bodice(Main);
                WideSleeves(Main);
                easel.Shape("-52,152! -28,148! 30,258! 4,270!", Second);
                // The second lapel runs across the first and, being drawn later, lies on top where
                // they cross.
                easel.Shape("52,152! 28,148! -66,302! -34,316!", Second);
                easel.Line("40,158 -44,300", Accent, 5);
                // The sash comes after the lapels and hides the tip of the upper one, which
                // reaches y = 316.
                easel.Shape("-88,312! 88,312! 84,390! -84,390!", Accent);
                easel.At(54, 258, 0.16f, 0, () => Emblems.Draw(easel, recipe.Emblem, Second.Fade(0.8f)));
                break;
            case "jacket":
                Bodice(Second);
                Neckline("-34,150 0,180 34,150", skin);
                easel.At(0, 262, 0.36f, 0, () => Emblems.Draw(easel, recipe.Emblem, Accent));
                // The open jacket leaves the shirt and its emblem showing between its halves.
                easel.BothSides(() => easel.Shape("52,150 98,170 97,250 84,340 90,460! 50,460! 46,300 56,220", Main));
                Sleeves(Main);
                easel.BothSides(() => easel.Shape("34,140! 60,150 78,186! 54,216! 42,180", Main.Light(0.6f)));
                HangingArms(() => easel.Line("120,196 132,260 140,340 140,460", Accent, 6));
                break;
            case "gothic":
                Bodice(Main);
                PuffSleeves(Main);
                easel.Shape("-30,116 0,126 30,116 36,152 0,164 -36,152", Second);
                Jabot();
                easel.BothSides(() => easel.Line("60,172 44,250 48,460", Second, 5));
                easel.At(0, 156, 0.17f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Accent));
                break;
            case "cape":
                Bodice(Second);
                // The panels reach from about x = 60 to 170 and so hide a hanging arm, which ends
                // at 148; that is why no sleeve is drawn.
                easel.BothSides(() =>
                {
                    easel.Shape("22,146! 70,154 128,186 160,300 170,460! 74,460! 60,300 8,172!", Main);
                    easel.Line("160,440 150,300 120,196", Main.Shade(1.4f), 5);
                    easel.Line("72,440 62,310 20,190", Accent, 5);
                });
                easel.Shape("-50,148 0,162 50,148 44,174 0,188 -44,174", Main.Light(0.5f));
                easel.At(0, 178, 0.2f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Accent));
                break;
            case "coat":
                Bodice(Main);
                Sleeves(Main);
                easel.Shape("-34,140! 0,160! 34,140! 50,158 24,196! 0,176! -24,196! -50,158", Second);
                easel.Line("0,180 0,460", Main.Ink(), 3);
                easel.BothSides(() =>
                {
                    easel.Shape("84,164 116,172 140,198 132,214 104,196 82,190", Accent);
                    // Gives y = 226, 270, 314, 358 and 402, five buttons to a side, since 446 is
                    // past the limit.
                    for (var y = 226; y < 440; y += 44)
                        easel.Dot(28, y, 7, Accent);
                    easel.Line("52,190 50,300 52,460", Accent, 4);
                });
                break;
            case "knit":
                Bodice(Main);
                PuffSleeves(Main);
                easel.Shape("-32,108 0,118 32,108 38,158 0,172 -38,158", Main.Light(0.5f));
                easel.BothSides(() =>
                {
                    easel.Line("10,124 12,162", Main.Shade(1), 3);
                    easel.Line("24,122 28,158", Main.Shade(1), 3);
                    easel.Line("30,190 22,220 34,250 22,280 34,310 22,340 34,370 24,460", Main.Shade(1.2f), 4);
                });
                easel.Line("-2,178 0,210 2,178", Accent, 3);
                easel.At(0, 222, 0.16f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Accent));
                break;
            case "maid":
                Bodice(Main);
                // The puffed sleeves come before the apron's frills, which run over the shoulders.
                PuffSleeves(Main);
                easel.Shape("-56,200! 56,200! 64,300 74,460! -74,460! -64,300", White);
                easel.BothSides(() => Frill([new(56, 206), new(74, 172), new(92, 168)], White, 15));
                easel.BothSides(() => easel.Shape("10,146! 36,148 50,168 30,188! 2,166!", White));
                Bow(0, 176, 0.72f, Accent);
                break;
            case "vest":
                Bodice(White);
                PuffSleeves(White);
                easel.BothSides(() => easel.Shape("46,164 82,168 88,250 78,340 86,460! 0,460! 0,290! 34,222", Main));
                easel.BothSides(() => easel.Shape("18,136! 38,148 40,178! 2,166!", White));
                Bow(0, 178, 0.8f, Accent);
                // Four buttons, at y = 312, 354, 396 and 438.
                for (var y = 312; y < 440; y += 42)
                    easel.Dot(0, y, 6, Second);
                break;
            case "sport":
                Choker();
                easel.Shape("-64,160! -42,160! -30,206 0,214 30,206 42,160! 64,160! 74,222 96,250 80,340 88,460! -88,460! -80,340 -96,250 -74,222", Main);
                easel.Line("-88,262 0,276 88,262", Second, 9);
                // Starts at y = 224 below a bare shoulder, in the same colour as ForearmPaint
                // gives a raised arm.
                HangingArms(() => easel.Shape("100,224 140,244 156,330 154,460! 96,460! 100,330", Second));
                easel.At(0, 322, 0.3f, 0, () => Emblems.Draw(easel, recipe.Emblem, Accent));
                break;
            case "armour":
                Bodice(Second);
                easel.Shape("-30,158 0,168 30,158 88,186 92,256 60,320 0,346! -60,320 -92,256 -88,186", Main);
                easel.Fill("-70,198 -30,182 -24,250 -56,300 -80,250", Main.Light(1.6f).Fade(0.8f));
                easel.Line("0,172 0,342", Main.Shade(1.4f), 4);
                easel.BothSides(() =>
                {
                    // The shoulder plates are drawn on both sides whatever the gesture and don't
                    // turn with a raised arm.
                    easel.Shape("80,166 126,162 158,196 156,238! 118,226 92,236!", Main);
                    easel.Line("94,184 124,180 146,204", Accent, 6);
                });
                easel.At(0, 222, 0.24f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Accent));
                break;
            case "overall":
                Bodice(Second);
                PuffSleeves(Second);
                Neckline("-34,150 0,178 34,150", skin);
                easel.Shape("-56,246! 56,246! 62,320 84,460! -84,460! -62,320", Main);
                easel.BothSides(() =>
                {
                    easel.Shape("40,160! 58,160! 58,262! 38,262!", Main);
                    easel.Dot(48, 256, 8, Accent);
                });
                easel.At(0, 300, 0.26f, 0, () => Emblems.Draw(easel, recipe.Emblem, Accent));
                break;
            // "sundress" has no case of its own and lands here, as does a cut the switch doesn't
            // know.
            default:
                easel.Shape("-86,206! -40,220 0,208! 40,220 86,206! 96,262 80,340 100,460! -100,460! -80,340 -96,262", Main);
                easel.BothSides(() => easel.Line("62,214 54,164", Main, 9));
                Frill([new(-88, 212), new(-44, 226), new(0, 216), new(44, 226), new(88, 212)], Second, 17);
                Bow(0, 224, 0.7f, Accent);
                break;
        }

        // A faint shadow on one side only, alpha 0x26 being about 15 percent. It goes over the
        // finished cloth, so it tints pattern and colour alike.
        if (recipe.Outfit.Cut is not ("armour" or "cape"))
            easel.Fill("-96,330! -84,250 -70,300 -78,350", new SKColor(0x30, 0x10, 0x40, 0x26));
    }

    /// <summary>
    /// Takes skin as its fill but the garment's ink, as the edge belongs to the cloth. The ink
    /// comes from Main even if the bodice has another colour.
    /// </summary>
    void Neckline(string points, SKColor colour) => easel.Shape(points, colour, Main.Ink());

    void Bodice(SKColor colour)
    {
        easel.Shape(Chest, colour);
        easel.BothSides(() => easel.Fill("99,240 84,330 92,460! 62,460! 64,330", colour.Shade(0.9f)));
        // The trunk shape also covers the base of the neck, so skin is painted back down to y =
        // 168. A collar or neckline has to come after this call.
        easel.Fill("-24,140! 24,140! 30,152 0,168 -30,152", skin);
    }

    /// <summary>
    /// Only for hanging arms; raised ones get their cloth from WholeArm and Forearm. At the hem it
    /// spans 102 to 152, against 106 to 146 for the arm beneath.
    /// </summary>
    void Sleeves(SKColor colour) => HangingArms(() =>
    {
        easel.Shape("84,164 120,178 140,240 152,340 152,460! 102,460! 106,340 94,250", colour);
        easel.Fill("94,250 106,340 104,460! 122,460! 120,330", colour.Shade(0.9f));
        easel.Line("98,236 108,262", colour.Ink(), 2.4f);
    });

    /// <summary>
    /// Goes on both arms whatever they do, since OnUpperArms turns it with a raised one.
    /// </summary>
    void PuffSleeves(SKColor colour) => OnUpperArms(() =>
    {
        easel.Shape("80,164 118,158 152,190 156,240 130,262 98,254 86,214", colour);
        easel.Fill("96,252 92,214 108,236 140,236 154,220 152,246 128,260", colour.Shade());
        easel.Line("104,170 112,196", colour.Shade(1.3f), 3);
        Frill([new(96, 256), new(126, 266), new(154, 246)], Second, 12);
    });

    /// <summary>
    /// Widens to 190 at the hem. A raised arm gets the same look from Girth, whose "kimono" wrist
    /// is wider than its elbow.
    /// </summary>
    void WideSleeves(SKColor colour) => HangingArms(() =>
    {
        easel.Shape("80,162 122,174 154,250 190,460! 96,460! 104,340 94,250", colour);
        easel.Fill("94,250 106,340 100,460! 128,460! 122,330", colour.Shade());
    });

    void OffShoulderFrill()
    {
        // Seven points carry it across the chest and over both arms in one piece.
        Frill([new(-140, 222), new(-92, 234), new(-44, 236), new(0, 222), new(44, 236), new(92, 234), new(140, 222)], Second, 26);
        // Runs along the upper edge of the folds and hides where they begin.
        easel.Line("-138,218 -92,226 -44,230 0,216 44,230 92,226 138,218", Accent, 6);
    }

    /// <summary>A row of soft folds along a line.</summary>
    void Frill(ReadOnlySpan<SKPoint> line, SKColor colour, float depth)
    {
        // Works between neighbouring points, so a line of fewer than two draws nothing.
        for (var i = 1; i < line.Length; i++)
        {
            var (a, b) = (line[i - 1], line[i]);
            // About one fold per 17 units, cut to a whole number, but at least two. From (-88,
            // 212) to (-44, 226) is 46 units, which gives 2.
            var folds = Math.Max(2, (int)(SKPoint.Distance(a, b) / 17));
            for (var fold = 0; fold < folds; fold++)
            {
                // Takes the middle of each share: two folds sit at 0.25 and 0.75, here x = -77 and
                // -55.
                var t = (fold + 0.5f) / folds;
                var (x, y) = (a.X + ((b.X - a.X) * t), a.Y + ((b.Y - a.Y) * t));
                // Anything above 0.5 makes neighbours overlap, so no gap opens. The 46 units above
                // give a half width of about 14.
                var half = SKPoint.Distance(a, b) / folds * 0.62f;
                easel.Shape(FormattableString.Invariant(
                    $"{x - half},{y - 5}! {x + half},{y - 5}! {x + (half * 1.1f)},{y + (depth * 0.6f)} {x},{y + depth} {x - (half * 1.1f)},{y + (depth * 0.6f)}"), colour);
            }
        }
    }

    void Choker()
    {
        easel.Line("-22,124 0,132 22,124", Accent, 8);
        easel.At(0, 138, 0.1f, 0, () => Emblems.Jewel(easel, recipe.Emblem, Second));
    }

    void Tie()
    {
        easel.Shape("-12,166! 12,166! 8,188! 20,290! 0,316! -20,290! -8,188!", Accent);
        easel.Line("-8,190 8,190", Accent.Ink(), 2.4f);
        easel.Line("-12,222 14,240", Second, 5);
    }

    void Jabot()
    {
        // Runs from the lowest layer to the top one, so each covers the upper part of the layer
        // below. Centres are y = 262, 236, 210 and 184, with half widths from 35 down to 20.
        for (var i = 3; i >= 0; i--)
        {
            var (y, half) = (184 + (i * 26), 20 + (i * 5));
            easel.Shape(FormattableString.Invariant(
                $"0,{y - 26}! {half},{y - 6} {half - 4},{y + 12}! {half * 0.4f},{y + 4} 0,{y + 18}! {-half * 0.4f},{y + 4} {4 - half},{y + 12}! {-half},{y - 6}"), Second);
        }
    }

    /// <summary>
    /// Drawn about its own knot and then scaled into place. Tails, loops and knot follow in that
    /// order, so the knot hides the ends of the others.
    /// </summary>
    void Bow(float x, float y, float size, SKColor colour) => easel.At(x, y, size, 0, () =>
    {
        easel.BothSides(() => easel.Shape("2,4! 20,34 34,70! 20,66! 10,78! 0,30", colour.Shade(0.7f)));
        easel.BothSides(() =>
        {
            easel.Shape("4,-6! 30,-28 56,-24 60,4 50,26 24,18 4,8!", colour);
            easel.Fill("8,0! 34,-6 52,0 34,8", colour.Shade(1.2f));
        });
        easel.Shape("-10,-12 10,-12 12,0 10,12 -10,12 -12,0", colour.Light(0.5f));
    });
}
