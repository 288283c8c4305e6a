using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Finds members with Justice among 4 cards.</summary>
public sealed class qSD13_016 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Justice(card);

    sealed class Justice(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Justice");
}
