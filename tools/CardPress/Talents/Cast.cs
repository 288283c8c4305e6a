using System.Text.Json;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>Everybody who can stand on a card, found by any name that a card prints.</summary>
sealed class Cast
{
    static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web) { Converters = { new ColorConverter() } };

    readonly Dictionary<string, Recipe> byName = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, List<Recipe>> byTag = new(StringComparer.OrdinalIgnoreCase);

    readonly Dictionary<string, string> things;
    readonly Dictionary<Recipe, CardColor> colors = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Recipe, string> descriptions = new(ReferenceEqualityComparer.Instance);

    public IReadOnlyList<Recipe> All { get; }

    /// <summary>Talents that nobody has described yet.</summary>
    public IReadOnlyList<string> Unknown { get; }

    public IEnumerable<string> Things => things.Values.SelectMany(words => words.Split(' '));

    Cast(List<Recipe> recipes, List<Talent> talents, Dictionary<string, string> things)
    {
        this.things = things;
        All = recipes;
        Unknown = [.. talents.Select(talent => talent.Name).Except(recipes.Select(recipe => recipe.Name))];
        foreach (var recipe in recipes)
        {
            byName[recipe.Name] = recipe;
            descriptions[recipe] = JsonSerializer.Serialize(recipe, Options);
        }

        foreach (var talent in talents)
        {
            if (!byName.TryGetValue(talent.Name, out var recipe))
                continue;
            foreach (var other in talent.OtherNames)
                byName.TryAdd(other, recipe);
            if (talent.Colors.Length > 0 && Enum.TryParse<CardColor>(talent.Colors[0], out var color))
                colors[recipe] = color;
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
        Read<List<Talent>>(Path.Combine(content, "talents.json")),
        Read<Dictionary<string, string>>(Path.Combine(content, "things.json")));

    /// <summary>The talents a card's name speaks of; two or more for a name they share.</summary>
    public IReadOnlyList<Recipe> On(string cardName)
    {
        if (byName.TryGetValue(cardName.Trim(), out var exact))
            return exact.Pair.Length == 0 ? [exact] : [.. exact.Pair.Select(name => byName[name])];

        return [.. byName
            .Select(entry => (At: cardName.IndexOf(entry.Key, StringComparison.OrdinalIgnoreCase), entry.Value))
            .Where(found => found.At >= 0 && found.Value.Pair.Length == 0)
            .OrderBy(found => found.At)
            .Select(found => found.Value)
            .Distinct()];
    }

    /// <summary>Talents that a text speaks of, by full name or by the part that is hers alone.</summary>
    public IReadOnlyList<Recipe> SpokenOf(string text)
    {
        var full = On(text);
        if (full.Count > 0)
            return full;
        var words = Words(text);
        return [.. All.Where(recipe => recipe.Pair.Length == 0 && recipe.Name.Split(' ').Any(part => part.Length > 4 && words.Contains(part.ToLowerInvariant())))];
    }

    /// <summary>All that is drawn of some talents, as text: it changes when their portraits do.</summary>
    public string Describe(IEnumerable<Recipe> talents) => string.Concat(talents.Select(talent => descriptions[talent]));

    /// <summary>The colour that most of her cards have.</summary>
    public CardColor ColorOf(Recipe talent) => colors.GetValueOrDefault(talent, CardColor.White);

    /// <summary>The members of the generation or unit that an event is named after.</summary>
    public IReadOnlyList<Recipe> Troupe(string eventName) => byTag
        .Where(entry => (" " + eventName.Replace("Indonesia", "ID") + " ").Contains(" " + entry.Key.TrimStart('#') + " ", StringComparison.OrdinalIgnoreCase))
        .OrderByDescending(entry => entry.Key.Length)
        .Select(entry => entry.Value)
        .FirstOrDefault() ?? [];

    /// <summary>The thing that a support's name tells of, or else one that suits its kind.</summary>
    public string ThingFor(string cardName, SupportSubtype subtype, int pick)
    {
        var words = Words(cardName);
        if (things.FirstOrDefault(entry => words.Contains(entry.Key)).Value is { } told)
            return told;
        var usual = things.GetValueOrDefault(subtype.ToString().ToLowerInvariant(), things["event"]).Split(' ');
        return usual[pick % usual.Length];
    }

    static HashSet<string> Words(string text) =>
        [.. text.Replace("'s", " ").Split([' ', '〈', '〉', ',', '.', '!', '?', ':', '&', '☆', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(word => word.ToLowerInvariant())];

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

    sealed record Talent(string Name, string[] Colors, string[] Tags)
    {
        [System.Text.Json.Serialization.JsonPropertyName("other_names")]
        public string[] OtherNames { get; init; } = [];
    }
}
