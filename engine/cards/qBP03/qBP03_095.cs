using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>HP+30 for a Debut or Spot member.</summary>
public sealed class qBP03_095 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VeskaCapHpBonus(card, host)];

    sealed class VeskaCapHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 30;

        protected override bool Applies(GameState state) => Host.TopDefinition.BloomLevel is BloomLevel.Debut or BloomLevel.Spot;
    }
}
