/*
 * Paints a support card whose palette is mixed from one colour, chosen by its subtype. Draw sets
 * the text first, since its height decides how high the panel rises, and the picture gets the
 * space above. Panel, words, ribbon, frame and tab follow in that order, so that later ones lie
 * over earlier ones.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Things;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>A support: its thing or its person in a round window, and what it does.</summary>
sealed class SupportFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card) : CardFace(easel, letterer, cast, card)
{
    const float MostPanel = 320;

    static readonly Dictionary<SupportSubtype, SKColor> Kinds = new()
    {
        [SupportSubtype.Item] = new(0x2F, 0x8F, 0xC4),
        [SupportSubtype.Event] = new(0xE0, 0x6A, 0x3C),
        [SupportSubtype.Staff] = new(0x5F, 0x6C, 0x9C),
        [SupportSubtype.Tool] = new(0x9A, 0x62, 0x3C),
        [SupportSubtype.Mascot] = new(0xE0, 0x5F, 0x96),
        [SupportSubtype.Fan] = new(0x7A, 0x5F, 0xD0),
    };

    /// <summary>
    /// A subtype without an entry gets this grey, and the plain caption in Tab; a new subtype needs
    /// a line in both places.
    /// </summary>
    SKColor Kind => Kinds.GetValueOrDefault(Card.Definition.SupportSubtype, new SKColor(0x6A, 0x70, 0x86));

    protected override Palette Paints => new(Kind, Kind.At(0.36f), Kind.At(0.97f, 0.12f), Kind.At(0.9f, 0.6f), "diamond");

    public override void Draw()
    {
        var text = Text();
        var tags = Card.Definition.Tags.Count > 0 ? 30 : 0;
        // A text of 60 without tags needs 94 and gets the least, 130. A text of 320 with tags
        // takes 384, since MostPanel limits the words and not the panel.
        var panelTop = Bottom - Math.Max(text.Height + 34 + tags, 130);
        Above(panelTop, () => new Picture(Easel, Cast, Card, Kind).Draw(
            Width, panelTop - 40, (x, y, scale, recipe, pose) => Figure(x, y, scale, recipe, pose, Rim.Shadow)));
        Panel(panelTop);
        text.Draw(Canvas, Border + 26, panelTop + 17, Ink, Kind.At(0.4f));
        if (tags > 0)
            Letterer.Draw(Canvas, string.Join("  ", Card.Definition.Tags), Border + 26, Bottom - 13, Weight.Strong, 18, Kind.At(0.45f));
        Ribbon(panelTop - 30, 60, Kind.At(0.42f), Card.Definition.IsLimited);
        Frame(golden: false);
        SmallPrint(golden: false);
        Tab();
    }

    Paragraph Text()
    {
        // Needs no condition, because size 13 is returned even when its text is taller than
        // MostPanel. The panel then rises further, as Draw works from the real height.
        for (var size = 25f; ; size -= 0.5f)
        {
            var text = new Paragraph(Letterer, Card.Ability, Card.LongTags, Width - (2 * Border) - 52, size);
            if (text.Height <= MostPanel || size <= 13)
                return text;
        }
    }

    void Tab()
    {
        var caption = Card.Definition.SupportSubtype switch
        {
            SupportSubtype.Item => Card.Say("Item", "アイテム"),
            SupportSubtype.Event => Card.Say("Event", "イベント"),
            SupportSubtype.Staff => Card.Say("Staff", "スタッフ"),
            SupportSubtype.Tool => Card.Say("Tool", "ツール"),
            SupportSubtype.Mascot => Card.Say("Mascot", "マスコット"),
            SupportSubtype.Fan => Card.Say("Fan", "ファン"),
            _ => Card.Say("Support", "サポート"),
        };
        // The tab follows the caption's width, so it fits in either language: the words start at
        // Border + 9, and the tab ends 41 past them.
        var width = Letterer.Width(caption, Weight.Black, 36) + 42;
        using var tab = Round(-30, -30, Border + 8 + width, 68, 20);
        Easel.Fill(tab, Kind, Kind.Shade(1), 0, 68);
        Easel.Line(tab, SKColors.White, 3);
        Letterer.Draw(Canvas, caption, Border + 9, 48, Weight.Black, 36, SKColors.White);
        if (!Card.Definition.IsLimited)
            return;

        const string Limited = "LIMITED";
        // Leaves 17 on both sides of the word. The seal's right edge is fixed, so a wider word
        // would make it grow to the left.
        var wide = Letterer.Width(Limited, Weight.Black, 27) + 34;
        using var seal = Round(Width - Border - 12 - wide, 26, Width - Border - 12, 68, 21);
        using var gold = Foil.Gold(120, 40);
        Easel.Fill(seal, gold);
        Easel.Line(seal, SKColors.White, 2.6f);
        Letterer.Draw(Canvas, Limited, Width - Border - 12 - (wide / 2), 57, Weight.Black, 27, new SKColor(0x5A, 0x32, 0x0A), SKTextAlign.Center);
    }
}
