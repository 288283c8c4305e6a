using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Hits harder beside DOLu.</summary>
public sealed class qSD01_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DavEkSympathyBonus(card, host)];

    sealed class DavEkSympathyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "DavEK Sympathy")
    {
        protected override int Amount => 50;
        protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => member != Host && CardNames.Is(member, "DOLu"));
    }
}
