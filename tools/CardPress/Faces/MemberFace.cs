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

    /// <summary>Precious printings and Buzz members show their picture behind the words, too.</summary>
    bool FullArt => Golden || Card.Finish == Finish.Precious;

    public override void Draw()
    {
        var rules = new RulesBox(Easel, Letterer, Card, Paints, RulesWidth, MostPanel, FullArt);
        var panelTop = Bottom - rules.Height - 12;
        var ribbon = panelTop - (RibbonHeight / 2);
        Above(FullArt ? Height : ribbon, () => Picture(ribbon - (RibbonHeight / 2)));
        if (FullArt)
            Glass(panelTop);
        else
            Panel(panelTop);
        Ribbon(ribbon, RibbonHeight, Golden ? new SKColor(0x5A, 0x1E, 0x3A) : Paints.Deep.Mix(Paints.Main, 0.35f), Golden);
        rules.Draw(Border + 20, panelTop + 8);
        Frame(Golden);
        SmallPrint(Golden);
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
            for (var column = 0; column < 5; column++)
                Easel.At((column * 158) + (row % 2 * 79), 30 + (row * 118), 0.46f, 0, () => Canvas.DrawPath(Emblems.Outline(emblem), glow));
        }
    }

    void Glass(float top)
    {
        using var area = Round(0, top, Width, Height, 0);
        Easel.Fill(area, Paints.Deep.At(0.3f, 1.1f).Fade(0.74f), Paints.Deep.At(0.2f).Fade(0.9f), top, Bottom);
    }

    void Picture(float bottom)
    {
        var talents = Cast.On(Card.Name);
        if (talents.Count == 0)
            talents = [Extras.Stranger(Card.Name)];
        var lead = Staging.Dressed(Card, talents[0]);
        var scene = Golden ? "rays" : Staging.SceneFor(Card);
        var backdrop = new Backdrop(Easel, Width, Height, SceneColor(lead), lead.Outfit.Accent, lead.Emblem, Card.Seed);
        backdrop.Draw(scene);
        if (Card.Finish == Finish.Precious)
            Shimmer(lead.Emblem);

        var scale = Math.Clamp(bottom / 435, 0.92f, 1.3f);
        if (talents.Count == 1)
        {
            // Three crops: half figure, portrait and close-up.
            var crop = Card.Pick(10, 3);
            scale *= crop switch { 0 => 0.94f, 1 => 1.04f, _ => 1.16f } * (435 / (435 + (Staging.Headroom(lead) * 0.8f)));
            var chest = crop switch { 0 => 236, 1 => 214, _ => 184 };
            var shift = (Card.Pick(11, 5) - 2) * 11;
            Figure((Width / 2f) + shift, bottom - (chest * scale), scale, lead, Staging.PoseFor(Card, lead), Paints.Main, Card.Finish != Finish.Plain);
        }
        else
        {
            var y = bottom - (222 * scale);
            Figure((Width / 2f) + 112, y - 8, scale * 0.84f, talents[1], new Pose(-0.6f, -5, Look.Wink), Paints.Main, false);
            Figure((Width / 2f) - 108, y + 6, scale * 0.88f, lead, new Pose(0.6f, 5, Look.Smile), Paints.Main, false);
        }

        backdrop.Near(scene, bottom);
    }

    /// <summary>White and colourless cards borrow the talent's own strongest paint, or their scenes would be grey.</summary>
    SKColor SceneColor(Recipe lead)
    {
        if (Card.Color is not (CardColor.White or CardColor.Colorless))
            return Paints.Main.Mix(lead.Outfit.Main, 0.25f);

        SKColor?[] own = [lead.Outfit.Main, lead.Hair.Streak, lead.Hair.Tips, lead.Hair.Color, lead.Outfit.Accent];
        return (own.FirstOrDefault(IsColourful) ?? Paints.Main).At(0.8f, 0.85f);

        static bool IsColourful(SKColor? paint)
        {
            if (paint is not { } colour)
                return false;
            colour.ToHsv(out _, out var saturation, out var value);
            return saturation > 24 && value > 45;
        }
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
        if (caption.Length == 0)
            return;

        const float Size = 37;
        var width = Letterer.Width(caption, Weight.Black, Size) + 42;
        using var tab = new SKPathBuilder();
        tab.AddRoundRect(new SKRect(-30, -30, Border + 8 + width, 68), 20, 20);
        using var path = tab.Detach();
        Easel.Fill(path, Paints.Main.Mix(Paints.Deep, 0.55f), Paints.Deep, 0, 68);
        Easel.Line(path, SKColors.White, 3);
        Letterer.Draw(Canvas, caption, Border + 9, 48, Weight.Black, Size, SKColors.White);
    }

    void Hp()
    {
        if (Card.Definition.Hp is not { } hp)
            return;
        var text = hp.ToString(System.Globalization.CultureInfo.InvariantCulture);
        var width = Letterer.Draw(Canvas, text, Width - Border - 62, 72, Weight.Black, 66, SKColors.White, SKTextAlign.Right, Paints.Deep, 6);
        Letterer.Draw(Canvas, "HP", Width - Border - 62 - width - 8, 71, Weight.Black, 27, SKColors.White, SKTextAlign.Right, Paints.Deep, 5);
        Symbols.Orb(Easel, Width - Border - 30, 48, 26, Paints);
        if (Card.SecondColor != Card.Color)
            Symbols.Orb(Easel, Width - Border - 30, 100, 26, Palette.Of(Card.SecondColor));
    }
}
