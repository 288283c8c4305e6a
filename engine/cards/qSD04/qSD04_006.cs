using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Drinks back the damage that she deals.</summary>
public sealed class qSD04_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForbiddenKiss(card)];

    sealed class ForbiddenKiss(CardInstance card) : ArtsEffect(card, "Forbidden Kiss")
    {
        int damageTakenBefore;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            damageTakenBefore = target.DamageTaken;
            return damageSoFar;
        }

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var dealt = (target.DamageTaken - damageTakenBefore) / 10 * 10;
            if (dealt > 0) Effects.Heal(state, Controller, self, dealt);
        }
    }
}
