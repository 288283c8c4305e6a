using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>HP+10, and 20 more for a bloomed Wostemi Ortanvel whose oshi is she herself.</summary>
public sealed class qBP06_100 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WenkuvelBonus(card, host)];

    sealed class WenkuvelBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp =>
            Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second && IsOrtanvel(Host.TopCard) && IsOrtanvel(Controller.Oshi) ? 30 : 10;

        static bool IsOrtanvel(CardInstance card) => CardNames.Is(card, "Wostemi Ortanvel");
    }
}
