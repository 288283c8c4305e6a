/*
 * Turns the name of a thing into a picture on an easel. A painter is made with the easel, three
 * paints and an emblem name, and Draw finds the name in a static table whose entries call the
 * matching method on that painter. The drawing methods share a few fixed paints and the helpers
 * Sign and Gleam. They work around 0,0 with height growing downwards, and later strokes cover
 * earlier ones, so reordering calls changes the picture. Point lists are plain strings, and those
 * built from numbers are formatted with the invariant culture.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>Draws one thing within a circle of radius 100, in the paints of whoever owns it.</summary>
sealed partial class ThingPainter(Easel easel, SKColor main, SKColor second, SKColor accent, string emblem)
{
    /// <summary>
    /// The fixed paints stay the same for every owner. This white is faintly blue and is not
    /// SKColors.White, which Gleam and some highlights use instead.
    /// </summary>
    static readonly SKColor White = new(0xFB, 0xFB, 0xFF);
    static readonly SKColor Steel = new(0xC8, 0xD0, 0xE0);
    static readonly SKColor Dark = new(0x3A, 0x3B, 0x54);
    static readonly SKColor Gold = new(0xF4, 0xC5, 0x4E);
    static readonly SKColor Wood = new(0xA8, 0x70, 0x48);
    static readonly SKColor Leaf = new(0x6C, 0xBF, 0x5E);

    /// <summary>
    /// One table serves all painters, because each entry receives the painter as an argument and
    /// holds none itself. Keys match exactly, including case. A new drawing needs an entry here
    /// before Draw can reach it, and a repeated key would replace the earlier entry without an
    /// error, as this initialiser assigns by index.
    /// </summary>
    static readonly Dictionary<string, Action<ThingPainter>> Things = new()
    {
        ["pc"] = painter => painter.Computer(),
        ["laptop"] = painter => painter.Laptop(),
        ["oldpc"] = painter => painter.OldComputer(),
        ["monitors"] = painter => painter.Monitors(),
        ["tower"] = painter => painter.Tower(),
        ["buddy"] = painter => painter.Buddy(),
        ["microphone"] = painter => painter.Microphone(),
        ["pen"] = painter => painter.Pen(),
        ["penlight"] = painter => painter.Penlight(),
        ["crane"] = painter => painter.Crane(),
        ["scythe"] = painter => painter.Scythe(),
        ["blades"] = painter => painter.Blades(),
        ["staff"] = painter => painter.Staff(),
        ["jacket"] = painter => painter.Jacket(),
        ["tube"] = painter => painter.Tube(),
        ["wand"] = painter => painter.Wand(),
        ["hammer"] = painter => painter.Hammer(),
        ["axe"] = painter => painter.Axe(),
        ["ball"] = painter => painter.Ball(),
        ["can"] = painter => painter.Can(),
        ["bowl"] = painter => painter.Bowl(),
        ["omurice"] = painter => painter.Omurice(),
        ["bottle"] = painter => painter.Bottle(),
        ["drinks"] = painter => painter.Drinks(),
        ["cake"] = painter => painter.Cake(),
        ["gift"] = painter => painter.Gift(),
        ["letter"] = painter => painter.Letter(),
        ["blast"] = painter => painter.Blast(),
        ["moon"] = painter => painter.Moon(),
        ["melon"] = painter => painter.Melon(),
        ["dumbbell"] = painter => painter.Dumbbell(),
        ["screen"] = painter => painter.Screen(),
        ["helmet"] = painter => painter.Helmet(),
        ["tent"] = painter => painter.Tent(),
        ["cuffs"] = painter => painter.Cuffs(),
        ["scales"] = painter => painter.Scales(),
        ["wardrobe"] = painter => painter.Wardrobe(),
        ["mushrooms"] = painter => painter.Mushrooms(),
        ["splash"] = painter => painter.Splash(),
        ["record"] = painter => painter.Record(),
        ["lights"] = painter => painter.Lights(),
        ["flower"] = painter => painter.Bouquet(),
        ["flag"] = painter => painter.Flag(),
        ["megaphone"] = painter => painter.Megaphone(),
        ["harp"] = painter => painter.Harp(),
        ["flute"] = painter => painter.Flute(),
        ["blaster"] = painter => painter.Blaster(),
        ["key"] = painter => painter.Key(),
        ["sword"] = painter => painter.Sword(),
        ["gloves"] = painter => painter.Gloves(),
        ["cap"] = painter => painter.Cap(),
        ["shield"] = painter => painter.Shield(),
        ["pass"] = painter => painter.Pass(),
        ["masks"] = painter => painter.Masks(),
        ["dress"] = painter => painter.Dress(),
        ["cards"] = painter => painter.Cards(),
        ["mace"] = painter => painter.Mace(),
        ["pot"] = painter => painter.Pot(),
        ["cocktail"] = painter => painter.Cocktail(),
        ["mirror"] = painter => painter.Mirror(),
        ["stars"] = painter => painter.Trio("star", Gold),
        ["feathers"] = painter => painter.Trio("feather", White),
        ["notes"] = painter => painter.Trio("note", Gold),
    };

    /// <summary>
    /// This is the table's own key collection, not a copy, so it follows the table and lists
    /// exactly the names that Draw accepts.
    /// </summary>
    public static IReadOnlyCollection<string> Known => Things.Keys;

    /// <summary>
    /// A name missing from the table throws KeyNotFoundException and null throws
    /// ArgumentNullException, in both cases before anything is painted. Callers with doubtful names
    /// can check them against Known.
    /// </summary>
    public void Draw(string thing) => Things[thing](this);

    /// <summary>
    /// Places the owner's emblem flat and upright in the space of the caller. Inside a tilted At it
    /// therefore tilts along with the thing it marks.
    /// </summary>
    void Sign(float x, float y, float size, SKColor colour) => easel.At(x, y, size, 0, () => Emblems.Draw(easel, emblem, colour));

    /// <summary>
    /// Lays a faded white patch over what is already there, so it must follow the surface it is
    /// meant to light.
    /// </summary>
    void Gleam(string points) => easel.Fill(points, SKColors.White.Fade(0.65f));

    void Computer()
    {
        easel.Shape("-14,44! 14,44! 20,66! -20,66!", Steel);
        easel.Shape("-46,64! 46,64! 50,74! -50,74!", Steel.Shade(0.6f));
        easel.Shape("-88,-66! 62,-66! 62,46! -88,46!", main);
        easel.Shape("-78,-56! 52,-56! 52,32! -78,32!", Dark);
        easel.Fill("-76,-54! -10,-54! -50,30! -76,30!", main.At(0.55f, 1).Fade(0.8f));
        // The dark glass runs from -78 to 52 and from -56 to 32, so its middle is -13, -12; the
        // emblem sits practically there.
        Sign(-12, -12, 0.3f, White);
        // The case starts at 60 and the monitor ends at 62, so drawing the case later makes it
        // overlap the monitor's edge and stand in front.
        easel.Shape("60,-40! 96,-40! 96,74! 60,74!", second);
        easel.Ring(78, -14, 11, accent, 5);
        easel.Ring(78, 18, 11, accent, 5);
        easel.Line("66,54 90,54", Dark, 4);
        easel.Shape("-70,84! 30,84! 38,98! -78,98!", White);
        easel.Line("-62,91 24,91", Steel.Shade(1), 3);
    }

    void Microphone() => easel.At(6, 6, 1.06f, 32, () =>
    {
        easel.Shape("-13,-10! 13,-10! 9,92! -9,92!", main);
        easel.Fill("-8,0! -3,0! -4,84! -6,84!", SKColors.White.Fade(0.6f));
        easel.Shape("-17,-10! 17,-10! 17,-22! -17,-22!", accent);
        easel.Shape("-30,-56 -22,-84 0,-94 22,-84 30,-56 20,-26 -20,-26", Steel);
        // Four bent wires, 14 apart, wrap the head: their ends lie at -74, -60, -46 and -32, and
        // each sags by 8 in the middle. Invariant formatting keeps the minus signs and separators
        // the same on every machine.
        for (var i = 0; i < 4; i++)
            easel.Line(FormattableString.Invariant($"-25,{-74 + (i * 14)} 0,{-66 + (i * 14)} 25,{-74 + (i * 14)}"), Steel.Shade(2), 2.4f);
        easel.Oval(-11, -74, 7, 9, SKColors.White);
        Sign(0, 26, 0.1f, White);
    });

    void Pen() => easel.At(0, 0, 1, 40, () =>
    {
        easel.Shape("-13,-92! 13,-92! 14,50! -14,50!", main);
        easel.Shape("-14,50! 14,50! 5,80! -5,80!", White);
        easel.Shape("-5,80! 5,80! 0,96!", Dark);
        easel.Shape("-15,-14! 15,-14! 15,-2! -15,-2!", accent);
        // The gleam stops at -20, short of the accent band that begins at -14, so it lights the
        // barrel alone.
        Gleam("-8,-86! -3,-86! -3,-20! -8,-20!");
    });

    void Penlight()
    {
        // The order is also the depth: the two outer sticks lean away from each other, and the
        // upright one in main is painted last, in front of both.
        foreach (var (x, turn, colour) in new[] { (-34f, -24f, accent), (34f, 24f, second), (0f, 0f, main) })
        {
            easel.At(x, 10, 1, turn, () =>
            {
                // Raises dark paints so that the stick looks lit: a lightness of 0.5 becomes 0.82,
                // while 0.9 is kept as it is. The glow uses the same colour and goes underneath.
                var lit = colour.At(Math.Max(colour.Lightness(), 0.82f), 1.2f);
                easel.Glow(0, -40, 78, lit.Fade(0.7f));
                easel.Shape("-11,-92 0,-99 11,-92 13,20! -13,20!", lit);
                Gleam("-6,-86! -1,-86! -1,10! -7,10!");
                easel.Shape("-15,20! 15,20! 13,84! -13,84!", Dark);
                easel.Dot(0, 38, 4.5f, White);
            });
        }
    }

    void Crane()
    {
        easel.Shape("-74,-92! 74,-92! 74,92! -74,92!", main);
        easel.Shape("-60,-60! 60,-60! 60,40! -60,40!", new SKColor(0xCF, 0xEE, 0xFB));
        // The cable ends at -30, just past the top of the claw at -32, so the two join without a
        // gap.
        easel.Line("0,-60 0,-30", Dark, 5);
        easel.Line("-18,-4 -20,-22 0,-32 20,-22 18,-4", Steel.Shade(1.6f), 6);
        // The balls lie on the floor of the window at 40: 18 + 20 gives 38, 22 + 18 gives 40 and
        // 16 + 20 gives 36. A change of radius needs a matching change of height.
        easel.Dot(-30, 18, 20, accent);
        easel.Dot(8, 22, 18, second);
        easel.Dot(40, 16, 20, Gold);
        Sign(0, -76, 0.12f, White);
        easel.Shape("-50,52! 10,52! 10,78! -50,78!", Dark);
        easel.Dot(40, 62, 11, accent);
    }

    void Scythe() => easel.At(0, 0, 1, 18, () =>
    {
        easel.Shape("-6,-88! 6,-88! 7,96! -7,96!", Wood.Shade(1.2f));
        easel.Shape("-8,-92! 30,-96 76,-70 94,-16! 62,-46 30,-56 8,-56!", Steel);
        Gleam("20,-86 58,-70 82,-36! 54,-62");
        // The emblem marks the spot where the blade crosses the shaft, so it has to come after
        // both.
        Sign(0, -74, 0.16f, accent);
    });

    void Blades()
    {
        // This local function hides the class's own Sword method inside Blades. It draws a slimmer
        // weapon with a grip of its own colour, and a change to one leaves the other alone.
        void Sword(float turn, SKColor grip) => easel.At(0, 0, 1, turn, () =>
        {
            easel.Shape("-7,38! -8,-60 2,-98! 9,-60 7,38!", Steel);
            Gleam("-4,30! -4,-60 0,-84! 0,30!");
            easel.Shape("-24,38! 24,38! 24,48! -24,48!", Gold);
            easel.Shape("-7,48! 7,48! 8,92! -8,92!", grip);
            easel.Line("-6,60 6,68", White, 3);
            easel.Line("-6,74 6,82", White, 3);
        });
        // Both swords turn about 0,0, so they cross there, and the accent grip belongs to the one
        // in front.
        Sword(-36, main);
        Sword(36, accent);
    }

    void Staff() => easel.At(0, 0, 1, 20, () =>
    {
        easel.Shape("-6,-40! 6,-40! 6,98! -6,98!", Wood);
        easel.Line("-4,-34 -36,-56 -30,-92", Gold, 9);
        easel.Line("4,-34 36,-56 30,-92", Gold, 9);
        easel.Glow(0, -68, 60, accent.Light(1).Fade(0.8f));
        // The ink disc is 3 larger than the orb on top of it, which leaves an even rim. The glow
        // must come earlier or it would wash over both.
        easel.Dot(0, -68, 23, accent.Ink());
        easel.Dot(0, -68, 20, accent.Light(0.6f));
        easel.Oval(-7, -76, 6, 8, SKColors.White);
        Sign(0, 8, 0.13f, Gold);
    });

    void Jacket()
    {
        // Sleeves go first, since the body has to cover their inner edges at the shoulder.
        easel.BothSides(() => easel.Shape("34,-70! 66,-56 92,30 86,76! 58,76! 54,10!", second));
        easel.Shape("-40,-74! 40,-74! 60,-40 58,80! -58,80! -60,-40", main);
        easel.Shape("-26,-78! 0,-56! 26,-78! 32,-62 0,-34 -32,-62", accent);
        // The front seam runs down to 80 and the hem starts at 70, so the hem, painted later,
        // hides the seam's lower end.
        easel.Line("0,-40 0,80", main.Ink(), 3);
        easel.Shape("-60,70! 60,70! 58,88! -58,88!", accent);
        Sign(30, -6, 0.2f, White);
    }

    void Tube() => easel.At(0, 0, 1, 20, () =>
    {
        easel.Shape("-22,-84! 22,-84! 22,66 0,92 -22,66", new SKColor(0xE8, 0xF5, 0xFB));
        // The liquid is 2 narrower than the glass on each side, so the wall stays visible. Its
        // surface slants from -18 to -24, and the bubbles all sit below that.
        easel.Fill("-20,-18! 20,-24! 20,66 0,90 -20,66", main.Light(0.5f));
        easel.Dot(-6, 20, 5, SKColors.White.Fade(0.8f));
        easel.Dot(7, 44, 7, SKColors.White.Fade(0.8f));
        easel.Dot(4, -2, 4, SKColors.White.Fade(0.8f));
        easel.Shape("-28,-94! 28,-94! 28,-80! -28,-80!", accent);
        Gleam("-14,-74! -8,-74! -8,50! -14,50!");
    });

    void Wand() => easel.At(0, 0, 1, 36, () =>
    {
        easel.Shape("-6,-30! 6,-30! 6,96! -6,96!", White);
        // The glow is laid over the top of the rod but under the jewel, so the rod fades into the
        // light while the jewel stays clear.
        easel.Glow(0, -54, 66, Gold.Fade(0.7f));
        easel.At(0, -54, 0.46f, 0, () => Emblems.Jewel(easel, emblem, accent));
        easel.BothSides(() => easel.Shape("3,-12! 32,-26 36,2 4,0!", main));
    });

    void Hammer() => easel.At(0, 4, 1, 28, () =>
    {
        easel.Shape("-9,-30! 9,-30! 11,94! -11,94!", Wood);
        easel.Shape("-62,-84! 50,-84! 66,-70! 66,-40! 50,-28! -62,-28!", Steel);
        // Shade along the lower edge and a gleam along the upper one make the flat head look
        // solid. Both stay inside its outline.
        easel.Fill("-58,-44! 50,-44! 60,-42! 48,-31! -58,-31!", Steel.Shade(1.3f));
        Gleam("-54,-78! 46,-78! 46,-70! -54,-70!");
        Sign(-6, -56, 0.2f, accent);
    });

    void Axe() => easel.At(0, 0, 1, 22, () =>
    {
        easel.Shape("-8,-90! 8,-90! 10,96! -10,96!", Wood);
        easel.Shape("-8,-78! 40,-92 74,-50 66,0! 34,-30 -8,-26!", new SKColor(0x9A, 0xA2, 0xAA));
        Gleam("36,-82 62,-50 62,-16! 46,-48");
        // Two crossed strokes bind blade to haft, and so must follow both. This drawing does not
        // show the owner's emblem.
        easel.Line("-14,-64 14,-40", accent, 6);
        easel.Line("14,-64 -14,-40", accent, 6);
    });

    void Ball()
    {
        // The ink disc is 4 larger than the white ball, and this difference is the outline.
        easel.Dot(0, 0, 92, main.Ink());
        using var round = new SKPathBuilder();
        round.AddCircle(0, 0, 88);
        using var path = round.Detach();
        easel.Fill(path, White);
        // The slices run far past the ball, so they are painted inside its outline. The path is
        // disposed when Ball ends, which means Within has to finish its work before it returns.
        easel.Within(path, () =>
        {
            // One colour for each of the six slices; the loop count and this list must change
            // together. White in every second place keeps the coloured slices apart.
            SKColor[] colours = [main, White, accent, White, main.Light(1.6f), White];
            for (var i = 0; i < 6; i++)
            {
                // Each slice spans 60 degrees, converted to radians: slice 0 runs from -20 to 40,
                // slice 1 from 40 to 100 and slice 5 from 280 to 340, which is -20 again. The ball
                // is thus covered without a gap.
                var (a, b) = (((i * 60f) - 20) * MathF.PI / 180, ((i * 60f) + 40) * MathF.PI / 180);
                using var slice = new SKPathBuilder();
                slice.MoveTo(-20, -24);
                // The seam bends because its control point lies 0.35 radians, about 20 degrees,
                // behind the end point. The next slice starts at this one's end angle with the
                // same control point, so their edges match. Ends at 190 keep the straight outer
                // side about 165 from 0,0, well outside the ball's 88.
                slice.QuadTo(70 * MathF.Cos(a - 0.35f), 70 * MathF.Sin(a - 0.35f), 190 * MathF.Cos(a), 190 * MathF.Sin(a));
                slice.LineTo(190 * MathF.Cos(b), 190 * MathF.Sin(b));
                slice.QuadTo(70 * MathF.Cos(b - 0.35f), 70 * MathF.Sin(b - 0.35f), -20, -24);
                using var area = slice.Detach();
                easel.Fill(area, colours[i]);
            }

            // A shadow with alpha 0x30 lies over the finished slices, still inside the outline,
            // and darkens the underside without hiding the colours.
            easel.Fill("-100,60 0,104 100,30 110,110! -110,110!", new SKColor(0x30, 0x20, 0x60, 0x30));
        });
        // The cap covers -20, -24, the point where the slices meet.
        easel.Dot(-22, -26, 15, White);
        Gleam("-60,-40 -44,-62 -30,-66 -50,-34");
    }

    void Can() => easel.At(0, 0, 1, 10, () =>
    {
        easel.Shape("-40,-78! 40,-78! 48,-62! 48,70! 38,86! -38,86! -48,70! -48,-62!", main);
        easel.Fill("-46,-20! 46,-36! 46,34! -46,50!", White);
        Sign(0, 6, 0.3f, accent);
        easel.Oval(0, -79, 40, 10, Steel);
        easel.Oval(0, -79, 28, 6, Steel.Shade(1));
        Gleam("-38,-60! -28,-60! -28,70! -38,68!");
    });

    void Steam()
    {
        // Bowl and Pot call this before they draw anything else, so the dish covers whatever part
        // of the wisps it overlaps.
        easel.Line("-30,-52 -40,-68 -24,-80 -34,-96", White.Fade(0.85f), 7);
        easel.Line("0,-54 -8,-70 8,-82 -2,-99", White.Fade(0.85f), 7);
        easel.Line("32,-52 24,-68 40,-80 30,-96", White.Fade(0.85f), 7);
    }

    void Bowl()
    {
        Steam();
        easel.Shape("-82,-8 -60,-40 -20,-48 24,-46 62,-38 82,-8 0,10", new SKColor(0xC9, 0x7A, 0x3E));
        easel.Oval(-34, -26, 18, 11, new SKColor(0xA3, 0x55, 0x2C));
        easel.Oval(22, -30, 22, 10, new SKColor(0xA3, 0x55, 0x2C));
        easel.Dot(0, -22, 12, new SKColor(0xFF, 0xD2, 0x4A));
        easel.Oval(44, -18, 11, 6, Leaf);
        easel.Oval(-56, -16, 10, 5, Leaf);
        // The dish has its rim at -10 and comes after the food, hiding the lower part of the
        // broth, which reaches down to 10.
        easel.Shape("-92,-10! 92,-10! 78,44 40,74! 36,88! -36,88! -40,74! -78,44", main);
        easel.Line("-84,8 0,20 84,8", White, 6);
        Sign(0, 46, 0.2f, White);
    }

    void Omurice()
    {
        easel.Shape("-98,40 -60,20 60,20 98,40 60,70 -60,70", White);
        easel.Shape("-78,36 -60,-20 0,-44 60,-20 78,36 0,54", new SKColor(0xFF, 0xD3, 0x4E));
        easel.Fill("-60,-4 -30,-26 0,-32 -30,-10", SKColors.White.Fade(0.6f));
        // The sauce is a heart drawn as a line, not filled, and is the same for every owner. Here
        // accent colours the little flag, and the other paints and the emblem play no part.
        easel.At(4, 2, 0.32f, -8, () =>
        {
            easel.Line(Emblems.Outline("heart"), new SKColor(0xD9, 0x30, 0x30), 24);
        });
        easel.Shape("60,26 74,12 90,22 84,38", Leaf);
        easel.Line("30,-40 40,-86", Wood, 3.5f);
        easel.Shape("40,-92! 76,-82! 40,-66!", accent);
    }

    void Bottle() => easel.At(0, 0, 1, 14, () =>
    {
        easel.Shape("-10,-96! 10,-96! 16,-70! -16,-70!", new SKColor(0xE4, 0x3C, 0x3C));
        easel.Shape("-20,-70! 20,-70! 46,-30 44,84! -44,84! -46,-30", new SKColor(0xFF, 0xF3, 0xCC));
        // The label spans 0 to 56, so the emblem at 28 is centred on it, and the gleam ends at -6
        // to stay clear.
        easel.Fill("-43,0! 43,0! 43,56! -43,56!", main);
        Sign(0, 28, 0.24f, White);
        Gleam("-34,-34 -26,-40 -26,-6! -34,-6!");
    });

    void Drinks()
    {
        void Mug(float x, float turn) => easel.At(x, 8, 0.86f, turn, () =>
        {
            // The handle is stroked at 13 and again at 8, leaving 2.5 of grey on either side. It
            // precedes the mug so that its inner ends vanish behind the body, and the foam comes
            // last to cover the rim.
            easel.Line("44,-24 74,-16 72,34 44,40", Steel.Shade(1), 13);
            easel.Line("44,-24 74,-16 72,34 44,40", White, 8);
            easel.Shape("-44,-52! 44,-52! 40,76! -40,76!", new SKColor(0xF7, 0xB6, 0x38));
            Gleam("-34,-40! -24,-40! -22,66! -31,66!");
            easel.Shape("-50,-48 -44,-78 -16,-86 16,-86 44,-78 50,-48 24,-38 0,-46 -24,-36", White);
        });
        // The second mug repeats the same call mirrored, so moving one means changing both calls
        // alike. None of the owner's paints are used.
        Mug(46, 12);
        easel.Mirrored(() => Mug(46, 12));
        easel.At(0, -70, 0.24f, 0, () => Emblems.Draw(easel, "spark", Gold));
    }

    void Cake()
    {
        easel.Shape("-96,74 0,60 96,74 0,94", White);
        easel.Shape("-74,-6! 74,-6! 74,70 0,84 -74,70", main.Light(1));
        easel.Shape("-80,-14 0,-32 80,-14 80,10 62,26 46,8 26,30 6,12 -16,32 -36,10 -56,26 -80,8", White);
        // The single -42f makes this a float array, which lets x go to easel.At and into the point
        // list unchanged.
        foreach (var x in new[] { -42f, 0, 42 })
        {
            // A candle is 10 wide around x and ends at -22, so it has to follow the icing to be
            // seen standing in it. For x = 42 it runs from 37 to 47.
            easel.Shape(FormattableString.Invariant($"{x - 5},-62! {x + 5},-62! {x + 5},-22! {x - 5},-22!"), accent);
            easel.At(x, -76, 0.15f, 0, () => Emblems.Draw(easel, "flame", new SKColor(0xFF, 0xA6, 0x2E)));
        }

        Sign(0, 50, 0.2f, accent);
    }

    void Gift()
    {
        easel.Shape("-70,-16! 70,-16! 66,86! -66,86!", main);
        easel.Shape("-80,-40! 80,-40! 80,-12! -80,-12!", main.Light(0.7f));
        easel.Shape("-13,-40! 13,-40! 13,86! -13,86!", accent);
        // The loops start 2 from the middle, and the knot, 24 wide and drawn afterwards, closes
        // the space between them.
        easel.BothSides(() => easel.Shape("2,-42! 18,-86 60,-90 62,-60 34,-42", accent));
        easel.Shape("-12,-54 12,-54 12,-34 -12,-34", accent.Light(1));
    }

    void Letter() => easel.At(0, 0, 1, -8, () =>
    {
        easel.Shape("-88,-54! 88,-54! 88,60! -88,60!", new SKColor(0xFF, 0xF8, 0xEC));
        // The folds stop at 20, 4 on each side. At that height the flap reaches about 22.6 from
        // the middle, so the flap drawn next hides their ends.
        easel.Line("-86,58 -20,4", Steel, 3);
        easel.Line("86,58 20,4", Steel, 3);
        easel.Shape("-88,-54! 88,-54! 0,24!", White);
        easel.At(0, 14, 0.3f, 0, () => Emblems.Jewel(easel, "heart", accent));
    });

    void Blast()
    {
        easel.Glow(0, 0, 130, new SKColor(0xFF, 0xE0, 0x70, 0xC0));
        easel.At(0, 0, 1.04f, 8, () => Emblems.Jewel(easel, "sun", new SKColor(0xF2, 0x6A, 0x2E)));
        // The smaller sun is turned by -6 against 8 for the larger, so their rays do not line up.
        // The layers get smaller and paler towards the middle and must keep that order.
        easel.At(0, 0, 0.7f, -6, () => Emblems.Draw(easel, "sun", new SKColor(0xFF, 0xC8, 0x3C)));
        easel.Dot(0, 0, 36, new SKColor(0xFF, 0xF7, 0xD6));
    }

    void Moon()
    {
        easel.Glow(0, -6, 130, new SKColor(0xFF, 0xF0, 0xB0, 0xB0));
        // Moon, figure and block have fixed colours, so this picture is the same for every owner.
        // The disc ends at 80, and the figure and block reach 2 and 4 lower.
        easel.Dot(0, -6, 86, new SKColor(0xFF, 0xF1, 0xBE));
        easel.Dot(-38, -44, 13, new SKColor(0xF2, 0xDE, 0x9A));
        easel.Dot(44, -30, 9, new SKColor(0xF2, 0xDE, 0x9A));
        easel.Shape("-40,76 -44,30 -30,8 -38,-40 -22,-46 -14,-4 -4,-42 12,-38 4,10 20,28 30,50 52,70 40,82", White);
        easel.Dot(2, 26, 4, new SKColor(0xD9, 0x34, 0x4A));
        easel.Shape("40,84 44,48! 82,48! 86,84", Wood);
    }

    void Melon()
    {
        easel.Shape("-94,-30! 94,-30! 74,40 0,78 -74,40", new SKColor(0x3A, 0x9A, 0x4C));
        easel.Fill("-82,-28! 82,-28! 64,32 0,64 -64,32", White);
        easel.Fill("-74,-28! 74,-28! 58,26 0,54 -58,26", new SKColor(0xF2, 0x54, 0x5E));
        foreach (var (x, y) in new[] { (-42f, -6f), (-14f, 12f), (16f, -8f), (42f, 6f), (4f, 36f), (-30f, 26f) })
            easel.Oval(x, y, 4.5f, 7, Dark);
        easel.Line("-70,-92 30,-44", Wood, 12);
    }

    void Dumbbell() => easel.At(0, 0, 1, -20, () =>
    {
        easel.Shape("-60,-9! 60,-9! 60,9! -60,9!", Steel);
        // The plates cover the ends of the bar, which stop at 60. The gleam is inside the action
        // so that both sides get one.
        easel.BothSides(() =>
        {
            easel.Shape("36,-48! 62,-48! 62,48! 36,48!", main);
            easel.Shape("62,-32! 86,-32! 86,32! 62,32!", Dark);
            Gleam("42,-42! 48,-42! 48,42! 42,42!");
        });
    });

    void Screen()
    {
        easel.Shape("-96,-66! 96,-66! 96,54! -96,54!", Dark);
        easel.Fill("-86,-56! 86,-56! 86,44! -86,44!", main.At(0.86f, 0.8f));
        Sign(-22, -8, 0.4f, accent);
        easel.Shape("34,-44! 82,-44! 82,32! 34,32!", White);
        // The lines of text lie at -32, -15, 2 and 19. Even ones end at 74 in main and odd ones at
        // 62 in accent, which gives the ragged look of a chat.
        for (var i = 0; i < 4; i++)
            easel.Line(FormattableString.Invariant($"42,{-32 + (i * 17)} {74 - (i % 2 * 12)},{-32 + (i * 17)}"), (i % 2 == 0 ? main : accent).Light(0.5f), 7);
        easel.Shape("-86,30! -40,30! -40,44! -86,44!", new SKColor(0xE4, 0x3C, 0x4C));
        easel.Shape("-20,54! 20,54! 30,80! -30,80!", Steel);
    }

    void Helmet()
    {
        easel.Shape("-74,30 -72,-30 -36,-68 0,-74 36,-68 72,-30 74,30 0,20", Gold);
        easel.Shape("-14,-78! 14,-78! 16,22! -16,22!", Gold.Light(1));
        // The brim comes after crown and ridge because it has to cover their lower edges.
        easel.Shape("-94,36 -60,20 0,16 60,20 94,36 50,50 0,44 -50,50", Gold.Shade(0.5f));
        Sign(0, -20, 0.22f, accent);
        Gleam("-60,-16 -44,-48 -30,-56 -44,-14");
        easel.Shape("50,94! 64,46! 78,94!", new SKColor(0xF2, 0x6A, 0x2E));
    }

    void Tent()
    {
        easel.Shape("0,-80! 88,-6! 74,4! 78,88! -78,88! -74,4! -88,-6!", White);
        // Three stripes fan out from the peak. For i = 1 the stripe starts at 12, -72, is 28 wide
        // around 64 at height 0, and narrows to 24 around 58 at the foot.
        for (var i = -1; i <= 1; i++)
            easel.Fill(FormattableString.Invariant($"{i * 12},-72! {(i * 50) + 14},0! {(i * 46) + 12},86! {(i * 46) - 12},86! {(i * 50) - 14},0!"), main);
        // The doorway is wider at the foot than the middle stripe, 40 against 24, and so covers
        // its lower part when drawn after it.
        easel.Shape("-20,88! -12,34 0,22! 12,34 20,88!", Dark);
        easel.Line("0,-80 0,-99", Wood, 4);
        easel.Shape("2,-99! 34,-90! 2,-80!", accent);
    }

    void Cuffs()
    {
        // Five bars, each 12 wide, stand at -78, -39, 0, 39 and 78. They form the background and
        // must precede the cuffs.
        for (var x = -78; x <= 78; x += 39)
            easel.Shape(FormattableString.Invariant($"{x - 6},-92! {x + 6},-92! {x + 6},92! {x - 6},92!"), Steel.Shade(1));
        // Each cuff is a dark ring with a narrower steel one on top, leaving 3.5 of dark on either
        // side. The link comes last and bridges the space between the two.
        easel.Ring(-36, 16, 33, Dark, 17);
        easel.Ring(-36, 16, 33, Steel, 10);
        easel.Ring(38, 30, 33, Dark, 17);
        easel.Ring(38, 30, 33, Steel, 10);
        easel.Line("-8,4 0,14 10,12", Dark, 9);
    }

    void Scales()
    {
        easel.Shape("-7,-70! 7,-70! 9,70! -9,70!", Gold);
        easel.Shape("-44,70! 44,70! 52,88! -52,88!", Gold);
        easel.Line("-80,-48 0,-62 80,-48", Gold.Ink(), 13);
        easel.Line("-80,-48 0,-62 80,-48", Gold, 8);
        easel.BothSides(() =>
        {
            easel.Line("78,-46 54,12", Gold.Shade(1), 3);
            easel.Line("78,-46 99,12", Gold.Shade(1), 3);
            // The pan's outer corner at 99, 12 lies about 99.7 from the middle, so there is no
            // room to widen it within the radius of 100.
            easel.Shape("48,12! 99,12! 90,32 56,32", Gold);
        });
        easel.At(0, -80, 0.2f, 0, () => Emblems.Jewel(easel, emblem, accent));
    }

    void Wardrobe()
    {
        easel.Shape("-66,-88! 66,-88! 66,88! -66,88!", Wood);
        easel.Fill("-54,-76! 54,-76! 54,78! -54,78!", main.At(0.28f, 0.8f));
        // The light goes on after the back wall and before rail and dress, so it shines from
        // behind them.
        easel.Glow(0, 0, 70, Gold.Fade(0.7f));
        easel.Line("-52,-58 52,-58", Steel, 5);
        easel.Shape("-24,-50! 24,-50! 14,-10! 40,52! -40,52! -14,-10!", accent);
        Sign(0, 20, 0.16f, White);
        easel.BothSides(() => easel.Shape("66,-88! 98,-76! 98,98! 66,88!", Wood.Light(0.7f)));
    }

    void Mushrooms()
    {
        void One(float x, float y, float size, SKColor cap) => easel.At(x, y, size, 0, () =>
        {
            // The stalk is drawn before the cap, which overlaps its top, and the face follows on
            // the part left bare.
            easel.Shape("-22,0! 22,0! 28,60 0,70 -28,60", new SKColor(0xFF, 0xF4, 0xDC));
            easel.Shape("-68,8 -54,-44 0,-66 54,-44 68,8 0,18", cap);
            easel.Oval(-26, -22, 12, 9, White);
            easel.Oval(22, -34, 10, 7, White);
            easel.Dot(-9, 34, 3.4f, Dark);
            easel.Dot(9, 34, 3.4f, Dark);
            easel.Line("-5,42 0,46 5,42", Dark, 2.4f);
        });
        One(-48, 8, 0.72f, accent);
        // The spots are white and would be lost on a very pale cap, so a second paint lighter than
        // 0.9 is replaced by gold.
        One(50, 10, 0.76f, second.Lightness() > 0.9f ? Gold : second);
        // The largest mushroom comes last to stand in front of the other two.
        One(0, 8, 1.04f, main);
    }

    void Splash()
    {
        easel.Shape("-90,40 -60,-8 -74,-52! -34,-30 -20,-88! 6,-38 44,-76! 48,-24 92,-34! 74,10 90,44 40,76 -50,76", new SKColor(0x6C, 0xC8, 0xF2));
        easel.Fill("-56,40 -34,6 0,-4 38,8 58,38 10,56", White.Fade(0.75f));
        // The drops repeat the fixed blue of the splash, so a new shade has to be set in all three
        // places. The owner's paint shows in the emblem.
        easel.At(-62, -78, 0.14f, 20, () => Emblems.Draw(easel, "drop", new SKColor(0x6C, 0xC8, 0xF2)));
        easel.At(74, -74, 0.18f, -20, () => Emblems.Draw(easel, "drop", new SKColor(0x6C, 0xC8, 0xF2)));
        Sign(0, 26, 0.24f, main);
    }

    void Record()
    {
        easel.Dot(0, 0, 92, Dark.Shade(1));
        // The grooves lie between the label, which ends at 38, and the edge of the disc at 92.
        foreach (var radius in new[] { 80, 68, 56 })
            easel.Ring(0, 0, radius, Steel.Fade(0.3f), 2.4f);
        easel.Dot(0, 0, 38, accent);
        Sign(0, 0, 0.24f, White);
        Gleam("-70,-36 -40,-68 -24,-52 -48,-24");
    }

    void Lights()
    {
        // Builds on the whole Penlight picture, so a change there shows up here too.
        Penlight();
        easel.At(-70, -70, 0.2f, 0, () => Emblems.Draw(easel, "spark", Gold));
        easel.At(76, -58, 0.16f, 0, () => Emblems.Draw(easel, "spark", Gold));
    }

    void Bouquet()
    {
        easel.Shape("-40,0! 40,0! 14,92! -14,92!", White);
        easel.Shape("-26,44! 26,44! 24,58! -24,58!", accent);
        // The blooms follow the wrapper and hide its top edge. The one in second is last, and so
        // sits in front of the other four.
        foreach (var (x, y, colour) in new[] { (-46f, -18f, accent), (46f, -18f, main), (-22f, -54f, main), (24f, -54f, accent), (0f, -16f, second) })
        {
            // The x position is also the turn: -46 leans the bloom one way, 46 the other, and the
            // front bloom at 0 stays upright.
            easel.At(x, y, 0.36f, x, () =>
            {
                // The wide ink line goes under the flat flower, which covers its inner part and
                // leaves an outline.
                easel.Line(Emblems.Outline("flower"), colour.Ink(), 14);
                Emblems.Draw(easel, "flower", colour.Light(0.5f));
                easel.Dot(0, 0, 24, Gold);
            });
        }
    }

    void Flag()
    {
        easel.Shape("-74,-94! -64,-94! -60,96! -70,96!", Wood);
        // The cloth starts at -64, the right edge of the pole's top, so the two touch there.
        // Moving the pole means moving the cloth's left side too.
        easel.Shape("-64,-88! -10,-98 30,-74 90,-84! 88,10! 30,22 -10,-2 -62,10!", main);
        Sign(10, -38, 0.36f, White);
    }
}
