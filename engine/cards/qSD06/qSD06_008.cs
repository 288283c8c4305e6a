using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Draws a card beside a center with tarviK when the hand is small.</summary>
public sealed class qSD06_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Brains(card)];

    sealed class Brains(CardInstance card) : CollabDrawBesideTag(card, "tarviK");
}
