using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Sends a cheer from the archive to the back, and hits harder for many cheers.</summary>
public sealed class qSD11_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new JokesterOfKelViran(card, host), new NeverGiveUpBonus(card, host)];

    sealed class JokesterOfKelViran(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!Controller.Stage.Back.Exists(IsKelviran)) return;
            if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.Back, IsKelviran, Prompts.OwnBackMember));
        }

        static bool IsKelviran(VeskamemStack member) => Quiet.HasTag(member, "KELVIRAN");
    }

    sealed class NeverGiveUpBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Never Give Up")
    {
        protected override int Amount => 20;
        protected override bool Applies(GameState state) => Count.Cheers(Controller) > 4;
    }
}
