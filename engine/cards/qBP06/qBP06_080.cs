using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds her mascot or fan, and hits harder for every Adralune.</summary>
public sealed class qBP06_080 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsHoldHands(card), new AdraluneBonus(card, host)];

    sealed class LetsHoldHands(CardInstance card) : BloomSearchDeck(card, ["Varvonel Duck", "Adralune"]);

    sealed class AdraluneBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "We Can Go Anywhere")
    {
        protected override int Amount => 20 * Host.Attached.Count(card => CardNames.Is(card, "Adralune"));
    }
}
