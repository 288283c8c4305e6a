using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds members with Promise among 4 cards.</summary>
public sealed class qBP01_113 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Promise(card);

    sealed class Promise(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Promise");
}
