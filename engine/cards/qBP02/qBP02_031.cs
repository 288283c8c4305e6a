using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits the opposing collab.</summary>
public sealed class qBP02_031 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YourVoicesAreMySupport(card)];

    sealed class YourVoicesAreMySupport(CardInstance card) : BloomSpecialDamageToCollab(card, 20);
}
