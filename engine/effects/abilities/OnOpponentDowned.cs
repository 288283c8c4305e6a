using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens whenever a member of the opponent is downed, by whomever.</summary>
public abstract class OnOpponentDowned(CardInstance source, VeskamemStack host) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == state.Opponent(Controller) && Applies(state);

    public abstract void Resolve(GameState state);

    /// <summary>What else must hold at that moment.</summary>
    protected virtual bool Applies(GameState state) => true;
}
