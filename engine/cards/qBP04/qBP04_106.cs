using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10 for Embrasil Cabrinth.</summary>
public sealed class qBP04_106 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Embrasil Cabrinth");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GardemirBonus(card, host)];

    sealed class GardemirBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }
}
