using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder for up to 4 members with Promise.</summary>
public sealed class qBP04_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RaceQueenBonus(card, host)];

    sealed class RaceQueenBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "The Race Queen")
    {
        protected override int Amount => 10 * Math.Min(4, Count.Members(Controller, member => Quiet.HasTag(member, "Promise")));
    }
}
