using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Hits harder beside two others with DuVARSK.</summary>
public sealed class qSD05_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThaaankYouuuBonus(card, host)];

    sealed class ThaaankYouuuBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Thaaank youuu")
    {
        protected override int Amount => 20;

        protected override bool Applies(GameState state) => Count.Names(Controller, "DuVARSK") > 2;
    }
}
