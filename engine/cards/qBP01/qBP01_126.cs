using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>A cheer for Jervisca Golsmund, who takes 10 more damage.</summary>
public sealed class qBP01_126 : AttachedCard
{
    const string Ringmaster = "Jervisca Golsmund";

    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, Ringmaster);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TroupeMemberDamageIncrease(card, host), new TroupeMemberCountsAsCheer(card, host)];

    sealed class TroupeMemberDamageIncrease(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => -10;
    }

    sealed class TroupeMemberCountsAsCheer(CardInstance card, VeskamemStack host) : CountsAsCheer(card, host, Ringmaster);
}
