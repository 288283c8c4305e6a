using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens when its member downs a member of the opponent.</summary>
public abstract class OnDowningOpponent(CardInstance source, VeskamemStack host) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.VeskamemDowned && evt.Source == Host && evt.ActingPlayer == state.Opponent(Controller) && Applies(evt, state);

    public abstract void Resolve(GameState state);

    /// <summary>What else must hold at that moment.</summary>
    protected virtual bool Applies(GameEvent evt, GameState state) => true;
}
