using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Takes 10 off any damage.</summary>
public sealed class qBP02_100 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ZembrisaDamageReduction(card, host)];

    sealed class ZembrisaDamageReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;
    }
}
