using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits a back member as well.</summary>
public sealed class qBP05_047 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AtYourService(card)];

    sealed class AtYourService(CardInstance card) : ArtsSpecialDamageToBack(card, "At Your Service!", 10, 1, lifeSafe: false);
}
