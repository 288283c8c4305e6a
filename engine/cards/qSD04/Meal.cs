using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>An event with the tag Food.</summary>
static class Meal
{
    public static bool Is(CardInstance card) =>
        Effects.IsEvent(card) && Quiet.HasTag(card, "Food");
}
