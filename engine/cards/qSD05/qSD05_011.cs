using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Draws a card beside a center with DuVARSK when the hand is small.</summary>
public sealed class qSD05_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeaveItToMe(card)];

    sealed class LeaveItToMe(CardInstance card) : CollabDrawBesideTag(card, "DuVARSK");
}
