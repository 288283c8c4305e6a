using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>An event with the tag Food.</summary>
static class Meal
{
    public static bool Is(CardInstance card) =>
        card.Definition is { CardType: CardType.Support, SupportSubtype: SupportSubtype.Event } && Quiet.HasTag(card, "Food");
}
