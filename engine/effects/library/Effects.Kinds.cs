using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    public static bool IsMember(CardInstance card) => card.Definition.CardType == CardType.Veskamem;
    public static bool IsDebut(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
    public static bool IsFirst(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First };
    public static bool IsSecond(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Second };

    public static bool IsSupport(CardInstance card) => card.Definition.CardType == CardType.Support;
    public static bool IsEvent(CardInstance card) => card.Definition.SupportSubtype == SupportSubtype.Event;
    public static bool IsTool(CardInstance card) => card.Definition.SupportSubtype == SupportSubtype.Tool;
    public static bool IsMascot(CardInstance card) => card.Definition.SupportSubtype == SupportSubtype.Mascot;
    public static bool IsFan(CardInstance card) => card.Definition.SupportSubtype == SupportSubtype.Fan;

    /// <summary>The items that are called some kind of PC.</summary>
    public static bool IsPc(CardInstance card) =>
        card.Definition is { SupportSubtype: SupportSubtype.Item, Name: { } name } && name.Contains("PC", StringComparison.Ordinal);

    /// <summary>An oshi of two colors counts as either.</summary>
    public static bool HasColorOf(CardDefinition card, CardInstance? oshi) =>
        card.Color == oshi?.Definition.Color || (card.Color is { } color && oshi?.Definition.HasColor(color) == true);

    public static bool IsCheer(CardInstance card) => card.Definition.CardType == CardType.Cheer;
    public static bool IsCheerOf(CardInstance card, CardColor color) => IsCheer(card) && card.Definition.Color == color;
    public static bool IsGreenCheer(CardInstance card) => IsCheerOf(card, CardColor.Green);
    public static bool IsRedCheer(CardInstance card) => IsCheerOf(card, CardColor.Red);
    public static bool IsBlueCheer(CardInstance card) => IsCheerOf(card, CardColor.Blue);
    public static bool IsPurpleCheer(CardInstance card) => IsCheerOf(card, CardColor.Purple);
    public static bool IsYellowCheer(CardInstance card) => IsCheerOf(card, CardColor.Yellow);
}
