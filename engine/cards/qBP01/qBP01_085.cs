using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits three back members too.</summary>
public sealed class qBP01_085 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Raindrops(card)];

    sealed class Raindrops(CardInstance card) : ArtsSpecialDamageToBack(card, "Raindrops", 10, 3, lifeSafe: true);
}
