using System.Text.Json;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>All rows that can be printed, of every set and of the Japanese edition: those that name their picture.</summary>
static class Catalogue
{
    public static List<PrintedCard> Load(string content) =>
    [
        .. Directory.EnumerateFiles(Path.Combine(content, "cards"), "*.json").Order(StringComparer.Ordinal)
            .Concat(Directory.EnumerateFiles(content, "cards_unofficial.json"))
            .SelectMany(LoadSet),
    ];

    static List<PrintedCard> LoadSet(string file)
    {
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(file));
            return [.. CardDatabase.LoadFromFile(file)
                .Zip(document.RootElement.EnumerateArray(), PrintedCard.From)
                .Where(card => !string.IsNullOrEmpty(card.Definition.ImagePath))];
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            throw new InvalidDataException($"{file} cannot be read: {e.Message}", e);
        }
    }
}
