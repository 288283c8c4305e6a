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
    const float MostPanel = 372;

    bool Golden => Card.Definition.IsBuzz;

    public override void Draw()
    {
        var rules = new RulesBox(Easel, Letterer, Card, Paints, Width - (2 * Border) - 40, MostPanel);
        var panelTop = Bottom - rules.Height - 12;
        var ribbon = panelTop - (RibbonHeight / 2);
        Picture(ribbon - (RibbonHeight / 2));
        Panel(panelTop);
        Ribbon(ribbon, RibbonHeight, Golden ? new SKColor(0x5A, 0x1E, 0x3A) : Paints.Deep.Mix(Paints.Main, 0.35f), Golden);
        rules.Draw(Border + 20, panelTop + 8);
        Frame(Golden);
        SmallPrint(Golden);
        Level();
        Hp();
    }

    void Picture(float bottom)
    {
        var talents = Cast.On(Card.Name);
        if (talents.Count == 0)
            talents = [Extras.Stranger(Card.Name)];
        var lead = Staging.Dressed(Card, talents[0]);
        var scene = Golden ? "rays" : Staging.SceneFor(Card);
        var backdrop = new Backdrop(Easel, Width, Height, Paints.Main.Mix(lead.Outfit.Main, 0.25f), lead.Outfit.Accent, lead.Emblem, Card.Seed);
        backdrop.Draw(scene);

        var scale = Math.Clamp(bottom / 435, 0.92f, 1.3f);
        if (talents.Count == 1)
        {
            // Three crops: half figure, portrait and close-up.
            var crop = Card.Pick(10, 3);
            scale *= crop switch { 0 => 0.94f, 1 => 1.04f, _ => 1.16f };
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
