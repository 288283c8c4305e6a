using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Strengthens a blue center, and strikes again at the back.</summary>
public sealed class qSD03_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BlueMicrophone(card), new StrikeBack(card)];

    sealed class BlueMicrophone(CardInstance card) : OshiCenterEnhanceOnce(card, "Blue Microphone", CardColor.Blue);

    sealed class StrikeBack(CardInstance card) : ReactiveOshiSkill(card, "Strike Back")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, Veskamem: { } hit, Source: not null } && evt.ActingPlayer == Controller
            && state.Opponent(Controller).Stage.Back.Contains(hit);

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Back.Count > 0;

        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(
            state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingBackMember), 50, Source);
    }
}
