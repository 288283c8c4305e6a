using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>The colours of a talent's theme. Their hues are hers; their lightness is the same for everybody, so that texts can be read on all.</summary>
/// <param name="Panel">Dark, under light texts.</param>
/// <param name="Button">A little lighter, under light texts.</param>
/// <param name="Glow">Her colour at its strongest, for jewels and lights.</param>
/// <param name="Trim">Rims and ornaments, and the button that is the way on, under dark texts.</param>
sealed record Paints(SKColor Panel, SKColor Button, SKColor Glow, SKColor Trim)
{
    /// <summary>Below this a colour passes for grey.</summary>
    const float Coloured = 0.055f;

    static readonly SKColor Rust = new(0xB0, 0x4A, 0x1E);

    public SKColor Night => Panel.At(0.16f, 0.7f);

    public static Paints Of(Recipe talent)
    {
        SKColor[] hers = [talent.Outfit.Main, talent.Hair.Color, talent.Outfit.Accent, talent.Eyes.Color];
        var own = hers.FirstOrDefault(colour => colour.Chroma() > Coloured, talent.Outfit.Main);
        // Yellow has no dark that is not mud, so it deepens towards amber.
        var deep = own.Hue is > 32 and < 75 ? own.Mix(Rust, 0.45f) : own;
        return new(Tone(deep, 0.26f, 0.062f), Tone(deep, 0.44f, 0.115f), Tone(own, 0.72f, 0.15f), Tone(talent.Outfit.Accent, 0.83f, 0.11f));
    }

    /// <summary>Greys stay silver; everything else gets the strength that is asked for.</summary>
    static SKColor Tone(SKColor colour, float lightness, float chroma) =>
        colour.At(lightness, colour.Chroma() > Coloured ? chroma / colour.Chroma() : 1);
}
