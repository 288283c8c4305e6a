/*
 * Sets the rules text of a member card at one common type size. The constructor tries sizes from
 * large to small; Measure rebuilds the rows for each, and the search ends when Height is within
 * the given limit. A row keeps its height and a delegate with its broken lines, so Height can be
 * read to place the box before Draw paints the rows downwards and the foot below them.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>A member's skills, arts, tags and baton pass. The words shrink together until everything has its place.</summary>
sealed class RulesBox
{
    const float Largest = 22;
    const float Smallest = 12.5f;
    const float Footer = 34;

    readonly Easel easel;
    readonly Letterer letterer;
    readonly PrintedCard card;
    readonly Palette paints;
    readonly float width;
    readonly SKColor ink;
    readonly SKColor strong;
    readonly SKColor figure;
    readonly List<Row> rows = [];

    public RulesBox(Easel easel, Letterer letterer, PrintedCard card, Palette paints, float width, float most, bool onGlass)
    {
        (this.easel, this.letterer, this.card, this.paints, this.width) = (easel, letterer, card, paints, width);
        ink = onGlass ? SKColors.White : new SKColor(0x2A, 0x2B, 0x40);
        strong = onGlass ? new SKColor(0xFF, 0xE2, 0x96) : paints.Deep;
        figure = onGlass ? SKColors.White : paints.Deep.Mix(paints.Main, 0.3f);
        // Measure reads the card, the letterer and the width, so they must be set by now. Half
        // steps are exact in a float, so 12.5 itself is tried; if that is still too tall, its rows
        // stay and Height is more than most.
        for (var size = Largest; size >= Smallest; size -= 0.5f)
        {
            Measure(size);
            if (Height <= most)
                break;
        }
    }

    /// <summary>Where the words of the extra box begin, after its sign.</summary>
    float Beside => card.Japanese ? 108 : 80;

    public float Height => rows.Sum(row => row.Height) + Footer;

    public void Draw(float x, float y)
    {
        var first = true;
        foreach (var row in rows)
        {
            // The points go over as text with a comma between x and y, so a culture with decimal
            // commas would garble them.
            if (!first)
                easel.Line(FormattableString.Invariant($"{x},{y} {x + width},{y}"), paints.Main.Fade(0.35f), 1.6f);
            first = false;
            row.Draw(x, y);
            y += row.Height;
        }

        Foot(x, y + (Footer / 2) + 2);
    }

    void Measure(float size)
    {
        // Drops the rows of the size tried before, which would otherwise add to Height and be
        // drawn too.
        rows.Clear();
        foreach (var skill in card.Skills)
        {
            var text = new Paragraph(letterer, skill.Text ?? "", card.LongTags, width, size);
            var head = size * 1.75f;
            rows.Add(new(head + text.Height + 9, (x, y) => Skill(Symbols.KeyOf(skill.Kind), skill.Name ?? "", text, x, y, head)));
        }

        foreach (var art in card.Arts)
        {
            var text = new Paragraph(letterer, art.Text, card.LongTags, width, size);
            // The floor of 40 takes over below about 16.7: size 22 gives 52.8, while size 16 would
            // give only 38.4.
            var head = Math.Max(size * 2.4f, 40);
            rows.Add(new(head + text.Height + (text.Height > 0 ? 9 : 6), (x, y) => Art(art, text, x, y, head)));
        }

        if (card.Ability is { Length: > 0 } extra)
        {
            var text = new Paragraph(letterer, extra, card.LongTags, width - Beside, size * 0.94f);
            rows.Add(new(text.Height + 16, (x, y) => Extra(text, x, y)));
        }
    }

    void Skill(string key, string name, Paragraph text, float x, float y, float head)
    {
        var middle = y + (head / 2) + 3;
        var pill = Symbols.Pill(easel, letterer, Symbols.Caption(key, card.Japanese), x, middle, head * 0.74f, Symbols.ColorOf(key));
        var size = letterer.Fit(name, Weight.Heavy, head * 0.62f, width - pill - 12);
        letterer.Draw(easel.Canvas, name, x + pill + 12, middle + (size * 0.36f), Weight.Heavy, size, strong);
        text.Draw(easel.Canvas, x, y + head + 3, ink, strong);
    }

    void Art(PrintedArt art, Paragraph text, float x, float y, float head)
    {
        var middle = y + (head / 2) + 3;
        var radius = head * 0.33f;
        var left = x + radius;
        foreach (var symbol in art.Cost)
        {
            Symbols.Orb(easel, left, middle, radius, Palette.Of(symbol));
            // The middle of the next orb. A step of 1.86 radii is less than a whole orb, so
            // neighbours overlap slightly.
            left += radius * 1.86f;
        }

        // After the last orb, left is already 0.86 radii past its edge, so 2 more will do. Without
        // a cost the radius is taken back and the name starts at x.
        left += art.Cost.Length > 0 ? 2 : -radius;
        var right = x + width;
        if (art.Damage.Length > 0)
            right -= letterer.Number(easel.Canvas, art.Damage, right, middle + (head * 0.28f), head * 0.96f, figure, SKTextAlign.Right) + 8;
        if (art.Against is var (color, bonus))
        {
            right -= letterer.Draw(easel.Canvas, bonus, right, middle + 8, Weight.Black, 22, ink, SKTextAlign.Right) + 4;
            Symbols.Orb(easel, right - 12, middle, 12, Palette.Of(color));
            // The orb takes 24 of this, which leaves a gap of 6 before the name's room ends.
            right -= 30;
        }

        letterer.Caption(easel.Canvas, art.Name, left, middle, Weight.Heavy, head * 0.62f, right - left - 8, ink);
        text.Draw(easel.Canvas, x, y + head + 3, ink, strong);
    }

    void Extra(Paragraph text, float x, float y)
    {
        Symbols.Pill(easel, letterer, card.Say("Extra", "エクストラ"), x, y + 8 + (text.Height / 2), 24, new SKColor(0x3A, 0x3D, 0x58));
        text.Draw(easel.Canvas, x + Beside, y + 8, ink, strong);
    }

    /// <summary>Tags on the left, what a baton pass costs on the right.</summary>
    void Foot(float x, float middle)
    {
        var right = x + width;
        var baton = card.Definition.BatonPassCost;
        // Runs backwards because the orbs are set from the right edge inwards; they still read in
        // list order from left to right.
        for (var i = baton.Count - 1; i >= 0; i--)
        {
            Symbols.Orb(easel, right - 10, middle, 10.5f, Palette.Of(baton[i]));
            right -= 20;
        }

        right -= letterer.Draw(easel.Canvas, baton.Count == 0 ? card.Say("Baton Pass free", "バトンパス　コストなし") : card.Say("Baton Pass", "バトンパス"), right - 5, middle + 5.5f, Weight.Strong, 15.5f, ink, SKTextAlign.Right) + 24;
        var tags = string.Join("  ", card.Definition.Tags);
        // Comes last because the tags shrink from 18 into whatever room the baton pass has left.
        letterer.Draw(easel.Canvas, tags, x, middle + 6, Weight.Strong, letterer.Fit(tags, Weight.Strong, 18, right - x), strong);
    }

    readonly record struct Row(float Height, Action<float, float> Draw);
}
