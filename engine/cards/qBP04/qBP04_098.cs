using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10, and twice that for a bloomed member with ID Gen 3.</summary>
public sealed class qBP04_098 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SmithingHammerBonus(card, host)];

    sealed class SmithingHammerBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => Host.TopDefinition.BloomLevel != BloomLevel.Debut && Quiet.HasTag(Host, "ID Gen 3") ? 20 : 10;
    }
}
