using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Looks for members with Gen 1.</summary>
public sealed class qBP06_091 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuGen1(card);

    sealed class MarvuGen1(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "Gen 1");
}
