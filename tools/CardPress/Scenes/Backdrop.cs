/*
 * Paints the scene behind a talent and a few loose things in front of her. Draw turns a scene name
 * into one private method, which builds its picture from back to front on the easel, since later
 * shapes cover earlier ones. Near takes the same name and is meant for when the figure is already
 * painted. Scattered scenes draw on one seeded generator, mainly through Next, so a seed repeats
 * its picture only while those calls keep their number and order. Near has a generator of its own
 * and leaves that sequence alone.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Scenes;

/// <summary>Where a talent stands: flat scenes in few colours, made from her own paints. Scenes fill the whole card.</summary>
sealed partial class Backdrop(Easel easel, float width, float height, SKColor main, SKColor accent, string emblem, int seed)
{
    /// <summary>
    /// It moves on with every scattered scene, so a second Draw on the same instance can place
    /// things elsewhere; a new Backdrop with the same seed starts over.
    /// </summary>
    readonly Random random = new(seed);

    /// <summary>
    /// These lists hold names that Draw accepts, and a name may stand in several, as "burst" and
    /// "galaxy" do. Near looks into Posters too, so a name added there can also change what floats
    /// in front.
    /// </summary>
    public static readonly string[] Poses = ["pattern", "stripes", "halves", "burst"];
    public static readonly string[] Posters = ["dots", "pop", "zigzag", "crests", "rainbow", "checks", "burst", "bunting", "ripples", "halves", "pattern", "stripes"];
    public static readonly string[] Places = ["sky", "autumn", "night", "meadow", "cafe", "sea", "sunset", "snow", "petals", "city", "forest", "room", "reef", "festival"];
    public static readonly string[] Concerts = ["stage", "tunnel", "fireworks", "sigil", "aurora", "lasers", "galaxy", "equalizer"];
    public static readonly string[] Shows = ["stage", "rays", "lights", "galaxy"];

    public void Draw(string scene)
    {
        switch (scene)
        {
            case "pattern": Pattern(); break;
            case "stripes": Stripes(); break;
            case "halves": Halves(); break;
            case "burst": Burst(main.At(0.9f, 0.55f), main.At(0.8f, 0.9f)); break;
            case "dots": Dots(); break;
            case "checks": Checks(); break;
            case "ripples": Ripples(); break;
            case "zigzag": Zigzag(); break;
            case "rainbow": Rainbow(); break;
            case "crests": Crests(); break;
            case "bunting": Bunting(); break;
            case "pop": Pop(); break;
            case "autumn": Wood(new(0xFF, 0xDC, 0xA0), new(0xE8, 0x6A, 0x30), new(0x7A, 0x40, 0x30)); break;
            case "forest": Wood(new(0xC8, 0xF0, 0xC0), new(0x36, 0x9A, 0x5C), new(0x2C, 0x58, 0x50)); break;
            case "snow": Snow(); break;
            case "festival": Festival(); break;
            case "reef": Reef(); break;
            case "cafe": Cafe(); break;
            case "tunnel": Tunnel(); break;
            case "lasers": Lasers(); break;
            case "fireworks": Fireworks(); break;
            case "aurora": Aurora(); break;
            case "sigil": Sigil(); break;
            case "equalizer": Equalizer(); break;
            case "sky": Sky(new(0x5F, 0xB4, 0xF0), new(0xD8, 0xF1, 0xFF)); break;
            case "sunset": Sunset(); break;
            case "night": Night(); break;
            case "sea": Sea(); break;
            case "city": City(); break;
            case "petals": Petals(); break;
            case "room": Room(); break;
            case "meadow": Meadow(); break;
            case "stage": Stage(); break;
            case "rays": Rays(); break;
            case "lights": Lights(); break;
            // Besides "galaxy", any unknown or misspelt name ends here without an error, so a new
            // scene needs a case of its own as well as a place in a list.
            default: Galaxy(); break;
        }
    }

    /// <summary>A dark of the scene's colour. Yellow has none that is not mud, so gold shines against violet.</summary>
    SKColor Dark(float lightness, float chroma)
    {
        main.ToHsv(out var hue, out _, out _);
        // Hue 50, a gold, is swapped for violet before it is darkened, while hue 20 keeps the main
        // colour. Only the hue is tested, so a pale colour within these bounds is swapped as well.
        return (hue is > 22 and < 75 ? new SKColor(0x6A, 0x35, 0x82) : main).At(lightness, chroma);
    }

    /// <summary>
    /// The rectangle is always the whole card; from and to are shares of its height between which
    /// the colours blend. Sky passes 0.62, so its blend ends at 62% of the height.
    /// </summary>
    void Wash(SKColor top, SKColor bottom, float from = 0, float to = 1) => Fill(new SKRect(0, 0, width, height), top, bottom, height * from, height * to);

    /// <summary>
    /// Here from and to are card units, not shares as in Wash. The path is disposed when this
    /// method returns, so easel.Fill must be done with it by then.
    /// </summary>
    void Fill(SKRect rect, SKColor top, SKColor bottom, float from, float to)
    {
        using var area = new SKPathBuilder();
        area.AddRect(rect);
        using var path = area.Detach();
        easel.Fill(path, top, bottom, from, to);
    }

    /// <summary>
    /// Each call uses up one number. Arguments are evaluated from left to right, so swapping two
    /// calls on a line, or adding one, changes the values that later shapes get.
    /// </summary>
    float Next(float from, float to) => from + ((to - from) * random.NextSingle());

    void Pattern()
    {
        Wash(main.At(0.93f, 0.4f), main.At(0.80f, 0.75f));
        var sign = main.At(0.97f, 0.3f).Fade(0.75f);
        for (var row = 0; row < 9; row++)
        {
            // Odd rows move right by 63, half the column step, so the emblems sit like bricks: row
            // 0 starts at 0 and 126, row 1 at 63 and 189.
            for (var column = 0; column < 6; column++)
                easel.At((column * 126) + (row % 2 * 63), row * 92, 0.24f, -14, () => Emblems.Draw(easel, emblem, sign));
        }

        // Comes after the emblems so that its translucent white softens those beneath it.
        Disc();
    }

    void Disc()
    {
        easel.Dot(width / 2, height * 0.33f, 236, SKColors.White.Fade(0.55f));
        easel.Ring(width / 2, height * 0.33f, 252, SKColors.White.Fade(0.8f), 5);
    }

    void Stripes()
    {
        Wash(main.At(0.88f, 0.7f), main.At(0.78f, 0.9f));
        // Each band's foot lies 300 units left of its head, so the heads must run on well to the
        // right to fill the lower corner: the last, i = 13, starts at 1196 and ends at 896.
        for (var i = -6; i < 14; i++)
        {
            var x = i * 92f;
            easel.Fill(FormattableString.Invariant($"{x},0! {x + 46},0! {x + 46 - 300},{height}! {x - 300},{height}!"), main.At(0.93f, 0.45f));
        }

        easel.Fill(FormattableString.Invariant($"0,120! {width},20! {width},470! 0,570!"), SKColors.White.Fade(0.62f));
        easel.At(width * 0.84f, 150, 0.9f, 12, () => Emblems.Draw(easel, emblem, accent.At(0.85f, 0.8f).Fade(0.7f)));
        easel.At(width * 0.12f, 420, 0.7f, -12, () => Emblems.Draw(easel, emblem, accent.At(0.85f, 0.8f).Fade(0.7f)));
    }

    void Halves()
    {
        Wash(main.At(0.92f, 0.5f), main.At(0.86f, 0.7f));
        easel.Fill(FormattableString.Invariant($"{width * 0.62f},0! {width},0! {width},{height}! {width * 0.3f},{height}!"), accent.At(0.82f, 0.85f));
        for (var row = 0; row < 14; row++)
        {
            // The rows shorten into a triangle, so row + column never passes 13 and the smallest
            // dot keeps a radius of 7.5 - 5.2 = 2.3. From a sum of 19 on, the radius would be
            // negative.
            for (var column = 0; column < 14 - row; column++)
                easel.Dot(20 + (column * 26), 20 + (row * 26), 7.5f - (0.4f * (row + column)), SKColors.White.Fade(0.7f));
        }

        easel.At(width * 0.82f, height * 0.2f, 1.5f, 8, () => Emblems.Draw(easel, emblem, SKColors.White.Fade(0.5f)));
    }

    void Burst(SKColor light, SKColor deep)
    {
        Wash(light, light);
        const int Count = 18;
        var (x, y) = (width / 2, height * 0.36f);
        for (var i = 0; i < Count; i++)
        {
            // Eighteen slots of 20 degrees each: the wedge from a to b fills the first 10 with the
            // deep colour and leaves the other 10 to the light wash.
            var (a, b) = (i * MathF.Tau / Count, (i + 0.5f) * MathF.Tau / Count);
            easel.Fill(FormattableString.Invariant(
                $"{x},{y}! {x + (900 * MathF.Cos(a))},{y + (900 * MathF.Sin(a))}! {x + (900 * MathF.Cos(b))},{y + (900 * MathF.Sin(b))}!"), deep);
        }

        easel.Glow(x, y, 380, SKColors.White.Fade(0.85f));
    }

    void Cloud(float x, float y, float size, SKColor colour) => easel.At(x, y, size, 0, () =>
    {
        // The puffs and the flat base go into one path and are filled once, so a translucent cloud
        // shows no darker patches where they overlap. The gradient's -20 and 50 are in the cloud's
        // own units and grow with size.
        using var cloud = new SKPathBuilder();
        cloud.AddCircle(-70, 4, 40);
        cloud.AddCircle(-22, -26, 56);
        cloud.AddCircle(44, -10, 46);
        cloud.AddCircle(94, 12, 30);
        cloud.AddRoundRect(new SKRect(-112, 4, 126, 44), 20, 20);
        using var path = cloud.Detach();
        easel.Fill(path, colour, colour.Mix(new SKColor(0xBF, 0xDD, 0xF6), 0.5f), -20, 50);
    });

    /// <summary>A few things close to the viewer, over the figure: they give the picture depth.</summary>
    public void Near(string scene, float bottom)
    {
        // Each thing takes its four numbers before the scene is looked at, so a given seed and
        // bottom put things in the same spots whatever the scene.
        var near = new Random(seed + 7);
        for (var i = 0; i < 9; i++)
        {
            var left = i % 2 == 0;
            var x = left ? near.NextSingle() * 120 : width - (near.NextSingle() * 120);
            // Runs from 130 to bottom - 20: with a bottom of 650, from 130 to 630. A bottom below
            // 150 would turn the range upwards.
            var y = 130 + (near.NextSingle() * (bottom - 150));
            var size = 0.12f + (near.NextSingle() * 0.2f);
            var turn = near.NextSingle() * 360;
            easel.At(x, y, size, turn, () =>
            {
                switch (scene)
                {
                    case "petals" or "meadow":
                        easel.Fill("0,-90! 50,-10 0,80 -50,-10", new SKColor(0xFF, 0x9F, 0xBF, 0xE8));
                        break;
                    case "autumn" or "forest":
                        Emblems.Draw(easel, "leaf", scene == "autumn" ? new(0xF2, 0x8A, 0x2E) : new(0x8C, 0xD8, 0x6A));
                        break;
                    case "snow":
                        easel.Dot(0, 0, 40, SKColors.White);
                        break;
                    // Draws nothing on purpose of the case: without it these two rooms would fall
                    // through to the default and be given glows and sparks.
                    case "cafe" or "room":
                        break;
                    case var _ when Posters.Contains(scene):
                        var colour = (i % 3) switch { 0 => accent, 1 => main, _ => new SKColor(0xFF, 0xD8, 0x5C) };
                        // Even things are the ones on the left, so paper slips fall there and dots
                        // on the right, while the colours go round by threes and appear on both
                        // sides.
                        if (i % 2 == 0)
                            easel.Fill("-50,-22! 50,-22! 50,22! -50,22!", colour.Light(0.6f));
                        else
                            easel.Dot(0, 0, 30, colour.Light(0.6f));
                        break;
                    case "sea" or "sky" or "reef":
                        easel.Ring(0, 0, 70, SKColors.White.Fade(0.75f), 12);
                        easel.Dot(-28, -28, 12, SKColors.White.Fade(0.9f));
                        break;
                    default:
                        easel.Glow(0, 0, 130, accent.At(0.92f, 0.7f).Fade(0.5f));
                        Emblems.Draw(easel, "spark", SKColors.White.Fade(0.95f));
                        break;
                }
            });
        }
    }

    void Sky(SKColor top, SKColor bottom)
    {
        Wash(top, bottom, 0, 0.62f);
        easel.Glow(width * 0.82f, 70, 260, SKColors.White.Fade(0.8f));
        // The four clouds step down from 150 to 480 and fade from 0.9 to 0.6, before two fixed,
        // solid ones close off the bottom.
        for (var i = 0; i < 4; i++)
            Cloud(Next(0, width), 150 + (i * 110), Next(0.8f, 1.3f), SKColors.White.Fade(0.9f - (i * 0.1f)));
        Cloud(60, 560, 2.4f, SKColors.White);
        Cloud(460, 600, 2.8f, SKColors.White);
    }

    void Sunset()
    {
        Wash(new(0x6E, 0x5A, 0xB8), new(0xFF, 0xC2, 0x86), 0, 0.56f);
        easel.Glow(width * 0.5f, height * 0.5f, 420, new(0xFF, 0xE4, 0xA8, 0xE0));
        easel.Dot(width * 0.5f, height * 0.46f, 120, new(0xFF, 0xF2, 0xC8));
        for (var i = 0; i < 5; i++)
        {
            var y = 90 + (i * 74f);
            var x = Next(-80, width - 200);
            easel.Fill(FormattableString.Invariant($"{x},{y} {x + 130},{y - 14} {x + 320},{y} {x + 130},{y + 9}"), new(0xFF, 0xD9, 0xD0, 0xB0));
        }

        // The paler, higher range goes first, so that the darker one overlaps it and looks nearer.
        Hills(new(0x8A, 0x5A, 0x9E), 0.56f);
        Hills(new(0x5C, 0x3E, 0x82), 0.64f);
    }

    void Hills(SKColor colour, float at)
    {
        var y = height * at;
        // The ridge wavers around the given share of the height, at most 50 units above it and 40
        // below. The sides and the foot lie 40 units outside the card, which keeps those edges out
        // of sight.
        easel.Fill(FormattableString.Invariant(
            $"-40,{y + Next(0, 40)} {width * 0.2f},{y - Next(10, 50)} {width * 0.45f},{y + 20} {width * 0.72f},{y - Next(0, 50)} {width + 40},{y + 14} {width + 40},{height + 40}! -40,{height + 40}!"), colour);
    }

    void Stars(int count, float to)
    {
        for (var i = 0; i < count; i++)
        {
            // One size serves both kinds: dots get a radius of about 0.7 to 2.9, and every fourth
            // star is a spark at a scale of about 0.04 to 0.19.
            var (x, y, size) = (Next(0, width), Next(0, height * to), Next(0.02f, 0.085f));
            if (i % 4 == 0)
                easel.At(x, y, size * 2.2f, 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.9f)));
            else
                easel.Dot(x, y, size * 34, SKColors.White.Fade(0.8f));
        }
    }

    void Night()
    {
        Wash(new(0x1C, 0x24, 0x5C), new(0x6E, 0x6A, 0xC4), 0, 0.66f);
        Stars(60, 0.55f);
        // The glow and the solid moon follow the stars so that none shines through the moon, and
        // the hills come last, over the foot of the sky.
        easel.Glow(width * 0.76f, 170, 220, new(0xFF, 0xF3, 0xC4, 0x90));
        easel.Dot(width * 0.76f, 170, 96, new(0xFF, 0xF6, 0xD8));
        easel.Dot(width * 0.76f - 24, 146, 16, new(0xF2, 0xE2, 0xB4));
        easel.Dot(width * 0.76f + 30, 196, 22, new(0xF2, 0xE2, 0xB4));
        Hills(new(0x35, 0x36, 0x82), 0.58f);
        Hills(new(0x25, 0x28, 0x64), 0.66f);
    }

    void Sea()
    {
        Wash(new(0x7F, 0xCF, 0xF5), new(0xF2, 0xFB, 0xFF), 0, 0.42f);
        Cloud(120, 170, 1.3f, SKColors.White.Fade(0.95f));
        Cloud(500, 260, 1.7f, SKColors.White.Fade(0.9f));
        // The water starts at 0.42 of the height, just where the sky's blend ends, so the two must
        // be changed together to keep the horizon.
        Fill(new SKRect(0, height * 0.42f, width, height), new(0x3F, 0xB2, 0xD8), new(0x1F, 0x7A, 0xC0), height * 0.42f, height * 0.8f);
        for (var i = 0; i < 16; i++)
        {
            var (x, y) = (Next(0, width), height * (0.43f + (i * 0.013f)));
            easel.Line(FormattableString.Invariant($"{x},{y} {x + 34},{y - 4} {x + 68},{y}"), SKColors.White.Fade(0.7f), 3.4f);
        }

        easel.Fill(FormattableString.Invariant($"-20,{height * 0.66f} {width * 0.4f},{height * 0.62f} {width + 20},{height * 0.68f} {width + 20},{height}! -20,{height}!"), new(0xFB, 0xE8, 0xC0));
    }

    void City()
    {
        // One toss decides between evening and day, and everything after it, from the sky to the
        // brightness of the windows, follows that choice.
        var evening = random.Next(2) == 0;
        var (top, bottom) = evening ? (new SKColor(0x3A, 0x2F, 0x78), new SKColor(0xF2, 0x96, 0xA8)) : (new SKColor(0x8F, 0xD3, 0xF7), new SKColor(0xFF, 0xF3, 0xDC));
        Wash(top, bottom, 0, 0.6f);
        for (var layer = 0; layer < 3; layer++)
        {
            // Layers go from back to front, and each takes more of the top colour and more of the
            // dark violet, so nearer houses stand out from the sky.
            var colour = top.Mix(bottom, 0.72f - (layer * 0.2f)).Mix(new SKColor(0x30, 0x2A, 0x66), evening ? 0.3f + (layer * 0.2f) : 0.08f + (layer * 0.12f));
            for (var x = -20f; x < width;)
            {
                // Back houses get 140 units more, 200 to 370 against 60 to 230 in front, so that
                // they show above the nearer rows.
                var (wide, high) = (Next(54, 104), Next(60, 230) + ((2 - layer) * 70));
                var roof = (height * 0.66f) - high;
                easel.Fill(FormattableString.Invariant($"{x},{roof}! {x + wide},{roof}! {x + wide},{height}! {x},{height}!"), colour);
                if (layer > 0)
                {
                    for (var wy = roof + 16; wy < height * 0.64f; wy += 28)
                    {
                        // Stopping 14 short of the wall leaves at least 5 units beside the last
                        // window, which is 9 wide. A house 60 wide gets windows at 11 and 31.
                        for (var wx = x + 11; wx < x + wide - 14; wx += 20)
                        {
                            // Two windows in three are lit on average; the number is drawn for
                            // dark ones too.
                            if (random.Next(3) > 0)
                                easel.Fill(FormattableString.Invariant($"{wx},{wy}! {wx + 9},{wy}! {wx + 9},{wy + 13}! {wx},{wy + 13}!"), new SKColor(0xFF, 0xEC, 0xA8).Fade(evening ? 0.85f : 0.5f));
                        }
                    }
                }

                x += wide + 5;
            }
        }
    }

    void Petals()
    {
        Wash(new(0xFD, 0xE4, 0xEE), new(0xFB, 0xC3, 0xD6), 0, 0.7f);
        easel.Glow(width * 0.4f, 180, 380, SKColors.White.Fade(0.9f));
        var branch = new SKColor(0x7A, 0x50, 0x58);
        easel.Line("-20,60 120,96 260,70 380,96", branch, 15);
        easel.Line("120,96 190,150 270,160", branch, 9);
        easel.Line("650,190 560,226 470,220", branch, 11);
        for (var i = 0; i < 34; i++)
        {
            // The first 24 blossoms gather around the two left branches and the other 10 around
            // the right one, so moving a branch means moving these ranges.
            var (x, y) = i < 24 ? (Next(-10, 390), Next(30, 180)) : (Next(460, 640), Next(170, 250));
            easel.At(x, y, Next(0.16f, 0.32f), Next(0, 72), () =>
            {
                Emblems.Draw(easel, "flower", new(0xFF, 0xB3, 0xCC));
                easel.Dot(0, 0, 24, new(0xE8, 0x5F, 0x8C));
            });
        }

        for (var i = 0; i < 26; i++)
            easel.At(Next(0, width), Next(100, height * 0.7f), Next(0.1f, 0.2f), Next(0, 360), () => easel.Fill("0,-90! 50,-10 0,80 -50,-10", new(0xFF, 0x9F, 0xBF, 0xD0)));
    }

    void Room()
    {
        Wash(main.At(0.93f, 0.35f), main.At(0.86f, 0.5f));
        easel.Shape("70,60! 330,60! 330,420! 70,420!", new(0xA6, 0xDD, 0xF7), SKColors.White);
        // At this size the cloud spans about 90 to 281 across, inside the pane from 70 to 330, so
        // it needs no clipping. The bars and curtains are painted over it afterwards.
        Cloud(180, 210, 0.8f, SKColors.White.Fade(0.9f));
        easel.Line("70,60 330,60", SKColors.White, 14);
        easel.Line("70,420 330,420", SKColors.White, 14);
        easel.Line("70,60 70,420", SKColors.White, 14);
        easel.Line("330,60 330,420", SKColors.White, 14);
        easel.Line("200,60 200,420", SKColors.White, 8);
        easel.Fill("30,40! 120,40! 90,240 40,440!", accent.At(0.84f, 0.7f));
        easel.Fill("370,40! 280,40! 310,240 360,440!", accent.At(0.84f, 0.7f));
        for (var shelf = 0; shelf < 2; shelf++)
        {
            var y = 210 + (shelf * 160f);
            // Books are set side by side with gaps of 3 until one would start at 590 or beyond;
            // their number therefore varies with the widths drawn. The board follows, under their
            // feet at y.
            for (var x = 424f; x < 590;)
            {
                var (wide, high) = (Next(13, 25), Next(62, 100));
                easel.Fill(FormattableString.Invariant($"{x},{y - high}! {x + wide},{y - high}! {x + wide},{y}! {x},{y}!"), (random.Next(2) == 0 ? main : accent).At(Next(0.66f, 0.86f), 0.8f));
                x += wide + 3;
            }

            easel.Fill(FormattableString.Invariant($"410,{y}! 610,{y}! 610,{y + 12}! 410,{y + 12}!"), new(0xC8, 0x9C, 0x78));
        }
    }

    void Meadow()
    {
        Wash(new(0x8E, 0xD9, 0xF5), new(0xF4, 0xFD, 0xE4), 0, 0.5f);
        Cloud(470, 130, 1.4f, SKColors.White.Fade(0.95f));
        Cloud(90, 230, 1, SKColors.White.Fade(0.9f));
        Hills(new(0x9E, 0xDB, 0x8C), 0.46f);
        Hills(new(0x72, 0xC4, 0x74), 0.54f);
        for (var i = 0; i < 40; i++)
        {
            // Kept in a local of the loop body, so each flower's callback has its own colour.
            var colour = (i % 3) switch { 0 => SKColors.White, 1 => accent.At(0.85f, 0.9f), _ => new SKColor(0xFF, 0xE2, 0x7A) };
            easel.At(Next(0, width), Next(height * 0.53f, height * 0.75f), Next(0.08f, 0.14f), Next(0, 70), () => Emblems.Draw(easel, "flower", colour));
        }
    }

    void Stage()
    {
        Wash(Dark(0.24f, 0.8f), Dark(0.55f, 1.1f), 0, 0.7f);
        for (var i = 0; i < 5; i++)
        {
            var x = width * (0.1f + (i * 0.2f));
            // Runs from 140 on the left to -140 on the right, so the outer beams lean inwards and
            // the middle one hangs straight. Each widens from 20 units to 180.
            var lean = (i - 2) * -70f;
            using var beam = Curve.Closed(FormattableString.Invariant($"{x - 10},-10! {x + 10},-10! {x + 90 + lean},{height * 0.75f}! {x - 90 + lean},{height * 0.75f}!"));
            easel.Fill(beam, (i % 2 == 0 ? main : accent).At(0.9f, 0.8f).Fade(0.55f), SKColors.White.Fade(0.02f), 0, height * 0.7f);
        }

        Bokeh(26);
        Crowd();
    }

    void Crowd()
    {
        for (var i = 0; i < 30; i++)
        {
            var (x, y) = (Next(0, width), height * Next(0.5f, 0.62f));
            var colour = (i % 2 == 0 ? main : accent).At(0.86f, 1.1f);
            easel.Glow(x, y, 30, colour.Fade(0.6f));
            // A stick 34 units tall whose two ends shift sideways by up to 7, over a glow of its
            // own colour.
            easel.Line(FormattableString.Invariant($"{x},{y + 17} {x + Next(-7, 7)},{y - 17}"), colour, 7);
        }
    }

    void Bokeh(int count)
    {
        for (var i = 0; i < count; i++)
            easel.Dot(Next(0, width), Next(0, height * 0.7f), Next(4, 26), (i % 3 == 0 ? accent : main).At(0.92f, 0.7f).Fade(Next(0.14f, 0.42f)));
    }

    void Rays()
    {
        Burst(main.At(0.82f, 0.9f), main.At(0.68f, 1.1f));
        // Every third sign is the emblem and the rest are sparks. The callback reads i, so this
        // relies on At running it before the loop moves on.
        for (var i = 0; i < 18; i++)
            easel.At(Next(0, width), Next(0, height * 0.66f), Next(0.1f, 0.34f), Next(-20, 20), () => Emblems.Draw(easel, i % 3 == 0 ? emblem : "spark", SKColors.White.Fade(0.9f)));
    }

    void Lights()
    {
        Wash(Dark(0.38f, 1), Dark(0.62f, 1), 0, 0.68f);
        easel.Glow(width / 2, height * 0.33f, 420, main.At(0.9f, 0.8f).Fade(0.7f));
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i <= 12; i++)
            {
                // Each string hangs in a sine arc: in row 0 the ends sit at 46 and bulb 6, the
                // middle one, at 92. Later rows shift the arc by 0.4 radians. Dividing by 12f
                // matters, as whole numbers would give 0 up to the last bulb.
                var (x, y) = (i * width / 12, 46 + (row * 84) + (MathF.Sin((i / 12f * MathF.PI) + (row * 0.4f)) * 46));
                easel.Glow(x, y, 26, new(0xFF, 0xEE, 0xB0, 0xA0));
                easel.Dot(x, y, 7, new(0xFF, 0xFA, 0xE0));
            }
        }

        Bokeh(22);
    }

    void Galaxy()
    {
        Wash(Dark(0.22f, 0.9f), Dark(0.5f, 1), 0, 0.75f);
        easel.Glow(width * 0.25f, height * 0.2f, 330, main.At(0.7f, 1.1f).Fade(0.7f));
        easel.Glow(width * 0.85f, height * 0.42f, 330, accent.At(0.75f, 1).Fade(0.7f));
        // Scattered after both glows so that these tint the sky without veiling the stars.
        Stars(90, 0.72f);
        easel.At(width * 0.8f, 130, 0.75f, -16, () => Emblems.Draw(easel, "planet", SKColors.White.Fade(0.55f)));
    }
}
