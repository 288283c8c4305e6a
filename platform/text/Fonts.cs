using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Finds fonts by name: those that the game ships first, then those of the system.</summary>
public static class Fonts
{
    // Families with Latin and Japanese letters of one design, then families that have the symbols.
    static readonly string[] Preferred =
    [
        "M PLUS 2", "M PLUS 1", "M PLUS 1p", "Noto Sans CJK JP", "Noto Sans JP",
        "Yu Gothic UI", "Meiryo", "Hiragino Sans", "Hiragino Kaku Gothic ProN",
        "IPAGothic", "Droid Sans Fallback", "DejaVu Sans", "Segoe UI Symbol", "Apple Symbols", "Arial Unicode MS",
    ];

    static readonly Lock Gate = new();
    static readonly Dictionary<string, Font> Named = new(StringComparer.OrdinalIgnoreCase);
    static readonly List<SKTypeface> Shipped = [];
    static Font? standard;

    public static Font Default
    {
        get { lock (Gate) return standard ??= Build("", Preferred); }
    }

    /// <summary>Makes every font file of a folder known; the first one becomes the interface's own.</summary>
    public static void AddFolder(string folder)
    {
        if (!Directory.Exists(folder)) return;
        lock (Gate)
        {
            foreach (var file in Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal))
                if (Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc"
                    && SKTypeface.FromFile(file) is { } typeface)
                    Shipped.Add(typeface);
            Named.Clear();
            standard = null;
        }
    }

    /// <summary>The first of these families that exists here; the others' characters are found too.</summary>
    public static Font Find(params string[] families)
    {
        var key = string.Join('|', families);
        lock (Gate)
        {
            if (Named.TryGetValue(key, out var font)) return font;
            return Named[key] = Build(families.FirstOrDefault() ?? "", [.. families, .. Preferred]);
        }
    }

    /// <summary>The font in a font file; none when there is no font in it.</summary>
    public static Font? Read(Stream file) =>
        SKTypeface.FromStream(file) is { } typeface ? new Font(typeface.FamilyName, [(typeface, typeface)]) : null;

    /// <summary>Any typeface at all that has the character, or none.</summary>
    internal static SKTypeface? StandIn(int codepoint)
    {
        lock (Gate)
        {
            if (SKFontManager.Default.MatchCharacter(codepoint) is { } match) return match;
            foreach (var family in Families())
            {
                using var font = SKFontManager.Default.MatchFamily(family).ToFont();
                if (font.ContainsGlyph(codepoint)) return font.Typeface;
            }
            return null;
        }
    }

    static Font Build(string name, IEnumerable<string> families)
    {
        var typefaces = new List<(SKTypeface, SKTypeface)>();
        var known = new HashSet<string>(Families(), StringComparer.OrdinalIgnoreCase);
        var asked = families.Distinct(StringComparer.OrdinalIgnoreCase).ToList();
        if (name.Length == 0) asked.InsertRange(0, Shipped.Select(typeface => typeface.FamilyName).Distinct());
        foreach (var family in asked)
        {
            var own = Shipped.Where(typeface => typeface.FamilyName.Equals(family, StringComparison.OrdinalIgnoreCase)).ToList();
            if (own.Count > 0)
                typefaces.Add((own.MinBy(typeface => Math.Abs(typeface.FontWeight - 400))!,
                    own.MinBy(typeface => Math.Abs(typeface.FontWeight - 700))!));
            else if (known.Contains(family))
                typefaces.Add((SKFontManager.Default.MatchFamily(family, SKFontStyle.Normal),
                    SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold)));
        }
        if (typefaces.Count == 0) typefaces.Add((SKTypeface.Default, SKTypeface.Default));
        return new Font(name.Length > 0 ? name : typefaces[0].Item1.FamilyName, typefaces);
    }

    static string[] Families() => SKFontManager.Default.GetFontFamilies();
}
