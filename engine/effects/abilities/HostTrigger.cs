using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens when the member to whom the card is attached blooms, collabs or does whatever else the event says.</summary>
public abstract class HostTrigger(CardInstance source, VeskamemStack host, GameEventType type) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == type && evt.Veskamem == Host && evt.ActingPlayer == Controller && Applies(evt, state);

    public abstract void Resolve(GameState state);

    /// <summary>What else must hold at that moment.</summary>
    protected virtual bool Applies(GameEvent evt, GameState state) => true;
}
