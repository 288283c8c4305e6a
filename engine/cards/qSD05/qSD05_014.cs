using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Arts+10, and HP+20 for Rebrasko Mandrevo.</summary>
public sealed class qSD05_014 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RavroldeBonus(card, host)];

    sealed class RavroldeBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
        protected override int Hp => CardNames.Is(Host, "Rebrasko Mandrevo") ? 20 : 0;
    }
}
