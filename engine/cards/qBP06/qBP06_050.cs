using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Reaches a back member too.</summary>
public sealed class qBP06_050 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SidesOfTheMoon(card)];

    sealed class SidesOfTheMoon(CardInstance card) : ArtsSpecialDamageToBack(card, "2 Sides of The Moon", 10, 1, lifeSafe: false);
}
