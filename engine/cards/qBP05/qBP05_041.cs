using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits the opposing center once more.</summary>
public sealed class qBP05_041 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SpinnySpinny(card)];

    sealed class SpinnySpinny(CardInstance card) : ArtsEffect(card, "Spinny Spinny")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
    }
}
