using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder with a red cheer.</summary>
public sealed class qBP02_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HiyaDarlingsBonus(card, host)];

    sealed class HiyaDarlingsBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Hiya darlings!")
    {
        protected override int Amount => 10;

        protected override bool Applies(GameState state) => Host.Attached.Exists(Effects.IsRedCheer);
    }
}
