using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Leaves to soften a blow for Turdessa Tulvanta.</summary>
public sealed class qBP03_105 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Turdessa Tulvanta");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PelVarnsDamageReduction(card, host)];

    sealed class PelVarnsDamageReduction(CardInstance card, VeskamemStack host)
        : LeavesToSoftenDamage(card, host, 30, "archive this fan: the veskamem this fan is attached to takes -30 damage instead");
}
