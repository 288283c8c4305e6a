using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Brings one of her companions along.</summary>
public sealed class qBP08_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RaceWithMe(card)];

    sealed class RaceWithMe(CardInstance card) : BloomSearchDeck(card, ["Bloom & Gloom", "BolVeK"]);
}
