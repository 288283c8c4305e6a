/*
 * Draws the parts the interface is built from: panels, pills, round buttons, a card outline, a
 * progress frame and a wipe tile. One method lists them as sheets, each with its path, its size
 * and a callback that paints it; a few shared shapes serve many paths. The name frame is not in
 * that list, since it needs a talent for its colours and emblem, and is called on its own. The
 * shapes keep no state and measure from the upper left corner.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>What panels, buttons and frames of the interface are made of: ink-dark glass with a fine rim and a line of gold, and matte pills.</summary>
static class Skin
{
    const string Theme = "UI/Themes/BuiltinMolsmund/";

    static readonly SKColor Night = new(0x0B, 0x0D, 0x1B);
    static readonly SKColor Glass = new(0x14, 0x17, 0x2E);
    static readonly SKColor Slate = new(0x30, 0x34, 0x54);
    static readonly SKColor Azure = new(0x1F, 0x8C, 0xFF);
    static readonly SKColor Rim = new(0xB2, 0xBD, 0xF2);
    static readonly SKColor Gold = new(0xF5, 0xD1, 0x80);

    /// <summary>
    /// Most entries give their size twice, once for the sheet and once for the drawing. Change both
    /// together, or the shape is cut off or leaves a gap.
    /// </summary>
    public static IEnumerable<Sheet> All()
    {
        yield return Piece(Theme + "panel_detailed.png", 800, 600, easel => Panel(easel, 800, 600));
        yield return Piece(Theme + "card_outline.png", 512, 704, easel => Outline(easel, 512, 704));
        yield return Piece(Theme + "button_action.png", 320, 104, easel => Button(easel, 320, 104, Slate));
        yield return Piece(Theme + "button_main.png", 440, 128, easel => Button(easel, 440, 128, Azure));
        yield return Piece(Theme + "button_arrow.png", 96, 96, easel => Round(easel, () => easel.Line("-7,-19! 12,0! -7,19!", SKColors.White, 8)));
        yield return Piece(Theme + "icon_settings.png", 96, 96, easel => Round(easel, () => easel.At(0, 0, 0.32f, 0, () => Emblems.Draw(easel, "gear", SKColors.White))));
        yield return Piece("ui/profile/btn_pill_cyan.png", 320, 104, easel => Button(easel, 320, 104, Azure));
        yield return Piece("ui/profile/btn_pill_dark.png", 320, 104, easel => Button(easel, 320, 104, Slate));
        yield return Piece("ui/profile/btn_back.png", 320, 104, easel => Button(easel, 320, 104, Slate));
        yield return Piece("ui/profile/frame_widget.png", 512, 384, easel => Panel(easel, 512, 384));
        yield return Piece("ui/profile/frame_showcase_card.png", 512, 704, easel => Panel(easel, 512, 704));
        yield return Piece("ui/profile/frame_match_card.png", 472, 760, easel => Panel(easel, 472, 760));
        yield return Piece("ui/profile/frame_history_container.png", 1360, 490, easel => Panel(easel, 1360, 490));
        yield return Piece("Community/progress-frame.png", 960, 189, ProgressFrame);
        yield return Piece("ui/wipe_tile.png", 256, 256, WipeTile);
    }

    /// <summary>The frame around a player's name plate, in the paints of the talent whose fan she is.</summary>
    public static void NameFrame(Easel easel, Recipe talent)
    {
        const float Width = 1120;
        const float Height = 420;
        // With the even-odd rule the inner shape becomes a hole, so only the ring between the two
        // is filled. It is 20 wide at the sides and 24 above and below.
        using var rim = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        rim.AddRoundRect(new SKRect(6, 6, Width - 6, Height - 6), 58, 58);
        rim.AddRoundRect(new SKRect(26, 30, Width - 26, Height - 30), 42, 42);
        using var frame = rim.Detach();
        var (main, accent) = (talent.Hair.Color, talent.Outfit.Accent);
        using var metal = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(Width, Height), [main.Light(1.4f), main, accent.Light(1), main.Shade(0.6f), main.Light(1)], SKShaderTileMode.Clamp);
        easel.Fill(frame, metal);
        // Strokes both edges of the ring, the outer one and that of the hole.
        easel.Line(frame, main.Ink(), 4);
        // Lies 4 inside the hole, so this white line begins just where the dark one ends: the dark
        // covers 24 to 28 from the left, the white 28 to 32.
        using var inner = Backs.Box(30, 34, Width - 30, Height - 34, 38);
        easel.Line(inner, SKColors.White.Fade(0.85f), 4);
        // Comes last so that the jewels sit on top of the rim. The larger ones take two opposite
        // corners, upper left and lower right.
        foreach (var (x, y, size, turn) in new[] { (56f, 58f, 0.42f, -14f), (Width - 60, Height - 60, 0.5f, 12f), (Width - 60, 52f, 0.26f, 8f), (52f, Height - 50, 0.26f, -8f) })
            easel.At(x, y, size, turn, () => Emblems.Jewel(easel, talent.Emblem, accent));
    }

    /// <summary>
    /// The callback's second argument is dropped, as these pieces are painted with the easel alone.
    /// </summary>
    static Sheet Piece(string path, int width, int height, Action<Easel> draw) => new(path, width, height, PrintList.Key(path), (easel, _) => draw(easel));

    static void Panel(Easel easel, float width, float height)
    {
        using var glass = Backs.Box(0, 0, width, height, 22);
        easel.Fill(glass, Glass, Night, 0, height);
        // Inset by half the line's 2.2, so that the whole stroke stays inside the picture.
        using var rim = Backs.Box(1.1f, 1.1f, width - 1.1f, height - 1.1f, 21);
        easel.Line(rim, Rim.Fade(0.3f), 2.2f);
        using var crest = Backs.Box(0.1f * width, 0, 0.9f * width, 3, 0);
        // The gold is clear at both ends of the crest and strongest in the middle. On a panel 800
        // wide it runs from 80 to 720.
        using var light = SKShader.CreateLinearGradient(new SKPoint(0.1f * width, 0), new SKPoint(0.9f * width, 0), [Gold.Fade(0), Gold.Fade(0.85f), Gold.Fade(0)], SKShaderTileMode.Clamp);
        easel.Fill(crest, light);
    }

    /// <summary>The home's progress bar runs in the groove, towards the medal.</summary>
    static void ProgressFrame(Easel easel)
    {
        // The numbers below fit only this size of 960 by 189.
        Panel(easel, 960, 189);
        using var groove = Backs.Box(38, 65, 797, 95, 9);
        easel.Fill(groove, SKColors.Black.Fade(0.6f));
        easel.Line(groove, Rim.Fade(0.4f), 2);
        // Joins the groove's right end, at half its height, to the medal, whose left edge is at
        // 866 - 41 = 825.
        easel.Line("797,80! 824,80!", Gold.Fade(0.7f), 3);
        easel.Glow(866, 76, 70, Gold.Fade(0.3f));
        easel.Dot(866, 76, 41, Slate);
        easel.Ring(866, 76, 41, Gold, 4);
    }

    /// <summary>It is laid a little larger than its card, and is no wider than that margin: the card's last line stays whole.</summary>
    static void Outline(Easel easel, float width, float height)
    {
        using var rim = Backs.Box(5, 5, width - 5, height - 5, 27);
        // The dark line covers 0 to 10 from the edge. The gold on the same path covers 2 to 8,
        // which leaves 2 of dark on either side; the middle stays clear.
        easel.Line(rim, Night, 10);
        using var gold = Foil.Gold(width * 0.6f, height * 0.6f);
        using var metal = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, Shader = gold };
        easel.Canvas.DrawPath(rim, metal);
    }

    static void Button(Easel easel, float width, float height, SKColor colour)
    {
        // Corners of half the height give round ends, and a full circle when width and height are
        // equal, which Round relies on.
        using var pill = Backs.Box(0, 0, width, height, height / 2);
        easel.Fill(pill, colour, colour.Mix(new SKColor(0x00, 0x00, 0x30), 0.23f), 0, height);
        // Inset and corner both shrink by 1.3, half the line's width, so the rim runs parallel to
        // the pill's edge and is not cut off.
        using var rim = Backs.Box(1.3f, 1.3f, width - 1.3f, height - 1.3f, height / 2 - 1.3f);
        easel.Line(rim, Rim.Fade(0.28f), 2.6f);
    }

    static void Round(Easel easel, Action sign)
    {
        // Moved by 3, the 90 wide button has its middle at 48, the centre of a 96 picture. The
        // sign gets that point as its origin and so is drawn around zero.
        easel.At(3, 3, 1, 0, () => Button(easel, 90, 90, Slate));
        easel.At(48, 48, 1, 0, sign);
    }

    /// <summary>White, because the wipe gives it its colour; its corners are round enough to look soft and full enough to close the screen.</summary>
    static void WipeTile(Easel easel)
    {
        // Leaves 2 clear on each side of the 256 picture.
        using var tile = Backs.Box(2, 2, 254, 254, 72);
        easel.Fill(tile, SKColors.White);
    }
}
