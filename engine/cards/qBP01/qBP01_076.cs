using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits a back member too.</summary>
public sealed class qBP01_076 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheUnpolishedStar(card)];

    sealed class TheUnpolishedStar(CardInstance card) : ArtsSpecialDamageToBack(card, "The Unpolished Star", 10, 1, lifeSafe: true);
}
