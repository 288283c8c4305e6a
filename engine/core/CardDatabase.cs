using System.Text.Json;

namespace VeskaTcg.Engine.Loading;

using VeskaTcg.Engine.Core;

/// <summary>Reads the card catalogue.</summary>
/// <remarks>
/// It runs once, while the player waits and before anything is optimised. Hence keys in UTF-8 and plain loops:
/// every query over JSON elements or colours would first have to be compiled for them.
/// </remarks>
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
        return ParseEach(document.RootElement, ParseCard);
    }

    static CardDefinition ParseCard(JsonElement card)
    {
        var type = card.GetProperty("card_type"u8).GetString() ?? "";
        var color = GetStringOrNull(card, "color"u8);
        var definition = new CardDefinition
        {
            CardNumber = card.GetProperty("card_number"u8).GetString(),
            Id = card.GetProperty("id"u8).GetInt32(),
            Name = card.GetProperty("name"u8).GetString(),
            Color = ParseColor(color),
            Colors = ParsePrintedColors(color),
            Life = GetIntOrNull(card, "life"u8),
            Rarity = GetStringOrNull(card, "rarity"u8),
            BloomLevel = GetStringOrNull(card, "bloom_level"u8) switch
            {
                "Debut" => BloomLevel.Debut,
                "1st" => BloomLevel.First,
                "2nd" => BloomLevel.Second,
                "Spot" => BloomLevel.Spot,
                _ => BloomLevel.None,
            },
            Hp = GetIntOrNull(card, "hp"u8),
            BatonPassCost = ParseColorList(card, "batonpass_cost"u8),
            Tags = ParseStringList(card, "tags"u8),
            Skills = ParseSkills(card),
            Arts = ParseArts(card),
            Illustrator = GetStringOrNull(card, "illustrator"u8),
            Expansion = GetStringOrNull(card, "expansion"u8),
            ReleaseDate = GetStringOrNull(card, "release_date"u8),
            ImagePath = GetStringOrNull(card, "image_path"u8),
        };
        if (card.TryGetProperty("extra"u8, out var extra) && extra.TryGetProperty("ability_text"u8, out var abilityText))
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

    static List<CardColor> ParsePrintedColors(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return [];
        if (ParseColor(text) is { } only) return [only];
        var english = text
            .Replace("白", ",White,").Replace("緑", ",Green,").Replace("赤", ",Red,")
            .Replace("青", ",Blue,").Replace("紫", ",Purple,").Replace("黄", ",Yellow,");
        var colors = new List<CardColor>();
        foreach (var name in english.Split(ColorSeparators, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            if (ParseColor(name) is { } color && !colors.Contains(color)) colors.Add(color);
        return colors;
    }

    static List<CardColor> ParseColorList(JsonElement parent, ReadOnlySpan<byte> key)
    {
        var colors = new List<CardColor>();
        foreach (var name in ParseStringList(parent, key))
            if (ParseColor(name) is { } color) colors.Add(color);
        return colors;
    }

    static string[] ParseStringList(JsonElement parent, ReadOnlySpan<byte> key) =>
        ParseList(parent, key, element => element.GetString() ?? "");

    static CardSkillText[] ParseSkills(JsonElement card) =>
        ParseList(card, "skills"u8, skill => new CardSkillText
        {
            Kind = GetStringOrNull(skill, "kind"u8) ?? "",
            Name = GetStringOrNull(skill, "name"u8),
            Cost = GetStringOrNull(skill, "cost"u8),
            Limit = GetStringOrNull(skill, "limit"u8),
            Text = GetStringOrNull(skill, "text"u8) ?? "",
        });

    static CardArtText[] ParseArts(JsonElement card) =>
        ParseList(card, "arts"u8, art => new CardArtText
        {
            Name = GetStringOrNull(art, "name"u8) ?? "",
            CostSymbols = ParseColorList(art, "cost_symbols"u8),
            Damage = ArtsDamage.Read(art),
            Text = GetStringOrNull(art, "text"u8),
        });

    static T[] ParseList<T>(JsonElement parent, ReadOnlySpan<byte> key, Func<JsonElement, T> parse) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Array ? ParseEach(value, parse) : [];

    static T[] ParseEach<T>(JsonElement array, Func<JsonElement, T> parse)
    {
        var parsed = new T[array.GetArrayLength()];
        var next = 0;
        foreach (var element in array.EnumerateArray()) parsed[next++] = parse(element);
        return parsed;
    }

    static string? GetStringOrNull(JsonElement parent, ReadOnlySpan<byte> key) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;

    static int? GetIntOrNull(JsonElement parent, ReadOnlySpan<byte> key) =>
        parent.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.Number ? value.GetInt32() : null;
}
