using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Sends a cheer for every opposing member who is downed, and hits harder for all cheers.</summary>
public sealed class qBP05_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new AlienPrincess(card, host), new RelationGardenBonus(card, host)];

    sealed class AlienPrincess(CardInstance card, VeskamemStack host) : OnOpponentDowned(card, host)
    {
        public override void Resolve(GameState state) => Quiet.OfferArchivedCheer(Controller, member => Quiet.HasTag(member, "ID Gen 1"));
    }

    sealed class RelationGardenBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Relation Garden")
    {
        protected override int Amount => Count.Cheers(Controller) / 3 * 20;
        protected override bool Applies(GameState state) => Host == Controller.Stage.Center && CardNames.Is(Controller.Oshi, "Mabrunek Zastrova");
    }
}
