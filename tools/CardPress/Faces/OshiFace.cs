/*
 * Draws an oshi card from back to front. Draw measures the skills first, because their height
 * decides where the dark glass starts, and the picture, the glass and the title are placed from
 * that edge. Skills returns blocks that hold a height and a delegate to paint them later, so
 * measuring and drawing share the same broken lines. Frame, small print, crest and life come last
 * and lie over the rest.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>An oshi: her portrait over the whole card in a golden frame, her life, and her skills on dark glass.</summary>
sealed class OshiFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card) : CardFace(easel, letterer, cast, card)
{
    /// <summary>Kanji need larger type to be read as well.</summary>
    float MostGlass => Card.Japanese ? 345 : 300;

    static readonly SKColor Cream = new(0xFF, 0xF6, 0xDC);

    /// <summary>Where her skills begin.</summary>
    public float SkillsTop => Bottom - Skills().Height + 38;

    public override void Draw()
    {
        var (blocks, height) = Skills();
        // The height already counts 58 for the title, so the blocks start at glassTop + 58 and the
        // last one ends 14 above Bottom.
        var glassTop = Bottom - height - 14;
        Picture(glassTop);
        Glass(glassTop);
        var y = glassTop + 58;
        foreach (var block in blocks)
        {
            block.Draw(Border + 24, y);
            y += block.Height;
        }

        Frame(golden: true);
        SmallPrint(golden: true);
        Crest();
        Life();
    }

    void Picture(float glassTop)
    {
        // With no talent on the card, a stranger asked for by the card's name takes the lead. With
        // several, the first sets the backdrop's accent and the emblem, and Pair gets them all.
        var talents = Cast.On(Card.Name);
        var lead = talents.Count > 0 ? talents[0] : Extras.Stranger(Card.Name);
        new Backdrop(Easel, Width, Height, Paints.Main, lead.Outfit.Accent, lead.Emblem, Card.Seed).Draw(Staging.SceneFor(Card));
        Halo(lead.Emblem);
        if (talents.Count > 1)
            Pair(talents, glassTop + 10, Rim.Glow);
        else
            Figure(lead, Staging.ShotFor(Card), glassTop + 10, Rim.Glow);
    }

    /// <summary>Rings of light behind her head, set with her emblem.</summary>
    void Halo(string emblem)
    {
        const float X = Width / 2f;
        const float Y = 265;
        Easel.Ring(X, Y, 262, SKColors.White.Fade(0.35f), 2);
        Easel.Ring(X, Y, 244, SKColors.White.Fade(0.65f), 5);
        for (var i = 0; i < 10; i++)
        {
            // The half step puts one emblem straight above the middle: i = 7 gives 270 degrees, at
            // Y - 253 = 12. The radius of 253 runs midway between the rings at 244 and 262.
            var angle = (i + 0.5f) * MathF.Tau / 10;
            Easel.At(X + (253 * MathF.Cos(angle)), Y + (253 * MathF.Sin(angle)), 0.2f, 0, () => Emblems.Draw(Easel, emblem, SKColors.White.Fade(0.92f)));
        }
    }

    (List<Block> Blocks, float Height) Skills()
    {
        var blocks = new List<Block>();
        // Stops at the first size that fits. Skills of 150 and 130 make 338 with the title, too
        // much for 300 but not for 345. When even 13 is too large, its blocks stay and the glass
        // grows beyond MostGlass.
        for (var size = 22f; size >= 13; size -= 0.5f)
        {
            blocks.Clear();
            foreach (var skill in Card.Skills)
            {
                var text = new Paragraph(Letterer, Limited(skill), Card.LongTags, Width - (2 * Border) - 48, size);
                var head = size * 1.75f;
                // Runs after the loop has ended, so it must use head and text, which belong to
                // this pass, and not size, which the loop goes on changing.
                blocks.Add(new(head + text.Height + 10, (x, y) =>
                {
                    Head(skill, x, y + (head / 2), head);
                    text.Draw(Canvas, x, y + head, SKColors.White, new SKColor(0xFF, 0xE0, 0x90));
                }));
            }

            if (blocks.Sum(block => block.Height) + 58 <= MostGlass)
                break;
        }

        return (blocks, blocks.Sum(block => block.Height) + 58);
    }

    static string Limited(Engine.Core.CardSkillText skill) =>
        string.IsNullOrEmpty(skill.Limit) ? skill.Text ?? "" : $"[{skill.Limit}] {skill.Text}";

    void Head(Engine.Core.CardSkillText skill, float x, float middle, float head)
    {
        // Works inwards from the right: first the cost, then the word for it, both moving right by
        // their width and a gap. The name comes last because it alone shrinks, into the room that
        // is left beside the pill.
        var right = Width - Border - 24f;
        if (skill.Cost is { Length: > 0 } cost)
        {
            right -= Letterer.Number(Canvas, cost, right, middle + (head * 0.27f), head * 0.78f, Cream, SKTextAlign.Right) + 6;
            right -= Letterer.Draw(Canvas, Card.Say("Power", "パワー"), right, middle + (head * 0.24f), Weight.Strong, head * 0.42f, Cream.Fade(0.85f), SKTextAlign.Right) + 10;
        }

        var key = Symbols.KeyOf(skill.Kind);
        var pill = Symbols.Pill(Easel, Letterer, Symbols.Caption(key, Card.Japanese), x, middle, head * 0.72f, Symbols.ColorOf(key));
        var name = skill.Name ?? "";
        var size = Letterer.Fit(name, Weight.Heavy, head * 0.64f, right - x - pill - 14);
        Letterer.Draw(Canvas, name, x + pill + 12, middle + (size * 0.36f), Weight.Heavy, size, Cream);
    }

    /// <summary>The lower part darkens into glass, so that the picture runs on behind the words.</summary>
    void Glass(float top)
    {
        // Starts clear 70 above the glass so that no hard edge shows; Clamp holds the last colour
        // below Bottom.
        using var fade = SKShader.CreateLinearGradient(
            new SKPoint(0, top - 70), new SKPoint(0, Bottom), [Paints.Deep.WithAlpha(0), Paints.Deep.At(0.24f).Fade(0.88f), Paints.Deep.At(0.17f).Fade(0.96f)], [0, 0.3f, 1], SKShaderTileMode.Clamp);
        using var area = Round(0, top - 70, Width, Height, 0);
        Easel.Fill(area, fade);
        using var gold = Foil.Gold(260, 40);
        var size = Letterer.Fit(Card.Title, Weight.Black, 52, Width - (2 * Border) - 60);
        Letterer.Draw(Canvas, Card.Title, Width / 2f, top + 38, Weight.Black, size, SKColors.White, SKTextAlign.Center, Paints.Deep.At(0.16f), 5);
        using var rule = Round(Border + 24, top + 51, Width - Border - 24, top + 53.4f, 1);
        Easel.Fill(rule, gold);
    }

    void Crest()
    {
        // Starts 30 outside the card, more than the radius of 20, so only the lower right corner
        // shows as round.
        using var tab = Round(-30, -30, Border + 138, 68, 20);
        using var gold = Foil.Gold(170, 60);
        Easel.Fill(tab, gold);
        Easel.Line(tab, SKColors.White, 3);
        Letterer.Draw(Canvas, Card.Say("OSHI", "推し"), Border + 10, 48, Weight.Black, 38, new SKColor(0x5A, 0x32, 0x0A));
        Symbols.Orb(Easel, Width - Border - 32, 50, 29, Paints);
        if (Card.SecondColor != Card.Color)
            Symbols.Orb(Easel, Width - Border - 32, 108, 29, Palette.Of(Card.SecondColor));
    }

    void Life()
    {
        if (Card.Definition.Life is not { } life)
            return;
        var x = Width - Border - 112f;
        Easel.At(x, 54, 0.56f, 0, () => Emblems.Jewel(Easel, "heart", new SKColor(0xF0, 0x4F, 0x74)));
        Letterer.Number(Canvas, life.ToString(System.Globalization.CultureInfo.InvariantCulture), x, 69, 54, SKColors.White, SKTextAlign.Center, new SKColor(0x7A, 0x12, 0x36), 4);
        Letterer.Draw(Canvas, Card.Say("LIFE", "ライフ"), x - 60, 66, Weight.Black, 23, SKColors.White, SKTextAlign.Right, Paints.Deep, 4);
    }

    readonly record struct Block(float Height, Action<float, float> Draw);
}
