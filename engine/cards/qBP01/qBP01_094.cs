using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a cheer in a color of the members with Promise.</summary>
public sealed class qBP01_094 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NurdessaWobrevan(card)];

    sealed class NurdessaWobrevan(CardInstance card) : BloomCheerInTheirColor(card, "Promise");
}
