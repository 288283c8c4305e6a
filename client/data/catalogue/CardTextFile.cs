using System.Text.Json;

namespace VeskaTCG.Data;

/// <summary>A file of card texts in another language, as it is written.</summary>
static class CardTextFile
{
    // Key by key: the first card on the screen would wait longer for a serializer that has yet to study the types.
    public static List<Entry> Read(string path)
    {
        using var stream = StreamingFiles.OpenRead(path);
        using var file = JsonDocument.Parse(stream);
        return Items(file.RootElement, "cards"u8, entry => new Entry(
            Text(entry, "number"u8),
            entry.TryGetProperty("id"u8, out var id) ? id.GetInt32() : 0,
            Text(entry, "name"u8),
            Text(entry, "image"u8),
            Items(entry, "skills"u8, ReadLine),
            Items(entry, "arts"u8, ReadLine),
            Text(entry, "ability_text"u8)));
    }

    static Line ReadLine(JsonElement line) => new(Text(line, "name"u8), Text(line, "text"u8));

    static string? Text(JsonElement from, ReadOnlySpan<byte> key) => from.TryGetProperty(key, out var value) ? value.GetString() : null;

    static List<T> Items<T>(JsonElement from, ReadOnlySpan<byte> key, Func<JsonElement, T> read)
    {
        if (from.ValueKind != JsonValueKind.Object || !from.TryGetProperty(key, out var items) || items.ValueKind == JsonValueKind.Null) return [];
        var list = new List<T>(items.GetArrayLength());
        foreach (var item in items.EnumerateArray())
            if (item.ValueKind != JsonValueKind.Null) list.Add(read(item));
        return list;
    }

    public sealed record Entry(string? Number, int Id, string? Name, string? Image, List<Line> Skills, List<Line> Arts, string? AbilityText);

    public sealed record Line(string? Name, string? Text)
    {
        /// <summary>Puts a line over the printed one. A translation made for another number of lines is not used.</summary>
        public static void Apply(List<Line>? lines, int index, int total, Func<string, string> finish, ref string? name, ref string? text)
        {
            if (lines is null || lines.Count != total || index < 0 || index >= total) return;
            if (!string.IsNullOrEmpty(lines[index].Name)) name = lines[index].Name;
            if (!string.IsNullOrEmpty(lines[index].Text)) text = finish(lines[index].Text!);
        }
    }
}
