using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for Debut members.</summary>
public sealed class qBP03_090 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CanYouDoTheMarvu(card);

    sealed class CanYouDoTheMarvu(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: false, debutOnly: true);
}
