using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>HP+10 for Ulmestra Cerovin.</summary>
public sealed class qSD07_015 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Ulmestra Cerovin");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KastrevoBonus(card, host)];

    sealed class KastrevoBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }
}
