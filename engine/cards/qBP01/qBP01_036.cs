using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Heals a member.</summary>
public sealed class qBP01_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrelkinarKnightsCheerForMe(card)];

    sealed class OrelkinarKnightsCheerForMe(CardInstance card) : CollabRestoreHp(card, 20);
}
