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
        using var ribbon = Curve.Closed("70,44! 800,22! 734,244! 4,266!");
        using var gold = Foil.Gold(420, 160);
        easel.Fill(ribbon, gold);
        using var field = Curve.Closed("79,54! 785,33! 726,234! 19,255!");
        easel.Fill(field, main.At(0.44f, 1.05f), main.At(0.30f, 1), 40, 250);
        easel.Within(field, () =>
        {
            for (var i = 0; i < 12; i++)
                easel.Fill(FormattableString.Invariant($"{i * 76},300! {(i * 76) + 30},300! {(i * 76) + 110},0! {(i * 76) + 80},0!"), SKColors.White.Fade(0.07f));
            easel.At(470, 140, 1.9f, -12, () => Emblems.Draw(easel, emblem, SKColors.White.Fade(0.13f)));
        });

        var left = 60f;
        if (lead is not null)
        {
            easel.Canvas.Save();
            easel.Canvas.ClipRect(new SKRect(0, 0, Width, 252));
            if (talents.Count > 1)
                easel.At(240, 158, 0.72f, 0, () => new PortraitPainter(easel, talents[1], new Pose(-0.5f, -4, Look.Wink)).Draw());
            easel.At(150, 160, 0.8f, 0, () => new PortraitPainter(easel, lead, new Pose(0.5f, 4, Look.Grin)).Draw());
            easel.Canvas.Restore();
            left = talents.Count > 1 ? 345 : 268;
        }

        var middle = (left + 735) / 2;
        letterer.Draw(easel.Canvas, "SP OSHI SKILL", middle, 118, Weight.Black, 42, accent.At(0.88f, 0.9f), SKTextAlign.Center, main.At(0.2f), 5);
        var size = letterer.Fit(name, Weight.Black, 76, 735 - left - 24);
        letterer.Draw(easel.Canvas, name, middle, 160 + (size * 0.36f), Weight.Black, size, SKColors.White, SKTextAlign.Center, main.At(0.2f), 7);
    }
}
