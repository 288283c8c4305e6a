using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>HP+10.</summary>
public sealed class qSD03_014 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BemtravoBonus(card, host)];

    sealed class BemtravoBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }
}
