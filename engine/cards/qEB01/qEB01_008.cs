using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Finds STAR STAR☆T.</summary>
public sealed class qEB01_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WantToTryMySpecialtyDish(card)];

    sealed class WantToTryMySpecialtyDish(CardInstance card) : BloomSearchDeck(card, ["STAR STAR☆T"]);
}
