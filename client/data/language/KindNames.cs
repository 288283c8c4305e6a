using VeskaTcg.Engine.Core;

namespace VeskaTCG.Localization;

/// <summary>What the player calls the kinds of cards.</summary>
public static class KindNames
{
    public static string Of(CardType type) => Loc.T("kind." + type.ToString().ToLowerInvariant());

    public static string Of(SupportSubtype kind) => kind == SupportSubtype.None ? Of(CardType.Support) : Loc.T("kind." + kind.ToString().ToLowerInvariant());

    /// <summary>The level as it is printed on the card.</summary>
    public static string Of(BloomLevel level) => level switch
    {
        BloomLevel.First => "1st",
        BloomLevel.Second => "2nd",
        _ => $"{level}",
    };

    /// <summary>For a support also which kind of one.</summary>
    public static string Of(CardDefinition card) =>
        card is { CardType: CardType.Support, SupportSubtype: not SupportSubtype.None } ? $"{Of(CardType.Support)} · {Of(card.SupportSubtype)}" : Of(card.CardType);
}
