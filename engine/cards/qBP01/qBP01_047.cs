using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Heals, and rolls for green cheers from the archive.</summary>
public sealed class qBP01_047 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThePathLifeHasTaken(card, host)];

    sealed class ThePathLifeHasTaken(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            Effects.Heal(state, Controller, Host, 40);
            if (Quiet.OfferDie(state, Source) % 2 != 1 || !HostIsOnStage) return;
            foreach (var cheer in Controller.Archive.Cards.Where(Effects.IsGreenCheer).Take(3).ToList()) Quiet.Attach(cheer, Controller.Archive, Host);
        }
    }
}
