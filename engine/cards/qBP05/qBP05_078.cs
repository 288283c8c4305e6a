using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds drinking companions among 4 cards.</summary>
public sealed class qBP05_078 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new LateNightDrinkingStream(card);

    sealed class LateNightDrinkingStream(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Alcohol");
}
