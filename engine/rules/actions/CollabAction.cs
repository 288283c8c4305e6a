using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Moves a back member to the collab position; the top card of the deck becomes veska Power.</summary>
public sealed class CollabAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;

    public bool CanExecute(GameState state) =>
        !Actor.CollabUsedThisTurn && Actor.Stage.Collab is null && !Target.Resting && Actor.Stage.Back.Contains(Target);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        if (Actor.Deck.TakeFromTop() is { } card) Actor.VeskaPower.PlaceOnTop(card);
        Actor.Stage.Back.Remove(Target);
        Actor.Stage.Collab = Target;
        Actor.CollabUsedThisTurn = true;
        return [];
    }
}
