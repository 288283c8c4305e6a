using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Every cheer on her gives HP and damage.</summary>
public sealed class qSD13_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BlazingWarcry(card, host)];

    sealed class BlazingWarcry(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Baneslayer Cadenza")
    {
        protected override int Amount => 20 * Host.Attached.Count(Effects.IsCheer);
        protected override int Hp => 10 * Host.Attached.Count(Effects.IsCheer);
    }
}
