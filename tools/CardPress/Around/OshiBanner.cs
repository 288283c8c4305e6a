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

    /// <remarks>A slim ribbon along the middle: above it lies her face and below it her name, whichever way up the card is.</remarks>
    public static void Draw(Easel easel, Letterer letterer, IReadOnlyList<Recipe> talents, string emblem, string title = "SP OSHI SKILL")
    {
        var lead = talents.Count > 0 ? talents[0] : null;
        var (main, accent) = lead is null ? (new SKColor(0xC2, 0x2E, 0x86), new SKColor(0xFF, 0xC8, 0x4A)) : (lead.Outfit.Main.Mix(lead.Hair.Color, 0.35f), lead.Outfit.Accent);
        using var ribbon = Curve.Closed("60,92! 760,92! 802,144! 760,196! 60,196!");
        using var gold = Foil.Gold(420, 160);
        easel.Fill(ribbon, gold);
        using var field = Curve.Closed("60,100! 756,100! 791,144! 756,188! 60,188!");
        easel.Fill(field, main.At(0.42f, 1.05f), main.At(0.24f, 1), 100, 188);
        easel.Within(field, () =>
        {
            for (var i = 0; i < 12; i++)
                easel.Fill(FormattableString.Invariant($"{i * 76},300! {(i * 76) + 30},300! {(i * 76) + 110},60! {(i * 76) + 80},60!"), SKColors.White.Fade(0.07f));
        });
        letterer.Caption(easel.Canvas, title, 452, 144, Weight.Black, 70, 570, SKColors.White, SKTextAlign.Center, main.At(0.16f), 7);

        using var ring = Disc(72);
        easel.Fill(ring, gold);
        using var medal = Disc(64);
        easel.Fill(medal, accent.At(0.6f, 0.9f), main.At(0.3f, 1), 80, 208);
        easel.Within(medal, () =>
        {
            if (lead is null) easel.At(76, 144, 0.5f, 0, () => Emblems.Draw(easel, emblem, SKColors.White));
            else easel.At(76, 146, 0.4f, 0, () => new PortraitPainter(easel, lead, new Pose(0.5f, 4, Look.Grin)).Draw());
        });
    }

    static SKPath Disc(float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(76, Height / 2f, radius);
        return path.Detach();
    }
}
