/*
 * Composes each tutorial picture on a square of 900 by 900. Draw paints the table and then runs
 * the method that Pictures holds under the given name. Those methods only place things, through
 * small helpers for cards, slots, arrows, rings, tokens and signs. Later things cover earlier
 * ones, so the order of calls in a picture is its stacking order. Positions are literal numbers,
 * so rings and arrows have to be moved by hand along with the cards they point at.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The tutorial's pictures: real cards on a table, with arrows and signs instead of words, so that every language can read them.</summary>
sealed class Lessons(Easel easel, Letterer letterer, CardProps props)
{
    // Square, like the box that the guide shows them in.
    public const int Width = 900;
    public const int Height = 900;

    /// <summary>
    /// A number that is missing from the printed cards shows a deck back in Card, but makes
    /// SkillsTop throw.
    /// </summary>
    const string Oshi = "qSD01-001";
    const string Debut = "qSD01-003";
    const string First = "qSD01-005";
    const string Second = "qSD01-007";
    const string Buzz = "qSD01-006";
    const string Friend = "qSD01-009";
    const string Spot = "qSD01-014";
    const string Rival = "qSD02-004";
    const string Cheer = "qY01-001";
    const string GreenCheer = "qY02-001";

    static readonly SKColor Gold = new(0xFF, 0xD2, 0x5A);
    static readonly SKColor Ice = new(0x9A, 0xE2, 0xFF);
    static readonly SKColor Rose = new(0xFF, 0x6A, 0x8E);

    /// <summary>
    /// The table is static, so each entry takes the lesson it draws with as its argument. A new
    /// picture needs an entry here, which also adds it to Names.
    /// </summary>
    static readonly Dictionary<string, Action<Lessons>> Pictures = new()
    {
        ["setup"] = lesson => lesson.Setup(),
        ["intro"] = lesson => lesson.Intro(),
        ["win"] = lesson => lesson.Win(),
        ["status"] = lesson => lesson.Status(),
        ["oshi"] = lesson => lesson.OshiCard(),
        ["veskamem"] = lesson => lesson.Members(),
        ["support"] = lesson => lesson.Supports(),
        ["cheer"] = lesson => lesson.Cheers(),
        ["areas"] = lesson => lesson.Areas(),
        ["deck"] = lesson => lesson.Deck(),
        ["place"] = lesson => lesson.Place(),
        ["progression"] = lesson => lesson.Progression(),
        ["reset"] = lesson => lesson.Reset(),
        ["draw"] = lesson => lesson.DrawCard(),
        ["cheerphase"] = lesson => lesson.CheerPhase(),
        ["main"] = lesson => lesson.MainPhase(),
        ["collab"] = lesson => lesson.Collab(),
        ["supportuse"] = lesson => lesson.UseSupport(),
        ["target"] = lesson => lesson.Target(),
        ["down"] = lesson => lesson.Down(),
        ["bloom"] = lesson => lesson.Bloom(),
        ["oshiskill"] = lesson => lesson.OshiSkill(),
        ["baton"] = lesson => lesson.Baton(),
        ["performance"] = lesson => lesson.Performance(),
        ["arts"] = lesson => lesson.Arts(),
        ["critical"] = lesson => lesson.Critical(),
        ["end"] = lesson => lesson.End(),
    };

    public static IEnumerable<string> Names => Pictures.Keys;

    /// <summary>
    /// The table must come first, as it paints over the whole square. An unknown name throws.
    /// </summary>
    public void Draw(string name)
    {
        Table();
        Pictures[name](this);
    }

    void Table()
    {
        using var table = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(table, new(0x2A, 0x3F, 0x86), new(0x17, 0x22, 0x54), 0, Height);
        easel.Glow(Width / 2f, Height / 2f, 620, new SKColor(0x6A, 0x8F, 0xE8, 0x70));
        // Two rows of six sparks: i % 6 gives the column, from x 40 to 865, and i / 6 the row, at
        // y 40 or 860.
        for (var i = 0; i < 12; i++)
            easel.At(40 + (i % 6 * 165), 40 + (i / 6 * 820), 0.12f, 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.25f)));
    }

    void Card(string number, float x, float y, float height, float degrees = 0) => props.Card(number, x, y, height, degrees);

    void Back(float x, float y, float height, float degrees = 0) => Card("", x, y, height, degrees);

    /// <summary>
    /// Draws from the farthest card to the nearest, so the one at exactly (x, y) ends on top. Each
    /// card behind it is moved 4 right and 4 up: with a count of 7 the last lies 24 away on both
    /// axes.
    /// </summary>
    void Pile(string number, float x, float y, float height, int count)
    {
        for (var i = count - 1; i >= 0; i--)
            Card(number, x + (i * 4), y - (i * 4), height);
    }

    /// <summary>
    /// An arrow from the first point to the second, bowed by bend. The ends must differ, because
    /// the offset is divided by their distance.
    /// </summary>
    void Arrow(float x1, float y1, float x2, float y2, SKColor colour, float bend = 0)
    {
        var (dx, dy) = (x2 - x1, y2 - y1);
        var length = MathF.Sqrt((dx * dx) + (dy * dy));
        // Moves the curve's control point sideways from the middle. From (0, 0) to (100, 0) a bend
        // of 20 puts it at (50, 20), and the curve itself passes through (50, 10), half as far. A
        // positive bend thus bows an arrow that points right downwards.
        var (mx, my) = (((x1 + x2) / 2) - (dy / length * bend), ((y1 + y2) / 2) + (dx / length * bend));
        using var line = new SKPathBuilder();
        line.MoveTo(x1, y1);
        line.QuadTo(mx, my, x2, y2);
        using var path = line.Detach();
        // A quadratic curve arrives in the direction from its control point to its end, so the
        // head follows the bow and not the straight line.
        var turn = MathF.Atan2(y2 - my, x2 - mx) * 180 / MathF.PI;
        // The wide dark pass goes first and the narrower coloured one over it, which leaves a rim
        // of 5 on both sides of the shaft.
        foreach (var (width, paint) in new[] { (27f, colour.Ink()), (17f, colour) })
        {
            easel.Line(path, paint, width);
            easel.At(x2, y2, 1, turn, () =>
            {
                // The tip lies 38 beyond the given end, so arrows have to stop short of what they
                // point at.
                using var head = Curve.Closed("-8,-32! 38,0! -8,32!");
                easel.Line(head, paint, width - 13);
                easel.Fill(head, paint);
            });
        }
    }

    void Ring(float left, float top, float right, float bottom, SKColor colour)
    {
        using var ring = Backs.Box(left, top, right, bottom, 18);
        // The darker line is 6 wider and shows as an edge of 3 on each side.
        easel.Line(ring, colour.Ink(), 13);
        easel.Line(ring, colour, 7);
    }

    /// <summary>
    /// Takes the same middle and height as Card and works out the width from a card's proportions,
    /// so a card of equal height fits it exactly.
    /// </summary>
    void Slot(float x, float y, float height, SKColor colour)
    {
        var width = height * CardFace.Width / CardFace.Height;
        using var slot = Backs.Box(x - (width / 2), y - (height / 2), x + (width / 2), y + (height / 2), height * 0.05f);
        easel.Fill(slot, colour.Fade(0.22f));
        easel.Line(slot, colour.Fade(0.9f), 4);
    }

    /// <summary>
    /// The y given is the middle of the text. It is lowered by 0.36 of the size, so for a size of
    /// 100 the text is set 36 further down.
    /// </summary>
    void Number(string text, float x, float y, float size, SKColor colour) =>
        letterer.Draw(easel.Canvas, text, x, y + (size * 0.36f), Weight.Black, size, SKColors.White, SKTextAlign.Center, colour.Ink(), size * 0.09f);

    /// <summary>
    /// The size is a scale, not a width. The shift by half of Tokens.Size brings the token's middle
    /// to (x, y).
    /// </summary>
    void Token(int damage, float x, float y, float size) =>
        easel.At(x, y, size, -8, () =>
        {
            easel.Canvas.Translate(-Tokens.Size / 2f, -Tokens.Size / 2f);
            Tokens.Damage(easel, letterer, damage);
        });

    void Orb(CardColor color, float x, float y, float radius) => Symbols.Orb(easel, x, y, radius, Palette.Of(color));

    void Sign(string emblem, float x, float y, float size, SKColor colour) => easel.At(x, y, size, 0, () => Emblems.Jewel(easel, emblem, colour));

    void Hand(Gesture gesture, float x, float y, float size, uint colour) => easel.At(x, y, size, 0, () =>
    {
        // HandSigns puts the medal's middle at (256, 256), so this shift brings it to (x, y).
        easel.Canvas.Translate(-256, -256);
        HandSigns.Draw(easel, gesture, new SKColor(colour));
    });

    void Setup()
    {
        // The colours are written with alpha first, so the leading FF makes them opaque.
        Hand(Gesture.Fist, 165, 300, 0.56f, 0xFFE0566A);
        Hand(Gesture.Wave, 450, 190, 0.56f, 0xFF3F8FD8);
        Hand(Gesture.Peace, 735, 300, 0.56f, 0xFFF0B030);
        Back(290, 660, 360, -10);
        Card("cheer back", 610, 660, 360, 10);
        Back(450, 630, 400);
    }

    void Intro()
    {
        Card(Friend, 215, 500, 480, -10);
        Card(Spot, 685, 500, 480, 10);
        Card(Oshi, 450, 450, 740);
    }

    void Win()
    {
        // Four hearts are small and gray, while the fifth, at x 760, is larger and red. The white
        // crack after the loop is placed for that one and must be drawn after it.
        for (var i = 0; i < 5; i++)
            Sign("heart", 120 + (i * 160), 170, i == 4 ? 0.78f : 0.6f, i == 4 ? Rose : new SKColor(0x6A, 0x6F, 0x88));
        easel.Line("740,100 780,148 750,182 780,244", SKColors.White, 11);
        Card(Buzz, 450, 580, 540);
        Arrow(670, 560, 765, 310, Gold, 50);
        Sign("crown", 135, 590, 0.95f, Gold);
    }

    void Status()
    {
        Card(Debut, 235, 290, 500);
        // The same card again, turned onto its side, so that only its position tells the two
        // states apart.
        Card(Debut, 610, 680, 500, -90);
        easel.Line("480,200 540,260 670,130", new SKColor(0x6C, 0xE0, 0x8C), 28);
        Number("z z z", 190, 730, 100, Ice);
    }

    void OshiCard()
    {
        Card(Oshi, 400, 450, 855);
        Ring(438, 21, 703, 132, Rose);
        // The top of the card is at about 22, half of 855 above its middle at 450. SkillsTop is
        // measured on the full-size card, so it is scaled by 855 / CardFace.Height before it is
        // added. The ring then follows the skills if the card's layout changes.
        Ring(106, 22 + (props.SkillsTop(Oshi) * 855 / CardFace.Height), 694, 843, Gold);
        Sign("heart", 800, 80, 0.62f, Rose);
        Sign("spark", 800, 690, 0.75f, Gold);
    }

    void Members()
    {
        // The heights grow from 400 over 450 to 510, so the steps also read as growth.
        Card(Debut, 170, 650, 400);
        Card(First, 420, 480, 450);
        Card(Second, 690, 290, 510);
        Arrow(100, 400, 215, 290, Gold, -36);
        Arrow(340, 210, 455, 100, Gold, -36);
    }

    void Supports()
    {
        Card("qSD01-018", 225, 330, 520, -8);
        Card("qSD02-014", 675, 330, 520, 8);
        Card("qSD01-016", 450, 570, 600);
        // Placed by hand over a spot on the middle card, so it has to follow if that card moves or
        // changes its height.
        Ring(530, 276, 668, 330, Gold);
    }

    void Cheers()
    {
        Card(Cheer, 175, 250, 380, -8);
        Card(GreenCheer, 300, 270, 380, 6);
        Card(Friend, 660, 500, 590);
        Arrow(230, 510, 390, 680, Ice, 60);
        Orb(CardColor.White, 520, 810, 48);
        Orb(CardColor.Green, 624, 810, 48);
    }

    /// <summary>Every zone where the board has it.</summary>
    void Areas()
    {
        Slot(95, 340, 180, Rose);
        Sign("heart", 95, 340, 0.45f, Rose);
        Card("cheer back", 95, 580, 180);
        // The slots here are 14 taller than their cards, which leaves a coloured edge of 7 above
        // and below.
        Slot(272, 340, 232, Gold);
        Card(Spot, 272, 340, 218);
        Slot(450, 340, 232, Gold);
        Card(Friend, 450, 340, 218);
        Card(Oshi, 628, 340, 218);
        for (var i = 0; i < 5; i++)
            Slot(252 + (i * 99), 580, 128, Ice);
        Card(Debut, 252, 580, 128);
        Slot(805, 250, 180, Rose);
        Sign("bolt", 805, 250, 0.45f, Gold);
        Back(805, 450, 180);
        Slot(805, 650, 180, SKColors.White);
    }

    void Deck()
    {
        Card(Oshi, 450, 260, 420);
        // The counts only make the piles look thick. The real sizes are the numbers written
        // beneath them.
        Pile("", 140, 570, 330, 7);
        Pile("cheer back", 748, 570, 330, 4);
        Number("1", 450, 550, 120, Gold);
        Number("50", 145, 805, 120, Ice);
        Number("20", 750, 805, 120, Rose);
    }

    void Place()
    {
        Slot(450, 300, 500, Gold);
        Back(450, 300, 470);
        for (var i = 0; i < 5; i++)
            Slot(106 + (i * 172), 730, 224, Ice);
        // 106 and 278 are the middles of the first two of the five slots, which stand 172 apart.
        Back(106, 730, 224);
        Back(278, 730, 224);
    }

    void Progression()
    {
        (string Emblem, SKColor Colour)[] phases = [("ring", Ice), ("diamond", SKColors.White), ("heart", Rose), ("star", Gold), ("mic", new(0xFF, 0x8A, 0x4A)), ("moon", new(0xB8, 0x9A, 0xF6))];
        for (var i = 0; i < phases.Length; i++)
        {
            var (x, y) = Around(i);
            // For the last phase this asks for index 6, which is a full turn on from index 0, so
            // the last arrow leads back to the first phase.
            var (toX, toY) = Around(i + 1);
            // Each arrow covers only 0.36 to 0.56 of the way, to stay clear of the discs. Between
            // the first two phases, 330 apart, it starts 119 from one middle, and its tip ends
            // about 107 from the other, while a disc's radius is 96.
            Arrow(x + ((toX - x) * 0.36f), y + ((toY - y) * 0.36f), x + ((toX - x) * 0.56f), y + ((toY - y) * 0.56f), SKColors.White.Mix(Ice, 0.4f));
        }

        for (var i = 0; i < phases.Length; i++)
        {
            var (x, y) = Around(i);
            easel.Dot(x, y, 96, new SKColor(0x10, 0x1B, 0x42));
            easel.Ring(x, y, 92, phases[i].Colour, 7);
            Sign(phases[i].Emblem, x, y, 0.58f, phases[i].Colour);
        }

        static (float X, float Y) Around(int index)
        {
            // Index 0 stands at -120 degrees, the upper left at about (285, 147). Since y grows
            // downwards, each further 60 degrees goes clockwise.
            var angle = ((index * 60) - 120) * MathF.PI / 180;
            return (450 + (330 * MathF.Cos(angle)), 450 + (350 * MathF.Sin(angle)));
        }
    }

    void Reset()
    {
        Card(Spot, 265, 690, 470, -90);
        Card(Spot, 690, 310, 520);
        // With this direction the negative bend bows the arrow to the upper left, around the
        // outside of the turn.
        Arrow(230, 470, 430, 250, Gold, -90);
    }

    void DrawCard()
    {
        Pile("", 210, 290, 470, 7);
        Back(490, 660, 390, -14);
        Card(First, 700, 660, 390, 14);
        // Drawn last so that it lies over both neighbours, as the middle card of the hand.
        Card(Debut, 595, 625, 430);
        Arrow(440, 190, 630, 350, Gold, -70);
    }

    void CheerPhase()
    {
        Pile("cheer back", 200, 270, 450, 5);
        Card(Friend, 655, 560, 590);
        Arrow(190, 540, 385, 750, Gold, 70);
        Orb(CardColor.Green, 140, 760, 72);
    }

    void MainPhase()
    {
        Slot(305, 230, 370, Gold);
        Slot(595, 230, 370, Gold);
        Card(Friend, 305, 230, 350);
        string[] hand = ["qSD01-018", Debut, First, Spot, "qSD01-016"];
        // The cards fan out around index 2: the angles go from -14 to 14 degrees, and the
        // outermost cards hang 32 lower than the middle one.
        for (var i = 0; i < hand.Length; i++)
            Card(hand[i], 180 + (i * 135), 670 + (MathF.Abs(i - 2) * 16), 350, (i - 2) * 7);
        Arrow(620, 480, 600, 310, Ice);
    }

    void Collab()
    {
        Card(Debut, 175, 260, 390);
        Slot(480, 260, 390, Gold);
        for (var i = 0; i < 4; i++)
            Slot(135 + (i * 210), 710, 270, Ice);
        // 555 is the middle of the third slot, 135 + 2 * 210, so the card covers the place it is
        // leaving.
        Card(Spot, 555, 710, 280);
        Arrow(550, 560, 490, 330, Gold, 30);
        Back(765, 220, 220, -90);
        Sign("bolt", 765, 220, 0.7f, Gold);
        Number("+1", 765, 380, 100, Gold);
    }

    void UseSupport()
    {
        Card("qSD01-018", 205, 290, 500);
        Back(560, 330, 300, -8);
        Back(660, 320, 300);
        Back(760, 330, 300, 8);
        Card("qSD01-016", 660, 630, 440);
        // Leaves 6 above and below the card, which reaches from 410 to 850.
        Ring(497, 404, 823, 856, Gold);
        Arrow(220, 580, 430, 730, Gold, 60);
    }

    void Target()
    {
        Card(Rival, 225, 300, 540);
        Card(Debut, 670, 590, 540);
        Arrow(220, 610, 420, 760, Rose, 60);
        Token(10, 610, 520, 0.66f);
        Token(50, 730, 650, 0.86f);
    }

    void Down()
    {
        Card(Debut, 220, 270, 430, -12);
        Token(50, 220, 240, 0.9f);
        Sign("heart", 660, 170, 1.1f, Rose);
        // The crack has to come after the heart it splits.
        easel.Line("660,90 632,156 688,186 654,262", SKColors.White, 13);
        Arrow(570, 280, 310, 630, Gold, -20);
        Orb(CardColor.White, 240, 740, 72);
        Card(Friend, 690, 620, 480);
        Arrow(340, 770, 465, 760, Gold, 20);
    }

    void Bloom()
    {
        Card(Debut, 290, 550, 600);
        // Drawn second so that it lies partly over the card it grows from.
        Card(First, 590, 370, 620, 6);
        Arrow(760, 740, 560, 800, Gold, -46);
        Sign("flower", 200, 130, 0.8f, Rose);
        Sign("flower", 80, 200, 0.42f, Rose);
    }

    void OshiSkill()
    {
        Card(Oshi, 250, 330, 590);
        Back(680, 130, 260, -90);
        Back(680, 270, 260, -90);
        Sign("bolt", 680, 110, 0.62f, Gold);
        Sign("bolt", 680, 270, 0.62f, Gold);
        Card(Buzz, 690, 640, 440);
        Arrow(260, 670, 475, 780, Gold, 50);
        Sign("spark", 120, 770, 0.8f, Gold);
    }

    void Baton()
    {
        Card(First, 220, 290, 520);
        Card(Buzz, 680, 610, 520);
        Arrow(450, 130, 670, 290, Gold, -70);
        // Both arrows have the same bend but run in opposite directions, so one bows to the upper
        // right and the other to the lower left. Together they circle the orb in the middle as an
        // exchange.
        Arrow(450, 770, 230, 610, Ice, -70);
        Orb(CardColor.Colorless, 450, 450, 62);
    }

    void Performance()
    {
        Card(Friend, 230, 650, 440);
        Card(Spot, 670, 650, 440);
        Card(Rival, 450, 210, 370, 180);
        Arrow(190, 400, 275, 250, Rose, -30);
        // The mirror image of the arrow before it around x 450, which is why its bend has the
        // opposite sign.
        Arrow(710, 400, 625, 250, Rose, 30);
    }

    void Arts()
    {
        Card(Second, 315, 450, 810);
        // Centred on the card at x 315, but its height is fixed by hand to a line on this card, so
        // another card or height needs other numbers.
        Ring(39, 728, 591, 785, Gold);
        foreach (var x in new[] { 665, 755, 845 })
            Orb(CardColor.White, x, 200, 42);
        Arrow(755, 290, 755, 430, Gold);
        Token(90, 755, 600, 0.95f);
        Arrow(750, 760, 650, 760, Gold);
    }

    void Critical()
    {
        Card(Second, 220, 290, 520);
        Card("qSD04-003", 680, 610, 520);
        Orb(CardColor.Purple, 560, 180, 66);
        Number("+50", 755, 180, 116, Gold);
        Arrow(220, 590, 435, 760, Rose, 60);
    }

    void End()
    {
        Sign("moon", 450, 210, 1.7f, Gold);
        Card(Friend, 185, 640, 420);
        Card(Rival, 715, 640, 420);
        // The arrow points right, so the negative bend lifts its middle, by 12.
        Arrow(365, 640, 505, 640, Ice, -24);
    }
}
