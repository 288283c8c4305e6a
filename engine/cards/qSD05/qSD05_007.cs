using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Draws a card when she blooms.</summary>
public sealed class qSD05_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new JaneOfAllTradesAimingForUniversesBadass(card)];

    sealed class JaneOfAllTradesAimingForUniversesBadass(CardInstance card) : BloomDraw(card, 1);
}
