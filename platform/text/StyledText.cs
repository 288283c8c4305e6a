using System.Globalization;
using System.Text;

namespace VeskaTcg.Platform;

/// <summary>
/// A text with its tags read: b, color, size and quad (room for an inline picture).
/// A tag that is unknown or lacks its partner is shown as it was typed, so nobody's name can break a line.
/// </summary>
internal sealed class StyledText
{
    public const int Picture = 0xFFFC;

    readonly record struct Tag(int Start, int End, string Name, string Value, bool Closes)
    {
        public bool Counts { get; init; }
    }

    public readonly List<TextCell> Cells;

    public StyledText(string text, Font font, bool bold, bool richText)
    {
        var tags = richText && text.Contains('<') ? ReadTags(text) : [];
        Cells = new(text.Length - tags.Sum(static tag => tag.End - tag.Start - 1));
        var heavy = bold ? 1 : 0;
        var colors = new Stack<Color>();
        var sizes = new Stack<float>();
        var next = 0;
        for (var i = 0; i < text.Length;)
        {
            if (next < tags.Count && tags[next].Start == i)
            {
                var tag = tags[next++];
                i = tag.End;
                switch (tag)
                {
                    case { Name: "b" }:
                        heavy += tag.Closes ? -1 : 1;
                        break;
                    case { Name: "color", Closes: true }:
                        colors.Pop();
                        break;
                    case { Name: "color" }:
                        colors.Push(Color.TryParse(tag.Value, out var color) ? color : Color.White);
                        break;
                    case { Name: "size", Closes: true }:
                        sizes.Pop();
                        break;
                    case { Name: "size" }:
                        sizes.Push(Number(tag.Value, 0));
                        break;
                    default:
                        Cells.Add(new(tag.Start, Picture, null, 0, Number(Attribute(tag.Value, "width"), 1))
                        {
                            Size = Number(Attribute(tag.Value, "size"), 0),
                            Mark = Number(Attribute(tag.Value, "x"), 0),
                        });
                        break;
                }
                continue;
            }

            if (Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var length) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            Color? tint = colors.Count > 0 ? colors.Peek() : null;
            var size = sizes.Count > 0 ? sizes.Peek() : 0;
            if (rune.Value is '\n')
                Cells.Add(new(i, '\n', null, 0, 0) { Size = size });
            else if (rune.Value is not ('\r' or 0xFE0E or 0xFE0F) && Rune.GetUnicodeCategory(rune) != UnicodeCategory.Format)
            {
                var (face, glyph, advance) = font.Find(rune.Value == '\t' ? ' ' : rune.Value, heavy > 0);
                Cells.Add(new(i, rune.Value, face, glyph, rune.Value == '\t' ? advance * 4 : advance) { Color = tint, Size = size });
            }
            i += length;
        }
    }

    static List<Tag> ReadTags(string text)
    {
        var tags = new List<Tag>();
        var open = new Stack<int>();
        for (var start = text.IndexOf('<'); start >= 0; start = text.IndexOf('<', start + 1))
        {
            var end = text.IndexOf('>', start);
            if (end < 0) break;
            var body = text.AsSpan(start + 1, end - start - 1);
            var closes = body.StartsWith("/");
            if (closes) body = body[1..];
            var cut = body.IndexOfAny('=', ' ');
            var name = (cut < 0 ? body : body[..cut]).ToString().ToLowerInvariant();
            var tag = new Tag(start, end + 1, name, cut < 0 ? "" : body[(cut + 1)..].ToString(), closes);
            switch (name)
            {
                case "quad" when !closes:
                    tags.Add(tag with { Counts = true });
                    break;
                case "b" or "color" or "size" when !closes:
                    open.Push(tags.Count);
                    tags.Add(tag);
                    break;
                case "b" or "color" or "size" when open.Count > 0 && tags[open.Peek()].Name == name:
                    var partner = open.Pop();
                    tags[partner] = tags[partner] with { Counts = true };
                    tags.Add(tag with { Counts = true });
                    break;
            }
        }
        tags.RemoveAll(tag => !tag.Counts);
        return tags;
    }

    static string Attribute(string attributes, string name)
    {
        foreach (var part in attributes.Split([' ', '/'], StringSplitOptions.RemoveEmptyEntries))
            if (part.StartsWith(name + "=", StringComparison.Ordinal))
                return part[(name.Length + 1)..];
        return "";
    }

    static float Number(string text, float otherwise) =>
        float.TryParse(text.Trim('"'), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
        && float.IsFinite(value) && value >= 0 ? value : otherwise;
}
