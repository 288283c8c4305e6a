using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Looks for a member with Painting among 3 cards, and hits harder beside one in the center.</summary>
public sealed class qBP04_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CurrentlyGatheringInformation(card), new ArtStreamerBonus(card, host)];

    sealed class CurrentlyGatheringInformation(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.LookTopAndTake(Controller, 3, card => Effects.IsMember(card) && Quiet.HasTag(card, "Painting"));
    }

    sealed class ArtStreamerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Art Streamer")
    {
        protected override int Amount => 80;
        protected override bool Applies(GameState state) =>
            Controller.Stage.Collab == Host && Controller.Stage.Center is { } center && Quiet.HasTag(center, "Painting");
    }
}
