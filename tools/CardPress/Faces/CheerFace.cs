/*
 * Draws a cheer card from the bottom up: the text is measured first, its height sets the top of
 * the panel, and the picture gets what is left above. Light, Penlights and Jewel paint that
 * picture from back to front, inside a clip that keeps them out of the panel. Ribbon, Frame and
 * SmallPrint follow and cover the seams.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>A cheer: the sign of its colour as a great jewel among penlights.</summary>
sealed class CheerFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card) : CardFace(easel, letterer, cast, card)
{
    /// <summary>
    /// The height shared by the rays, the glow and the jewel; they must move together to stay
    /// concentric.
    /// </summary>
    const float Middle = 352;

    public override void Draw()
    {
        var text = Text();
        var panelTop = Bottom - text.Height - 30;
        Above(panelTop, () =>
        {
            Light();
            Penlights(panelTop);
            Jewel();
        });
        Panel(panelTop);
        text.Draw(Canvas, Border + 26, panelTop + 14, Ink, Paints.Deep);
        // With a height of 64 and its middle 32 above the panel, the ribbon's lower edge meets the
        // panel's top.
        Ribbon(panelTop - 32, 64, Paints.Deep.Mix(Paints.Main, 0.4f), golden: true);
        Frame(golden: false);
        SmallPrint(golden: false);
    }

    Paragraph Text()
    {
        // Each ■ starts a new line with a bullet; Trim drops the empty line that this leaves when
        // the text begins with one.
        var words = Card.Ability.Replace("■", "\n• ").Trim();
        return new Paragraph(Letterer, words, Card.LongTags, Width - (2 * Border) - 52, 17.5f);
    }

    void Light()
    {
        using var night = Round(0, 0, Width, Height, 0);
        // A dark yellow is brown; the sun rises instead.
        var (top, bottom) = Card.Color == Engine.Core.CardColor.Yellow
            ? (new SKColor(0xE2, 0x6A, 0x1E), new SKColor(0xFF, 0xD0, 0x58))
            : (Paints.Deep.At(0.30f, 1.1f), Paints.Main.At(0.66f, 1.1f));
        Easel.Fill(night, top, bottom, 0, 640);
        // One ray every 15 degrees, each 0.42 * 15 = 6.3 degrees wide. A length of 800 carries
        // them past the farthest corner, about 615 units from the centre.
        for (var i = 0; i < 24; i++)
        {
            var (a, b) = (i * MathF.Tau / 24, (i + 0.42f) * MathF.Tau / 24);
            using var ray = new SKPathBuilder();
            ray.MoveTo(Width / 2f, Middle);
            ray.LineTo((Width / 2f) + (800 * MathF.Cos(a)), Middle + (800 * MathF.Sin(a)));
            ray.LineTo((Width / 2f) + (800 * MathF.Cos(b)), Middle + (800 * MathF.Sin(b)));
            ray.Close();
            using var path = ray.Detach();
            Easel.Fill(path, Paints.Glow.Fade(0.13f));
        }

        Easel.Glow(Width / 2f, Middle, 400, Paints.Glow.Fade(0.85f));
    }

    void Penlights(float bottom)
    {
        // Seeded by the card, so that a printing keeps its scatter from one run to the next.
        // Adding or reordering calls to NextSingle changes the picture.
        var random = new Random(Card.Seed);
        for (var row = 0; row < 2; row++)
        {
            for (var i = 0; i < 10; i++)
            {
                // The second row is shifted by 32, about half the step of 65, so its lights stand
                // in the gaps of the first.
                var x = 24 + (i * 65) + (row * 32);
                var y = bottom - 118 + (row * 40) + (random.NextSingle() * 16);
                Easel.At(x, y, 1, (random.NextSingle() - 0.5f) * 34, () =>
                {
                    Easel.Glow(0, -34, 58, Paints.Glow.Fade(0.5f));
                    using var stick = Round(-8, -76, 8, 10, 8);
                    Easel.Fill(stick, SKColors.White, Paints.Main.Light(1), -76, 10);
                    using var grip = Round(-9, 8, 9, 60, 5);
                    Easel.Fill(grip, Paints.Deep.At(0.26f));
                });
            }
        }
    }

    void Jewel()
    {
        Easel.Ring(Width / 2f, Middle, 232, SKColors.White.Fade(0.55f), 3);
        Easel.Ring(Width / 2f, Middle, 216, SKColors.White.Fade(0.8f), 7);
        for (var i = 0; i < 12; i++)
        {
            // The sparks fall on i = 0, 3, 6 and 9, which are the quarter turns; the smaller
            // diamonds fill in between.
            var angle = i * MathF.Tau / 12;
            Easel.At((Width / 2f) + (224 * MathF.Cos(angle)), Middle + (224 * MathF.Sin(angle)), i % 3 == 0 ? 0.24f : 0.11f, 0, () => Emblems.Draw(Easel, i % 3 == 0 ? "spark" : "diamond", SKColors.White));
        }

        Symbols.Orb(Easel, Width / 2f, Middle, 178, Paints);
    }
}
