using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>A cheer for Onthorva, whose arts deal 10 less.</summary>
public sealed class qBP03_110 : AttachedCard
{
    const string Friend = "Onthorva";

    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, Friend);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TalbrinoMalus(card, host), new TalbrinoRegardedAsCheer(card, host)];

    sealed class TalbrinoMalus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => -10;
    }

    sealed class TalbrinoRegardedAsCheer(CardInstance card, VeskamemStack host) : CountsAsCheer(card, host, Friend);
}
