using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Blooms a member on the stage with a card from the hand.</summary>
public sealed class BloomAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;
    public CardInstance BloomCard { get; set; } = null!;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();
}
