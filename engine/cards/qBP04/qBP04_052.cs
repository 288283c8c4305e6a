using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits an opposing back member.</summary>
public sealed class qBP04_052 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PrisonBreakPlan(card)];

    sealed class PrisonBreakPlan(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, 20, 1, lifeSafe: false);
    }
}
