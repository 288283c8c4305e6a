using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Carries damage into the opponent's back.</summary>
public sealed class qBP01_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Comet(card), new ShootingStar(card)];

    sealed class Comet(CardInstance card) : ReactiveOshiSkill(card, "Comet")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, Veskamem: { } hit } && evt.ActingPlayer == Controller
            && state.Opponent(Controller).Stage.Back.Contains(hit)
            && (evt.Source is null || evt.Source.TopDefinition.Color == CardColor.Blue);

        protected override bool CanHelp(GameState state, GameEvent trigger) => IsOnStage(state.Opponent(Controller), trigger.Veskamem);

        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(state, trigger.Veskamem, 50, Source);
    }

    sealed class ShootingStar(CardInstance card) : ReactiveOshiSkill(card, "Shooting Star")
    {
        protected override bool Triggers(GameEvent evt, GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            return evt is { Type: GameEventType.DamageDealt, Veskamem: { } hit, Source.TopDefinition.Color: CardColor.Blue, Amount: > 0 }
                && evt.ActingPlayer == Controller && opposing.Front().Contains(hit) && opposing.Back.Count > 0;
        }

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Back.Count > 0;

        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(
            state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingBackMember), trigger.Amount ?? 0, Source);
    }
}
