using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits the opposing collab after a struggle meal.</summary>
public sealed class qBP04_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LimitOver(card)];

    sealed class LimitOver(CardInstance card) : ArtsEffect(card, "Limit Over")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (StruggleMeal.EatenThisTurn(Controller)) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
        }
    }
}
