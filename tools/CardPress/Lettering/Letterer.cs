using System.Security.Cryptography;
using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace VeskaTcg.Tools.CardPress.Lettering;

/// <summary>Sets type: kerned, in the game's own face, with other faces for the signs that it lacks. One per thread.</summary>
sealed class Letterer : IDisposable
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "fonts");

    /// <summary>The face of the cards in each weight, and then the game's fonts, for the signs that it lacks.</summary>
    static IEnumerable<string> Files(Weight weight) =>
    [
        Path.Combine(Folder, "print", $"Mplus1-{weight switch { Weight.Text => "Medium", Weight.Strong => "Bold", Weight.Heavy => "ExtraBold", _ => "Black" }}.otf"),
        Path.Combine(Folder, "Mplus2-Bold.otf"),
        .. Directory.EnumerateFiles(Folder, "*.ttf").OrderBy(file => !file.Contains("NotoSansJP")).ThenBy(file => file, StringComparer.Ordinal),
    ];

    /// <summary>What the letters look like: another text for every other set of fonts.</summary>
    public static string Type()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in Directory.GetFiles(Folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(file)));
            using var content = File.OpenRead(file);
            hash.AppendData(SHA256.HashData(content));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    static readonly int[] Opening = ['〈', '「', '『', '（', '［', '【'];
    static readonly int[] Closing = ['〉', '」', '』', '）', '］', '】'];

    const float Unit = 100;

    /// <summary>From the middle of capitals down to the line they stand on.</summary>
    const float MiddleToBase = 0.36f;

    readonly Dictionary<string, Face> faces = [];
    readonly Dictionary<(Rune Sign, Weight Weight), Face> facesBySign = [];
    readonly Dictionary<(string Text, Weight Weight), float> widths = [];
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Whether a sign is printed as itself and not as an empty box.</summary>
    public bool Has(Rune sign) => FaceFor(sign, Weight.Text).Has(sign);

    /// <summary>Unhinted letters grow evenly, so every text is measured once for all sizes.</summary>
    public float Width(string text, Weight weight, float size)
    {
        if (!widths.TryGetValue((text, weight), out var width))
            widths[(text, weight)] = width = Shape(text, weight, Unit, draw: false).Sum(run => run.Width) / Unit;
        return width * size;
    }

    /// <summary>The largest size, up to the wished one, at which a line fits a width.</summary>
    public float Fit(string text, Weight weight, float size, float width)
    {
        var actual = Width(text, weight, size);
        return actual <= width ? size : size * width / actual;
    }

    /// <summary>Draws one line; x is its left edge, middle or right edge as the alignment says. Returns its width.</summary>
    public float Draw(SKCanvas canvas, string text, float x, float y, Weight weight, float size, SKColor colour, SKTextAlign align = SKTextAlign.Left, SKColor outline = default, float outlineWidth = 0, SKShader? shader = null)
    {
        var runs = Shape(text, weight, size, draw: true);
        var width = runs.Sum(run => run.Width);
        var left = LeftEdge(x, width, align);
        if (outlineWidth > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = outlineWidth * 2;
            paint.Color = outline;
            DrawRuns(canvas, runs, left, y);
        }

        paint.Style = SKPaintStyle.Fill;
        paint.Color = colour;
        paint.Shader = shader;
        DrawRuns(canvas, runs, left, y);
        paint.Shader = null;
        foreach (var run in runs)
            run.Blob?.Dispose();
        return width;
    }

    /// <summary>A figure that is also read from across the table: 6 and 9 stand on a bar, as on dice. Returns its width.</summary>
    public float Number(SKCanvas canvas, string text, float x, float y, float size, SKColor colour, SKTextAlign align, SKColor outline = default, float outlineWidth = 0)
    {
        var left = LeftEdge(x, Width(text, Weight.Black, size), align);
        Bars(outline, outlineWidth);
        var width = Draw(canvas, text, x, y, Weight.Black, size, colour, align, outline, outlineWidth);
        Bars(colour, 0);
        return width;

        void Bars(SKColor ink, float spread)
        {
            paint.Color = ink;
            foreach (var (i, _) in text.Index().Where(digit => digit.Item is '6' or '9'))
            {
                var (from, to) = (Width(text[..i], Weight.Black, size), Width(text[..(i + 1)], Weight.Black, size));
                var bar = new SKRect(left + from + (size * 0.06f), y + (size * 0.075f), left + to - (size * 0.06f), y + (size * 0.225f));
                canvas.DrawRoundRect(SKRect.Inflate(bar, spread, spread), spread + 2, spread + 2, paint);
            }
        }
    }

    static float LeftEdge(float x, float width, SKTextAlign align) => align switch { SKTextAlign.Center => x - (width / 2), SKTextAlign.Right => x - width, _ => x };

    /// <summary>A name around a middle line, as large as its room allows: in one line while that stays readable, else in two.</summary>
    public void Caption(SKCanvas canvas, string text, float x, float middle, Weight weight, float size, float room, SKColor colour, SKTextAlign align = SKTextAlign.Left, SKColor outline = default, float outlineWidth = 0)
    {
        var whole = Fit(text, weight, size, room);
        var half = JapaneseLines.Are(text) ? JapaneseLines.Middle(text) : text.Length == 0 ? -1 : text.IndexOf(' ', text.Length / 2);
        if (whole >= size * 0.62f || half < 0)
        {
            Draw(canvas, text, x, middle + (whole * MiddleToBase), weight, whole, colour, align, outline, outlineWidth);
            return;
        }

        var (first, second) = (text[..half].TrimEnd(), text[half..].TrimStart());
        var small = Math.Min(Fit(first, weight, size * 0.68f, room), Fit(second, weight, size * 0.68f, room));
        Draw(canvas, first, x, middle - (small * 0.16f), weight, small, colour, align, outline, outlineWidth * 0.8f);
        Draw(canvas, second, x, middle + (small * 0.87f), weight, small, colour, align, outline, outlineWidth * 0.8f);
    }

    void DrawRuns(SKCanvas canvas, List<Run> runs, float x, float y)
    {
        foreach (var run in runs)
        {
            if (run.Blob is { } blob)
                canvas.DrawText(blob, x, y, paint);
            x += run.Width;
        }
    }

    List<Run> Shape(string text, Weight weight, float size, bool draw)
    {
        var runs = new List<Run>();
        var start = 0;
        Face? current = null;
        var at = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            var face = FaceFor(rune, weight);
            if (current is not null && face != current)
            {
                runs.Add(ShapeRun(text[start..at], current, size, draw));
                start = at;
            }

            current = face;
            at += rune.Utf16SequenceLength;
        }

        if (current is not null)
            runs.Add(ShapeRun(text[start..], current, size, draw));
        return runs;
    }

    Face FaceFor(Rune sign, Weight weight)
    {
        if (!facesBySign.TryGetValue((sign, weight), out var found))
            facesBySign[(sign, weight)] = found = FacesOf(weight).FirstOrDefault(face => face.Has(sign)) ?? FacesOf(weight).First();
        return found;
    }

    static Run ShapeRun(string text, Face face, float size, bool draw)
    {
        var (font, shaper) = face;
        font.Size = size;
        var shaped = shaper.Shape(text, font);
        var width = shaped.Width - Tighten(font, shaped, size * 0.46f);
        if (!draw || shaped.Codepoints.Length == 0)
            return new(null, width);

        using var builder = new SKTextBlobBuilder();
        var run = builder.AllocatePositionedRun(font, shaped.Codepoints.Length);
        run.SetGlyphs(Array.ConvertAll(shaped.Codepoints, glyph => (ushort)glyph));
        run.SetPositions(shaped.Points);
        return new(builder.Build(), width);
    }

    /// <summary>Brackets come on a full square, half of it empty; that half has to go.</summary>
    static float Tighten(SKFont font, SKShaper.Result shaped, float half)
    {
        var (opening, closing) = (Array.ConvertAll(Opening, font.GetGlyph), Array.ConvertAll(Closing, font.GetGlyph));
        var shift = 0f;
        for (var i = 0; i < shaped.Points.Length; i++)
        {
            var glyph = shaped.Codepoints[i];
            if (glyph != 0 && opening.Contains((ushort)glyph))
                shift += half;
            shaped.Points[i].X -= shift;
            if (glyph != 0 && closing.Contains((ushort)glyph))
                shift += half;
        }

        return shift;
    }

    /// <summary>The faces in the order in which they are asked for a sign; each is opened when its turn first comes.</summary>
    IEnumerable<Face> FacesOf(Weight weight)
    {
        foreach (var file in Files(weight))
        {
            if (!faces.TryGetValue(file, out var face))
                faces[file] = face = Face.Open(file);
            yield return face;
        }
    }

    public void Dispose()
    {
        paint.Dispose();
        foreach (var face in faces.Values)
        {
            face.Shaper.Dispose();
            face.Font.Dispose();
        }
    }

    readonly record struct Run(SKTextBlob? Blob, float Width);

    sealed record Face(SKFont Font, SKShaper Shaper)
    {
        public static Face Open(string file) => Of(SKTypeface.FromFile(file) ?? throw new FileNotFoundException($"The font {file} is missing."));

        public bool Has(Rune sign) => Font.ContainsGlyph(sign.Value);

        static Face Of(SKTypeface typeface) =>
            new(new SKFont(typeface) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias, LinearMetrics = true }, new SKShaper(typeface));
    }
}
