using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Moves a back member to the collab position.</summary>
public sealed class CollabAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();
}
