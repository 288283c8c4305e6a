/*
 * Paints the parts that card faces have in common, and picks the kind of face for a card. The
 * static Draw builds a face by card type and calls its own Draw, which can stack the helpers here
 * in layers: picture, panel, ribbon, frame, small print. Later layers cover the rough edges of
 * earlier ones, so their order matters. Positions are in units of a 630 by 880 card, and most
 * colours come from Paints, which a derived face may override.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>What every card's face shares: its size, its frame, its name ribbon and the small print.</summary>
abstract class CardFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card)
{
    public const int Width = 630;
    public const int Height = 880;

    protected const float Border = 15;
    /// <summary>
    /// Ends the framed area at 840, which leaves 40 units below it for the small print, against a
    /// border of 15 on the other sides.
    /// </summary>
    protected const float Bottom = Height - 40;

    protected static readonly SKColor Ink = new(0x2A, 0x2B, 0x40);

    /// <summary>
    /// Derived faces read what they were given through these properties; using their own
    /// constructor parameters in a method would store a second copy.
    /// </summary>
    protected Easel Easel => easel;

    protected SKCanvas Canvas => easel.Canvas;

    protected Letterer Letterer => letterer;

    protected Cast Cast => cast;

    protected PrintedCard Card => card;

    protected virtual Palette Paints => Palette.Of(card.Color);

    public abstract void Draw();

    /// <summary>Draws the right face for a card.</summary>
    public static void Draw(Easel easel, Letterer letterer, Cast cast, PrintedCard card)
    {
        // A type that is not named here is drawn as a member.
        CardFace face = card.Definition.CardType switch
        {
            Engine.Core.CardType.OshiVeskamem => new OshiFace(easel, letterer, cast, card),
            Engine.Core.CardType.Cheer => new CheerFace(easel, letterer, cast, card),
            Engine.Core.CardType.Support => new SupportFace(easel, letterer, cast, card),
            _ => new MemberFace(easel, letterer, cast, card),
        };
        face.Draw();
    }

    protected static SKPath Round(float left, float top, float right, float bottom, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(new SKRect(left, top, right, bottom), radius, radius);
        return path.Detach();
    }

    /// <summary>The edge of the card: her colour on plain cards, gold on strong ones, rainbow foil on precious ones.</summary>
    protected void Frame(bool golden)
    {
        // Even-odd filling leaves out the rounded area inside the full rectangle, so only the
        // border is painted and the picture stays visible.
        using var frame = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        frame.AddRect(new SKRect(0, 0, Width, Height));
        frame.AddRoundRect(new SKRect(Border, Border, Width - Border, Bottom), 22, 22);
        using var path = frame.Detach();
        using var shader = Metal(golden);
        easel.Fill(path, shader);
        using var inner = Round(Border, Border, Width - Border, Bottom, 22);
        easel.Line(inner, Paints.Deep.Fade(0.75f), 5);
        easel.Line(inner, SKColors.White.Fade(0.95f), 2.4f);
    }

    /// <summary>
    /// The finish is asked first, so a precious card gets rainbow foil even when golden is true.
    /// The caller has to dispose the shader.
    /// </summary>
    SKShader Metal(bool golden)
    {
        if (card.Finish == Finish.Precious)
            return Foil.Rainbow(Width * 0.6f, Height * 0.6f);
        if (golden || card.Finish == Finish.Bright)
            return Foil.Gold(Width * 0.8f, Height * 0.8f);

        // The stops at 0.5 and 0.52 nearly touch, which makes a sharp diagonal change from the
        // first colour to the second. A card of one colour takes it twice and shows just a step
        // from shade to full colour.
        var (a, b) = (Paints.Main, card.SecondColor == card.Color ? Paints.Main : Palette.Of(card.SecondColor).Main);
        return SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(Width, Height), [a.Light(1.1f), a, a.Shade(0.6f), b, b.Light(0.9f)], [0, 0.25f, 0.5f, 0.52f, 1], SKShaderTileMode.Clamp);
    }

    /// <summary>Number, rarity and artist along the lower edge.</summary>
    protected void SmallPrint(bool golden)
    {
        // Foil edges and light colours need dark print to stay readable; white is kept for plain,
        // darker borders.
        var dark = card.Finish != Finish.Plain || golden || Paints.Main.Lightness() > 0.74f;
        var colour = dark ? Paints.Deep.Mix(Ink, 0.5f) : SKColors.White;
        var definition = card.Definition;
        letterer.Draw(Canvas, definition.CardNumber ?? "", Border + 14, Height - 14, Weight.Heavy, 19, colour);
        var rarity = letterer.Draw(Canvas, definition.Rarity ?? "", Width - Border - 14, Height - 14, Weight.Black, 20, colour, SKTextAlign.Right);
        if (!string.IsNullOrEmpty(definition.Expansion))
        {
            // The space left for the expansion is 630 - 30 - 28 - 40 = 532, less the widths of
            // number and rarity. The rarity is drawn before this because Draw returns its width.
            var room = Width - (2 * Border) - 28 - rarity - letterer.Width(definition.CardNumber ?? "", Weight.Heavy, 19) - 40;
            letterer.Draw(Canvas, definition.Expansion, Width / 2f, Height - 14.5f, Weight.Strong, letterer.Fit(definition.Expansion, Weight.Strong, 14, room), colour.Fade(0.85f), SKTextAlign.Center);
        }
    }

    /// <summary>The name on a ribbon of the card's colour across the picture.</summary>
    protected void Ribbon(float middle, float height, SKColor colour, bool golden)
    {
        var (left, right) = (Border + 1f, Width - Border - 1f);
        var (top, bottom) = (middle - (height / 2), middle + (height / 2));
        using var band = new SKPathBuilder();
        band.AddRect(new SKRect(left, top, right, bottom));
        using var path = band.Detach();
        easel.Fill(path, colour.Light(0.25f), colour.Shade(0.5f), top, bottom);
        // Null makes Stripe fall back to plain white. The one gold shader serves both stripes and
        // lives until the method ends.
        using var edge = golden || card.Finish != Finish.Plain ? Foil.Gold(300, 60) : null;
        Stripe(top, edge);
        Stripe(bottom, edge);
        var (letters, outline) = colour.Lightness() > 0.8f ? (Paints.Deep, SKColors.White) : (SKColors.White, colour.Shade(1.6f).At(0.2f));
        letterer.Caption(Canvas, card.Title, Width / 2f, middle, Weight.Black, height * 0.68f, right - left - 44, letters, SKTextAlign.Center, outline, 3.2f);

        void Stripe(float y, SKShader? shader)
        {
            using var line = Round(left, y - 2, right, y + 2, 0);
            if (shader is null)
                easel.Fill(line, SKColors.White);
            else
                easel.Fill(line, shader);
        }
    }

    /// <summary>Frames a talent as a shot asks, in a picture that ends at <paramref name="bottom"/>.</summary>
    protected void Figure(Recipe recipe, Shot shot, float bottom, Rim rim)
    {
        // A flipped pose mirrors the sideways shift and the roll as well, so the shot keeps its
        // composition.
        var pose = Staging.PoseFor(card, recipe, shot);
        var side = pose.Flipped ? -1 : 1;
        // The closer the shot, the more of her hat or ears it may cut off.
        var above = 176 + (Staging.Headroom(recipe) * Math.Clamp((shot.Cut - 150) / 260, 0.2f, 0.75f));
        // Fits the figure between 34 units below the top and the cut. Headroom counts by a fifth
        // for cuts up to 202 and by three quarters from 345 on, as (345 - 150) / 260 = 0.75. The
        // limits win over the fit, so a very small or large picture no longer matches it exactly.
        var scale = Math.Clamp((bottom - 34) / (above + shot.Cut), 0.7f, 1.55f);
        // Placing the origin at Cut * scale above bottom makes the line Cut units below it meet
        // the picture's edge at any scale, before the roll.
        Figure((Width / 2f) + (shot.Aside * side), bottom - (shot.Cut * scale), scale, recipe, pose, rim, shot.Roll * side);
    }

    /// <summary>Two who share a card, heads together; they change places and gestures from card to card.</summary>
    protected void Pair(IReadOnlyList<Recipe> talents, float bottom, Rim rim)
    {
        var (gesture, cut, look) = card.InTurn(1, Duets);
        // A bottom of 550 and a cut of 260 give 550 / (260 + 290) = 1.
        var scale = Math.Clamp(bottom / (cut + 290), 0.66f, 1.05f);
        foreach (var side in new[] { 1, -1 })
        {
            // With Take 0 the second talent stands on the right and the first on the left; with
            // Take 1 they swap. The list must hold at least two, and further ones are not drawn.
            // The right one is painted first, so the left one overlaps her.
            var talent = Staging.Dressed(card, talents[(card.Take + (side > 0 ? 1 : 0)) % 2]);
            var pose = new Pose(-0.7f, -5, side > 0 ? look : Look.Smile, gesture, Flipped: side < 0);
            Figure((Width / 2f) + (side * 122 * scale), bottom - (cut * scale) - (side * 8), scale, talent, pose, rim, side * -4);
        }
    }

    static readonly (Gesture Gesture, float Cut, Look Look)[] Duets =
        [(Gesture.Hush, 260, Look.Wink), (Gesture.Hail, 380, Look.Laugh), (Gesture.None, 190, Look.Bliss), (Gesture.Paws, 290, Look.Grin), (Gesture.Treasure, 340, Look.Wink)];

    /// <summary>Draws a portrait so that it stands out from the scene: one soft light for the whole figure, and a rim around it.</summary>
    protected void Figure(float x, float y, float scale, Recipe recipe, Pose pose, Rim rim, float degrees = 0)
    {
        // Recorded once and used for both the shadow and the figure, which keeps the two in line.
        // The shadow is painted first so that she lies on top of it.
        using var figure = Easel.Sketch(Width, Height, sketch => sketch.At(x, y, scale, degrees, () => new PortraitPainter(sketch, recipe, pose).Draw()));
        if (rim == Rim.Cutout)
            Shadow.Cutout(Canvas, figure, Width, Height, Paints.Main.At(0.62f));
        else
            Shadow.Draw(Canvas, figure, Width, Height, rim == Rim.Glow ? SKColors.White.Fade(0.95f) : Paints.Main.At(0.3f).Fade(0.5f));

        // The layer holds the figure alone, so SrcATop tints only her pixels. Without it the wash
        // would colour the scene behind her too.
        Canvas.SaveLayer();
        Canvas.DrawPicture(figure);
        // The light falls straight down: rows of one colour keep the file small.
        using var light = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, 700), [new SKColor(0xFF, 0xF6, 0xDC, 0x30), new SKColor(0xFF, 0xFF, 0xFF, 0), Paints.Main.Mix(new SKColor(0xE8, 0x60, 0x90), 0.35f).At(0.52f, 0.9f).Fade(0.17f)], SKShaderTileMode.Clamp);
        using var wash = new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcATop };
        Canvas.DrawRect(0, 0, Width, Height, wash);
        Canvas.Restore();
    }

    /// <summary>Keeps the picture to the part of the card that stays visible above the words.</summary>
    protected void Above(float bottom, Action draw)
    {
        // The clip lasts only while draw runs; left in place, it would also cut off the panel and
        // small print painted later.
        Canvas.Save();
        Canvas.ClipRect(new SKRect(0, 0, Width, bottom));
        draw();
        Canvas.Restore();
    }

    /// <summary>
    /// Its corners are square and reach under the frame's rounded ones, so Frame has to be painted
    /// afterwards.
    /// </summary>
    protected void Panel(float top)
    {
        using var panel = new SKPathBuilder();
        panel.AddRect(new SKRect(Border, top, Width - Border, Bottom));
        using var path = panel.Detach();
        easel.Fill(path, SKColors.White, Paints.Pale, top, Bottom);
    }
}
