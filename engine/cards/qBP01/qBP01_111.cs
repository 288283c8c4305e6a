using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds members with ID Gen 3 among 4 cards.</summary>
public sealed class qBP01_111 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuIndonesiaGen(card);

    sealed class MarvuIndonesiaGen(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "ID Gen 3");
}
