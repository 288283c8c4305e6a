using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Finds members with KELVIRAN among 4 cards.</summary>
public sealed class qSD10_012 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new KelViran(card);

    sealed class KelViran(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "KELVIRAN");
}
