/*
 * Draws single card parts onto small bitmaps in memory and judges them by their pixels, so the
 * tests need no reference pictures. One looks for ink under a number, the other compares the
 * average lightness of two cost orbs.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tests.Press;

/// <summary>What has to be read right from across the table.</summary>
public sealed class SignTests
{
    [Theory]
    [InlineData("60", true)]
    [InlineData("190", true)]
    [InlineData("80+", false)]
    public void Six_and_nine_stand_on_a_bar(string number, bool barred)
    {
        using var letterer = new Letterer();
        using var paper = new SKBitmap(240, 100);
        using var canvas = new SKCanvas(paper);
        canvas.Clear();
        letterer.Number(canvas, number, 120, 70, 66, SKColors.Black, SKTextAlign.Center);
        // The number is set at y 70, so row 79 lies nine pixels under it. Only ink with an alpha
        // above 200 counts, which leaves faint edges out.
        Assert.Equal(barred, Enumerable.Range(0, paper.Width).Any(x => paper.GetPixel(x, 79).Alpha > 200));
    }

    [Fact]
    public void A_white_cost_is_far_lighter_than_a_colourless_one()
    {
        Assert.True(Lightness(CardColor.White) - Lightness(CardColor.Colorless) > 0.2f);

        static float Lightness(CardColor color)
        {
            using var paper = new SKBitmap(16, 16);
            using var canvas = new SKCanvas(paper);
            using var easel = new Easel(canvas);
            // Both orbs lie on the same gray, so whatever an orb leaves uncovered adds the same to
            // both averages.
            canvas.Clear(SKColors.Gray);
            Symbols.Orb(easel, 8, 8, 10, Palette.Of(color));
            return paper.Pixels.Average(pixel => pixel.Lightness());
        }
    }
}
