/*
 * Builds white button signs as sheets of 128 by 128, each handed over with a callback that paints
 * it. The helper moves the origin to the middle first, so a sign's coordinates run from -64 to 64.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The signs on the buttons that lead to an artist. They are our own, and nobody's logo.</summary>
static class LinkSigns
{
    const int Size = 128;

    public static IEnumerable<Sheet> All() =>
    [
        Sign("x-official", easel =>
        {
            using var bubble = Backs.Box(-58, -54, 58, 34, 26);
            easel.Fill(bubble, SKColors.White);
            // The tail starts at 30, inside the bubble that ends at 34, so no seam shows.
            easel.Fill("-34,30! -4,30! -38,60!", SKColors.White);
            foreach (var x in new[] { -28, 0, 28 }) easel.Dot(x, -10, 9, new SKColor(0x14, 0x17, 0x2E));
        }),
        Sign("xfolio-heart", easel => easel.At(0, 0, 0.58f, 0, () => Emblems.Draw(easel, "heart", SKColors.White))),
    ];

    static Sheet Sign(string name, Action<Easel> draw) =>
        new($"ui/social-logos/{name}.png", Size, Size, PrintList.Key(name), (easel, _) => easel.At(Size / 2, Size / 2, 1, 0, () => draw(easel)));
}
