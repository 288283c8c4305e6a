using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder for every other 2nd member with ID Gen 2.</summary>
public sealed class qBP04_061 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BentariSoulBonus(card, host)];

    sealed class BentariSoulBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "BENTARI Soul")
    {
        protected override int Amount => 20 * Count.Members(
            Controller, member => member != Host && member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "ID Gen 2"));
    }
}
