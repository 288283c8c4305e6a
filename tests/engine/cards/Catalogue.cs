using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>The cards as the game ships them, and their classes.</summary>
static class Catalogue
{
    static readonly Lazy<Dictionary<string, CardDefinition>> Rows = new(Load);

    /// <summary>One row a card number; other printings of a card say the same.</summary>
    public static IReadOnlyDictionary<string, CardDefinition> Cards => Rows.Value;

    public static CardDefinition Card(string number) =>
        Cards.TryGetValue(number, out var card) ? card : throw new ArgumentException($"content/cards has no row for {number} yet.");

    /// <summary>All rules texts that the card prints.</summary>
    public static IEnumerable<string> Texts(CardDefinition card) =>
        card.Skills.Select(skill => skill.Text).Concat(card.Arts.Select(art => art.Text)).Append(card.AbilityText).OfType<string>();

    public static CardEffectRegistry Effects() => CardEffectRegistry.BuildFromAssemblies(typeof(ICardEffect).Assembly);

    static Dictionary<string, CardDefinition> Load()
    {
        var rows = new Dictionary<string, CardDefinition>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "content", "cards"), "*.json").Order(StringComparer.Ordinal))
            foreach (var card in CardDatabase.LoadFromFile(file)) rows.TryAdd(card.CardNumber!, card);
        return rows;
    }
}
