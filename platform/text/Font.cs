using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A typeface by name, with others standing in for the characters that it lacks.</summary>
public sealed class Font
{
    // The line box is the same for every font, so a screen keeps its layout when the language changes.
    internal const float Ascent = 0.93f;
    internal const float Descent = 0.24f;
    internal const float LineHeight = Ascent + Descent;

    readonly Lock gate = new();
    readonly List<(FontFace Regular, FontFace Bold)> chain = [];
    readonly Dictionary<(int Codepoint, bool Bold), (FontFace Face, ushort Glyph, float Advance)> found = [];

    internal Font(string name, IEnumerable<(SKTypeface Regular, SKTypeface Bold)> typefaces)
    {
        Name = name;
        foreach (var (regular, bold) in typefaces)
        {
            var face = new FontFace(regular, embolden: false);
            // A family without a bold weight of its own is thickened instead.
            chain.Add((face, bold.IsBold ? new FontFace(bold, embolden: false) : new FontFace(regular, embolden: true)));
        }
    }

    public string Name { get; }

    /// <summary>The font of the interface where no other is asked for.</summary>
    public static Font Default => Fonts.Default;

    public bool Has(int codepoint) => Find(codepoint, bold: false).Glyph != 0;

    internal (FontFace Face, ushort Glyph, float Advance) Find(int codepoint, bool bold)
    {
        lock (gate)
        {
            if (found.TryGetValue((codepoint, bold), out var known)) return known;
            foreach (var (regular, heavy) in chain)
            {
                var face = bold ? heavy : regular;
                var (glyph, advance) = face.Find(codepoint);
                if (glyph != 0) return found[(codepoint, bold)] = (face, glyph, advance);
            }
            if (Fonts.StandIn(codepoint) is { } typeface)
            {
                var face = new FontFace(typeface, bold);
                var (glyph, advance) = face.Find(codepoint);
                return found[(codepoint, bold)] = (face, glyph, advance);
            }
            var first = bold ? chain[0].Bold : chain[0].Regular;
            return found[(codepoint, bold)] = (first, 0, first.Find(codepoint).Advance);
        }
    }
}
