using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits harder on an even roll.</summary>
public sealed class qBP01_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FobrevanBonus(card)];

    sealed class FobrevanBonus(CardInstance card) : ArtsEffect(card, "Fobrevan~!　20+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            Quiet.OfferDie(state, Source) % 2 == 0 ? damageSoFar + 20 : damageSoFar;
    }
}
