/*
 * Paints four wide pictures, each chosen from a static table that pairs a name and a width with
 * the method that draws it. A scene starts with a burst of rays that covers what was there, adds
 * things and talents from back to front, and ends with a shade at the foot. All scenes draw on the
 * one easel given to the constructor, so any setting changed on it lasts until it is set again.
 * Talents are first recorded on an easel of their own.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>What the screens of the home's stage show: one picture for each way into the game, and the concert in the middle.</summary>
sealed class Posters(Easel easel, Letterer letterer, Cast cast, CardProps props)
{
    public const int Height = 640;

    const int SideWidth = 1024;
    const int CenterWidth = 1126;

    static readonly SKColor Ink = new(0x12, 0x10, 0x34);
    static readonly SKColor Gold = new(0xFF, 0xD2, 0x5A);
    static readonly SKColor Cyan = new(0x5C, 0xF0, 0xFF);

    /// <summary>
    /// The entries take the instance as an argument, so names and widths can be read before there
    /// is one. Each width must match the one its scene is laid out for.
    /// </summary>
    public static readonly (string Name, int Width, Action<Posters> Draw)[] All =
    [
        ("versus", SideWidth, poster => poster.Versus()),
        ("multiplayer", SideWidth, poster => poster.Multiplayer()),
        ("decks", SideWidth, poster => poster.Decks()),
        ("concert", CenterWidth, poster => poster.Concert()),
    ];

    void Versus()
    {
        Burst(250, 300, new(0xFF, 0x9A, 0x4A), new(0xD0, 0x1E, 0x50));
        // The left edge of this half follows the same zigzag as the lightning drawn later, which
        // hides the seam.
        using var half = Curve.Closed("590,0! 1024,0! 1024,640! 440,640! 530,350! 480,330!");
        easel.Within(half, () =>
        {
            // A burst paints over everything it can reach, so it is held within the right half to
            // spare the first one.
            Burst(790, 290, new(0x2C, 0xA8, 0xD8), new(0x14, 0x22, 0x6E));
            for (var i = 0; i < 7; i++)
            {
                // The bend moves through three steps of 22. For i = 4 the line comes in at y 360,
                // turns at x 982 and ends at (952, 390), where the ring around (945, 397) touches
                // it.
                var (y, bend) = (40 + (i * 80), 930 + (i % 3 * 22));
                easel.Line(FormattableString.Invariant($"1030,{y}! {bend + 30},{y}! {bend},{y + 30}!"), Cyan.Fade(0.45f), 5);
                easel.Ring(bend - 7, y + 37, 9, Cyan.Fade(0.45f), 5);
            }
        });
        easel.At(786, 270, 1, 5, Robot);
        Talent("Cundrevo Benvora", 236, 286, 1.2f, new(0.9f, 4, Look.Grin, Gesture.Fist, Lean: 4));
        // It starts above the picture and ends below it, so neither tip of the line shows.
        easel.Line("594,-10! 480,330! 530,350! 436,650!", Gold.Fade(0.45f), 30);
        easel.Line("594,-10! 480,330! 530,350! 436,650!", SKColors.White, 11);
        easel.Glow(520, 300, 170, SKColors.White.Fade(0.6f));
        easel.At(520, 350, 1, -8, () =>
        {
            easel.Canvas.Skew(-0.2f, 0);
            letterer.Draw(easel.Canvas, "VS", 0, 0, Weight.Black, 150, Gold, SKTextAlign.Center, Ink, 12);
        });
        ShadeForTitle();
    }

    void Multiplayer()
    {
        Burst(512, 250, new(0x5C, 0xC8, 0xFF), new(0x24, 0x34, 0xB0));
        Sparks(SideWidth, 3);
        easel.At(512, 250, 1, -14, Globe);
        // The cards cover the globe, and the talents who follow cover the cards' outer edges.
        props.Card("", 466, 400, 190, -14);
        props.Card("qSD01-007", 560, 396, 190, 12);
        Talent("Kormalin Molsmund", 186, 286, 1.04f, new(0.9f, 5, Look.Wink, Gesture.Peace, Lean: 4));
        Talent("Rosmerin Gorsevin", 846, 296, 1.04f, new(0.9f, 5, Look.Laugh, Gesture.Wave, Flipped: true, Lean: 4));
        ShadeForTitle();
    }

    void Decks()
    {
        Burst(400, 300, new(0x7C, 0xEC, 0xC0), new(0x0C, 0x6A, 0x78));
        Sparks(SideWidth, 8);
        // The cards turn in steps of 13 degrees around a point below the picture, (372, 820), each
        // with its place 540 above it. Later entries lie on top.
        foreach (var (number, degrees) in new[] { ("", -34f), ("qY02-001", -21f), ("qSD02-004", -8f), ("qSD01-007", 5f), ("qSD01-001", 18f) })
            easel.At(372, 820, 1, degrees, () => props.Card(number, 0, -540, 390));
        Talent("Ovandrel Gervasko", 836, 320, 1.08f, new(0.8f, 5, Look.Smile, Gesture.Wave, Flipped: true, Lean: 3));
        ShadeForTitle();
    }

    void Concert()
    {
        Burst(CenterWidth / 2f, 250, new(0xFF, 0x9C, 0xE0), new(0x4A, 0x1C, 0xB0));
        Sparks(CenterWidth, 5);
        easel.Ring(CenterWidth / 2f, 270, 250, SKColors.White.Fade(0.7f), 7);
        easel.Ring(CenterWidth / 2f, 270, 276, SKColors.White.Fade(0.35f), 3);
        // The outer pair comes first, then the inner pair, then the singer, so that sizes of 0.8,
        // 0.96 and 1.2 also read as depth.
        Talent("Zervolde Drumvase", 112, 404, 0.8f, new(0.7f, -6, Look.Laugh, Gesture.Wave, Flipped: true, Lean: 7));
        Talent("Ailbreth Calderis", 1014, 404, 0.8f, new(-0.7f, -6, Look.Grin, Gesture.Fist, Lean: 7));
        Talent("Roscavel Zormenda", 306, 360, 0.96f, new(0.4f, 5, Look.Wink, Gesture.Peace, Flipped: true, Lean: 5));
        Talent("Rulquinel Fiskaren", 822, 360, 0.96f, new(-0.4f, 5, Look.Smile, Gesture.Wave, Lean: 5));
        Talent("Celvanti Fastrova", CenterWidth / 2f, 290, 1.2f, new(0.2f, -4, Look.Sing, Gesture.Sing));
        Shade(CenterWidth, 500, new SKColor(0x3A, 0x14, 0x90, 0xC0));
    }

    /// <summary>With a light around her that lifts her off the ground.</summary>
    void Talent(string name, float x, float y, float size, Pose pose)
    {
        // Recording lets one painting serve twice, for the light and for the figure on top of it.
        // The area is as wide as the widest poster, so it holds figures of the narrower ones too.
        // The name must be in the cast, whose first entry for it is used.
        using var recorder = new SKPictureRecorder();
        // The inner easel has to be disposed before the recording ends, because its canvas belongs
        // to the recorder.
        using (var own = new Easel(recorder.BeginRecording(new(0, 0, CenterWidth, Height))))
            own.At(x, y, size, 0, () => new PortraitPainter(own, cast.On(name)[0], pose).Draw());
        using var figure = recorder.EndRecording();
        // With white and no fall, the shadow becomes an even halo.
        Shadow.Draw(easel.Canvas, figure, CenterWidth, Height, SKColors.White, softness: 12, fall: 0);
        easel.Canvas.DrawPicture(figure);
    }

    /// <summary>The computer as an opponent: a friendly one, with a screen for a face.</summary>
    void Robot()
    {
        SKColor shell = new(0xF2, 0xF6, 0xFF), shade = new(0xA4, 0xB4, 0xE0);
        easel.Outline = 5;
        easel.Line("0,-130 0,-190", Ink, 12);
        easel.Glow(0, -200, 60, Gold.Fade(0.8f));
        easel.At(0, -200, 0.36f, 0, () => Emblems.Jewel(easel, "star", Gold));
        Part(-44, 100, 44, 190, 10, shade, shade.Shade(1));
        Part(-150, 160, 150, 480, 80, shell, shade);
        easel.BothSides(() => Part(140, -50, 190, 60, 22, Cyan.Shade(0.6f), Cyan.Shade(2)));
        Part(-160, -136, 160, 130, 76, shell, shade);
        Part(-128, -98, 128, 96, 52, new(0x1C, 0x24, 0x62), Ink);
        // Moves the face 14 to the left of the screen's middle, towards the talent on the other
        // half.
        easel.At(-14, 0, 1, 0, () =>
        {
            easel.BothSides(() =>
            {
                easel.Glow(54, -12, 60, Cyan.Fade(0.55f));
                easel.Fill("28,-26! 82,-46! 80,6 54,20 30,6", Cyan);
            });
            easel.Line("-26,50 4,60 34,42", Cyan, 9);
        });
        easel.Fill("-110,-60 -84,-88 -20,-90! -70,-72", SKColors.White.Fade(0.3f));
        props.Card("", -128, 190, 170, -24);
        props.Card("", -84, 176, 170, -6);
        // The hand comes after the cards, so that it seems to hold them.
        Part(-134, 220, -50, 296, 36, shell, shade);

        void Part(float left, float top, float right, float bottom, float corner, SKColor light, SKColor dark)
        {
            using var part = Backs.Box(left, top, right, bottom, corner);
            easel.Fill(part, light, dark, top, bottom);
            easel.Line(part, Ink, 5);
        }

        // The easel is shared, so the heavier outline would otherwise stay for whatever is drawn
        // next. This sets a fixed 2.3, not the value found on entry.
        easel.Outline = 2.3f;
    }

    void Globe()
    {
        const float Radius = 190;
        easel.Glow(0, 0, 1.6f * Radius, SKColors.White.Fade(0.7f));
        // A corner as large as half the side turns the box into a circle.
        using var ball = Backs.Box(-Radius, -Radius, Radius, Radius, Radius);
        easel.Fill(ball, new(0x3C, 0x9C, 0xFF), new(0x24, 0x2C, 0xA8), -Radius, Radius);
        easel.Within(ball, () =>
        {
            // Ovals of full height and part of the width look like meridians; their half widths
            // are 57 and 136.8.
            foreach (var share in new[] { 0.3f, 0.72f })
            {
                using var meridian = new SKPathBuilder();
                meridian.AddOval(new(-share * Radius, -Radius, share * Radius, Radius));
                using var line = meridian.Detach();
                easel.Line(line, SKColors.White.Fade(0.5f), 4);
            }
            // Each parallel sags by 26 in the middle: for -50 it runs from -64 to -38 and back.
            // The ends at 200 lie outside the ball and are cut off.
            foreach (var y in new[] { -125, -50, 30, 110 })
                easel.Line(FormattableString.Invariant($"-200,{y - 14} 0,{y + 12} 200,{y - 14}"), SKColors.White.Fade(0.5f), 4);
        });
        easel.Line(ball, SKColors.White, 7);
        // The jewels come after the route so that they cover its two ends.
        easel.Line("-100,-50 0,-150 110,-40", Gold, 9);
        easel.At(-100, -50, 0.34f, 14, () => Emblems.Jewel(easel, "star", Gold));
        easel.At(110, -40, 0.34f, 14, () => Emblems.Jewel(easel, "heart", new SKColor(0xFF, 0x6A, 0x9E)));
    }

    /// <summary>Fills everything with rays around a light.</summary>
    void Burst(float x, float y, SKColor light, SKColor dark)
    {
        // Fills all that the current clip allows, so a burst must come before anything that should
        // stay visible.
        easel.Canvas.DrawColor(dark);
        easel.Glow(x, y, 680, light);
        // Eighteen steps of 20 degrees close the circle. A ray opens by about 8.6 degrees, and its
        // length of 1200 passes the farthest corner from each centre used here.
        for (var i = 0; i < 18; i++)
            easel.At(x, y, 1, (i * 20) + 4, () => easel.Fill("0,0! 1200,-90! 1200,90!", SKColors.White.Fade(0.09f)));
    }

    void Sparks(int width, int seed)
    {
        // The fixed seed gives the same sparks on every run. Each has its own slice of the width,
        // about 73 of 1024, so they never all gather in one place.
        var random = new Random(seed);
        for (var i = 0; i < 14; i++)
            easel.At((i + random.NextSingle()) * width / 14, 20 + random.Next(110), 0.07f + (random.NextSingle() * 0.15f), 0, () => Emblems.Draw(easel, "spark", SKColors.White.Fade(0.9f)));
    }

    /// <summary>The game writes the screen's title over its lower edge.</summary>
    void ShadeForTitle() => Shade(SideWidth, 400, Ink.Fade(0.94f));

    void Shade(int width, float from, SKColor colour)
    {
        using var foot = Backs.Box(0, from, width, Height, 0);
        // The colour is full 150 below the start. From 400 that is 550; from 500 it would be 650,
        // past the lower edge at 640, so there the shade stops just short of full.
        easel.Fill(foot, colour.WithAlpha(0), colour, from, from + 150);
    }
}
