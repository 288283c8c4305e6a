using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Counts the meals that its player served.</summary>
sealed class FoodEventTracker(CardInstance card) : TurnTracker(card, Used)
{
    public const string Used = "used-food-event";

    protected override bool Counts(GameEvent evt) =>
        evt is { Type: GameEventType.CardPlayed, Card: { } played } && Effects.IsEvent(played) && Quiet.HasTag(played, "Food");
}
