/*
 * Moves a card from the hand onto a member through Target.Bloom. Execute checks nothing, so
 * CanExecute must have passed first.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Blooms a member on the stage with a card from the hand.</summary>
public sealed class BloomAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;
    public CardInstance BloomCard { get; set; } = null!;

    /// <summary>
    /// With again as false, a member who has already bloomed this turn is refused, whatever card is
    /// offered.
    /// </summary>
    public bool CanExecute(GameState state) =>
        !state.IsFirstTurnOfFirstPlayer
        && BloomRules.CanBloomWith(Actor, Target, BloomCard.Definition, again: false)
        && Actor.Stage.All().Contains(Target)
        && Actor.Hand.Cards.Contains(BloomCard);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        Actor.Hand.Remove(BloomCard);
        Target.Bloom(BloomCard);
        return [];
    }
}
