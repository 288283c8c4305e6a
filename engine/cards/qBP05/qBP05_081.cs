using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Arts+10, and 20 more for a bloomed Zembrisa Yambrosa with 3 cheers.</summary>
public sealed class qBP05_081 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MaceBonus(card, host)];

    sealed class MaceBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => IsMaster ? 30 : 10;

        bool IsMaster =>
            CardNames.Is(Host, "Zembrisa Yambrosa") && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second
            && Host.Attached.Count(Effects.IsCheer) >= 3;
    }
}
