using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Places a Debut or Spot member from the hand on the stage.</summary>
public sealed class PlayVeskamemAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public CardInstance Card { get; set; } = null!;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();
}
