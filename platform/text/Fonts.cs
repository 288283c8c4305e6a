using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Finds fonts by name. Those that the program ships come before the system's, so that text is the same everywhere.</summary>
public static class Fonts
{
    /// <summary>Latin and Japanese letters of one design, then the signs that it lacks; the other shipped families follow.</summary>
    static readonly string[] Preferred = ["M PLUS 2", "Noto Sans JP"];

    static readonly Lock Gate = new();
    static readonly Dictionary<string, Font> Named = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Where the shipped fonts lie.</summary>
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "content", "fonts");

    static readonly List<(SKTypeface Regular, SKTypeface Bold)> Shipped = ReadShipped();

    public static Font Default { get; } = Build([]);

    /// <summary>The first of these families that is shipped; the system's are asked for the characters that no shipped one has.</summary>
    public static Font Find(params string[] families)
    {
        var key = string.Join('|', families);
        lock (Gate)
            return Named.TryGetValue(key, out var font) ? font : Named[key] = Build(families);
    }

    /// <summary>The font in a font file, with the shipped ones for what it lacks; none when there is no font in it.</summary>
    public static Font? Read(Stream file) =>
        SKTypeface.FromStream(file) is { } typeface ? new Font(typeface.FamilyName, [(typeface, typeface), .. Shipped]) : null;

    /// <summary>Whether a character is drawn without any help of the system.</summary>
    public static bool Ship(int codepoint) => Shipped.Any(family =>
    {
        using var font = family.Regular.ToFont();
        return font.ContainsGlyph(codepoint);
    });

    /// <summary>Any typeface of the system that has the character, or none.</summary>
    internal static SKTypeface? StandIn(int codepoint)
    {
        lock (Gate)
        {
            if (SKFontManager.Default.MatchCharacter(codepoint) is { } match) return match;
            foreach (var family in SKFontManager.Default.GetFontFamilies())
            {
                using var font = SKFontManager.Default.MatchFamily(family).ToFont();
                if (font.ContainsGlyph(codepoint)) return font.Typeface;
            }
            return null;
        }
    }

    static Font Build(string[] families)
    {
        List<(SKTypeface Regular, SKTypeface Bold)> typefaces = [.. Shipped.OrderBy(family => Rank(family.Regular, families))];
        foreach (var family in families.Where(family => SKFontManager.Default.FontFamilies.Contains(family, StringComparer.OrdinalIgnoreCase)))
            typefaces.Add((SKFontManager.Default.MatchFamily(family, SKFontStyle.Normal), SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold)));
        if (typefaces.Count == 0) typefaces.Add((SKTypeface.Default, SKTypeface.Default));
        return new Font(families.FirstOrDefault() ?? typefaces[0].Regular.FamilyName, typefaces);
    }

    static List<(SKTypeface Regular, SKTypeface Bold)> ReadShipped()
    {
        if (!Directory.Exists(Folder))
        {
            Log.Error($"The fonts are missing from {Folder}");
            return [];
        }
        return
        [
            .. Directory.EnumerateFiles(Folder).Where(file => Path.GetExtension(file) is ".ttf" or ".otf").Order(StringComparer.Ordinal)
                .Select(Open).OfType<SKTypeface>()
                .GroupBy(typeface => typeface.FamilyName)
                .Select(family => (Regular: Nearest(family, SKFontStyleWeight.Normal), Bold: Nearest(family, SKFontStyleWeight.Bold)))
                .OrderBy(family => Rank(family.Regular, Preferred)),
        ];

        static SKTypeface? Open(string file)
        {
            var typeface = SKTypeface.FromStream(File.OpenRead(file));
            if (typeface is null) Log.Error($"The font {file} can't be read");
            return typeface;
        }

        static SKTypeface Nearest(IEnumerable<SKTypeface> family, SKFontStyleWeight weight) =>
            family.MinBy(typeface => Math.Abs(typeface.FontWeight - (int)weight))!;
    }

    /// <summary>Its family's place in a list of wishes; after all of them when it isn't there.</summary>
    static int Rank(SKTypeface typeface, string[] families) =>
        families.TakeWhile(family => !family.Equals(typeface.FamilyName, StringComparison.OrdinalIgnoreCase)).Count();
}
