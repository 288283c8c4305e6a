using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds Orosivel Endriveth and Rulquinel Fiskaren among 4 cards.</summary>
public sealed class qBP01_109 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new TaleOfTheMoonAndTheRabbit(card);

    sealed class TaleOfTheMoonAndTheRabbit(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Orosivel Endriveth", "Rulquinel Fiskaren"]);
}
