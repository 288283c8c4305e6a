using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Finds three friends among 4 cards.</summary>
public sealed class qSD04_012 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Grinvalo(card);

    sealed class Grinvalo(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Carnolth Varvonel", "Rurdessa Hulvadra", "Turdessa Tulvanta"]);
}
