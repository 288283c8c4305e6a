using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>What panels, buttons and frames of the interface are made of: night-blue glass with a bright rim.</summary>
static class Skin
{
    const string Theme = "UI/Themes/BuiltinMolsmund/";

    static readonly SKColor Night = new(0x10, 0x1B, 0x42);
    static readonly SKColor Deep = new(0x1B, 0x34, 0x78);
    static readonly SKColor Azure = new(0x3F, 0x9C, 0xF0);
    static readonly SKColor Ice = new(0xBF, 0xE8, 0xFF);

    public static IEnumerable<Sheet> All()
    {
        yield return Piece(Theme + "panel_detailed.png", 1280, 960, easel => Panel(easel, 1280, 960, jewels: true));
        yield return Piece(Theme + "card_outline.png", 512, 704, easel => Outline(easel, 512, 704));
        yield return Piece(Theme + "button_action.png", 320, 104, easel => Button(easel, 320, 104, Deep.Light(0.5f), Deep, golden: false));
        yield return Piece(Theme + "button_main.png", 440, 128, easel => Button(easel, 440, 128, Azure, Deep.Light(0.6f), golden: true));
        yield return Piece(Theme + "button_arrow.png", 96, 96, easel => Round(easel, () => easel.Shape("-14,-26! -14,26! 24,0!", SKColors.White, Night)));
        yield return Piece(Theme + "icon_settings.png", 96, 96, easel => Round(easel, () => easel.At(0, 0, 0.32f, 0, () => Emblems.Draw(easel, "gear", SKColors.White))));
        yield return Piece("ui/profile/btn_pill_cyan.png", 320, 104, easel => Button(easel, 320, 104, Azure.Light(0.6f), Azure.Shade(0.6f), golden: false));
        yield return Piece("ui/profile/btn_pill_dark.png", 320, 104, easel => Button(easel, 320, 104, Deep, Night, golden: false));
        yield return Piece("ui/profile/btn_back.png", 320, 104, easel => Button(easel, 320, 104, Deep.Light(0.3f), Night, golden: true));
        yield return Piece("ui/profile/frame_widget.png", 512, 384, easel => Panel(easel, 512, 384, jewels: false));
        yield return Piece("ui/profile/frame_showcase_card.png", 512, 704, easel => Panel(easel, 512, 704, jewels: true));
        yield return Piece("ui/profile/frame_match_card.png", 472, 760, easel => Panel(easel, 472, 760, jewels: false));
        yield return Piece("ui/profile/frame_history_container.png", 1360, 490, easel => Panel(easel, 1360, 490, jewels: true));
        yield return Piece("ui/wipe_tile.png", 256, 256, WipeTile);
    }

    /// <summary>The frame around a player's name plate, in the paints of the talent whose fan she is.</summary>
    public static void NameFrame(Easel easel, Recipe talent)
    {
        const float Width = 1120;
        const float Height = 420;
        using var rim = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        rim.AddRoundRect(new SKRect(6, 6, Width - 6, Height - 6), 58, 58);
        rim.AddRoundRect(new SKRect(26, 30, Width - 26, Height - 30), 42, 42);
        using var frame = rim.Detach();
        var (main, accent) = (talent.Hair.Color, talent.Outfit.Accent);
        using var metal = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(Width, Height), [main.Light(1.4f), main, accent.Light(1), main.Shade(0.6f), main.Light(1)], SKShaderTileMode.Clamp);
        easel.Fill(frame, metal);
        easel.Line(frame, main.Ink(), 4);
        using var inner = Backs.Box(30, 34, Width - 30, Height - 34, 38);
        easel.Line(inner, SKColors.White.Fade(0.85f), 4);
        foreach (var (x, y, size, turn) in new[] { (56f, 58f, 0.42f, -14f), (Width - 60, Height - 60, 0.5f, 12f), (Width - 60, 52f, 0.26f, 8f), (52f, Height - 50, 0.26f, -8f) })
            easel.At(x, y, size, turn, () => Emblems.Jewel(easel, talent.Emblem, accent));
    }

    static Sheet Piece(string path, int width, int height, Action<Easel> draw) => new(path, width, height, PrintList.Key(path), (easel, _) => draw(easel));

    static void Panel(Easel easel, float width, float height, bool jewels)
    {
        using var glass = Backs.Box(8, 8, width - 8, height - 8, 30);
        easel.Fill(glass, Deep.Mix(Night, 0.35f).Fade(0.95f), Night.Fade(0.96f), 0, height);
        easel.Line(glass, Azure.Shade(0.4f), 6);
        easel.Line(glass, Ice.Fade(0.9f), 2.4f);
        using var inner = Backs.Box(19, 19, width - 19, height - 19, 21);
        easel.Line(inner, Azure.Fade(0.4f), 1.6f);
        if (!jewels)
            return;
        foreach (var (x, y) in new[] { (24f, 24f), (width - 24, 24f), (24f, height - 24), (width - 24, height - 24) })
            easel.At(x, y, 0.19f, 0, () => Emblems.Jewel(easel, "spark", Ice));
    }

    static void Outline(Easel easel, float width, float height)
    {
        using var rim = Backs.Box(12, 12, width - 12, height - 12, 34);
        easel.Line(rim, Night, 22);
        using var gold = Foil.Gold(width * 0.6f, height * 0.6f);
        using var metal = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 13, Shader = gold };
        easel.Canvas.DrawPath(rim, metal);
        foreach (var (x, y) in new[] { (24f, 24f), (width - 24, 24f), (24f, height - 24), (width - 24, height - 24) })
            easel.At(x, y, 0.2f, 0, () => Emblems.Jewel(easel, "diamond", Azure));
    }

    static void Button(Easel easel, float width, float height, SKColor top, SKColor bottom, bool golden)
    {
        using var pill = Backs.Box(6, 6, width - 6, height - 8, (height - 14) * 0.38f);
        easel.Fill(pill, top, bottom, 0, height);
        using var shine = Backs.Box(15, 13, width - 15, height * 0.42f, (height - 14) * 0.3f);
        easel.Fill(shine, SKColors.White.Fade(0.26f), SKColors.White.Fade(0.03f), 10, height * 0.44f);
        easel.Line(pill, Night, 7);
        if (!golden)
        {
            easel.Line(pill, Ice, 3);
            return;
        }

        using var gold = Foil.Gold(width * 0.5f, height);
        using var metal = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4.4f, Shader = gold };
        easel.Canvas.DrawPath(pill, metal);
    }

    static void Round(Easel easel, Action sign) => easel.At(48, 48, 1, 0, () =>
    {
        easel.Dot(0, 0, 45, Night);
        easel.Dot(0, 0, 42, Ice);
        using var disc = new SKPathBuilder();
        disc.AddCircle(0, 0, 39);
        using var path = disc.Detach();
        easel.Fill(path, Azure, Deep, -39, 39);
        sign();
    });

    /// <summary>White, because the wipe gives it its colour; its corners are round enough to look soft and full enough to close the screen.</summary>
    static void WipeTile(Easel easel)
    {
        using var tile = Backs.Box(2, 2, 254, 254, 72);
        easel.Fill(tile, SKColors.White);
    }
}
