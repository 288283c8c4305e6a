using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Calls a member back, and grows with every card under her.</summary>
public sealed class qBP02_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new GothicQueen(card, host), new CaptainCuteBonus(card, host)];

    sealed class GothicQueen(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsMember, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
            if (Effects.Stacked(Host) >= 2) Effects.HitCenterOrCollab(state, Source, 50);
        }
    }

    sealed class CaptainCuteBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "You Guys~? Isn't Your Captain Cute?")
    {
        protected override int Amount => 20 * Host.Cards.Count;
    }
}
