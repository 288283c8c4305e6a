using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10, and HP+30 for Gastrimo Zelquara.</summary>
public sealed class qBP02_094 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WalvinoxBonus(card, host)];

    sealed class WalvinoxBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
        protected override int Hp => CardNames.Is(Host, "Gastrimo Zelquara") ? 30 : 0;
    }
}
