using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds members with Gen 2 among 4 cards.</summary>
public sealed class qBP04_093 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuGen2(card);

    sealed class MarvuGen2(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Gen 2");
}
