using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Uses an ability of a member on the stage or of a card attached to her, or one that a member has in the archive.</summary>
public sealed class ActivateStageAbilityAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public IActivatedAbility Ability { get; set; } = null!;

    public bool CanExecute(GameState state) =>
        Actor == state.TurnPlayer
        && state.CurrentPhase == Phase.Main
        && Ability.Controller == Actor
        && (Actor.Stage.All().Any(stack => stack.TopCard == Ability.Source || stack.Attached.Contains(Ability.Source))
            || (Ability is IArchiveAbility && Actor.Archive.Cards.Contains(Ability.Source)))
        && Ability.CanPay(state);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        Ability.PayCost(state);
        Ability.Resolve(state);
        return [];
    }
}
