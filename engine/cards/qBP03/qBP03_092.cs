using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for members of Gen 0.</summary>
public sealed class qBP03_092 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuGen0(card);

    sealed class MarvuGen0(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "Gen 0");
}
