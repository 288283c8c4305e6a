using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strikes the front on an odd die.</summary>
public sealed class qBP06_040 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new YouCanDoIt(card)];

    sealed class YouCanDoIt(CardInstance card) : ArtsEffect(card, "You Can Do It!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.Die(state) % 2 == 0) return;
            foreach (var member in state.Opponent(Controller).Stage.Front()) SpecialDamage.Deal(state, member, 10, Source);
        }
    }
}
