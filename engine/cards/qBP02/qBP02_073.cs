using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a fan.</summary>
public sealed class qBP02_073 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LockOnThatShinyTreasure(card)];

    sealed class LockOnThatShinyTreasure(CardInstance card) : CollabEvenDieSearchFan(card);
}
