using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    static readonly SKColor Gold = new(0xF4, 0xC5, 0x4E);
    static readonly SKColor Horn = new(0x5A, 0x44, 0x55);

    /// <summary>Everything a recipe may name as worn.</summary>
    public static readonly string[] KnownWears =
    [
        "bow", "sidebow", "ribbons", "flower", "flowers", "pin", "pins", "beret", "witchhat", "cap", "crown", "tiara", "headphones", "headband", "goggles",
        "glasses", "eyepatch", "halo", "wings", "batwings", "tophat", "piratehat", "feather", "scarf", "veil", "antenna", "hood", "fins", "candle", "tail", "sprout", "sunglasses", "beanie",
        "disc", "mask", "helmet", "wreath", "umbrella", "mushroom", "strawhat", "monocle", "bandana", "flame", "stitches", "crack", "earwings", "spikes", "peacock", "chick", "collar", "headset", "bolt",
    ];

    public static readonly string[] KnownEars = ["", "elf", "cat", "fox", "wolf", "dog", "rabbit", "bear", "mouse", "sheep", "cow", "deer", "owl", "robot"];

    public static readonly string[] KnownHorns = ["", "small", "demon", "ram", "oni", "dragon", "antlers", "unicorn", "crystal"];

    void AnimalEars()
    {
        var inside = new SKColor(0xFF, 0xC4, 0xBE).Mix(hair, 0.15f);
        switch (recipe.Ears)
        {
            case "cat":
                easel.BothSides(() => Ear("36,-140 62,-196 98,-218! 112,-160 112,-96", "58,-142 76,-182 94,-198! 100,-158 98,-116", inside));
                break;
            case "fox":
                easel.BothSides(() => Ear("30,-140 54,-210 104,-256! 122,-184 114,-92", "56,-146 72,-202 98,-230! 106,-180 100,-116", White.Mix(hair, 0.1f), hair.Ink().Mix(hair, 0.25f)));
                break;
            case "wolf":
                easel.BothSides(() => Ear("34,-138 64,-192 118,-226! 132,-162 112,-88", "62,-142 82,-182 112,-204! 116,-156 100,-112", hair.Shade(1.6f)));
                break;
            case "rabbit":
                Ear("22,-144 16,-226 34,-312 62,-318 76,-240 74,-132", "38,-150 34,-226 44,-290 56,-292 62,-230 60,-146", inside);
                easel.Mirrored(() => Ear("22,-144 18,-220 42,-284 84,-316 120,-296! 92,-252 76,-200 74,-132", "38,-152 38,-216 56,-264 72,-276! 62,-220 60,-146", inside));
                break;
            case "bear":
                easel.BothSides(() => Ear("48,-128 50,-176 84,-196 118,-178 122,-136 104,-96", "70,-136 72,-164 90,-174 106,-160 106,-132", inside));
                break;
            case "mouse":
                easel.BothSides(() => Ear("50,-126 54,-186 98,-214 146,-188 150,-134 110,-92", "74,-134 78,-174 102,-190 130,-172 130,-136 106,-112", inside));
                break;
            case "sheep":
                easel.BothSides(() => Ear("92,-66 134,-76 170,-50 176,-24! 140,-18 100,-30", "112,-56 138,-60 162,-36! 136,-30", inside));
                break;
            case "cow":
                easel.BothSides(() => Ear("90,-84 130,-104 176,-88 184,-62! 142,-48 100,-50", "112,-78 140,-86 172,-70! 138,-60", inside));
                break;
            case "deer":
                easel.BothSides(() => Ear("88,-92 130,-132 178,-132! 164,-88 110,-54", "112,-88 138,-112 164,-118! 150,-88", White.Mix(hair, 0.15f)));
                break;
            case "owl":
                easel.BothSides(() =>
                {
                    easel.Shape("44,-142 84,-176 138,-196! 118,-160! 142,-154! 112,-128! 126,-114! 100,-96", hair.Mix(tips, 0.5f));
                    easel.Line("66,-144 116,-176", hair.Shade(1.3f), 4);
                });
                break;
            case "robot":
                easel.BothSides(() =>
                {
                    easel.Shape("98,-54! 126,-58 136,-20 126,24 98,22!", new SKColor(0xE8, 0xEC, 0xF6));
                    easel.Shape("110,-150! 122,-154! 130,-52! 112,-48!", new SKColor(0xE8, 0xEC, 0xF6));
                    easel.Dot(120, -18, 11, Accent);
                });
                break;
        }
    }

    void Ear(string outer, string inner, SKColor inside, SKColor? tip = null)
    {
        using var shape = Curve.Closed(outer);
        if (tip is { } colour)
            easel.Shape(shape, colour, hair, shape.Bounds.Top + 24, shape.Bounds.Top + 52);
        else
            easel.Shape(shape, hair);
        easel.Fill(inner, inside);
    }

    /// <summary>Ears that hang down lie on the hair.</summary>
    void HangingEars()
    {
        if (recipe.Ears is not "dog")
            return;
        easel.BothSides(() =>
        {
            using var ear = Curve.Closed("44,-150 82,-170 122,-150 148,-96 152,-30 132,4 112,-22 100,-74 78,-112");
            easel.Shape(ear, hair.Shade(0.3f), hair.Shade(2.2f), -130, 10);
            easel.Line("88,-146 122,-112 132,-50", hair.Light(0.6f).Fade(0.7f), 5);
        });
    }

    void Horns()
    {
        HangingEars();
        switch (recipe.Horns)
        {
            case "small":
                easel.BothSides(() => HornShape("44,-142 50,-170 70,-190! 76,-160 72,-132", Horn));
                break;
            case "demon":
                easel.BothSides(() => HornShape("56,-136 76,-164 112,-178 136,-196 152,-234! 164,-192 154,-160 128,-134 96,-112", Horn));
                break;
            case "ram":
                easel.BothSides(() =>
                {
                    HornShape("70,-124 108,-156 150,-134 162,-84 140,-44 104,-44! 126,-66 130,-96 114,-114 92,-96", new SKColor(0xC9, 0xA7, 0x86));
                    easel.Line("104,-150 108,-118", Horn, 3);
                    easel.Line("140,-142 122,-112", Horn, 3);
                    easel.Line("160,-104 132,-96", Horn, 3);
                    easel.Line("152,-58 130,-72", Horn, 3);
                });
                break;
            case "oni":
                easel.BothSides(() => HornShape("30,-138 38,-186 58,-222! 66,-180 66,-128", new SKColor(0xF2, 0xE4, 0xCF)));
                break;
            case "dragon":
                easel.BothSides(() =>
                {
                    HornShape("60,-128 96,-164 150,-178 196,-170! 152,-146 112,-114 88,-104", Accent.Mix(Horn, 0.5f));
                    HornShape("88,-104 122,-122 160,-118! 126,-100 100,-84", Accent.Mix(Horn, 0.5f));
                });
                break;
            case "antlers":
                easel.BothSides(() => HornShape(
                    "50,-136! 62,-190 58,-226! 72,-204! 82,-226 98,-262! 98,-216 94,-196! 122,-212 144,-238! 136,-196 96,-168 72,-126!", new SKColor(0xB9, 0x86, 0x5F)));
                break;
            case "crystal":
                easel.BothSides(() =>
                {
                    HornShape("18,-140! 26,-210! 44,-236! 58,-206! 52,-134!", Accent);
                    HornShape("54,-130! 76,-190! 104,-208! 108,-172! 84,-112!", Accent.Light(1));
                    HornShape("84,-106! 118,-146! 142,-146! 132,-116! 100,-82!", Accent);
                });
                break;
            case "unicorn":
                HornShape("-13,-112! 2,-206! 15,-112! 0,-106", new SKColor(0xFF, 0xF1, 0xC9));
                easel.Line("-8,-134 10,-142", Gold, 3.4f);
                easel.Line("-5,-156 7,-163", Gold, 3.4f);
                break;
        }
    }

    void HornShape(string points, SKColor colour)
    {
        using var shape = Curve.Closed(points);
        easel.Shape(shape, colour.Light(1.4f), colour, shape.Bounds.Top, shape.Bounds.Bottom);
    }

    void BackWears() => Wear(back: true);

    void FrontWears() => Wear(back: false);

    void Wear(bool back)
    {
        foreach (var wear in recipe.Wears)
        {
            var words = wear.Split(' ');
            var colour = words.Length > 1 ? SKColor.Parse(words[1]) : Accent;
            if (back)
                Behind(words[0], colour);
            else
                InFront(words[0], colour);
        }
    }

    void Behind(string kind, SKColor colour)
    {
        switch (kind)
        {
            case "halo":
                easel.Canvas.Save();
                easel.Canvas.Scale(1, 0.3f, 0, -206);
                easel.Ring(0, -206, 74, colour.Ink(), 22);
                easel.Ring(0, -206, 74, colour.Light(1), 15);
                easel.Canvas.Restore();
                break;
            case "wings":
                easel.BothSides(() =>
                {
                    easel.Shape("70,250 130,130 220,60 290,50! 280,100! 292,130! 262,160! 268,196! 226,214! 222,250! 160,262", White.Mix(colour, 0.12f));
                    easel.Line("120,210 190,130 262,86", colour.Fade(0.6f), 4);
                    easel.Line("140,230 200,176 250,142", colour.Fade(0.6f), 4);
                });
                break;
            case "batwings":
                easel.BothSides(() =>
                {
                    easel.Shape("80,260 140,150 190,60! 214,96 296,96! 262,140 276,196! 232,188 222,244! 180,222", colour);
                    easel.Line("110,230 196,92 286,100", colour.Ink(), 4);
                    easel.Line("196,92 262,190", colour.Ink(), 3);
                });
                break;
            case "bow":
                easel.At(0, -150, 2.1f, 0, () => easel.BothSides(() =>
                {
                    easel.Shape("4,-6! 30,-34 62,-36 70,-6 60,20 24,14 4,8!", colour);
                    easel.Fill("8,-2! 38,-16 62,-14 40,2", colour.Shade(1.2f));
                }));
                break;
            case "hood":
                easel.Shape("-128,120 -146,0 -132,-110 -84,-172 0,-190 84,-172 132,-110 146,0 128,120 0,170", colour);
                break;
            case "disc":
                easel.Dot(0, -60, 178, colour.Light(1).Fade(0.35f));
                easel.Dot(0, -60, 160, colour);
                easel.Dot(-70, -150, 22, colour.Shade(0.5f));
                easel.Dot(96, -110, 15, colour.Shade(0.5f));
                easel.Dot(-118, -60, 12, colour.Shade(0.5f));
                break;
            case "spikes":
                easel.At(0, -70, 1.85f, 0, () => Emblems.Jewel(easel, "sun", colour));
                easel.Dot(0, -70, 118, colour.Shade(1.5f));
                break;
            case "peacock":
                for (var i = -3; i <= 3; i++)
                {
                    easel.At(0, -60, 1, i * 24, () =>
                    {
                        easel.Shape("-14,-80 -30,-176 0,-214 30,-176 14,-80", colour);
                        easel.Oval(0, -178, 17, 21, Gold);
                        easel.Oval(0, -176, 10, 13, new SKColor(0x2B, 0x4F, 0xB8));
                    });
                }

                break;
            case "earwings":
                easel.BothSides(() =>
                {
                    easel.Shape("90,-10 130,-64 190,-96! 186,-62! 204,-44! 178,-24! 180,0! 140,14 98,20", colour);
                    easel.Line("112,-4 176,-68", colour.Shade(1.6f), 3);
                    easel.Line("116,8 176,-26", colour.Shade(1.6f), 3);
                });
                break;
            case "tail":
                easel.Shape("90,400 190,380 240,300 232,200 262,140! 290,220 280,340 210,430 110,450", hair);
                break;
        }
    }

    void InFront(string kind, SKColor colour)
    {
        switch (kind)
        {
            case "sidebow":
                easel.At(84, -104, 0.95f, 24, () => Bow(0, 0, 1, colour));
                break;
            case "ribbons":
                easel.BothSides(() => easel.At(96, -78, 0.72f, 30, () => Bow(0, 0, 1, colour)));
                break;
            case "flower":
                Flower(78, -98, 0.36f, colour);
                break;
            case "flowers":
                Flower(86, -84, 0.30f, colour);
                Flower(52, -118, 0.25f, colour.Light(1.2f));
                Flower(98, -48, 0.2f, colour.Light(1.2f));
                break;
            case "pin":
                easel.At(74, -62, 0.24f, -14, () => Emblems.Jewel(easel, recipe.Emblem, colour));
                break;
            case "pins":
                easel.Line("62,-58 92,-72", colour, 8);
                easel.Line("66,-42 97,-54", colour, 8);
                break;
            case "beret":
                easel.Shape("-116,-96 -138,-142 -100,-196 -20,-214 66,-200 104,-158 96,-112 20,-138", colour);
                easel.Fill("-116,-98 -132,-140 -112,-152 -60,-134 20,-140 94,-116 20,-132", colour.Shade(0.9f));
                easel.Line("-28,-212 -24,-228", colour.Ink(), 9);
                easel.At(58, -152, 0.2f, 10, () => Emblems.Jewel(easel, recipe.Emblem, Gold));
                break;
            case "witchhat":
                easel.Shape("-68,-130 -56,-210 -20,-282 46,-322! 66,-306! 38,-268 60,-200 72,-130 0,-112", colour);
                easel.Shape("-70,-156 0,-138 70,-156 74,-128 0,-108 -74,-128", Accent);
                easel.Shape("-176,-108 -110,-140 0,-118 110,-140 176,-108 100,-84 0,-78 -100,-84", colour);
                easel.At(-34, -136, 0.22f, -8, () => Emblems.Jewel(easel, recipe.Emblem, Gold));
                break;
            case "cap":
                easel.Shape("-112,-88 -104,-146 -60,-186 0,-196 60,-186 104,-146 112,-88 0,-112", colour);
                easel.Shape("-108,-92 -40,-118 60,-118 128,-84 150,-58 60,-84 -40,-84", colour.Shade(0.8f));
                easel.At(0, -146, 0.28f, 0, () => Emblems.Draw(easel, recipe.Emblem, White));
                break;
            case "beanie":
                easel.Shape("-114,-84 -108,-150 -58,-196 0,-204 58,-196 108,-150 114,-84 0,-106", colour);
                easel.Shape("-120,-70 -114,-108 0,-132 114,-108 120,-70 0,-94", colour.Light(0.6f));
                easel.Shape("-26,-196 -30,-224 0,-240 30,-224 26,-196 0,-188", White);
                break;
            case "crown":
                easel.Shape("-46,-150! -58,-214! -26,-188! 0,-228! 26,-188! 58,-214! 46,-150! 0,-142", colour);
                easel.Dot(0, -168, 9, Accent);
                easel.Dot(-28, -166, 6, White);
                easel.Dot(28, -166, 6, White);
                break;
            case "tiara":
                easel.Shape("-74,-120! -40,-148 -20,-150! 0,-184! 20,-150! 40,-148 74,-120! 0,-136", colour);
                easel.At(0, -154, 0.13f, 0, () => Emblems.Jewel(easel, "drop", Accent));
                break;
            case "headphones":
                easel.Line("-118,-30 -116,-104 -70,-164 0,-182 70,-164 116,-104 118,-30", colour.Ink(), 19);
                easel.Line("-118,-30 -116,-104 -70,-164 0,-182 70,-164 116,-104 118,-30", colour, 13);
                easel.BothSides(() =>
                {
                    easel.Shape("104,-46 132,-42 144,-6 134,34 104,38", colour);
                    easel.At(124, -4, 0.15f, 0, () => Emblems.Draw(easel, recipe.Emblem, White));
                });
                break;
            case "headband":
                Frill([new(-104, -92), new(-74, -132), new(-30, -156), new(30, -156), new(74, -132), new(104, -92)], White, -20);
                easel.Line("-106,-84 -74,-126 0,-152 74,-126 106,-84", colour, 11);
                break;
            case "goggles":
                easel.Line("-116,-70 -70,-104 0,-118 70,-104 116,-70", Horn, 13);
                easel.BothSides(() =>
                {
                    easel.Ring(38, -116, 27, Horn, 12);
                    easel.Dot(38, -116, 24, colour.Light(1));
                    easel.Fill("24,-124 40,-134 30,-110", White.Fade(0.8f));
                });
                break;
            case "glasses":
                easel.Canvas.Save();
                easel.Canvas.Translate(Turned, 0);
                easel.BothSides(() => easel.Line("12,16 20,-10 46,-16 76,-8 80,18 70,44 44,50 20,40 12,16", colour, 4.4f));
                easel.Line("-12,10 0,5 12,10", colour, 4.4f);
                easel.Canvas.Restore();
                break;
            case "sunglasses":
                easel.BothSides(() => easel.Shape("8,-116! 68,-124 86,-112! 78,-84 46,-74 14,-86", Horn));
                easel.Line("-12,-110 12,-110", Horn, 6);
                easel.BothSides(() => easel.Line("26,-104 44,-108", White.Fade(0.8f), 4));
                break;
            case "eyepatch":
                easel.Line("-100,-40 -20,-6 98,66", Horn, 6);
                easel.Canvas.Save();
                easel.Canvas.Translate(Turned, 0);
                easel.Shape("-80,0 -46,-14 -12,4 -16,40 -46,58 -76,38", Horn);
                easel.At(-46, 20, 0.17f, 0, () => Emblems.Draw(easel, recipe.Emblem, colour));
                easel.Canvas.Restore();
                break;
            case "tophat":
                easel.At(56, -158, 0.62f, 16, () =>
                {
                    easel.Shape("-50,-8! -58,-110! 58,-110! 50,-8!", colour);
                    easel.Fill("-51,-24! 51,-24! 52,-48! -52,-48!", Accent);
                    easel.Shape("-92,-8 0,-20 92,-8 0,16", colour);
                });
                break;
            case "piratehat":
                easel.Shape("-150,-104! -110,-176 -40,-206 0,-218 40,-206 110,-176 150,-104! 80,-128 0,-134 -80,-128", colour);
                easel.Line("-138,-112 -100,-168 0,-206 100,-168 138,-112", Gold, 5);
                easel.At(0, -164, 0.28f, 0, () => Emblems.Draw(easel, recipe.Emblem, White));
                break;
            case "feather":
                easel.Shape("74,-100 94,-160 150,-206! 146,-150 112,-108 84,-88", colour);
                easel.Line("80,-94 136,-186", White.Fade(0.8f), 3);
                break;
            case "scarf":
                easel.Shape("-66,118 0,134 66,118 74,150 44,172 0,180 -44,172 -74,150", colour);
                easel.Fill("-70,146 0,162 70,146 42,172 0,180 -42,172", colour.Shade(0.9f));
                easel.Shape("24,160! 62,158! 78,290! 34,294!", colour);
                break;
            case "veil":
                easel.Fill("-112,-100 -60,-168 0,-182 60,-168 112,-100 150,120 170,420 120,420 116,60 90,-90 0,-136 -90,-90 -116,60 -120,420 -170,420 -150,120", White.Fade(0.55f));
                Flower(-70, -126, 0.24f, colour);
                Flower(-34, -146, 0.22f, colour.Light(1));
                break;
            case "antenna":
                easel.BothSides(() =>
                {
                    easel.Line("26,-156 40,-200 70,-220", Horn, 5);
                    easel.Dot(72, -222, 12, colour);
                });
                break;
            case "fins":
                easel.BothSides(() =>
                {
                    easel.Shape("98,-60 140,-104 182,-110! 162,-66! 180,-40! 152,-20! 156,10! 102,16", colour);
                    easel.Line("104,-40 164,-94", colour.Ink().Fade(0.6f), 3);
                    easel.Line("106,-20 164,-40", colour.Ink().Fade(0.6f), 3);
                });
                break;
            case "candle":
                easel.At(0, -172, 0.4f, 0, () =>
                {
                    easel.Shape("-16,10! 16,10! 14,-50! -14,-50!", White);
                    easel.Glow(0, -84, 70, colour.Fade(0.6f));
                    easel.At(0, -82, 0.36f, 0, () => Emblems.Draw(easel, "flame", colour));
                });
                break;
            case "mask":
                easel.At(86, -104, 0.86f, 22, () =>
                {
                    easel.Shape("-46,-48! -18,-34 18,-34 46,-48! 44,10 0,50 -44,10", colour);
                    easel.Fill("-30,-8! -8,2 -28,10", Horn);
                    easel.Fill("30,-8! 8,2 28,10", Horn);
                    easel.Line("-10,26 0,30 10,26", Accent, 5);
                });
                break;
            case "helmet":
                easel.Shape("-8,-150 -30,-230 30,-268 110,-250 150,-190! 96,-214 50,-200 20,-150", Accent);
                easel.Shape("-118,-60 -112,-126 -62,-172 0,-186 62,-172 112,-126 118,-60! 84,-104 0,-122! -84,-104", colour);
                easel.Line("0,-184 0,-126", colour.Shade(1.4f), 5);
                easel.Fill("-96,-104 -70,-146 -40,-160 -60,-128", White.Fade(0.7f));
                break;
            case "wreath":
                for (var i = -4; i <= 4; i++)
                    Flower(i * 25, -150 + (i * i * 3.6f), 0.2f, i % 2 == 0 ? colour : colour.Light(1.4f));
                break;
            case "umbrella":
                easel.Line("0,-196 0,-226", colour.Ink(), 7);
                easel.Shape("-158,-92! -120,-170 0,-206 120,-170 158,-92! 106,-114 54,-96! 0,-118 -54,-96! -106,-114", colour.Fade(0.88f), colour.Ink());
                easel.Line("-54,-98 -40,-160 0,-204 40,-160 54,-98", White.Fade(0.8f), 3.5f);
                break;
            case "mushroom":
                easel.Shape("-158,-84 -140,-160 -70,-212 0,-222 70,-212 140,-160 158,-84 80,-98 0,-108 -80,-98", colour);
                easel.Oval(-70, -158, 24, 17, White);
                easel.Oval(22, -186, 26, 16, White);
                easel.Oval(98, -138, 22, 18, White);
                easel.Oval(-18, -134, 15, 10, White);
                break;
            case "strawhat":
                easel.Shape("-78,-118 -70,-186 0,-206 70,-186 78,-118 0,-108", colour);
                easel.Shape("-80,-144 0,-128 80,-144 82,-116 0,-100 -82,-116", Accent);
                easel.Shape("-166,-92 -100,-124 0,-108 100,-124 166,-92 90,-74 0,-72 -90,-74", colour);
                break;
            case "monocle":
                easel.Canvas.Save();
                easel.Canvas.Translate(Turned, 0);
                easel.Ring(46, 20, 37, colour.Ink(), 7);
                easel.Ring(46, 20, 37, colour, 4.4f);
                easel.Line("80,36 96,80 92,140", colour, 2.6f);
                easel.Canvas.Restore();
                break;
            case "bandana":
                easel.Shape("-114,-62 -106,-128 -58,-160 0,-171 58,-160 106,-128 114,-62 60,-104 0,-114 -60,-104", colour);
                easel.BothSides(() => easel.Shape("96,-74 142,-98 150,-70! 122,-62 146,-34! 104,-44", colour));
                for (var i = -2; i <= 2; i++)
                    easel.Dot(i * 36, -136 + (i * i * 5), 6, White);
                break;
            case "flame":
                easel.Glow(0, -232, 80, colour.Fade(0.7f));
                easel.At(0, -232, 0.5f, 0, () => Emblems.Jewel(easel, "flame", colour));
                break;
            case "stitches":
                easel.Canvas.Save();
                easel.Canvas.Translate(Turned, 0);
                easel.Line("-78,52 -44,70", Horn, 2.6f);
                for (var i = 0; i < 4; i++)
                    easel.Line(FormattableString.Invariant($"{-74 + (i * 9)},{62 + (i * 3)} {-68 + (i * 9)},{48 + (i * 4)}"), Horn, 2.4f);
                easel.Canvas.Restore();
                break;
            case "crack":
                easel.Canvas.Save();
                easel.Canvas.Translate(Turned, 0);
                easel.Line("84,52 66,60", Horn, 2.8f);
                easel.Line("66,60 60,74", Horn, 2.4f);
                easel.Line("66,60 52,58", Horn, 2.2f);
                easel.Canvas.Restore();
                break;
            case "chick":
                easel.Shape("-116,-74 -112,-140 -60,-190 0,-200 60,-190 112,-140 116,-74 0,-112", colour);
                easel.Shape("-12,-198 -20,-224 0,-218 4,-236 18,-216 12,-198", colour);
                easel.Dot(-42, -146, 8, Horn);
                easel.Dot(42, -146, 8, Horn);
                easel.Shape("-20,-134! 0,-144 20,-134! 0,-116", new SKColor(0xFF, 0x9A, 0x3C));
                break;
            case "collar":
                easel.Line("-24,122 0,131 24,122", colour, 10);
                easel.Dot(0, 140, 9, Gold);
                break;
            case "headset":
                easel.Line("-112,-24 -114,-104 -68,-160 0,-176 68,-160 114,-104 112,-24", colour, 9);
                easel.BothSides(() => easel.Shape("102,-40 126,-36 134,-6 126,26 104,30", colour));
                easel.Line("118,26 100,72 58,86", colour, 5);
                easel.Dot(56, 86, 8, colour);
                break;
            case "bolt":
                easel.Line("-128,-40 -100,-44", Horn, 13);
                easel.Line("100,-44 128,-40", Horn, 13);
                break;
            case "sprout":
                easel.Line("0,-156 2,-190", new SKColor(0x4B, 0x8A, 0x45), 6);
                easel.Shape("2,-186! 20,-214 56,-214! 44,-184", colour);
                easel.Shape("0,-186! -20,-210 -50,-204! -36,-180", colour.Light(0.5f));
                break;
        }
    }

    void Flower(float x, float y, float size, SKColor colour) => easel.At(x, y, size, 12, () =>
    {
        var petals = Emblems.Outline("flower");
        easel.Line(petals, colour.Ink(), 16);
        easel.Fill(petals, colour);
        easel.Dot(0, 0, 24, Gold);
    });
}
