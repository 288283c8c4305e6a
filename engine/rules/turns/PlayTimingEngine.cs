using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The one way in which a player's action happens: refused when illegal, otherwise carried out, announced and checked.</summary>
public sealed class PlayTimingEngine(CheckTimingEngine checkTiming)
{
    public bool TryExecute(GameState state, IGameAction action) => throw new NotImplementedException(checkTiming.ToString());

    public VeskamemStack? SnapshotVeskamem(IGameAction action) => throw new NotImplementedException();

    public CardInstance? SourceOf(IGameAction? action) => throw new NotImplementedException();

    public static GameEvent? BuildEvent(IGameAction? action, VeskamemStack? veskamemBefore) => throw new NotImplementedException();
}
