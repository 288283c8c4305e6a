using System.Text.Json;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>Everybody who can stand on a card, found by any name that a card prints.</summary>
sealed class Cast
{
    static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web) { Converters = { new ColorConverter() } };

    readonly Dictionary<string, Recipe> byName = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, List<Recipe>> byTag = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyList<Recipe> All { get; }

    Cast(List<Recipe> recipes, List<Talent> talents)
    {
        All = recipes;
        foreach (var recipe in recipes)
            byName[recipe.Name] = recipe;
        foreach (var talent in talents)
        {
            if (!byName.TryGetValue(talent.Name, out var recipe))
                continue;
            foreach (var other in talent.OtherNames)
                byName.TryAdd(other, recipe);
            foreach (var tag in talent.Tags)
            {
                if (!byTag.TryGetValue(tag, out var members))
                    byTag[tag] = members = [];
                members.Add(recipe);
            }
        }
    }

    public static Cast Load(string content) => new(
        Read<List<Recipe>>(Path.Combine(content, "portraits.json")),
        Read<List<Talent>>(Path.Combine(content, "talents.json")));

    /// <summary>The talents a card's name speaks of; two for a name that two share.</summary>
    public IReadOnlyList<Recipe> On(string cardName)
    {
        if (byName.TryGetValue(cardName.Trim(), out var exact))
            return exact.Pair.Length == 0 ? [exact] : [.. exact.Pair.Select(name => byName[name])];

        return [.. byName
            .Select(entry => (At: cardName.IndexOf(entry.Key, StringComparison.OrdinalIgnoreCase), entry.Value))
            .Where(found => found.At >= 0 && found.Value.Pair.Length == 0)
            .OrderBy(found => found.At)
            .Select(found => found.Value)
            .Distinct()
            .Take(2)];
    }

    public IReadOnlyList<Recipe> Under(string tag) => byTag.GetValueOrDefault(tag) ?? [];

    static T Read<T>(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Options) ?? throw new JsonException("it is empty");
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{file} cannot be read: {e.Message}", e);
        }
    }

    sealed record Talent(string Name, string[] Tags)
    {
        [System.Text.Json.Serialization.JsonPropertyName("other_names")]
        public string[] OtherNames { get; init; } = [];
    }
}
