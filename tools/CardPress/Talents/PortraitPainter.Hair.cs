using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    const string SmoothCrown = "-104,16! -113,-16 -114,-62 -98,-110 -60,-146 0,-160 60,-146 98,-110 114,-62 113,-16 104,16!";

    const string TousledCrown =
        "-104,16! -114,-12 -132,4! -122,-34 -119,-64 -140,-66! -118,-92 -98,-118 -104,-140! -74,-140 -40,-158 -30,-176! -8,-161 40,-156 66,-146 92,-150! 96,-120 110,-92 134,-84! 118,-58 118,-34 132,-8! 113,-10 104,16!";

    public static readonly string[] KnownBacks =
    [
        "short", "bob", "wolf", "long", "wavy", "fluffy", "twintails", "lowtwins", "ponytail", "sidetail", "buns", "drills", "braids",
    ];

    public static IEnumerable<string> KnownFringes => Fringes.Keys;

    /// <summary>The lower edge of the fringe, from her left temple to her right: valley, tip, valley, tip and so on.</summary>
    static readonly Dictionary<string, string> Fringes = new()
    {
        ["classic"] = "105,16 98,46 80,-34 58,6 36,-52 -2,6 -14,-56 -50,4 -62,-40 -96,46 -105,16",
        ["blunt"] = "105,16 98,22 84,-14 60,-4 46,-16 14,-3 2,-16 -30,-3 -42,-16 -66,-4 -84,-14 -98,22 -105,16",
        ["curtain"] = "105,16 99,52 88,0 72,20 8,-116 -66,22 -86,0 -99,54 -105,16",
        ["swept"] = "105,16 100,48 88,-20 78,8 54,-112 8,4 -2,-34 -42,10 -56,-26 -94,50 -105,16",
        ["veil"] = "105,16 100,44 88,-24 70,2 44,-104 4,4 -8,-30 -44,62 -64,10 -84,64 -92,16 -100,48 -105,16",
        ["spiky"] = "105,12 106,52 88,-24 74,14 54,-58 34,6 22,-46 -10,10 -22,-60 -52,10 -62,-44 -86,18 -92,-22 -108,48 -105,12",
        ["middle"] = "105,16 98,46 82,-30 56,4 28,-62 2,36 -26,-62 -58,4 -82,-30 -98,46 -105,16",
        ["airy"] = "105,16 100,40 90,-26 72,2 60,-46 36,-4 22,-64 4,0 -12,-58 -34,-2 -50,-50 -70,4 -88,-26 -100,40 -105,16",
        ["open"] = "105,16 100,48 90,-24 34,-112 -30,-94 -74,-8 -88,-26 -100,48 -105,16",
    };

    SKPoint[] Fringe => Curve.Points(Fringes.GetValueOrDefault(recipe.Hair.Fringe, Fringes["classic"]));

    SKPath Cap(float sway)
    {
        var fringe = Fringe;
        for (var i = 1; i < fringe.Length - 1; i++)
            fringe[i].X += sway;

        using var path = new SKPathBuilder();
        using var crown = Curve.Open(recipe.Hair.Back is "wolf" or "short" or "fluffy" ? TousledCrown : SmoothCrown);
        path.AddPath(crown, SKPathAddMode.Append);
        Curve.Locks(path, fringe);
        path.Close();
        return path.Detach();
    }

    void FringeShadow()
    {
        using var cap = Cap(Turned * 0.6f);
        easel.Canvas.Save();
        easel.Canvas.Translate(0, 11);
        easel.Fill(cap, SkinShade);
        easel.Canvas.Restore();
    }

    void FrontHair()
    {
        SideLocks();
        var sway = Turned * 0.6f;
        using var cap = Cap(sway);
        easel.Shape(cap, hair.Shade(0.22f), hair.Mix(tips, 0.22f).Light(0.25f), -150, 40);
        easel.Within(cap, () =>
        {
            if (recipe.Hair.Streak is { } streak)
                easel.Fill("26,-170 44,-170 70,-90 76,20 50,20 46,-80", streak);
            Strands(sway);
            Shine(sway);
        });
        easel.Line(cap, hair.Ink(), easel.Outline);
        if (recipe.Hair.Ahoge)
            easel.Shape("-8,-160 -2,-196 26,-216 50,-204! 26,-200 12,-184 10,-160", hair);
    }

    /// <summary>Fine shadows that run up from every valley of the fringe towards the crown, and the round of the head at both sides.</summary>
    void Strands(float sway)
    {
        var fringe = Fringe;
        var shade = hair.Shade(0.95f);
        for (var i = 2; i < fringe.Length - 2; i += 2)
        {
            var (x, y) = (fringe[i].X + sway, fringe[i].Y);
            var top = Math.Max(y - 70 - (MathF.Abs(x) * 0.3f), -148);
            using var wedge = new SKPathBuilder();
            wedge.MoveTo(x * 0.56f, top);
            wedge.QuadTo(x * 0.98f, y - 44, x - 2.5f, y + 3);
            wedge.LineTo(x + 2.5f, y + 3);
            wedge.QuadTo((x * 0.98f) + (x < 0 ? 8 : -8), y - 36, x * 0.56f, top);
            using var path = wedge.Detach();
            easel.Fill(path, shade);
        }

        easel.Fill("-130,-110 -106,-104 -98,-60 -100,-10 -92,60 -130,60", shade);
        easel.Fill("130,-110 108,-104 100,-60 102,-10 92,60 130,60", shade);
    }

    /// <summary>The ring of light around the crown, broken where the strands turn.</summary>
    void Shine(float sway)
    {
        var light = hair.Light(1.6f).Fade(hair.Lightness() > 0.85f ? 0.9f : 0.7f);
        using var band = new SKPathBuilder();
        var lower = Curve.Points("96,-50 84,-70 76,-62 66,-88 54,-72 44,-98 30,-78 16,-104 4,-84 -10,-105 -24,-78 -36,-100 -50,-70 -62,-92 -76,-60 -84,-72 -96,-50");
        band.MoveTo(-96 + sway, -50);
        band.CubicTo(-86 + sway, -92, -46 + sway, -113, sway, -113);
        band.CubicTo(46 + sway, -113, 86 + sway, -92, 96 + sway, -50);
        for (var i = 0; i < lower.Length; i++)
            lower[i].X += sway;
        Curve.Locks(band, lower);
        band.Close();
        using var path = band.Detach();
        easel.Fill(path, light);
    }

    void SideLocks()
    {
        var length = recipe.Hair.Sides switch
        {
            "none" => 0,
            "short" => 62,
            "jaw" => 112,
            "long" => 236,
            "full" => 300,
            _ => 112,
        };
        if (length == 0)
            return;

        easel.BothSides(() =>
        {
            var wide = length > 200 ? 8 : 0;
            using var lockShape = Curve.Closed(FormattableString.Invariant(
                $"80,-60 108,-40 {114 + wide},10 {110 + wide},{10 + (length * 0.45f)} {96 + (wide * 2)},{length}! {84 + wide},{length * 0.62f} {86},26 76,-20"));
            easel.Shape(lockShape, hair, tips, -20, Math.Max(length, 90));
            easel.Within(lockShape, () => easel.Fill(
                FormattableString.Invariant($"104,-40 122,-20 {128 + wide},{length * 0.5f} {100 + (wide * 2)},{length}! {104 + wide},{length * 0.4f}"), hair.Shade().Fade(0.75f)));
        });
    }

    void BackHair()
    {
        var dark = hair.Shade(1.15f);
        var darkTips = tips.Shade(1.0f);
        switch (recipe.Hair.Back)
        {
            case "short":
                Mass("-112,-60 -116,10 -106,70 -92,104! -78,92 -60,120! 0,110 60,120! 78,92 92,104! 106,70 116,10 112,-60 0,-160", dark, darkTips, 140);
                break;
            case "bob":
                Mass("-114,-70 -128,10 -132,80 -118,124 -86,136! -70,120 0,110 70,120 86,136! 118,124 132,80 128,10 114,-70 0,-160", dark, darkTips, 150);
                break;
            case "wolf":
                Mass("-112,-60 -120,20 -148,66! -122,72 -138,124! -108,118 -112,176! -74,150 0,140 74,150 112,176! 108,118 138,124! 122,72 148,66! 120,20 112,-60 0,-160", dark, darkTips, 190);
                break;
            case "long":
                Mass("-112,-70 -128,40 -142,160 -152,290 -146,420! -104,400 0,410 104,400 146,420! 152,290 142,160 128,40 112,-70 0,-160", dark, darkTips, 380);
                break;
            case "wavy":
                Mass("-112,-70 -134,0 -128,60 -158,120 -146,190 -178,250 -160,320 -186,390! -110,400 0,410 110,400 186,390! 160,320 178,250 146,190 158,120 128,60 134,0 112,-70 0,-160", dark, darkTips, 380);
                break;
            case "fluffy":
                Mass("-112,-70 -146,-20 -150,40 -176,90 -160,150 -170,210 -120,236 -70,220 0,230 70,220 120,236 170,210 160,150 176,90 150,40 146,-20 112,-70 0,-160", dark, darkTips, 230);
                break;
            case "twintails":
                Skull(dark);
                easel.BothSides(() => Tail("96,-84 150,-104 196,-50 214,50 206,160 226,280! 178,236 160,130 152,30 122,-30", 104, -66));
                break;
            case "lowtwins":
                Skull(dark);
                easel.BothSides(() => Tail("92,78 128,70 158,120 170,210 160,300 176,380! 128,340 112,250 106,160", 102, 84));
                break;
            case "ponytail":
                Skull(dark);
                Tail("40,-150 96,-190 164,-160 202,-70 200,40 218,160! 172,120 156,20 132,-70 84,-118", 62, -146);
                break;
            case "sidetail":
                Skull(dark);
                Tail("92,-40 146,-46 184,20 194,120 180,220 204,320! 150,280 134,180 132,80 108,10", 106, -22);
                break;
            case "buns":
                Mass("-112,-60 -118,20 -104,84 -80,112! 0,104 80,112! 104,84 118,20 112,-60 0,-160", dark, darkTips, 140);
                easel.BothSides(() =>
                {
                    easel.Shape("60,-140 76,-184 116,-190 142,-158 128,-120 92,-112", hair);
                    easel.Line("84,-132 92,-160 114,-164 120,-146 106,-138", hair.Shade(1.4f), 4);
                });
                break;
            case "drills":
                Skull(dark);
                easel.BothSides(Drill);
                break;
            case "braids":
                Skull(dark);
                easel.BothSides(Braid);
                break;
            default:
                Skull(dark);
                break;
        }
    }

    void Skull(SKColor colour) => easel.Shape("-110,-60 -114,20 -94,84 0,100 94,84 114,20 110,-60 0,-160", colour);

    /// <summary>Loose hair fans out and drifts with the wind, the more the lower it hangs.</summary>
    SKPath Blown(string points) => Curve.Closed(points, point =>
    {
        var loose = MathF.Pow(Math.Max(point.Y, 0) / 400, 1.5f);
        return new(point.X + (loose * ((pose.Wind * 110) + (MathF.Abs(pose.Wind) * point.X * 0.6f))), point.Y - (loose * MathF.Abs(pose.Wind * point.X) * 0.4f));
    });

    void Mass(string points, SKColor top, SKColor bottom, float end)
    {
        using var mass = Blown(points);
        easel.Shape(mass, top, bottom, 0, end);
        easel.Within(mass, () =>
        {
            var light = hair.Mix(tips, 0.3f).Fade(0.55f);
            easel.BothSides(() =>
            {
                using var strand = Curve.Closed(FormattableString.Invariant($"112,-20 124,60 {128 + (end * 0.05f)},{end * 0.7f}! {112 + (end * 0.02f)},{end * 0.5f} 110,60"));
                easel.Fill(strand, light);
            });
            Echoes(mass, top.Shade(0.9f).Fade(0.55f), 0.9f, 0.8f, 0.68f);
        });
    }

    /// <summary>Strands that follow the outline: the same curve again, narrower each time.</summary>
    void Echoes(SKPath outline, SKColor colour, params ReadOnlySpan<float> widths)
    {
        var middle = outline.Bounds.MidX;
        foreach (var width in widths)
        {
            easel.Canvas.Save();
            easel.Canvas.Scale(width, 1, middle, 0);
            easel.Line(outline, colour, 2.2f);
            easel.Canvas.Restore();
        }
    }

    void Tail(string points, float tieX, float tieY)
    {
        using var tail = Blown(points);
        var bounds = tail.Bounds;
        easel.Shape(tail, hair, tips, bounds.Top + (bounds.Height * 0.3f), bounds.Bottom);
        easel.Within(tail, () =>
        {
            easel.Canvas.Save();
            easel.Canvas.Translate(-bounds.Width * 0.34f, bounds.Height * 0.05f);
            easel.Fill(tail, hair.Mix(tips, 0.4f).Shade(1.0f).Fade(0.7f));
            easel.Canvas.Restore();
            foreach (var part in new[] { 0.2f, 0.42f })
            {
                easel.Canvas.Save();
                easel.Canvas.Translate(-bounds.Width * part, 10);
                easel.Line(tail, (part < 0.3f ? hair.Light(1.2f) : hair.Shade(1.6f)).Fade(0.6f), part < 0.3f ? 5 : 2.2f);
                easel.Canvas.Restore();
            }
        });
        easel.Line(tail, hair.Ink(), easel.Outline);
        easel.At(tieX, tieY, 1, -20, () => easel.Shape("-8,-16 8,-16 11,0 8,16 -8,16 -11,0", recipe.Outfit.Accent));
    }

    void Drill()
    {
        for (var i = 5; i >= 0; i--)
        {
            var (y, width) = (40 + (i * 40), 40 - (i * 4.6f));
            var colour = hair.Mix(tips, i / 5f);
            using var turn = Curve.Closed(FormattableString.Invariant(
                $"{128 - width},{y - 12} {128},{y - 26} {128 + width},{y - 14} {132 + width},{y + 8} {128},{y + 30} {124 - width},{y + 10}"));
            easel.Shape(turn, colour);
            easel.Within(turn, () => easel.Fill(FormattableString.Invariant(
                $"{100 - width},{y + 14} {128},{y + 16} {150 + width},{y - 10} {150 + width},{y + 40} {90 - width},{y + 40}"), colour.Shade(1.1f)));
        }
    }

    void Braid()
    {
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = (112 + (i * 4f), 76 + (i * 36f));
            var colour = hair.Mix(tips, i / 6f);
            easel.Shape(FormattableString.Invariant($"{x - 22},{y - 8} {x - 4},{y - 20} {x + 4},{y + 22}! {x - 18},{y + 16}"), colour);
            easel.Shape(FormattableString.Invariant($"{x + 22},{y - 8} {x + 4},{y - 20} {x - 2},{y + 22}! {x + 18},{y + 16}"), colour.Shade(0.6f));
        }

        easel.Shape("120,322 152,322 150,340 160,376! 138,366 118,380! 124,340", tips);
        easel.Shape("122,314 152,314 152,328 122,328", recipe.Outfit.Accent);
    }
}
