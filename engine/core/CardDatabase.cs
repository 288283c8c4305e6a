using System.Text.Json;

namespace VeskaTcg.Engine.Loading;

using VeskaTcg.Engine.Core;

/// <summary>Reads the card catalogue.</summary>
public static class CardDatabase
{
    static readonly char[] ColorSeparators = [',', '/', '／', '+', '・', '&', ' ', '-', '、'];

    public static IReadOnlyList<CardDefinition> LoadFromFile(string path)
    {
        using var stream = File.OpenRead(path);
        return LoadFromStream(stream);
    }

    /// <summary>One definition a card, in the order of the file. Anything wrong with a required key fails the whole load.</summary>
    public static IReadOnlyList<CardDefinition> LoadFromStream(Stream stream)
    {
        using var document = JsonDocument.Parse(stream);
        return document.RootElement.EnumerateArray().Select(ParseCard).ToList();
    }

    static CardDefinition ParseCard(JsonElement card)
    {
        var type = card.GetProperty("card_type").GetString() ?? "";
        var color = GetStringOrNull(card, "color");
        var definition = new CardDefinition
        {
            CardNumber = card.GetProperty("card_number").GetString(),
            Id = card.GetProperty("id").GetInt32(),
            Name = card.GetProperty("name").GetString(),
            Color = ParseColor(color),
            Colors = ParsePrintedColors(color),
            Life = GetIntOrNull(card, "life"),
            Rarity = GetStringOrNull(card, "rarity"),
            BloomLevel = GetStringOrNull(card, "bloom_level") switch
            {
                "Debut" => BloomLevel.Debut,
                "1st" => BloomLevel.First,
                "2nd" => BloomLevel.Second,
                "Spot" => BloomLevel.Spot,
                _ => BloomLevel.None,
            },
            Hp = GetIntOrNull(card, "hp"),
            BatonPassCost = ParseColorList(card, "batonpass_cost"),
            Tags = ParseStringList(card, "tags"),
            Skills = ParseSkills(card),
            Arts = ParseArts(card),
            Illustrator = GetStringOrNull(card, "illustrator"),
            Expansion = GetStringOrNull(card, "expansion"),
            ReleaseDate = GetStringOrNull(card, "release_date"),
            ImagePath = GetStringOrNull(card, "image_path"),
        };
        if (card.TryGetProperty("extra", out var extra) && extra.TryGetProperty("ability_text", out var abilityText))
            definition.AbilityText = abilityText.GetString();
        ParseCardType(type, definition);
        return definition;
    }

    static void ParseCardType(string type, CardDefinition definition)
    {
        definition.IsBuzz = type.StartsWith("Buzz", StringComparison.OrdinalIgnoreCase);
        definition.CardType = type switch
        {
            "Oshi" => CardType.OshiVeskamem,
            "Cheer" => CardType.Cheer,
            _ when type.StartsWith("Support", StringComparison.Ordinal) => CardType.Support,
            _ => CardType.Veskamem,
        };
        if (definition.CardType != CardType.Support) return;
        foreach (var piece in type.Split('・').Skip(1))
        {
            if (piece.Equals("LIMITED", StringComparison.OrdinalIgnoreCase)) definition.IsLimited = true;
            definition.SupportSubtype = piece switch
            {
                "Item" => SupportSubtype.Item,
                "Event" => SupportSubtype.Event,
                "Staff" => SupportSubtype.Staff,
                "Tool" => SupportSubtype.Tool,
                "Mascot" => SupportSubtype.Mascot,
                "Fan" => SupportSubtype.Fan,
                _ => definition.SupportSubtype,
            };
        }
    }

    static CardColor? ParseColor(string? name) => name switch
    {
        "White" => CardColor.White,
        "Green" => CardColor.Green,
        "Red" => CardColor.Red,
        "Blue" => CardColor.Blue,
        "Purple" => CardColor.Purple,
        "Yellow" => CardColor.Yellow,
        "Colorless" or "Neutral" or "◇" => CardColor.Colorless,
        _ => null,
    };

    static IReadOnlyList<CardColor> ParsePrintedColors(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return [];
        var english = text
            .Replace("白", ",White,").Replace("緑", ",Green,").Replace("赤", ",Red,")
            .Replace("青", ",Blue,").Replace("紫", ",Purple,").Replace("黄", ",Yellow,");
        return english.Split(ColorSeparators, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(ParseColor).OfType<CardColor>().Distinct().ToList();
    }

    static IReadOnlyList<CardColor> ParseColorList(JsonElement parent, string key) =>
        Elements(parent, key).Select(element => ParseColor(element.GetString())).OfType<CardColor>().ToList();

    static IReadOnlyList<string> ParseStringList(JsonElement parent, string key) =>
        Elements(parent, key).Select(element => element.GetString() ?? "").ToList();

    static IReadOnlyList<CardSkillText> ParseSkills(JsonElement card) =>
        Elements(card, "skills").Select(skill => new CardSkillText
        {
            Kind = GetStringOrNull(skill, "kind") ?? "",
            Name = GetStringOrNull(skill, "name"),
            Cost = GetStringOrNull(skill, "cost"),
            Limit = GetStringOrNull(skill, "limit"),
            Text = GetStringOrNull(skill, "text") ?? "",
        }).ToList();

    static IReadOnlyList<CardArtText> ParseArts(JsonElement card) =>
        Elements(card, "arts").Select(art => new CardArtText
        {
            Name = GetStringOrNull(art, "name") ?? "",
            CostSymbols = ParseColorList(art, "cost_symbols"),
            Damage = ArtsDamage.Read(art),
            Text = GetStringOrNull(art, "text"),
        }).ToList();

    static IEnumerable<JsonElement> Elements(JsonElement parent, string key) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Array ? value.EnumerateArray() : [];

    static string? GetStringOrNull(JsonElement parent, string key) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;

    static int? GetIntOrNull(JsonElement parent, string key) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Number ? value.GetInt32() : null;
}
