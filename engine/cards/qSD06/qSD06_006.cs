using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Finds one of her two companions.</summary>
public sealed class qSD06_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SamuraiGirl(card)];

    sealed class SamuraiGirl(CardInstance card) : BloomSearchDeck(card, ["Zulvarre", "Zundrevan"]);
}
