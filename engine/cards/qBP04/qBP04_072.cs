using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Brings a yellow cheer back, and hits harder for up to 8 cheers on both stages.</summary>
public sealed class qBP04_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SunlightStage(card, host), new SunshineGirlBonus(card, host)];

    sealed class SunlightStage(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            if (CardChoice.PickOptional(archive.Cards, Effects.IsYellowCheer, Prompts.ArchiveCard) is not { } cheer) return;
            var member = VeskamemChoice.PickFor(Controller, Controller.Stage.All(), null, Prompts.CheerRecipient) ?? (HostIsOnStage ? Host : null);
            if (member is not null && archive.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, member);
        }
    }

    sealed class SunshineGirlBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Sunshine Girl")
    {
        protected override int Amount => 10 * Math.Min(8, Count.Cheers(Controller) + Count.Cheers(State.Opponent(Controller)));
    }
}
