using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds members with ID Gen 2 among 4 cards.</summary>
public sealed class qBP02_081 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuIndonesiaGen2(card);

    sealed class MarvuIndonesiaGen2(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "ID Gen 2");
}
