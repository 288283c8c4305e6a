using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder beside another color, and reaches the opponent's back.</summary>
public sealed class qBP04_049 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ShiningMoon(card)];

    sealed class ShiningMoon(CardInstance card) : ArtsBonusIf(card, "Shining Moon　80+", 50)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            Controller.Stage.All().Any(member => member.TopDefinition.Color != Source.Definition.Color);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => SpecialDamage.Deal(
            state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingBackMember), 20, Source);
    }
}
