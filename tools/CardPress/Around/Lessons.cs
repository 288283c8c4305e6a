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
    public const int Width = 900;
    public const int Height = 600;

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

    public void Draw(string name)
    {
        Table();
        Pictures[name](this);
    }

    void Table()
    {
        using var table = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(table, new(0x2A, 0x3F, 0x86), new(0x17, 0x22, 0x54), 0, Height);
        easel.Glow(Width / 2f, Height / 2f, 520, new SKColor(0x6A, 0x8F, 0xE8, 0x70));
        for (var i = 0; i < 12; i++)
            easel.At(40 + (i % 6 * 165), 40 + (i / 6 * 520), 0.12f, 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.25f)));
    }

    void Card(string number, float x, float y, float height, float degrees = 0) => props.Card(number, x, y, height, degrees);

    void Back(float x, float y, float height, float degrees = 0) => Card("", x, y, height, degrees);

    void Pile(string number, float x, float y, float height, int count)
    {
        for (var i = count - 1; i >= 0; i--)
            Card(number, x + (i * 4), y - (i * 4), height);
    }

    void Arrow(float x1, float y1, float x2, float y2, SKColor colour, float bend = 0)
    {
        var (dx, dy) = (x2 - x1, y2 - y1);
        var length = MathF.Sqrt((dx * dx) + (dy * dy));
        var (mx, my) = (((x1 + x2) / 2) - (dy / length * bend), ((y1 + y2) / 2) + (dx / length * bend));
        using var line = new SKPathBuilder();
        line.MoveTo(x1, y1);
        line.QuadTo(mx, my, x2, y2);
        using var path = line.Detach();
        var turn = MathF.Atan2(y2 - my, x2 - mx) * 180 / MathF.PI;
        foreach (var (width, paint) in new[] { (27f, colour.Ink()), (17f, colour) })
        {
            easel.Line(path, paint, width);
            easel.At(x2, y2, 1, turn, () =>
            {
                using var head = Curve.Closed("-8,-32! 38,0! -8,32!");
                easel.Line(head, paint, width - 13);
                easel.Fill(head, paint);
            });
        }
    }

    void Ring(float left, float top, float right, float bottom, SKColor colour)
    {
        using var ring = Backs.Box(left, top, right, bottom, 18);
        easel.Line(ring, colour.Ink(), 13);
        easel.Line(ring, colour, 7);
    }

    void Slot(float x, float y, float height, SKColor colour)
    {
        var width = height * CardFace.Width / CardFace.Height;
        using var slot = Backs.Box(x - (width / 2), y - (height / 2), x + (width / 2), y + (height / 2), height * 0.05f);
        easel.Fill(slot, colour.Fade(0.22f));
        easel.Line(slot, colour.Fade(0.9f), 4);
    }

    void Number(string text, float x, float y, float size, SKColor colour) =>
        letterer.Draw(easel.Canvas, text, x, y + (size * 0.36f), Weight.Black, size, SKColors.White, SKTextAlign.Center, colour.Ink(), size * 0.09f);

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
        easel.Canvas.Translate(-256, -256);
        HandSigns.Draw(easel, gesture, new SKColor(colour));
    });

    void Setup()
    {
        Hand(Gesture.Fist, 190, 190, 0.5f, 0xFFE0566A);
        Hand(Gesture.Wave, 450, 150, 0.5f, 0xFF3F8FD8);
        Hand(Gesture.Peace, 710, 190, 0.5f, 0xFFF0B030);
        Back(330, 440, 250, -8);
        Card("cheer back", 570, 440, 250, 8);
        Back(450, 425, 270);
    }

    void Intro()
    {
        Card(Friend, 190, 330, 380, -10);
        Card(Spot, 710, 330, 380, 10);
        Card(Oshi, 450, 300, 510);
    }

    void Win()
    {
        for (var i = 0; i < 5; i++)
            Sign("heart", 170 + (i * 140), 170, i == 4 ? 0.62f : 0.5f, i == 4 ? Rose : new SKColor(0x6A, 0x6F, 0x88));
        easel.Line("700,110 738,150 712,178 750,232", SKColors.White, 11);
        Card(Buzz, 470, 430, 300);
        Arrow(600, 410, 705, 262, Gold, 40);
        Sign("crown", 240, 440, 0.8f, Gold);
    }

    void Status()
    {
        Card(Debut, 240, 300, 400);
        Card(Debut, 640, 300, 400, -90);
        easel.Line("170,534 215,574 310,498", new SKColor(0x6C, 0xE0, 0x8C), 20);
        Number("z z z", 640, 510, 74, Ice);
    }

    void OshiCard()
    {
        Card(Oshi, 450, 300, 570);
        Ring(530, 14, 652, 72, Rose);
        Ring(254, 360, 646, 562, Gold);
        Sign("heart", 730, 60, 0.5f, Rose);
        Sign("spark", 730, 450, 0.6f, Gold);
    }

    void Members()
    {
        Card(Debut, 165, 320, 330);
        Card(First, 450, 300, 380);
        Card(Second, 745, 280, 430);
        Arrow(272, 560, 378, 540, Gold, 14);
        Arrow(560, 540, 682, 540, Gold, 14);
    }

    void Supports()
    {
        Card("qSD01-018", 200, 320, 420, -9);
        Card("qSD02-014", 700, 320, 420, 9);
        Card("qSD01-016", 450, 300, 480);
        Ring(545, 72, 650, 116, Gold);
    }

    void Cheers()
    {
        Card(Cheer, 170, 310, 380, -8);
        Card(GreenCheer, 300, 320, 380, 6);
        Card(Friend, 725, 300, 480);
        Arrow(430, 300, 545, 300, Ice);
        Orb(CardColor.White, 620, 560, 32);
        Orb(CardColor.Green, 690, 560, 32);
    }

    void Areas()
    {
        Slot(120, 150, 170, Rose);
        Slot(120, 430, 170, Rose);
        Slot(360, 170, 210, Gold);
        Slot(540, 170, 210, Gold);
        for (var i = 0; i < 5; i++)
            Slot(250 + (i * 106), 450, 140, Ice);
        Slot(800, 130, 160, SKColors.White);
        Slot(800, 300, 160, SKColors.White);
        Slot(800, 470, 160, SKColors.White);
        Card(Oshi, 120, 290, 190);
        Card(Friend, 360, 170, 210);
        Card(Spot, 540, 170, 210);
        Card(Debut, 250, 450, 140);
        Back(800, 130, 160);
        Card("cheer back", 800, 300, 160);
        Sign("heart", 120, 150, 0.4f, Rose);
        Sign("bolt", 120, 430, 0.4f, Gold);
    }

    void Deck()
    {
        Card(Oshi, 170, 270, 380);
        Pile("", 450, 280, 360, 7);
        Pile("cheer back", 735, 280, 360, 4);
        Number("1", 170, 525, 92, Gold);
        Number("50", 450, 525, 92, Ice);
        Number("20", 735, 525, 92, Rose);
    }

    void Place()
    {
        Slot(450, 165, 270, Gold);
        Back(450, 165, 270);
        for (var i = 0; i < 5; i++)
            Slot(130 + (i * 160), 460, 190, Ice);
        Back(130, 460, 190);
        Back(290, 460, 190);
    }

    void Progression()
    {
        (string Emblem, SKColor Colour)[] phases = [("ring", Ice), ("diamond", SKColors.White), ("heart", Rose), ("star", Gold), ("mic", new(0xFF, 0x8A, 0x4A)), ("moon", new(0xB8, 0x9A, 0xF6))];
        for (var i = 0; i < phases.Length; i++)
        {
            var (x, y) = Around(i);
            var (toX, toY) = Around(i + 1);
            Arrow(x + ((toX - x) * 0.33f), y + ((toY - y) * 0.33f), x + ((toX - x) * 0.62f), y + ((toY - y) * 0.62f), SKColors.White.Mix(Ice, 0.4f));
        }

        for (var i = 0; i < phases.Length; i++)
        {
            var (x, y) = Around(i);
            easel.Dot(x, y, 74, new SKColor(0x10, 0x1B, 0x42));
            easel.Ring(x, y, 70, phases[i].Colour, 7);
            Sign(phases[i].Emblem, x, y, 0.42f, phases[i].Colour);
        }

        static (float X, float Y) Around(int index)
        {
            var angle = ((index * 60) - 120) * MathF.PI / 180;
            return (450 + (320 * MathF.Cos(angle)), 300 + (205 * MathF.Sin(angle)));
        }
    }

    void Reset()
    {
        Card(Spot, 230, 300, 370, -90);
        Arrow(400, 180, 520, 180, Gold, -40);
        Card(Spot, 680, 300, 440);
    }

    void DrawCard()
    {
        Pile("", 210, 270, 390, 7);
        Back(600, 390, 330, -14);
        Card(First, 790, 400, 330, 14);
        Card(Debut, 695, 360, 360);
        Arrow(330, 200, 560, 190, Gold, -50);
    }

    void CheerPhase()
    {
        Pile("cheer back", 190, 300, 390, 5);
        Card(Friend, 700, 300, 480);
        Arrow(330, 330, 530, 330, Gold, -46);
        Orb(CardColor.Green, 425, 200, 62);
    }

    void MainPhase()
    {
        Slot(330, 160, 230, Gold);
        Slot(520, 160, 230, Gold);
        Card(Friend, 330, 160, 230);
        string[] hand = ["qSD01-018", Debut, First, Spot, "qSD01-016"];
        for (var i = 0; i < hand.Length; i++)
            Card(hand[i], 210 + (i * 120), 470 + (MathF.Abs(i - 2) * 16), 290, (i - 2) * 7);
        Arrow(560, 320, 530, 250, Ice);
    }

    void Collab()
    {
        Card(Debut, 300, 180, 300);
        Slot(560, 180, 300, Gold);
        for (var i = 0; i < 4; i++)
            Slot(180 + (i * 160), 480, 190, Ice);
        Card(Spot, 500, 480, 200);
        Arrow(540, 400, 560, 250, Gold, -30);
        Back(790, 190, 190, -90);
        Sign("bolt", 790, 190, 0.62f, Gold);
        Number("+1", 790, 330, 80, Gold);
    }

    void UseSupport()
    {
        Card("qSD01-018", 180, 300, 420);
        Arrow(325, 300, 410, 300, Gold);
        Back(510, 200, 240, -6);
        Back(610, 200, 240);
        Back(710, 200, 240, 6);
        Card("qSD01-016", 650, 400, 330);
        Ring(528, 230, 772, 572, Gold);
    }

    void Target()
    {
        Card(Rival, 240, 300, 440);
        Card(Debut, 690, 300, 440);
        Arrow(385, 300, 530, 300, Rose);
        Token(10, 640, 250, 0.55f);
        Token(50, 740, 350, 0.72f);
    }

    void Down()
    {
        Card(Debut, 200, 300, 380, -14);
        Token(50, 200, 260, 0.8f);
        Sign("heart", 450, 170, 0.72f, Rose);
        easel.Line("450,110 430,160 470,182 446,234", SKColors.White, 11);
        Arrow(450, 270, 450, 380, Gold);
        Orb(CardColor.White, 450, 480, 62);
        Card(Friend, 745, 330, 380);
        Arrow(530, 490, 605, 450, Gold, 20);
    }

    void Bloom()
    {
        Card(Debut, 300, 350, 420);
        Card(First, 560, 250, 440, 6);
        Arrow(660, 520, 440, 500, Gold, 46);
        Sign("flower", 780, 150, 0.66f, Rose);
        Sign("flower", 120, 120, 0.42f, Rose);
    }

    void OshiSkill()
    {
        Card(Oshi, 230, 300, 500);
        Back(520, 180, 200, -90);
        Back(520, 300, 200, -90);
        Sign("bolt", 520, 180, 0.56f, Gold);
        Sign("bolt", 520, 300, 0.56f, Gold);
        Card(Buzz, 770, 330, 340);
        Arrow(520, 410, 640, 450, Gold, 30);
        Sign("spark", 700, 120, 0.7f, Gold);
    }

    void Baton()
    {
        Card(First, 220, 300, 420);
        Card(Buzz, 680, 300, 420);
        Arrow(370, 210, 500, 210, Gold, -34);
        Arrow(530, 390, 400, 390, Ice, -34);
        Orb(CardColor.Colorless, 450, 300, 48);
    }

    void Performance()
    {
        Card(Friend, 300, 410, 330);
        Card(Spot, 600, 410, 330);
        Card(Rival, 450, 110, 210, 180);
        Arrow(310, 230, 370, 150, Rose);
        Arrow(590, 230, 530, 150, Rose);
    }

    void Arts()
    {
        Card(Second, 330, 300, 570);
        Ring(136, 474, 524, 532, Gold);
        Arrow(640, 500, 575, 502, Gold);
        Orb(CardColor.White, 670, 180, 46);
        Orb(CardColor.White, 770, 180, 46);
        Arrow(720, 250, 720, 320, Gold);
        Token(50, 720, 440, 0.9f);
    }

    void Critical()
    {
        Card(Second, 170, 300, 410);
        Card("qSD04-003", 730, 300, 410);
        Orb(CardColor.Purple, 450, 150, 62);
        Number("+50", 450, 275, 96, Gold);
        Arrow(345, 400, 530, 400, Rose);
    }

    void End()
    {
        Sign("moon", 450, 190, 1.25f, Gold);
        Card(Friend, 180, 400, 280);
        Card(Rival, 720, 400, 280);
        Arrow(310, 450, 590, 450, Ice, -40);
    }
}
