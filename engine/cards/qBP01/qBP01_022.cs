using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Draws a card.</summary>
public sealed class qBP01_022 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AreYouReady(card)];

    sealed class AreYouReady(CardInstance card) : BloomDraw(card, 1);
}
