using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds members with Advent among 4 cards.</summary>
public sealed class qBP04_096 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Advent(card);

    sealed class Advent(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Advent");
}
