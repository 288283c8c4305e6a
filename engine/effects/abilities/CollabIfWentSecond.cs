using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A collab effect for the first turn of the player who went second.</summary>
public abstract class CollabIfWentSecond(CardInstance source, VeskamemStack? host = null) : CollabEffect(source, host)
{
    public override void Resolve(GameState state)
    {
        if (state.IsFirstTurnOfSecondPlayer(Controller)) Apply(state);
    }

    protected abstract void Apply(GameState state);
}
