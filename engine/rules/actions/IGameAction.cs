using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Something that a player can do in the main or performance step.</summary>
public interface IGameAction
{
    Player Actor { get; }

    bool CanExecute(GameState state);

    /// <summary>Does it without testing again whether it is allowed.</summary>
    IReadOnlyList<GameEvent> Execute(GameState state);
}
