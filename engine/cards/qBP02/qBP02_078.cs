using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds three friends among 4 cards.</summary>
public sealed class qBP02_078 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ElvinothConstruction(card);

    sealed class ElvinothConstruction(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Cyrvadel Elvinoth", "DOLu", "Kurdessa Fekkorin"]);
}
