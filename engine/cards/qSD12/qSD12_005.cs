using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Sends a cheer from the archive to a member with Advent.</summary>
public sealed class qSD12_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new JourneyToTheOtherWorldHappiness(card)];

    sealed class JourneyToTheOtherWorldHappiness(CardInstance card) : CollabCheerFromArchive(card, "Advent", optional: false);
}
