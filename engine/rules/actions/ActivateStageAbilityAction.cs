using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Uses an ability of a member on the stage, or of a card attached to her.</summary>
public sealed class ActivateStageAbilityAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public IActivatedAbility Ability { get; set; } = null!;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();
}
