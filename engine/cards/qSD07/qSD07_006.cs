using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Finds Kastrevo, and hits harder when few lives are left.</summary>
public sealed class qSD07_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheChirpOfKastrevos(card), new ILoveYouTheMostBonus(card, host)];

    sealed class TheChirpOfKastrevos(CardInstance card) : BloomSearchDeck(card, ["Kastrevo"]);

    sealed class ILoveYouTheMostBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "I Love you the Most~ ♡")
    {
        protected override int Amount => 30;
        protected override bool Applies(GameState state) => Controller.Life.Count < 4;
    }
}
