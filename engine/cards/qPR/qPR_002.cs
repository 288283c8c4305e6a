using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qPR;

/// <summary>Finds members with DuVARSK on top of the deck, for a small hand.</summary>
public sealed class qPR_002 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Duvarsk(card);

    sealed class Duvarsk(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "DuVARSK");
}
