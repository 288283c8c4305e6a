using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>All rows that can be printed, of every set and of the Japanese edition: those that name their picture.</summary>
static class Catalogue
{
    public static List<PrintedCard> Load(string content)
    {
        var cards = Directory.EnumerateFiles(Path.Combine(content, "cards"), "*.json").Order(StringComparer.Ordinal)
            .Concat(Directory.EnumerateFiles(content, "cards_unofficial.json"))
            .SelectMany(LoadSet)
            .ToList();
        var longTags = cards.SelectMany(card => card.Definition.Tags).Where(tag => tag.Contains(' ')).Distinct().OrderByDescending(tag => tag.Length).ToList();
        // In the order of their release, so that a new set leaves the older pictures as they are.
        var kin = cards.OrderBy(card => card.Definition.ReleaseDate, StringComparer.Ordinal).ToLookup(Role);
        return [.. cards.Select(card => card with
        {
            Take = kin[Role(card)].TakeWhile(other => !ReferenceEquals(other, card)).Count(),
            LongTags = [.. longTags.Where(card.Row.Contains)],
        })];
    }

    /// <summary>A Spot is pictured like a Debut, and so takes its turn among them.</summary>
    static (string, CardType, BloomLevel?) Role(PrintedCard card) =>
        (card.Name, card.Definition.CardType, card.Definition.BloomLevel == BloomLevel.Spot ? BloomLevel.Debut : card.Definition.BloomLevel);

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
