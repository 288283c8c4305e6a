using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>The signs of the game: cheer orbs, levels and kinds of skills.</summary>
static class Symbols
{
    static readonly Dictionary<string, (string En, string Ja, SKColor Color)> Kinds = new()
    {
        ["oshi_skill"] = ("Oshi Skill", "推しスキル", new(0xD9, 0x8A, 0x1E)),
        ["sp_oshi_skill"] = ("SP Oshi Skill", "SP推しスキル", new(0xC2, 0x2E, 0x86)),
        ["oshi_stage_skill"] = ("Stage Skill", "ステージスキル", new(0x2F, 0x8A, 0xA8)),
        ["bloom_effect"] = ("Bloom", "ブルーム", new(0xE0, 0x4F, 0x8E)),
        ["collab_effect"] = ("Collab", "コラボ", new(0x2E, 0x86, 0xD8)),
        ["gift"] = ("Gift", "ギフト", new(0x2C, 0x9B, 0x6B)),
    };

    public static IEnumerable<string> SkillKeys => Kinds.Keys;

    /// <summary>A cheer of one colour as a glass orb with its sign, so that colours can be told apart without seeing them.</summary>
    public static void Orb(Easel easel, float x, float y, float radius, Palette palette) => easel.At(x, y, radius / 100, 0, () =>
    {
        // White is the lightest of all orbs and has a dark sign; colourless is the darkest, and its sign is hollow.
        var (white, colourless) = (palette == Palette.Of(CardColor.White), palette == Palette.Of(CardColor.Colorless));
        var (top, bottom) = white ? (SKColors.White, new SKColor(0xE6, 0xEC, 0xFF))
            : colourless ? (new SKColor(0x5C, 0x5E, 0x68), new SKColor(0x26, 0x27, 0x2E))
            : (palette.Main.Light(0.8f), palette.Main.Shade(1.1f));
        easel.Dot(0, 0, 100, palette.Deep);
        easel.Dot(0, 0, 91, SKColors.White);
        using var ball = new SKPathBuilder();
        ball.AddCircle(0, 0, 82);
        using var path = ball.Detach();
        easel.Fill(path, top, bottom, -70, 84);
        var sign = Emblems.Outline(palette.Sign);
        if (white)
        {
            easel.At(0, 0, 0.72f, 0, () => CutStar(easel, sign));
        }
        else if (colourless)
        {
            easel.At(0, 0, 0.56f, 0, () => easel.Line(sign, SKColors.White, 22));
        }
        else
        {
            easel.At(0, 2, 0.56f, 0, () =>
            {
                easel.Line(sign, palette.Deep.Fade(0.55f), 16);
                easel.Fill(sign, SKColors.White);
            });
            easel.Fill("-58,-34! -34,-62 0,-72 34,-62 58,-34! 0,-48", SKColors.White.Fade(0.55f));
        }
    });

    /// <summary>Each of its four points has a lit and a shaded side.</summary>
    static void CutStar(Easel easel, SKPath star)
    {
        var shaded = new SKColor(0x56, 0x66, 0xA8);
        easel.Line(star, shaded, 7);
        easel.Fill(star, shaded);
        easel.Within(star, () =>
        {
            for (var degrees = 0; degrees < 360; degrees += 90)
                easel.At(0, 0, 1, degrees, () => easel.Fill("0,0! 0,-100! -100,-100!", new SKColor(0xB4, 0xC4, 0xF2)));
        });
    }

    public static string KeyOf(string? kind) => (kind ?? "").Trim().ToLowerInvariant().Replace(' ', '_');

    public static SKColor ColorOf(string key) => Kinds.TryGetValue(key, out var kind) ? kind.Color : new SKColor(0x55, 0x5B, 0x70);

    public static string Caption(string key, bool japanese = false) => !Kinds.TryGetValue(key, out var kind) ? key : japanese ? kind.Ja : kind.En;

    /// <summary>A skill's kind as a small pill; returns its width.</summary>
    public static float Pill(Easel easel, Letterer letterer, string caption, float x, float middle, float height, SKColor colour)
    {
        var size = height * 0.62f;
        var width = letterer.Width(caption, Weight.Heavy, size) + (height * 0.86f);
        using var shape = new SKPathBuilder();
        shape.AddRoundRect(new SKRect(x, middle - (height / 2), x + width, middle + (height / 2)), height / 2, height / 2);
        using var path = shape.Detach();
        easel.Fill(path, colour.Light(0.35f), colour.Shade(0.25f), middle - (height / 2), middle + (height / 2));
        letterer.Draw(easel.Canvas, caption, x + (width / 2), middle + (size * 0.36f), Weight.Heavy, size, SKColors.White, SKTextAlign.Center);
        return width;
    }
}
