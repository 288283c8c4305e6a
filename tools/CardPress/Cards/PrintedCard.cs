using System.Globalization;
using System.Text.Json;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>A card as its row prints it: the game's own reading of it, and the figures and signs that only stand on paper.</summary>
sealed record PrintedCard(CardDefinition Definition, PrintedArt[] Arts, string Row)
{
    /// <summary>Who or what it is, which also decides how it is drawn.</summary>
    public string Name => Definition.Name ?? "";

    /// <summary>The name as it is printed.</summary>
    public string Title { get; init; } = Definition.Name ?? "";

    /// <summary>The text of a support or a cheer, and a member's extra box.</summary>
    public string Ability { get; init; } = Definition.AbilityText ?? "";

    public bool Japanese { get; init; }

    /// <summary>A word of the face itself in the card's language.</summary>
    public string Say(string english, string japanese) => Japanese ? japanese : english;

    public CardSkillText[] Skills { get; init; } =
    [
        .. Definition.Skills.Select(skill => new CardSkillText
        {
            Kind = skill.Kind,
            Name = EnglishSkillNames.Of(skill.Name),
            Cost = skill.Cost,
            Limit = skill.Limit,
            Text = skill.Text,
        }),
    ];

    /// <summary>Everything that can be read on it, which the row alone does not always say.</summary>
    public string[] Words => [Title, Ability, .. Skills.SelectMany(skill => new[] { skill.Name, skill.Limit, skill.Text }.OfType<string>()), .. Arts.SelectMany(art => new[] { art.Name, art.Text })];

    public CardColor Color => Definition.Colors.Count > 0 ? Definition.Colors[0] : CardColor.Colorless;

    public CardColor SecondColor => Definition.Colors.Count > 1 ? Definition.Colors[1] : Color;

    public Finish Finish => Definition.Rarity switch
    {
        "SR" or "UR" or "SEC" or "SP" or "HR" or "OSR" or "OUR" => Finish.Precious,
        "RR" => Finish.Bright,
        _ => Finish.Plain,
    };

    /// <summary>A number that stays the same for this printing, to vary its picture by.</summary>
    public int Seed { get; } = Definition.Id;

    /// <summary>How many cards of the same name and level came out before this one.</summary>
    public int Take { get; init; }

    /// <summary>The tags of several words that its texts speak of, the longest first.</summary>
    public string[] LongTags { get; init; } = [];

    /// <summary>All that decides its face: its row, and what follows from the other rows.</summary>
    public string Ingredients => string.Join('\n', [Row, .. Words, Take.ToString(CultureInfo.InvariantCulture), .. LongTags]);

    public int Pick(int salt, int count) => Mix(Seed, salt, count);

    /// <summary>Cards of one name and level take the choices in turn, so none comes twice before all have come.</summary>
    public T InTurn<T>(int salt, IReadOnlyList<T> choices) => choices[(Mix(Name.Sum(letter => letter), salt, choices.Count) + Take) % choices.Count];

    static int Mix(int seed, int salt, int count)
    {
        var mixed = unchecked((uint)seed * 2654435761u) ^ unchecked((uint)salt * 2246822519u);
        mixed ^= mixed >> 15;
        mixed = unchecked(mixed * 2246822519u);
        mixed ^= mixed >> 13;
        return (int)(mixed % (uint)count);
    }

    public static PrintedCard From(CardDefinition definition, JsonElement row) => new(
        definition,
        row.TryGetProperty("arts", out var arts) && arts.ValueKind == JsonValueKind.Array ? [.. arts.EnumerateArray().Select(PrintedArt.From)] : [],
        row.GetRawText());
}
