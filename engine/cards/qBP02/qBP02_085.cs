using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds members with Gen 3 among 4 cards.</summary>
public sealed class qBP02_085 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuFantasy(card);

    sealed class MarvuFantasy(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Gen 3");
}
