using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits any opposing member for a fan.</summary>
public sealed class qBP04_046 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IllWorkVeryHard(card)];

    sealed class IllWorkVeryHard(CardInstance card) : ArtsSpecialDamageToAny(card, "I'll Work Very Hard!", 10)
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Attached(Controller, Effects.IsFan) > 0) base.ResolveSideEffects(state, self, target, targetDowned);
        }
    }
}
