using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Sends a cheer, and profits from a tool.</summary>
public sealed class qBP01_037 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new GothicDoll(card, host), new SecretSharedKeyBonus(card, host)];

    sealed class GothicDoll(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            Effects.SendTopCheer(state, Controller);
            if (Host.Attached.Exists(Effects.IsTool)) Effects.Heal(state, Controller, Host, 40);
        }
    }

    sealed class SecretSharedKeyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Secret Shared Key")
    {
        protected override int Amount => 50;

        protected override bool Applies(GameState state) => Host.Attached.Exists(Effects.IsTool);
    }
}
