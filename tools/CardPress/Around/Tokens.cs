/*
 * Draws a damage counter in the middle of a square of Size units, in layers from the shadow up to
 * the gloss. The value picks the colour and is also the text, and the shadows, rim and letter
 * outline are derived from that colour.
 */
using System.Globalization;
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>Damage counters: thick acrylic with the number in it.</summary>
static class Tokens
{
    public const int Size = 256;

    public static void Damage(Easel easel, Letterer letterer, int value)
    {
        var colour = value switch { 100 => new SKColor(0xD8, 0x26, 0x42), 50 => new SKColor(0xF0, 0x7A, 0x22), _ => new SKColor(0xF4, 0xB9, 0x2E) };
        easel.At(128, 134, 1, 0, () =>
        {
            // The shadow sits 4 lower than the middle. With the middle at 134 and a radius of 118
            // it ends exactly at 256, the lower edge of the token.
            easel.Dot(0, 4, 118, colour.Ink().Fade(0.5f));
            // The dark sun is larger than the coloured one above it, 1.24 against 1.16, so a rim
            // of ink remains around it.
            easel.At(0, 0, 1.24f, 0, () => Emblems.Draw(easel, "sun", colour.Ink()));
            easel.At(0, -2, 1.16f, 0, () =>
            {
                var outline = Emblems.Outline("sun");
                easel.Fill(outline, colour.Light(1.2f), colour.Shade(0.7f), -90, 90);
            });
            easel.Dot(0, -2, 74, colour.Ink().Fade(0.35f));
            var text = value.ToString(CultureInfo.InvariantCulture);
            letterer.Draw(easel.Canvas, text, 0, 31, Weight.Black, letterer.Fit(text, Weight.Black, 104, 160), SKColors.White, SKTextAlign.Center, colour.Ink(), 8);
            easel.Fill("-66,-44 -40,-74 0,-86 40,-74 20,-66 -34,-58", SKColors.White.Fade(0.5f));
        });
    }
}
