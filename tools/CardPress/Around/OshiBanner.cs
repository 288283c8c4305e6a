using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The marker across an oshi card whose SP skill is still to come; it also slides over the screen when she uses it.</summary>
static class OshiBanner
{
    public const int Width = 804;
    public const int Height = 288;

    public static void Draw(Easel easel, Letterer letterer, IReadOnlyList<Recipe> talents, string name, string emblem)
    {
        var lead = talents.Count > 0 ? talents[0] : null;
        var (main, accent) = lead is null ? (new SKColor(0xC2, 0x2E, 0x86), new SKColor(0xFF, 0xC8, 0x4A)) : (lead.Outfit.Main.Mix(lead.Hair.Color, 0.35f), lead.Outfit.Accent);
        // Only the lower part is covered: on her card, her face stays free.
        using var ribbon = Curve.Closed("40,112! 800,96! 752,258! 4,274!");
        using var gold = Foil.Gold(420, 160);
        easel.Fill(ribbon, gold);
        using var field = Curve.Closed("49,121! 787,106! 744,249! 17,264!");
        easel.Fill(field, main.At(0.46f, 1.05f), main.At(0.30f, 1), 110, 260);
        easel.Within(field, () =>
        {
            for (var i = 0; i < 12; i++)
                easel.Fill(FormattableString.Invariant($"{i * 76},300! {(i * 76) + 30},300! {(i * 76) + 110},60! {(i * 76) + 80},60!"), SKColors.White.Fade(0.07f));
            easel.At(480, 184, 1.3f, -12, () => Emblems.Draw(easel, emblem, SKColors.White.Fade(0.13f)));
        });

        var left = 50f;
        if (lead is not null)
        {
            easel.Canvas.Save();
            easel.Canvas.ClipRect(new SKRect(0, 0, Width, 258));
            if (talents.Count > 1)
                easel.At(212, 188, 0.6f, 0, () => new PortraitPainter(easel, talents[1], new Pose(-0.5f, -4, Look.Wink)).Draw());
            easel.At(116, 190, 0.66f, 0, () => new PortraitPainter(easel, lead, new Pose(0.5f, 4, Look.Grin)).Draw());
            easel.Canvas.Restore();
            left = talents.Count > 1 ? 300 : 214;
        }

        var middle = (left + 735) / 2;
        letterer.Draw(easel.Canvas, "SP OSHI SKILL", middle, 160, Weight.Black, 37, accent.At(0.88f, 0.9f), SKTextAlign.Center, main.At(0.2f), 5);
        letterer.Caption(easel.Canvas, name, middle, 211, Weight.Black, 61, 735 - left - 20, SKColors.White, SKTextAlign.Center, main.At(0.2f), 7);
    }
}
