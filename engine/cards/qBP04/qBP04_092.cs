using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds members with Gen 5 among 4 cards.</summary>
public sealed class qBP04_092 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Tumedaso(card);

    sealed class Tumedaso(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Gen 5");
}
