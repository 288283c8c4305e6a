/*
 * Composes a shop picture of 960 by 600 with a wrapper or box on the left and up to three cards
 * fanned out behind it on the right. The constructor picks the cards and the talent for the front,
 * and the colours and emblem follow from her, with fixed ones if there is none. Drawing then only
 * reads these fields. At least one card is needed, because the front takes its backdrop from the
 * first card of the fan.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Things;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>A product as a shop shows it: its wrapper or box, and a fan of its cards.</summary>
sealed class ProductPicture
{
    public const int Width = 960;
    public const int Height = 600;

    const float PackWidth = 340;
    const float PackHeight = 520;

    readonly Product product;
    readonly Cast cast;
    readonly PrintedCard[] fan;

    /// <summary>Who is on the wrapper; nobody on one of cheers.</summary>
    readonly Recipe? lead;

    public ProductPicture(Product product, Cast cast, IEnumerable<PrintedCard> cards)
    {
        (this.product, this.cast) = (product, cast);
        // True sorts before false in descending order, so oshi cards lead, then the higher
        // finishes. Equal cards keep the order they came in.
        fan = [.. cards.OrderByDescending(card => card.Definition.CardType == CardType.OshiVeskamem).ThenByDescending(card => card.Finish).Take(3)];
        // The talent comes from the first card in the fan whose name the cast knows, but she is
        // always dressed for the fan's first card.
        lead = fan.SelectMany(card => cast.On(card.Name)).FirstOrDefault() is { } talent ? Staging.Dressed(fan[0], talent) : null;
    }

    /// <summary>
    /// Lists what the picture is made from, in fan order, so a different choice or order of cards
    /// changes the list.
    /// </summary>
    public string[] Ingredients => [product.ToString(), .. fan.Select(card => card.Ingredients + Picture.Ingredients(cast, card))];

    SKColor Main => lead?.Outfit.Main.Mix(lead.Hair.Color, 0.4f) ?? new SKColor(0x5A, 0x58, 0xC8);

    SKColor Accent => lead?.Outfit.Accent ?? new SKColor(0xFF, 0xC8, 0x4A);

    string Emblem => lead?.Emblem ?? "star";

    /// <summary>
    /// The match respects case: "Start" anywhere in the title makes a box, and any other title gets
    /// a wrapper.
    /// </summary>
    bool IsBox => product.Title.Contains("Start", StringComparison.Ordinal);

    public void Draw(Easel easel, Letterer letterer)
    {
        using var all = Backs.Box(0, 0, Width, Height, 0);
        easel.Fill(all, Main.At(0.36f, 1.1f), Main.At(0.2f, 1), 0, Height);
        for (var ray = 0; ray < 12; ray++)
            easel.At(260, 300, 1, ray * 30, () => easel.Fill("0,0! 900,-110! 900,110!", SKColors.White.Fade(0.045f)));
        easel.Glow(420, 300, 520, Accent.At(0.75f).Fade(0.4f));
        // Runs backwards so that the first and most important card ends up on top.
        for (var i = fan.Length - 1; i >= 0; i--)
        {
            var card = fan[i];
            // Centres the fan for any count: three cards get -1, 0 and 1, two get -0.5 and 0.5.
            // The square lowers both ends alike, so place 1 lands at (778, 318), turned by 11
            // degrees.
            var place = i - (fan.Length - 1) / 2f;
            easel.At(666 + (place * 112), 304 + (place * place * 14), 0.42f, place * 11, () => Card(easel, letterer, card));
        }

        easel.At(IsBox ? 232 : 216, Height / 2, 1, IsBox ? 0 : -4, () =>
        {
            // The block is placed by the middle of the pack, so that it tilts around it; this
            // moves the origin to the corner from which Pack measures.
            easel.Canvas.Translate(-PackWidth / 2, -PackHeight / 2);
            Pack(easel, letterer);
        });
    }

    void Card(Easel easel, Letterer letterer, PrintedCard card)
    {
        easel.Canvas.Translate(-CardFace.Width / 2f, -CardFace.Height / 2f);
        using var edge = Backs.Box(0, 0, CardFace.Width, CardFace.Height, 30);
        // The offset is in card units, so at a scale of 0.42 the shadow falls about 6 to the right
        // and 8 down.
        easel.At(14, 18, 1, 0, () => easel.Fill(edge, SKColors.Black.Fade(0.35f)));
        easel.Within(edge, () => CardFace.Draw(easel, letterer, cast, card));
    }

    void Pack(Easel easel, Letterer letterer)
    {
        var deep = Main.At(0.22f);
        using var front = Backs.Box(0, 0, PackWidth, PackHeight, IsBox ? 2 : 8);
        easel.At(10, 14, 1, 0, () => easel.Fill(front, SKColors.Black.Fade(0.35f)));
        // The side of the box lies left of the front, so it must be drawn before and outside the
        // block that keeps to the front.
        if (IsBox) easel.Shape("0,0! 0,520! -44,496! -44,18!", Main.At(0.42f));
        easel.Within(front, () =>
        {
            easel.At(0, 0, PackWidth / CardFace.Width, 0, () =>
                new Backdrop(easel, CardFace.Width, CardFace.Height, Main.Mix(Accent, 0.3f), Accent, Emblem, fan[0].Seed).Draw(Backdrop.Shows[fan[0].Pick(1, Backdrop.Shows.Length)]));
            if (lead is null) easel.At(PackWidth / 2, 230, 1.1f, 0, () => Emblems.Jewel(easel, Emblem, Accent));
            else easel.At(PackWidth / 2, 226, 0.86f, 0, () => new PortraitPainter(easel, lead, new Pose(0.4f, 3, Look.Grin)).Draw());
            // Covers the lower part of the portrait and gives the name and kind a plain ground.
            easel.Fill("0,392! 340,372! 340,520! 0,520!", deep);
            easel.Line("0,392! 340,372!", Accent.At(0.85f), 4);
            if (!IsBox) Seals(easel);
        });
        easel.Line(front, Accent.At(0.85f), 3);

        // Splits only at the first ": ", so "A: B: C" gives the name "B: C" and puts "A" before
        // the code. Without one, the whole title is the name and the code stands alone.
        var (kind, name) = product.Title.Split(": ", 2) is [var first, var rest] ? ($"{first} · {product.Code}", rest) : (product.Code, product.Title);
        // Stands lower on a wrapper, to stay clear of the seal that takes the top 24.
        Write("VESKA TCG", IsBox ? 32 : 50, 30, SKColors.White);
        Write(name, 428, 42, SKColors.White);
        Write(kind, 472, 21, Accent.At(0.86f, 0.9f));

        void Write(string text, float middle, float size, SKColor colour) =>
            letterer.Caption(easel.Canvas, text, PackWidth / 2, middle, Weight.Black, size, PackWidth - 30, colour, SKTextAlign.Center, deep, 6);
    }

    /// <summary>A wrapper is crimped shut above and below.</summary>
    static void Seals(Easel easel)
    {
        using var foil = Foil.Gold(PackWidth, 60);
        foreach (var top in new[] { 0, PackHeight - 24 })
        {
            using var seal = Backs.Box(0, top, PackWidth, top + 24, 0);
            easel.Fill(seal, foil);
            // Ridges stand every 10 from 5 to 335, which keeps them 5 away from both sides.
            for (var x = 5; x < PackWidth; x += 10)
                easel.Line(FormattableString.Invariant($"{x},{top}! {x},{top + 24}!"), SKColors.Black.Fade(0.2f), 2);
        }
    }
}
