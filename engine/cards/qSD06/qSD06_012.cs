using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>HP+10, and 20 more for Zervolde Drumvase.</summary>
public sealed class qSD06_012 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ZundrevanBonus(card, host)];

    sealed class ZundrevanBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => CardNames.Is(Host, "Zervolde Drumvase") ? 30 : 10;
    }
}
