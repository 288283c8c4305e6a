using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Sends a cheer from the archive to a member with Justice.</summary>
public sealed class qSD13_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForJusticeKz(card)];

    sealed class ForJusticeKz(CardInstance card) : CollabCheerFromArchive(card, "Justice", optional: false);
}
