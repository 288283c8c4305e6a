using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Heals a member with tarviK, and hits harder for many cheers.</summary>
public sealed class qSD06_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SendingYouEnergy(card, host), new AGeniusArentIBonus(card, host)];

    sealed class SendingYouEnergy(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Effects.HealChosen(state, Controller, 30, member => Quiet.HasTag(member, "tarviK"));
    }

    sealed class AGeniusArentIBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "A genius, aren't I?")
    {
        protected override int Amount => 50;
        protected override bool Applies(GameState state) => Count.Cheers(Controller) > 4;
    }
}
