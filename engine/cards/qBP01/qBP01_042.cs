using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Adds what she rolls to her damage.</summary>
public sealed class qBP01_042 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ItsHewereeBonus(card)];

    sealed class ItsHewereeBonus(CardInstance card) : ArtsEffect(card, "It's Heweree　50+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            damageSoFar + 10 * (Quiet.OfferDie(state, Source) ?? 0);
    }
}
