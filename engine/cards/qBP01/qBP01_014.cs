using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits the opposing center, and takes one more life with much too much damage.</summary>
public sealed class qBP01_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FallenAngel(card), new WingsDarkerThanBlack(card)];

    sealed class FallenAngel(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 50, Source);
    }

    sealed class WingsDarkerThanBlack(CardInstance card) : ArtsEffect(card, "Wings Darker than Black")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var downedByThisArt = targetDowned && target.LastDamageSource == self && !target.LastDamageWasSpecial;
            if (downedByThisArt && target.RemainingHp <= -50) Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
        }
    }
}
