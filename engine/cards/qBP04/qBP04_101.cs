using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10, and HP+20 for Embrasil Cabrinth.</summary>
public sealed class qBP04_101 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RolsmundBonus(card, host)];

    sealed class RolsmundBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
        protected override int Hp => CardNames.Is(Host, "Embrasil Cabrinth") ? 20 : 0;
    }
}
