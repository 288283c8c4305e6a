using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>Real cards as things in a larger picture.</summary>
sealed class CardProps(Easel easel, Letterer letterer, Cast cast, IReadOnlyDictionary<string, PrintedCard> cards)
{
    /// <summary>Where on an oshi card her skills begin.</summary>
    public float SkillsTop(string number) => new OshiFace(easel, letterer, cast, cards[number]).SkillsTop;

    /// <summary>A card by its middle and height; without a number it lies face down.</summary>
    public void Card(string number, float x, float y, float height, float degrees = 0)
    {
        var scale = height / CardFace.Height;
        easel.At(x, y, scale, degrees, () =>
        {
            easel.Canvas.Translate(-CardFace.Width / 2f, -CardFace.Height / 2f);
            using var shadow = Backs.Box(8, 22, CardFace.Width + 12, CardFace.Height + 24, 40);
            easel.Fill(shadow, new SKColor(0x08, 0x0C, 0x28, 0x70));
            using var shape = Backs.Box(0, 0, CardFace.Width, CardFace.Height, 34);
            easel.Within(shape, () =>
            {
                if (number == "cheer back")
                    Backs.Cheer(easel, letterer);
                else if (cards.TryGetValue(number, out var card))
                    CardFace.Draw(easel, letterer, cast, card);
                else
                    Backs.Deck(easel, letterer);
            });
        });
    }
}
