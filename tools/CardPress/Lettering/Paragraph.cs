using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Lettering;

/// <summary>Rules text broken into lines, with names, tags and bonuses set strong.</summary>
sealed class Paragraph
{
    const char Bound = '\u00A0';

    readonly List<List<Word>> lines = [];
    readonly Letterer letterer;
    readonly float size;

    /// <summary>From line to line. Kanji fill their squares, and need more air between them than Latin letters.</summary>
    readonly float leading;

    public Paragraph(Letterer letterer, string text, IEnumerable<string> longTags, float width, float size)
    {
        this.letterer = letterer;
        this.size = size;
        var japanese = JapaneseLines.Are(text);
        leading = size * (japanese ? 1.36f : 1.26f);
        var space = japanese ? 0 : letterer.Width("n", Weight.Text, size) * 0.46f;
        foreach (var line in text.Split('\n'))
        {
            var phrases = (japanese ? JapaneseLines.Phrases(line, longTags) : Words(line, longTags).Select(word => new[] { word }))
                .Select(parts => (Parts: parts, Width: parts.Sum(part => letterer.Width(part.Word, part.Weight, size)))).ToList();
            foreach (var (from, to) in Lines(phrases.ConvertAll(phrase => phrase.Width), space, width))
                lines.Add(Place(phrases[from..to].Select(phrase => phrase.Parts), space));
        }
    }

    /// <summary>Fills line after line. A last short word does not stand alone: one more comes down to it.</summary>
    static List<(int From, int To)> Lines(List<float> widths, float space, float room)
    {
        var filled = new List<(int From, int To)>();
        var (from, x) = (0, 0f);
        for (var i = 0; i < widths.Count; i++)
        {
            if (i > from && x + widths[i] > room)
            {
                filled.Add((from, i));
                (from, x) = (i, 0);
            }

            x += widths[i] + space;
        }

        if (widths.Count == 0)
            return filled;
        if (filled.Count > 0 && from == widths.Count - 1 && widths[from] < room / 4 && from - filled[^1].From > 1 && widths[from - 1] + widths[from] < room / 2)
            filled[^1] = (filled[^1].From, --from);
        filled.Add((from, widths.Count));
        return filled;
    }

    List<Word> Place(IEnumerable<(string Word, Weight Weight)[]> phrases, float space)
    {
        var line = new List<Word>();
        var x = 0f;
        foreach (var phrase in phrases)
        {
            foreach (var (word, weight) in phrase)
            {
                var wide = letterer.Width(word, weight, size);
                line.Add(new(word, weight, x, wide));
                x += wide;
            }

            x += space;
        }

        return line;
    }

    public float Height => lines.Count * leading;

    /// <summary>The widest word decides whether a size fits at all.</summary>
    public float Widest => lines.Count == 0 ? 0 : lines.Max(line => line[^1].X + line[^1].Width);

    public void Draw(SKCanvas canvas, float x, float top, SKColor colour, SKColor strong)
    {
        var y = top + (size * 0.98f);
        foreach (var line in lines)
        {
            foreach (var word in line)
                letterer.Draw(canvas, word.Text, x + word.X, y, word.Weight, size, word.Weight == Weight.Text ? colour : strong);
            y += leading;
        }
    }

    /// <summary>A tag counts as one word, however many it has: it is strong as a whole, and no line ends within it.</summary>
    public static IEnumerable<(string Word, Weight Weight)> Words(string line, IEnumerable<string> longTags)
    {
        line = longTags.Aggregate(line, (text, tag) => text.Replace(tag, tag.Replace(' ', Bound)));
        var named = false;
        foreach (var word in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            named |= word.Contains('〈');
            var strong = named || word.Contains('#') || word.Contains("Arts+") || word.Contains("HP+") || word.Contains("Life-");
            yield return (word.Replace(Bound, ' '), strong ? Weight.Strong : Weight.Text);
            if (word.Contains('〉'))
                named = false;
        }
    }

    readonly record struct Word(string Text, Weight Weight, float X, float Width);
}
