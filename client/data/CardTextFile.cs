using System.Text.Json;

namespace VeskaTCG.Data;

/// <summary>A file of card texts in another language, as it is written.</summary>
sealed class CardTextFile
{
    public List<Entry?>? cards { get; set; }

    public static IEnumerable<Entry> Read(string path)
    {
        using var stream = StreamingFiles.OpenRead(path);
        return JsonSerializer.Deserialize(stream, CardTextJson.Default.CardTextFile)?.cards?.OfType<Entry>() ?? [];
    }

    public sealed class Entry
    {
        public string? number { get; set; }
        public int id { get; set; }
        public string? name { get; set; }
        public string? image { get; set; }
        public List<Line>? skills { get; set; } = [];
        public List<Line>? arts { get; set; } = [];
        public string? ability_text { get; set; }
    }

    public sealed class Line
    {
        public string? name { get; set; }
        public string? text { get; set; }

        /// <summary>Puts a line over the printed one. A translation made for another number of lines is not used.</summary>
        public static void Apply(List<Line>? lines, int index, int total, Func<string, string> finish, ref string? name, ref string? text)
        {
            if (lines is null || lines.Count != total || index < 0 || index >= total) return;
            if (!string.IsNullOrEmpty(lines[index].name)) name = lines[index].name;
            if (!string.IsNullOrEmpty(lines[index].text)) text = finish(lines[index].text!);
        }
    }
}
