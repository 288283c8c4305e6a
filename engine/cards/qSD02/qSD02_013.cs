using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Arts+10, and 10 more for a bloomed Dormatha Labrunek.</summary>
public sealed class qSD02_013 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AsuraRakshasaBonus(card, host)];

    sealed class AsuraRakshasaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage =>
            CardNames.Is(Host, "Dormatha Labrunek") && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second ? 20 : 10;
    }
}
