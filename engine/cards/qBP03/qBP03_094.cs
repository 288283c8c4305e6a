using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for shooters.</summary>
public sealed class qBP03_094 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new FpsStream(card);

    sealed class FpsStream(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "Shooter");
}
