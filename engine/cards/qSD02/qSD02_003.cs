using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Hits the opposing collab when she collabs.</summary>
public sealed class qSD02_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Karma(card)];

    sealed class Karma(CardInstance card) : CollabSpecialDamageToCollab(card, 10);
}
