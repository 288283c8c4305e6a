/*
 * Draws a member card, laid out from the bottom up. RulesBox settles its height first, which fixes
 * the top of the panel, then the ribbon above it and last the room for the picture. Blooms, Golden
 * and the finish steer the look: how dark the band is, which rim the figure gets, and whether the
 * scene runs on behind the words.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>A member: her picture, level and HP above, her name across, her skills and arts below.</summary>
sealed class MemberFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card) : CardFace(easel, letterer, cast, card)
{
    const float RibbonHeight = 58;
    public const float MostPanel = 372;
    public const float RulesWidth = Width - (2 * Border) - 40;

    bool Golden => Card.Definition.IsBuzz;

    /// <summary>How often she has bloomed. The card darkens with it: a Debut is light, a 1st in full colour, a 2nd as dark as a stage.</summary>
    int Blooms => Card.Definition.BloomLevel switch { BloomLevel.Second => 2, BloomLevel.First => 1, _ => 0 };

    /// <summary>2nds, Buzz members and precious printings show their scene behind the words, too.</summary>
    bool FullArt => Blooms == 2 || Golden || Card.Finish == Finish.Precious;

    /// <summary>
    /// Golden is asked first, so a Buzz member has the same band at every level.
    /// </summary>
    SKColor Band => Golden ? new SKColor(0x5A, 0x1E, 0x3A) : Blooms switch { 0 => Paints.Main.At(0.95f, 0.3f), 1 => Paints.Deep.Mix(Paints.Main, 0.45f), _ => Night };

    /// <summary>Yellow has no dark that is not mud.</summary>
    SKColor Night => (Card.Color == CardColor.Yellow ? new SKColor(0x3A, 0x2A, 0x52) : Paints.Deep).At(0.22f, 0.8f);

    public override void Draw()
    {
        var rules = new RulesBox(Easel, Letterer, Card, Paints, RulesWidth, MostPanel, FullArt);
        var panelTop = Bottom - rules.Height - 12;
        var ribbon = panelTop - (RibbonHeight / 2);
        // Without full art the picture is clipped at the ribbon's middle, where the ribbon hides
        // the cut. Picture itself is given the ribbon's top edge, 29 units higher, as the line on
        // which the figure ends.
        Above(FullArt ? Height : ribbon, () => Picture(ribbon - (RibbonHeight / 2)));
        if (FullArt)
            Glass(panelTop);
        else
            Panel(panelTop);
        Ribbon(ribbon, RibbonHeight, Band, Golden || Blooms == 2);
        rules.Draw(Border + 20, panelTop + 8);
        Frame(Golden);
        SmallPrint(Golden);
        // Painted after the frame, because the tab covers the frame's upper left corner.
        Level();
        Hp();
    }

    /// <summary>Rainbow foil over the scene, cut into her emblem.</summary>
    void Shimmer(string emblem)
    {
        using var foil = Foil.Rainbow(Width * 0.5f, Height * 0.4f);
        using var veil = new SKPaint { Shader = foil, BlendMode = SKBlendMode.SoftLight };
        Canvas.DrawRect(0, 0, Width, Height, veil);
        using var glow = new SKPaint { Shader = foil, BlendMode = SKBlendMode.Screen, IsAntialias = true, Color = SKColors.White.Fade(0.5f) };
        for (var row = 0; row < 6; row++)
        {
            // Odd rows move by 79, half the step of 158, so the emblems are staggered like bricks.
            for (var column = 0; column < 5; column++)
                Easel.At((column * 158) + (row % 2 * 79), 30 + (row * 118), 0.46f, 0, () => Canvas.DrawPath(Emblems.Outline(emblem), glow));
        }
    }

    /// <summary>
    /// Stays slightly see-through, less so toward the bottom, so that the scene shows while the
    /// words remain readable.
    /// </summary>
    void Glass(float top)
    {
        using var area = Round(0, top, Width, Height, 0);
        Easel.Fill(area, Night.At(0.3f, 1.3f).Fade(0.86f), Night.Fade(0.96f), top, Bottom);
    }

    void Picture(float bottom)
    {
        var talents = Cast.On(Card.Name);
        // A name that the cast does not know gets a stranger, so talents[0] exists from here on.
        if (talents.Count == 0)
            talents = [Extras.Stranger(Card.Name)];
        var lead = Staging.Dressed(Card, talents[0]);
        var scene = Staging.SceneFor(Card);
        // Two talents are enough for choosing the inks, since Pair draws no more than two.
        var paint = Card.InTurn(8, Backdrop.InksBehind(talents.Take(2).Select(talent => talent.Hair.Color)));
        var backdrop = new Backdrop(Easel, Width, Height, paint, lead.Outfit.Accent, lead.Emblem, Card.Seed);
        backdrop.Draw(scene);
        if (Card.Finish == Finish.Precious)
            Shimmer(lead.Emblem);

        // The first test wins: a card without blooms gets the cutout even when its finish is
        // precious. Of the others, 2nds and better finishes glow, which leaves the shadow to a
        // plain 1st.
        var rim = Blooms == 0 ? Rim.Cutout : Blooms == 2 || Card.Finish != Finish.Plain ? Rim.Glow : Rim.Shadow;
        // This clip ends at the ribbon's middle. On full art the caller's clip reaches the card's
        // edge, so without this one the figure would show below the ribbon.
        Above(bottom + (RibbonHeight / 2), () =>
        {
            if (talents.Count == 1)
                Figure(lead, Staging.ShotFor(Card), bottom, rim);
            else
                Pair(talents, bottom, rim);
        });
        // Comes after the figure, so that the near things of the scene lie in front of her.
        backdrop.Near(scene, bottom);
    }

    void Level()
    {
        var caption = Card.Definition.BloomLevel switch
        {
            BloomLevel.Debut => "Debut",
            BloomLevel.First => "1st",
            BloomLevel.Second => "2nd",
            BloomLevel.Spot => "Spot",
            _ => "",
        };
        if (Card.Definition.IsBuzz)
            caption += " Buzz";
        // An unknown level without Buzz has no caption and therefore gets no tab.
        if (caption.Length == 0)
            return;

        const float Size = 39;
        const float Blossom = 35;
        var words = Letterer.Width(caption, Weight.Black, Size);
        // Buzz members show no blossoms, whatever their level; the word in the caption marks them
        // instead.
        var blossoms = Golden ? 0 : Blooms;
        var letters = Blooms switch { 0 => Paints.Deep, 1 when !Golden => SKColors.White, _ => new SKColor(0xFF, 0xDC, 0x7A) };
        // Starts outside the card at -30, so only the lower right corner looks round. Each blossom
        // adds 35 to the width, which makes 70 for a 2nd.
        using var tab = Round(-30, -30, Border + 34 + words + (blossoms * Blossom), 68, 20);
        Easel.Fill(tab, Band.Light(0.4f), Band.Shade(0.3f), 0, 68);
        Easel.Line(tab, Blooms == 0 ? Paints.Main : letters, 3.5f);
        Letterer.Draw(Canvas, caption, Border + 9, 49, Weight.Black, Size, letters);
        for (var i = 0; i < blossoms; i++)
        {
            Easel.At(Border + 34 + words + (i * Blossom), 35, 0.18f, 0, () =>
            {
                Emblems.Draw(Easel, "flower", letters);
                Easel.Dot(0, 0, 22, Band);
            });
        }
    }

    void Hp()
    {
        // Without HP the colour orbs are skipped as well, since they are drawn further down.
        if (Card.Definition.Hp is not { } hp)
            return;
        var text = hp.ToString(System.Globalization.CultureInfo.InvariantCulture);
        // Set from the right: the number ends 62 units inside the border to leave room for the
        // orbs, and its returned width tells where the label ends, 8 units before it.
        var width = Letterer.Number(Canvas, text, Width - Border - 62, 72, 66, SKColors.White, SKTextAlign.Right, Paints.Deep, 6);
        Letterer.Draw(Canvas, "HP", Width - Border - 62 - width - 8, 71, Weight.Black, 27, SKColors.White, SKTextAlign.Right, Paints.Deep, 5);
        Symbols.Orb(Easel, Width - Border - 30, 48, 26, Paints);
        // SecondColor falls back to Color, so a card of one colour gets a single orb.
        if (Card.SecondColor != Card.Color)
            Symbols.Orb(Easel, Width - Border - 30, 100, 26, Palette.Of(Card.SecondColor));
    }
}
