using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder after a beef bowl.</summary>
public sealed class qBP05_010 : MemberCard
{
    const string Eaten = "used-beef-bowl";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new BeefBowlTracker(card), new PowerToSurviveBonus(card, host)];

    sealed class BeefBowlTracker(CardInstance card) : TurnTracker(card, Eaten)
    {
        protected override bool Counts(GameEvent evt) => evt.Type == GameEventType.CardPlayed && CardNames.Is(evt.Card, "Beef Bowl");
    }

    sealed class PowerToSurviveBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "The Power to Survive")
    {
        protected override int Amount => 30;
        protected override bool Applies(GameState state) => UsedThisTurn(state, Eaten);
    }
}
