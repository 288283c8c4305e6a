/*
 * Moves a Debut or Spot card from its player's hand to the back of the stage as a new face-up
 * stack. Execute repeats none of the checks in CanExecute, so a caller has to get true from that
 * first.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Places a Debut or Spot member from the hand on the stage.</summary>
public sealed class PlayVeskamemAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public CardInstance Card { get; set; } = null!;

    public bool CanExecute(GameState state) =>
        Card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.Spot }
        && Actor.Stage.HasRoomFor(1)
        && Actor.Hand.Cards.Contains(Card);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        Actor.Hand.Remove(Card);
        var stack = VeskamemStack.Create(Card, faceUp: true);
        stack.PlacedOnStageThisTurn = true;
        Actor.Stage.Back.Add(stack);
        return [];
    }
}
