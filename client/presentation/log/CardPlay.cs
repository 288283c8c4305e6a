using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>One card, as it was played.</summary>
/// <param name="Card">The card.</param>
/// <param name="Kind">How it came into play.</param>
/// <param name="Detail">The skill, the art or the ability.</param>
/// <param name="Partner">The other card concerned, such as the one bloomed onto.</param>
/// <param name="ByOpponent">Not the player at this device.</param>
public readonly record struct CardPlay(CardDefinition? Card, CardPlayKind Kind, string? Detail, CardDefinition? Partner, bool ByOpponent)
{
    public string Describe()
    {
        var text = string.IsNullOrEmpty(Detail) ? $"{Kind}: {Name(Card)}" : $"{Kind} \"{Detail}\": {Name(Card)}";
        if (Partner is null) return text;
        text += $"  ->  {Name(Partner)}";
        return Kind == CardPlayKind.Bloomed ? $"{text}  [{Partner.BloomLevel} -> {Card?.BloomLevel}]" : text;
    }

    static string Name(CardDefinition? card) => card is null ? "?" : $"{card.Name} ({card.CardNumber})";
}
