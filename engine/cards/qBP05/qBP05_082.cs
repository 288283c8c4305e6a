using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Arts+10, and 40 more for a 2nd Lembrino Narvesca.</summary>
public sealed class qBP05_082 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AxeBonus(card, host)];

    sealed class AxeBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => CardNames.Is(Host, "Lembrino Narvesca") && Host.TopDefinition.BloomLevel == BloomLevel.Second ? 50 : 10;
    }
}
