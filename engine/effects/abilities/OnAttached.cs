using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens when the card is played and attached to its member.</summary>
public abstract class OnAttached(CardInstance source, VeskamemStack host) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.CardPlayed && evt.Card == Source && evt.ActingPlayer == Controller && Applies(state);

    public abstract void Resolve(GameState state);

    /// <summary>What else must hold at that moment.</summary>
    protected virtual bool Applies(GameState state) => true;
}
