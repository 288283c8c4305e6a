using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Look at the top 4 cards for Celvanti Fastrova and DOLu.</summary>
public sealed class qSD01_021 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new FirstGravity(card);

    sealed class FirstGravity(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names: ["Celvanti Fastrova", "DOLu"]);
}
