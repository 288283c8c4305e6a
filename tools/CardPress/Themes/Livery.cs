using SkiaSharp;
using VeskaTcg.Tools.CardPress.Around;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>Draws panels, buttons and frames in one talent's paints, with her emblem, in units of the screen.</summary>
/// <param name="people">She, or the two who share her name.</param>
sealed partial class Livery(Easel easel, IReadOnlyList<Recipe> people, string emblem, Manner manner)
{
    /// <summary>How far a corner's ornament reaches along the edges at its full size.</summary>
    const float OrnamentReach = 96;

    readonly Paints paints = Paints.Of(people[0]);

    public static Manner MannerOf(Recipe talent) => talent.Temper switch
    {
        "gentle" or "shy" => Manner.Vines,
        "cool" or "fierce" => Manner.Blades,
        "proud" or "sleepy" => Manner.Regalia,
        "sly" => Manner.Plumes,
        _ => Manner.Pearls,
    };

    /// <param name="reach">How much of each edge stays unstretched beside a corner.</param>
    /// <param name="inside">What is painted on the panel, under its rim.</param>
    public void Panel(float width, float height, float reach, Action? inside = null)
    {
        var size = Math.Clamp(reach / OrnamentReach, 0.78f, 1);
        using var body = Body(2, 2, width - 2, height - 2, 20 * size);
        easel.Fill(body, paints.Panel.Fade(0.98f), paints.Night.Fade(0.98f), 0, height);
        easel.Within(body, () =>
        {
            easel.Fill(body, paints.Button.Fade(0.55f), paints.Button.Fade(0), 0, reach);
            inside?.Invoke();
        });
        Rim(body, height, 2.6f);
        using var inner = Body(7, 7, width - 7, height - 7, (20 * size) - 4);
        easel.Line(inner, paints.Glow.Fade(0.4f), 1);
        Corners(0, 0, width, height, size);
    }

    /// <summary>Her emblem, large and faint, with a few small ones drifting away from it.</summary>
    public void Watermark(float x, float y, float size) => easel.At(x, y, size, 0, () =>
    {
        easel.Ring(0, 0, 122, paints.Glow.Fade(0.07f), 2);
        easel.Ring(0, 0, 130, paints.Glow.Fade(0.05f), 6);
        foreach (var (across, down, scale, turn) in new[] { (0f, 0f, 1f, -12f), (-168f, 62f, 0.2f, 14f), (-140f, -112f, 0.14f, -20f), (40f, -172f, 0.18f, 18f) })
            easel.At(across, down, scale, turn, () => Emblems.Draw(easel, emblem, paints.Glow.Fade(0.09f)));
    });

    /// <summary>Rows of her emblem, as on wallpaper.</summary>
    public void Pattern(float width, float height)
    {
        for (var row = 0; row * 56 < height + 28; row++)
        {
            for (var x = row % 2 * 44f; x < width + 22; x += 88)
                easel.At(x, row * 56, 0.15f, -14, () => Emblems.Draw(easel, emblem, paints.Glow.Fade(0.07f)));
        }
    }

    /// <summary>She herself, her face at this point; two stand shoulder to shoulder.</summary>
    public void Portrait(float x, float y, float size, Look look, float strength = 1)
    {
        using var veil = new SKPaint { Color = SKColors.Black.Fade(strength) };
        easel.Canvas.SaveLayer(veil);
        for (var i = people.Count - 1; i >= 0; i--)
        {
            var (talent, aside) = (people[i], i - ((people.Count - 1) / 2f));
            easel.At(x + (aside * 150 * size), y, people.Count > 1 ? size * 0.8f : size, 0, () => new PortraitPainter(easel, talent, new Pose(0.4f - aside, -3, look)).Draw());
        }

        easel.Canvas.Restore();
    }

    /// <summary>Her emblem on a seal.</summary>
    public void Seal(float x, float y, float radius) => easel.At(x, y, radius / 16, 0, () =>
    {
        using var disc = Body(-16, -16, 16, 16, manner is Manner.Blades or Manner.Regalia ? 9 : 16);
        easel.Fill(disc, paints.Button, paints.Night, -16, 16);
        easel.Line(disc, paints.Night, 3.6f);
        easel.Line(disc, paints.Trim, 1.8f);
        easel.At(0, 0, 0.115f, 0, () => easel.Fill(Emblems.Outline(emblem), SKColors.White, paints.Trim, -90, 40));
    });

    /// <summary>Only its ends carry an emblem, and that tone on tone: a long caption may lie over it.</summary>
    /// <param name="main">The way on: bright, for a dark caption.</param>
    public void Button(float width, float height, bool main)
    {
        var colour = main ? paints.Trim : paints.Button;
        using var body = Body(1.5f, 1.5f, width - 1.5f, height - 1.5f, height * manner switch { Manner.Regalia => 0.17f, Manner.Blades => 0.28f, _ => 0.37f });
        easel.Fill(body, colour.Light(main ? 0.9f : 0.3f), colour.Shade(main ? 0.5f : 0.9f), 0, height);
        easel.Within(body, () =>
        {
            var sign = main ? paints.Trim.At(0.62f).Fade(0.4f) : paints.Glow.Fade(0.3f);
            foreach (var (x, turn) in new[] { (0.36f * height, -14f), (width - (0.36f * height), 14f) })
                easel.At(x, height / 2, height / 400, turn, () => Emblems.Draw(easel, emblem, sign));
        });
        easel.Line(body, paints.Night, 3);
        easel.Line(body, main ? SKColors.White.Fade(0.9f) : paints.Trim.Fade(0.85f), 1.5f);
    }

    /// <summary>A line to write in.</summary>
    public void Field(float width, float height)
    {
        using var body = Body(1.5f, 1.5f, width - 1.5f, height - 1.5f, 11);
        easel.Fill(body, paints.Night.At(0.12f), paints.Night, 0, height);
        easel.Line(body, paints.Glow.Fade(0.75f), 1.6f);
    }

    /// <summary>A frame that lies around a card of this size and covers nothing that is printed on it.</summary>
    /// <param name="margin">The room on each side of the card.</param>
    public void CardFrame(float width, float height, float margin)
    {
        var band = MathF.Min(margin, 7);
        var (near, right, bottom) = (margin - (band / 2), width + margin + (band / 2), height + margin + (band / 2));
        using var rim = Backs.Box(near, near, right, bottom, 13);
        easel.Line(rim, paints.Button, band);
        using var outer = Backs.Box(near - (band / 2) + 1.5f, near - (band / 2) + 1.5f, right + (band / 2) - 1.5f, bottom + (band / 2) - 1.5f, 11 + (band / 2));
        Rim(outer, bottom, 2);
        using var inner = Backs.Box(margin, margin, width + margin, height + margin, 10);
        easel.Line(inner, paints.Trim, 1.6f);
        Corners(0, 0, width + (2 * margin), height + (2 * margin), margin > band ? 0.68f : 0.55f);
    }

    /// <summary>A round button of 96 with an arrow to the right.</summary>
    public void Arrow() => Knob(() => easel.Line("-7,-19! 12,0! -7,19!", paints.Trim.Light(), 8));

    public void Gear() => Knob(() => easel.At(0, 0, 0.29f, 0, () => Emblems.Draw(easel, "gear", paints.Trim.Light())));

    void Knob(Action sign) => easel.At(48, 48, 1, 0, () =>
    {
        using var disc = Body(-44, -44, 44, 44, manner switch { Manner.Regalia => 16, Manner.Blades => 25, _ => 44 });
        easel.Fill(disc, paints.Button.Light(0.3f), paints.Button.Shade(), -44, 44);
        Rim(disc, 44, 3.4f);
        sign();
    });

    void Rim(SKPath path, float bottom, float width)
    {
        easel.Line(path, paints.Night, width + 1.4f);
        using var sheen = SKShader.CreateLinearGradient(
            new SKPoint(0, path.Bounds.Top), new SKPoint(0, bottom), [paints.Trim.Light(), paints.Trim, paints.Glow, paints.Trim], SKShaderTileMode.Clamp);
        using var metal = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Shader = sheen };
        easel.Canvas.DrawPath(path, metal);
    }

    /// <summary>A box with the corners of this theme.</summary>
    SKPath Body(float left, float top, float right, float bottom, float corner)
    {
        var box = new SKRect(left, top, right, bottom);
        using var path = new SKPathBuilder();
        switch (manner)
        {
            case Manner.Blades or Manner.Regalia:
                (SKPoint Tip, SKPoint In, SKPoint Out)[] corners =
                [
                    (new(left, top), new(0, corner), new(corner, 0)), (new(right, top), new(-corner, 0), new(0, corner)),
                    (new(right, bottom), new(0, -corner), new(-corner, 0)), (new(left, bottom), new(corner, 0), new(0, -corner)),
                ];
                path.MoveTo(left, top + corner);
                foreach (var (tip, arriving, leaving) in corners)
                {
                    path.LineTo(tip + arriving);
                    if (manner == Manner.Regalia)
                        path.QuadTo(tip + arriving + leaving, tip + leaving);
                    else
                        path.LineTo(tip + leaving);
                }

                path.Close();
                break;
            case Manner.Plumes:
                using (var leaf = new SKRoundRect())
                {
                    leaf.SetRectRadii(box, [new(corner, corner), new(corner / 5, corner / 5), new(corner, corner), new(corner / 5, corner / 5)]);
                    path.AddRoundRect(leaf);
                }

                break;
            default:
                path.AddRoundRect(box, corner, corner);
                break;
        }

        return path.Detach();
    }
}
