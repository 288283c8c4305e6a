using System.Text.Json;

namespace VeskaTCG.Data;

/// <summary>A file of card texts in another language, as it is written.</summary>
static class CardTextFile
{
    // Key by key: the first card on the screen would wait longer for a serializer that has yet to study the types.
    public static List<Entry> Read(string path)
    {
        using var file = JsonDocument.Parse(StreamingFiles.ReadAllText(path));
        return Items(file.RootElement, "cards", entry => new Entry(
            Text(entry, "number"),
            entry.TryGetProperty("id", out var id) ? id.GetInt32() : 0,
            Text(entry, "name"),
            Text(entry, "image"),
            Items(entry, "skills", ReadLine),
            Items(entry, "arts", ReadLine),
            Text(entry, "ability_text")));
    }

    static Line ReadLine(JsonElement line) => new(Text(line, "name"), Text(line, "text"));

    static string? Text(JsonElement from, string key) => from.TryGetProperty(key, out var value) ? value.GetString() : null;

    static List<T> Items<T>(JsonElement from, string key, Func<JsonElement, T> read) =>
        from.ValueKind == JsonValueKind.Object && from.TryGetProperty(key, out var items) && items.ValueKind != JsonValueKind.Null
            ? [.. items.EnumerateArray().Where(item => item.ValueKind != JsonValueKind.Null).Select(read)]
            : [];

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
