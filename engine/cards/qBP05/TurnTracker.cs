using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Remembers for the rest of the turn what its player did while the card was there.</summary>
abstract class TurnTracker(CardInstance card, string key) : CardAbility(card), IRemembers
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.ActingPlayer == Controller && Counts(evt);

    public void Resolve(GameState state) => UseThisTurn(state, key);

    protected abstract bool Counts(GameEvent evt);
}
