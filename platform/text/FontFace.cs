using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>One weight of one family, with the widths of its glyphs measured once for all sizes.</summary>
internal sealed class FontFace
{
    const float MeasureSize = 1000f;

    readonly Dictionary<int, (ushort Glyph, float Advance)> glyphs = [];
    readonly Dictionary<float, SKFont> sizes = [];
    readonly SKFont measure;
    readonly bool embolden;

    public FontFace(SKTypeface typeface, bool embolden)
    {
        Typeface = typeface;
        this.embolden = embolden;
        measure = new SKFont(typeface, MeasureSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
    }

    public SKTypeface Typeface { get; }

    /// <summary>The glyph of a character and its width at size 1; glyph 0 when the face lacks it.</summary>
    public (ushort Glyph, float Advance) Find(int codepoint)
    {
        if (glyphs.TryGetValue(codepoint, out var found)) return found;
        var glyph = measure.GetGlyph(codepoint);
        Span<float> width = stackalloc float[1];
        measure.GetGlyphWidths([glyph], width, []);
        return glyphs[codepoint] = (glyph, width[0] / MeasureSize);
    }

    public SKFont At(float size)
    {
        if (sizes.TryGetValue(size, out var font)) return font;
        font = new SKFont(Typeface, size)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = true,
            LinearMetrics = true,
            Embolden = embolden,
        };
        return sizes[size] = font;
    }
}
