using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qYS01;

/// <summary>Strengthens a blue collab, and strikes the back again.</summary>
public sealed class qYS01_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BlueBaton(card), new StrikeBack(card)];

    sealed class BlueBaton(CardInstance card) : OshiCollabEnhanceOnce(card, "Blue Baton", CardColor.Blue);

    sealed class StrikeBack(CardInstance card) : ReactiveOshiSkill(card, "Strike Back")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, Veskamem: { } hit, Source: not null } && evt.ActingPlayer == Controller
            && state.Opponent(Controller).Stage.Back.Contains(hit);

        protected override bool CanHelp(GameState state, GameEvent trigger) => IsOnStage(state.Opponent(Controller), trigger.Veskamem);

        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(state, trigger.Veskamem, 50, Source);
    }
}
