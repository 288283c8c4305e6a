using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens when its member is downed in the opponent's turn.</summary>
public abstract class OnDownedInOpponentTurn(CardInstance source, VeskamemStack host) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.VeskamemDowned && evt.Veskamem == Host && evt.ActingPlayer == Controller && state.TurnPlayer == state.Opponent(Controller)
        && Applies(evt, state);

    public abstract void Resolve(GameState state);

    /// <summary>What else must hold at that moment, with the member still on the stage.</summary>
    protected virtual bool Applies(GameEvent evt, GameState state) => true;
}
