using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for members of ID Gen 1.</summary>
public sealed class qBP03_091 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuIndonesiaGen1(card);

    sealed class MarvuIndonesiaGen1(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "ID Gen 1");
}
