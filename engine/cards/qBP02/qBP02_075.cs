using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds members with Painting among 4 cards.</summary>
public sealed class qBP02_075 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new IdolSAutographPen(card);

    sealed class IdolSAutographPen(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Painting");
}
